#include "games/cafe/player.h"

#include <gtest/gtest.h>
#include <set>

TEST(Cafe, SixCustomersWishForSixDishesAndEveryThirdBringsStars)
{
    CafePlayer child({.aspect = 4 / 3.f});
    child.ChoosesCustomer("Oru");
    std::set<std::string> served;
    for (int customers = 1; customers <= 6; ++customers)
    {
        Ref<Character> guest = child.Customer();
        std::string dish = child.Wish();
        child.Taps("MenuCard/Card/" + std::string(dish == "Milk" ? "Juice" : "Milk"));
        child.Waits(2);
        EXPECT_TRUE(child.Sees("Wished")) << "the wrong card has ended the order";
        child.Taps("MenuCard/Card/" + dish);
        child.Serves(dish);
        served.insert(dish);
        child.CleansUp();
        child.WaitsFor(
            "another customer", [&] { return guest != Ref<Character>(child.Customer()); }, 20);
        EXPECT_EQ(FindAny<StarAward>()->Stars(), customers / 3 * 3);
    }
    EXPECT_EQ(served.size(), 6);
}
