// What the files of the smoothie game share.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Smoothie
{
using Common::ENUM;
using Common::PlayCommonSound;
using Common::PlayCommonSoundSpecific;
using Common::Voice;

enum class Clip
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
    KnobPressed,
    MixerPours,
    Gulp,
    Placed,
    Music,
    Sauce
};
} // namespace Yumvale::Smoothie
