/*
 * Plays a whole meal on each screen: three lists in turn, with three eaters at each, who use up
 * the three items that Chooses waits for.
 */
#include "round.h"
#include "games/meal/player.h"
#include "toolkit/customers/feast.h"

// At each station everybody gets something.
TEST_P(Round, FeedsTheFamily)
{
    MealTimePlayer child(screen);
    for (const char* list : {"PotList", "GrillList", "IceCreamList"})
    {
        child.Chooses(list);
        for (const char* name : {"Nolla", "Mother", "Fizzwick"})
            child.Feeds(name);
        child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
        // The first list waits for no "Previous"; comparing with a std::string compares the text
        // and not the pointers.
        if (list != std::string("PotList"))
        {
            child.WaitsFor(
                "a way on", [&] { return child.Sees("Previous"); }, 20);
            if (child.Sees("Next"))
                child.Taps("Next");
        }
    }
}
INSTANTIATE_TEST_SUITE_P(Meal, Round, everyScreen, ScreenName);
