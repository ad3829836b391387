/*
 * Plays parts of the popcorn game with hands that drop things, hurry or stroke instead of tapping,
 * and checks that the game still goes on and that a child who keeps going isn't shown the hint.
 * Each test first takes the stages before its own through PopcornPlayer.
 */
#include "games/popcorn/player.h"
#include "toolkit/hints/patient-hand.h"

#include <gtest/gtest.h>

TEST(ClumsyHands, LetGoInTheAirAndStillEndTheRound)
{
    PopcornPlayer child;
    child.isClumsy = true;
    child.PlaysRound();
}

TEST(ClumsyHands, TakeOneBottleAfterTheOther)
{
    PopcornPlayer child;
    child.GrowsCorn();
    child.TapsKernels();
    child.ButtersKernels();
    child.PopsCorn();
    child.WaitsForPage("Flavours");
    child.DragsTo("Flavours/View/Entries/Entry1", {0, 0});
    child.Waits(0.5f);
    child.DragsTo("Flavours/View/Entries/Entry3", {0, 0});
    // The second entry was dragged half a second after the first and must not add a bottle.
    EXPECT_EQ(child.Count("SauceBottle"), 1) << "the first one still pours";

    auto sauceOf = [&](int piece)
    { return child.Finds<Picture>("PopcornBed/Popcorn" + std::to_string(piece) + "/Sauce")->color; };
    child.WaitsFor("Next", [&] { return child.Sees("Next"); });
    Color caramel = sauceOf(1);
    // A piece far down the row has the same full colour as the first, so the pouring had ended
    // when Next appeared.
    EXPECT_EQ(sauceOf(30), caramel) << "Next came too early";
    EXPECT_EQ(caramel.a, 1);

    child.DragsTo("Flavours/View/Entries/Entry3", {0, 0});
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("Next")) << "while it pours";
    child.GoesOn();
    child.FillsTub();
    // The scooped popcorn must carry the second sauce too.
    EXPECT_EQ(sauceOf(1), child.Finds<Picture>("Tub/TubLook/Fill3/Popcorn1/Sauce")->color);
    EXPECT_NE(sauceOf(1), caramel);
}

TEST(ClumsyHands, StrokeTheKernelsOffTheCob)
{
    PopcornPlayer child;
    child.GrowsCorn();
    child.WaitsForStation("Cob");
    child.Swipes(child.MiddleOf("Kernel1"), child.MiddleOf("Kernel24"), 1);
    child.WaitsForKernels();
}

TEST(CalmHands, SeeNoHint)
{
    PopcornPlayer child;
    child.GrowsCorn();
    child.WaitsForStation("Cob");
    child.Waits(1.5f); // it has been shown once
    for (int kernel : {1, 5, 11, 14, 18})
    {
        child.Taps("Kernel" + std::to_string(kernel));
        // Shorter than the patience of the hand.
        child.Waits(2);
        EXPECT_FALSE(FindAny<Common::PatientHand>()->Get<Picture>()->IsOn()) << "after kernel " << kernel;
    }
}
