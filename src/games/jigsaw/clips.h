#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Jigsaw_Puzzle
{
enum class Clip
{
    Music,
    Turned, // to another picture
    BrokeUp,
    Grabbed,
    Snapped,
    Solved
};
} // namespace Jigsaw_Puzzle
