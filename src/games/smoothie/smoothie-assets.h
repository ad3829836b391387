// What the files of the smoothie game share.
#pragma once

#include "toolkit/enum.h"
#include "toolkit/sound-request.h"

namespace Yumvale::Smoothie
{
using Common::ENUM;
using Common::SoundRequest;

// The sounds of the game, by their places in its list.
struct Clip
{
    enum
    {
        Pressed,
        Thought,
        BowlMoves,
        Poured,
        Curd,
        Cut,
        IceCream,
        Plop,
        PipeChosen,
        PipePours,
        KnobPressed = 11,
        MixerPours,
        Gulp,
        Placed,
        Music,
        Sauce
    };
};

struct Voice
{
    enum
    {
        Happy,
        VeryHappy,
        Tickled
    };
};
} // namespace Yumvale::Smoothie
