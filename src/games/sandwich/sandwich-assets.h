// What the sandwich game is made with: breads, foods and sounds.
#pragma once

#include "stage/assets.h"
#include "stage/fields.h"
#include "toolkit/enum.h"
#include "toolkit/sound-request.h"

namespace Yumvale::Sandwich
{
using Common::ENUM;
using Common::SoundRequest;

struct BreadSprite
{
    std::vector<Sprite> bread; // the loaf, the slice that is cut second, the slice that is cut first

    RECORD(BreadSprite, FIELDS(bread))
};

struct FridgeItems
{
    int id = 0;
    bool isSlice = false; // goes under the knife
    Sprite org, slice;

    RECORD(FridgeItems, FIELDS(id, isSlice, org, slice))
};

struct SandwichAudio
{
    struct SpeciicAudio
    {
        ENUM::Character charName = ENUM::Character::Other;
        std::vector<Sound> audioClip; // in the order of Voice

        RECORD(SpeciicAudio, FIELDS(charName, audioClip))
    };

    std::vector<Sound> commonClip; // in the order of Clip
    std::vector<SpeciicAudio> charClip;

    RECORD(SandwichAudio, FIELDS(commonClip, charClip))
};

struct Clip
{
    enum
    {
        Music,
        Tap,
        Bubble,
        Knife,
        Move,
        Miss,
        Disgust,
        MaleHint,
        FemaleHint,
        SliceInBowl,
        FridgeTapped,
        FridgeBumped,
        Spin,
        Bite,
        Caught
    };
};

struct Voice
{
    enum
    {
        Chosen,
        Cut,
        BothCut,
        Taken = 4,
        Tickled
    };
};
} // namespace Yumvale::Sandwich
