// What is heard in the juice maker.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::JuiceMaker
{
using Common::LoopCommonSound;
using Common::PlayCommonSoundSpecific;
using Common::StopCommonSound;

// The values count up from 0 in this order, so a name put in between shifts those after it.
enum class Clip
{
    CharacterEntry,
    ThoughtBubbleDisappears,
    JarLeaves,
    JarLands,
    BottleChange,
    JuicePour,
    IceDrop,
    CapSlides,
    CapLands,
    StrawLands,
    StickerSticks,
    Fear,
    Fall,
    JuiceSuck,
    LastSip,
    Burp
};
} // namespace Yumvale::JuiceMaker
