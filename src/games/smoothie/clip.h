// What the files of the smoothie game share.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Smoothie
{
using Common::PlayCommonSound;
using Common::PlayCommonSoundSpecific;

enum class Clip
{
    Pressed,
    Poured,
    Plop,
    PipeChosen,
    PipePours,
    KnobPressed,
    KnobClicks,
    MixerPours,
    Gulp,
    Placed
};
} // namespace Yumvale::Smoothie
