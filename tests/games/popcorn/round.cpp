#include "round.h"
#include "games/popcorn/player.h"

TEST_P(Round, EndsWithTheNextCustomers)
{
    PopcornPlayer child(screen);
    child.GrowsCorn();
    child.TapsKernels();
    child.ButtersKernels();
    child.PopsCorn();
    child.FlavoursPopcorn();
}
INSTANTIATE_TEST_SUITE_P(Popcorn, Round, everyScreen, ScreenName);
