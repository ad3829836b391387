#include "round.h"
#include "games/biscuit/player.h"

TEST_P(Round, EndsWithTheNextCustomer)
{
    BiscuitPlayer child(screen);
    child.ShapesDough();
    child.StampsDough();
    child.Bakes();
    child.MakesCream();
    child.FillsBiscuits();
    child.FlipsBiscuits();
    child.Decorates();
    child.FeedsGuests();
    child.GivesMilk();
    child.WaitsForNextCustomer();
}
INSTANTIATE_TEST_SUITE_P(Biscuit, Round, everyScreen, ScreenName);
