// The sounds of the burrito game: which, tells its scene.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Burrito
{
using Common::LoopCommonSound;
using Common::PlayCommonSoundSpecific;
using Common::StopCommonSound;

enum class Clip
{
    SetSound, // something lies where it belongs
    Ready,    // a station is done
    // At the stove
    OilFilling,
    Frying, // loops
    BeanCane,
    SmatchFryingPanFood,
    MixVeeggies, // loops
    // On the tortilla
    SuashDrop,
    Fold,
    // At the oven
    DoorOpen,
    OvenPlay, // loops
    // Packing
    Wrap,
    Stamp,
    BillMachine
};
} // namespace Yumvale::Burrito
