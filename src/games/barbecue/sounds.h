// The sounds of the barbecue game: which, tells its scene.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::BBQ
{
using Common::LoopCommonSound;
using Common::PlayCommonSoundSpecific;
using Common::StopCommonSound;

enum class Clip
{
    // At the market
    CartMove,
    FoodCollect,
    WrongTap,
    // On the skewers
    Tap,
    DragRight,
    Oiling,
    // Sauce and spice
    SmatchFood,
    SoucePuring,
    IngidenceMoveToMotar,
    MortarSound,
    SprinclePuring,
    BtlFit,
    // At the grill
    OvenIn,
    OvenOn,
    Turned,
    // At the table
    PlatIn,
    HappyAll
};
} // namespace Yumvale::BBQ
