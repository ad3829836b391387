/*
 * Plays a whole popcorn round on each screen in everyScreen.
 */
#include "round.h"
#include "games/popcorn/player.h"

TEST_P(Round, EndsWithTheNextCustomers)
{
    PopcornPlayer child(screen);
    child.PlaysRound();
}
INSTANTIATE_TEST_SUITE_P(Popcorn, Round, everyScreen, ScreenName);
