#include "round.h"
#include "games/pancake/player.h"

TEST_P(Round, EndsWithTheNextPancake)
{
    PancakePlayer child(screen);
    child.CollectsIngredients();
    child.ChoosesBowl();
    child.FillsBowl();
    child.WhisksBatter();
    child.OilsPan();
    child.PoursBatter();
    child.BakesPancake();
    child.WaitsFor("the pancake on its plate", [&] { return child.Sees("ChooseShape"); });
}

INSTANTIATE_TEST_SUITE_P(Pancake, Round, everyScreen, ScreenName);
