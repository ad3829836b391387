#include "round.h"
#include "games/monster/player.h"

TEST_P(Round, FeedsTheMonster)
{
    MonsterPlayer child(screen);
    child.OpensDoor();
    child.FeedsBurger();
    child.Presses("FridgeButton");
    for (size_t food = 0; food < 5; ++food)
        child.PullsFood(food * 2, "BaseBurger");
    EXPECT_EQ(Constant::baseBurger->layerCounter, 5);
    child.FeedsBurger();
    child.Presses("FridgeButton");
    child.Fries(6);
    child.FeedsBurger();
    child.MakesSoup();
    child.ServesDrink("SoupBowl");
    child.MakesJuice();
    child.ServesDrink("JuiceBottle");
    child.FeedsBurger();
}

INSTANTIATE_TEST_SUITE_P(Monster, Round, everyScreen, ScreenName);
