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
    child.FillsTub();
    child.DecoratesTub();
    child.SellsPopcorn();
    child.FeedsFriends();
    child.WaitsForNextCustomers();
}
INSTANTIATE_TEST_SUITE_P(Popcorn, Round, everyScreen, ScreenName);
