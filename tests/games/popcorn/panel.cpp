#include "games/popcorn/player.h"

#include <gtest/gtest.h>

TEST(PopcornPanel, GivesWhatIsOnlyTapped)
{
    PopcornPlayer child;
    child.GrowsCorn();
    child.TapsKernels();
    child.WaitsForPage("Butters");
    child.WaitsForKernels();
    child.Taps("Butters/View/Entries/Entry1");
    child.Waits(0.5f);
    child.Taps("Butters/View/Entries/Entry2");
    child.Waits(0.5f);
    EXPECT_EQ(child.Count("Butter"), 1) << "in place of the first one";
    EXPECT_LT(FindObject("Butter")->Position().x, FindObject("Butters")->Position().x - 1) << "where it can be seen";
    child.TapsAt({0, -1}); // where it is wanted
    child.GoesOn();
}
