// What the files of the waffle game share.
#pragma once

#include "stage/component.h"
#include "toolkit/enum.h"

namespace Yumvale::Waffle
{
using Common::ENUM;

// The sounds of the game, by their places in its list.
struct Clip
{
    enum
    {
        Pressed,
        Thought,
        Slide,
        Landed,
        Bite,
        Smash,
        BatterPours,
        Stir,
        Lid,
        Music,
        MaleThinks,
        FemaleThinks,
        FireOut,
        ButterMelts,
        BottleLanded,
        JamSpread
    };
};

struct Voice
{
    enum
    {
        Happy = 1,
        Tickled
    };
};

struct SpeciicAudio
{
    ENUM::Character charName = ENUM::Character::Other;
    std::vector<Sound> audioClip; // in the order of Voice

    RECORD(SpeciicAudio, FIELDS(charName, audioClip))
};

// What leaves a panel when an entry is pressed. A bottle has a body and a cap; of a shape they are the batter and the
// maker's lower plate.
struct Thrown
{
    Sprite mainSp;
    Vec2 pos{0, 0};
    Color color;
    Sprite body, cap;
    ENUM::Shape shape = ENUM::Shape::None;
    ENUM::Color colorType = ENUM::Color::None;
};
} // namespace Yumvale::Waffle
