/*
 * Plays through whole servings on each kind of screen, and tries to feed the food before its tools
 * are there. In the round, one right order is decorated up to three stars, then two wrong ones are
 * fed, which must leave the total at three.
 */
#include "games/canteen/player.h"

TEST_P(Round, ServesOneAnimalAfterTheOther)
{
    CanteenPlayer child(screen);
    child.Serves(true);
    child.Taps("Slots/Left1");
    child.Waits(1);
    child.Drags("Slots/Left2", "Plate/Food");
    // The bottles take turns, beginning with Right2. The limit of twenty ends the loop even if the
    // bar stays low, and the count of stars then fails instead.
    for (int bottle = 0; child.Finds<Picture>("HappyMeter/Fill")->fill < 0.7f && bottle < 20; ++bottle)
        child.Shakes(bottle % 2 ? "Right1" : "Right2");
    child.Feeds();
    child.WaitsFor(
        "the next animal", [&] { return child.Offers(); }, 40);
    EXPECT_EQ(child.Stars(), 3);

    child.Serves(false);
    child.Feeds();
    child.Serves(false);
    child.Shakes("Right1");
    // Shaking over a wrong food must not move the bar at all.
    EXPECT_EQ(child.Finds<Picture>("HappyMeter/Fill")->fill, 0);
    child.Feeds();
    child.WaitsFor("the empty panel", [&] { return child.Sees("StarPanel"); });
    child.WaitsFor(
        "the next animal", [&] { return child.Offers(); }, 40);
    EXPECT_EQ(child.Stars(), 3);
}
INSTANTIATE_TEST_SUITE_P(Canteen, Round, everyScreen, ScreenName);

// A hungry face and a cake, and nothing else to be seen yet: it would be eaten bare, for one star.
TEST(CanteenFood, StaysUntilItsToolsHaveCome)
{
    CanteenPlayer child;
    child.WaitsFor(
        "the tray", [&] { return child.Offers(); }, 20);
    // Serves() would wait for the tools, and the moment to be tested would be over.
    child.Taps(child.Choice(true));
    child.WaitsFor("the cake", [&] { return child.Sees("Plate/Food") && !child.Finds<Object>("Plate")->IsMoving(); });
    child.Swipes(FindObject("Plate/Food")->Position(), FindObject("Mouth")->Position(), 0.3f);
    child.WaitsFor("the tools", [&] { return child.ToolIn("Left1") && child.ToolIn("Right1"); });
    EXPECT_TRUE(child.Rests("Plate/Food"));
    child.DragsTo("Plate/Food", {0, 2}); // straight up, beside the face
    child.Waits(1);
    EXPECT_TRUE(child.Rests("Plate/Food"));
}
