/*
 * Serves one customer per dish, on the screens in everyScreen, and is done when somebody else has
 * taken the customer's place.
 */
#include "round.h"
#include "games/cafe/player.h"

// Serves the first customer and sees the next one come.
static void Serve(const ChildOptions& screen, CookingType dish)
{
    CafePlayer child(screen);
    // The list is cut down to one dish before a customer is chosen, because the wish is drawn from
    // it.
    child.HasOnly(dish);
    child.ChoosesCustomer("Kip");
    std::string wish = child.Wish();
    child.Taps("MenuCard/Card/" + wish);
    child.Serves(wish);
    // Kept before the cleaning, which ends with a new customer; fetched later it might already be
    // the next one.
    Ref<Character> guest = child.Customer();
    child.CleansUp();
    child.WaitsFor(
        "the next customer", [&] { return guest != Ref<Character>(child.Customer()); }, 20);
}
TEST_P(Round, ServesJuice) { Serve(screen, CookingType::juice); }
TEST_P(Round, ServesAWaffle) { Serve(screen, CookingType::waffle); }
TEST_P(Round, ServesNoodles) { Serve(screen, CookingType::noodle); }
TEST_P(Round, ServesBread) { Serve(screen, CookingType::bread); }
TEST_P(Round, ServesAPancake) { Serve(screen, CookingType::pancake); }
TEST_P(Round, ServesAMilkshake) { Serve(screen, CookingType::milk); }
INSTANTIATE_TEST_SUITE_P(Cafe, Round, everyScreen, ScreenName);
