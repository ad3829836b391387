/*
 * Works out when each grain falls: single ones in turn, the last ones together.
 */
#include "games/cafe/topping-splash.h"

namespace Yumvale::DodozedAzer
{
// With the defaults, grains 0 to 19 of 25 fall after 0.25 seconds, the last five after 0.75.
float ToppingSplash::FallsAfter(int grain, int of) const
{
    int single = of - together;
    return grain < single ? first + apart * float(grain) : first + apart * float(single - 1) + pause;
}

SCENE_TYPE(ToppingSplash)
} // namespace Yumvale::DodozedAzer
