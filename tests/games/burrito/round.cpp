/*
 * Plays a whole burrito round on the screens in everyScreen, calling the player's stages in the
 * game's order.
 */
#include "round.h"
#include "games/burrito/player.h"

TEST_P(Round, EndsWithTheNextCustomer)
{
    BurritoPlayer child(screen);
    child.LaysTortilla();
    child.PoursOil();
    child.FillsPan();
    child.Mixes();
    child.SpreadsFilling();
    child.Decorates();
    child.Folds();
    child.Bakes();
    child.Packs();
    child.PrintsBill();
    child.Feeds();
    // The wrapper has to be seen on the counter first, or its absence below would prove nothing.
    child.WaitsFor("the empty paper", [&] { return child.Sees("OnCounter/Wrapper"); });
    child.WaitsFor("a tidy counter", [&] { return !child.Sees("Wrapper"); });
    child.WaitsForNextCustomer();
}
INSTANTIATE_TEST_SUITE_P(Burrito, Round, everyScreen, ScreenName);
