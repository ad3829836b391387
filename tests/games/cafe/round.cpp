#include "round.h"
#include "games/cafe/player.h"

// Serves the first customer and sees the next one come.
static void Serve(const ChildOptions& screen, const std::string& dish, void (CafePlayer::*makes)(),
                  const std::string& served = "Plate")
{
    CafePlayer child(screen);
    child.KnowsOnly(dish);
    child.ChoosesCustomer("Kip");
    child.Taps("MenuCard/Card/" + child.Wish());
    (child.*makes)();
    child.Carries(served, "PlatePlace");
    Ref<Character> guest = child.Customer();
    served == "Glass" ? child.Feeds("Glass", 1) : child.Feeds("Main" + dish, 4);
    child.CleansUp(served);
    child.WaitsFor(
        "the next customer", [&] { return guest != Ref<Character>(child.Customer()); }, 20);
}
TEST_P(Round, ServesBread) { Serve(screen, "Bread", &CafePlayer::MakesBread); }
TEST_P(Round, ServesNoodles) { Serve(screen, "Noodle", &CafePlayer::MakesNoodle); }
TEST_P(Round, ServesAPancake) { Serve(screen, "Pancake", &CafePlayer::MakesPancake); }
TEST_P(Round, ServesAWaffle) { Serve(screen, "Waffle", &CafePlayer::MakesWaffle); }
TEST_P(Round, ServesJuice) { Serve(screen, "Juice", &CafePlayer::MakesJuice, "Glass"); }
TEST_P(Round, ServesAMilkshake) { Serve(screen, "Milk", &CafePlayer::MakesMilk, "Glass"); }
INSTANTIATE_TEST_SUITE_P(Cafe, Round, everyScreen, ScreenName);
