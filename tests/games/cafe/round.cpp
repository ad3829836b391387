#include "round.h"
#include "games/cafe/player.h"

TEST_P(Round, EndsWithTheNextCustomer)
{
    CafePlayer child(screen);
    child.ChoosesCustomer("Kip");
    std::string dish = child.Wish();
    child.Taps("MenuCard/Card/" + dish);
    child.MakesBread();
    child.Carries("Plate", "PlatePlace");
    Ref<Character> guest = child.Customer();
    child.Feeds("MainBread", 4);
    child.CleansUp("Plate");
    child.WaitsFor(
        "the next customer", [&] { return guest != Ref<Character>(child.Customer()); }, 20);
}
INSTANTIATE_TEST_SUITE_P(Cafe, Round, everyScreen, ScreenName);
