// What the pizzeria lets hear: its manager has the sounds.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::PizzaMaking
{
enum class Clip
{
    Music,
    Sparkle, // the outline is cut, the sauce is spread
    Roll,
    Stir,
    Spoon, // it waits
    Topping,
    Fall, // beside the pizza
    Oven, // loops
    Wheel,
    Stamp,
    Tape,
    Print,
    Bite
};
} // namespace Yumvale::PizzaMaking
