// What the files of the waffle game share.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Waffle
{
using Common::ENUM;
using Common::PlayCommonSound;
using Common::PlayCommonSoundSpecific;
using Common::Voice;

enum class Clip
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
    FireOut,
    ButterMelts,
    BottleLanded,
    JamSpread
};

// What a side list gives. A bottle has a body and a cap; of a shape they are the batter and the
// maker's lower plate.
struct Thrown
{
    Sprite mainSp;
    Vec2 pos{0, 0};
    Color color;
    Sprite body, cap;
    ENUM::Shape shape = ENUM::Shape::None;
    ENUM::Color colorType = ENUM::Color::None;
    bool isHeld = false; // pulled out by the finger, else tapped
};
} // namespace Yumvale::Waffle
