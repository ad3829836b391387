#include "round.h"
#include "games/donut/donut-tobble-eating.h"
#include "games/donut/player.h"

using namespace Yumvale::DonutMaking;

TEST_P(Round, EndsWithTheNextDonut)
{
    DonutPlayer child(screen);
    child.Mixes(2);
    child.Rolls();
    child.Cuts(2);
    child.Fries();
    child.Decorates(2);
    child.FeedsTobble();
    child.WaitsFor("once more", [&] { return child.Sees("Replay"); });
    child.Waits(4);
    Ref<DonutTobbleEating> first = FindAny<DonutTobbleEating>(true);
    child.Taps("Replay");
    child.WaitsFor("the next bowl", [&] { return !first && child.Sees("Bowls"); });
}

INSTANTIATE_TEST_SUITE_P(Donut, Round, everyScreen, ScreenName);
