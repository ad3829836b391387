#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Pad
{
enum class Clip
{
    Music,
    Crayon, // while the brush moves
    Eraser,
    Filled,
    Magic,
    Stuck,
    ThrownAway,
    PageTurned
};
} // namespace Yumvale::Pad
