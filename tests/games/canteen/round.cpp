#include "games/canteen/player.h"

TEST_P(Round, ServesOneAnimalAfterTheOther)
{
    CanteenPlayer child(screen);
    child.Serves(true);
    child.Taps("Slots/Left1");
    child.Waits(1);
    child.Drags("Slots/Left2", "Plate/Food");
    child.Waits(1);
    child.Shakes("Slots/Right1");
    child.Shakes("Slots/Right2");
    child.Feeds();
    child.WaitsFor(
        "the next animal", [&] { return child.Offers(); }, 40);
}
INSTANTIATE_TEST_SUITE_P(Canteen, Round, everyScreen, ScreenName);
