/*
 * Plays the biscuit game by touch, once through to the next customer for the screens in
 * everyScreen, and then in three closer looks at single rules. Those ask where tapped toppings
 * land, which guest a tap feeds, and which of several targets gets the thing a tap asks for. The
 * checks read the game's own objects between touches, so the waits before them are part of each
 * test.
 */
#include "round.h"
#include "games/biscuit/player.h"

TEST_P(Round, EndsWithTheNextCustomer)
{
    BiscuitPlayer child(screen);
    child.MakesBiscuits();
    child.Decorates();
    child.FeedsGuests();
    child.GivesMilk();
    child.WaitsForNextCustomer();
}
INSTANTIATE_TEST_SUITE_P(Biscuit, Round, everyScreen, ScreenName);

TEST(Biscuit, TappedToppingsSpreadAroundTheStampedDesign)
{
    BiscuitPlayer child;
    child.MakesBiscuits();
    child.WaitsForPage("Toppings");
    // The remainder runs 0, 1, 2, so twelve taps go to Entry1, Entry2 and Entry3 in turn, four
    // times over.
    for (int i = 0; i < 12; ++i)
    {
        child.Taps("Toppings/View/Entries/Entry" + std::to_string(1 + i % 3));
        child.Waits(0.8f);
    }
    for (const Ref<FlipCreamBiscuit>& biscuit : child.Biscuits())
    {
        EXPECT_EQ(biscuit->Toppings(), 4);
        // The local position is measured from the Toppings object, so its length is the distance
        // from the centre of the design.
        for (const Ref<Object>& topping : biscuit->object.Child("Upper/Toppings")->Children())
            EXPECT_GT(glm::length(Vec2(topping->LocalPosition())), 0.5f);
    }
}

TEST(Biscuit, ATapFeedsWhoeverSitsBeforeIt)
{
    BiscuitPlayer child;
    child.MakesBiscuits();
    child.Decorates();
    child.WaitsFor(
        "the guests", [&] { return child.Rests("Plate1"); }, 20);
    child.Waits(2);
    for (const Ref<FlipCreamBiscuit>& biscuit : child.Biscuits())
    {
        float seat = biscuit->object.Position().x;
        child.TapsAt(biscuit->object.Position());
        child.Waits(0.8f);
        // Compares both ways: the guest within one unit of the biscuit's x has to be busy, and the
        // others have to be idle.
        for (const Ref<Common::Guest>& guest : child.Guests())
            EXPECT_EQ(guest->IsBusy(), std::abs(guest->object.Position().x - seat) < 1);
        child.Waits(3);
    }
    TapsWhereHandEnds(child);
    child.Waits(0.8f);
    EXPECT_TRUE(std::ranges::any_of(
        child.Guests(), &Common::Guest::IsBusy, [](const auto& one) -> auto& { return *one; }))
        << "so does a touch of the one to whom the hand leads";
}

TEST(Biscuit, WhatSeveralWantComesToTheOneThatIsTapped)
{
    BiscuitPlayer child;
    auto handComes = [&]
    {
        child.WaitsFor(
            "the hand", [] { return Common::Hint::IsSeen(); }, 30);
        child.Waits(0.5f);
    };
    child.WaitsForPage("DoughColors");
    handComes();
    child.Taps("Slot3");
    child.Waits(1);
    EXPECT_TRUE(child.Finds<CreamBiscuitDough>("Slot3")->isDoughPlaced);
    EXPECT_FALSE(child.Finds<CreamBiscuitDough>("Slot1")->isDoughPlaced) << "though the hand points there";

    child.ShapesDough();
    child.StampsDough();
    child.Bakes();
    child.MakesCream();
    child.FillsBiscuits();
    child.FlipsBiscuits();
    child.Decorates();
    child.FeedsGuests();
    child.WaitsFor(
        "the milk", [&] { return child.Sees("MilkGlass"); }, 20);
    for (const Ref<Common::Guest>& guest : child.Guests())
    {
        child.WaitsFor(
            "the glass", [&] { return !guest->IsBusy() && child.Answers(*FindObject("MilkGlass")); }, 20);
        handComes();
        // The touch goes to the mouth and not to the glass, so the milk has to find its way to
        // this guest.
        child.TapsAt(guest->mouth->Position());
        child.Waits(1);
        EXPECT_TRUE(guest->HasDrunk());
    }
}
