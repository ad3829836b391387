// The sounds of the waffle game; "commonSounds" in the scene names them.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Waffle
{
using Common::ENUM;
using Common::PlayCommonSound;
using Common::PlayCommonSoundSpecific;

enum class Clip
{
    Music,
    Pressed,
    Slide,
    Landed,
    BottleLanded,
    Stir,
    BatterPours,
    Smash
};
} // namespace Yumvale::Waffle
