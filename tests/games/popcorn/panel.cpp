#include "games/popcorn/player.h"

#include <gtest/gtest.h>

TEST(PopcornPanel, ButtersThePopcornAfterOneTap)
{
    PopcornPlayer child;
    child.GrowsCorn();
    child.TapsKernels();
    child.WaitsForPage("Butters");
    child.WaitsForKernels();
    child.Taps("Butters/View/Entries/Entry1");
    child.GoesOn();
}
