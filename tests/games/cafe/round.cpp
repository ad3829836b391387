#include "round.h"
#include "games/cafe/player.h"

// Serves the first customer and sees the next one come.
static void Serve(const ChildOptions& screen, const std::string& dish, void (CafePlayer::*makes)())
{
    CafePlayer child(screen);
    child.KnowsOnly(dish);
    child.ChoosesCustomer("Kip");
    child.Taps("MenuCard/Card/" + child.Wish());
    (child.*makes)();
    child.Carries("Plate", "PlatePlace");
    Ref<Character> guest = child.Customer();
    child.Feeds("Main" + dish, 4);
    child.CleansUp("Plate");
    child.WaitsFor(
        "the next customer", [&] { return guest != Ref<Character>(child.Customer()); }, 20);
}
TEST_P(Round, ServesBread) { Serve(screen, "Bread", &CafePlayer::MakesBread); }
TEST_P(Round, ServesNoodles) { Serve(screen, "Noodle", &CafePlayer::MakesNoodle); }
TEST_P(Round, ServesAPancake) { Serve(screen, "Pancake", &CafePlayer::MakesPancake); }
TEST_P(Round, ServesAWaffle) { Serve(screen, "Waffle", &CafePlayer::MakesWaffle); }
INSTANTIATE_TEST_SUITE_P(Cafe, Round, everyScreen, ScreenName);
