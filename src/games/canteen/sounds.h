// The sounds of the canteen: which, tells its scene.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::AnimalCanteen
{
using Common::PlayCommonSoundSpecific;

enum class Clip
{
    // On the tray
    TrayMoves,
    Chosen,
    Refused,
    // On the plate
    PlateLands,
    Stacked,
    // When an animal has gone
    Angry,
    PanelOpens,
    StarAppears,
    StarFlies
};
} // namespace Yumvale::AnimalCanteen
