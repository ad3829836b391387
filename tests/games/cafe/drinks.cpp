/*
 * Checks the looks of the café's two drinks while they are being made. The first test follows the
 * whole juice recipe and then reads glass, colour and scoop; the second stops halfway through the
 * milkshake to watch the mixer.
 */
#include "games/cafe/player.h"

#include <gtest/gtest.h>

TEST(Drinks, LookLikeWhatWasChosen)
{
    CafePlayer child;
    child.HasOnly(CookingType::juice);
    child.ChoosesCustomer("Kip");
    child.Taps("MenuCard/Card/" + child.Wish());
    child.MakesJuice(); // of strawberries, in a goblet, with one scoop after another
    EXPECT_EQ(child.Finds<Picture>("Glass/Figure/Front")->sprite.Name(), "glass-goblet");
    EXPECT_EQ(child.Finds<Picture>("Glass/Figure/Drink/Juice")->color,
              (Color{0xf9 / 255.f, 0x56 / 255.f, 0x6f / 255.f}));
    EXPECT_EQ(child.Finds<Picture>("Glass/Figure/Scoop")->sprite.Name(), "glass-scoop-mint");
}

TEST(Drinks, ChocolateJumpsIntoTheMixer)
{
    CafePlayer child;
    child.HasOnly(CookingType::milk);
    child.ChoosesCustomer("Kip");
    child.Taps("MenuCard/Card/" + child.Wish());
    child.Carries("IceCube", "Mixer");
    child.Takes(0, "Mixer");
    child.Offered(0);
    // Taken before the flavour goes in, as the colour that must still be there afterwards.
    Color white = child.Finds<Picture>("Mixer/Figure/Jar/Drink/Juice")->color;
    child.Takes(2, "Mixer"); // a flavour, which is seen when all is mixed
    child.Offered(0);
    EXPECT_EQ(child.Finds<Picture>("Mixer/Figure/Jar/Drink/Juice")->color, white);
    child.Takes(1, "Mixer");
    child.WaitsFor("the chocolate", [&] { return child.Sees("Chocolate"); });
    // Waiting for its end makes sense only after it has been seen, since it is missing before the
    // jump, too.
    child.WaitsFor("its end", [&] { return !child.Sees("Chocolate"); });
    child.FillsGlass(0);
}
