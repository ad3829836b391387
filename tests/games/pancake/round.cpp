#include "round.h"
#include "games/pancake/batter-into-bowl.h"
#include "games/pancake/player.h"
#include "stage/scene.h"

namespace
{
const RuntimeSet<Ref<IngredientElement>>& Collected(const std::string& kind)
{
    return *DataAssetNamed("pancake/collected-" + kind).As<IngredientRuntimeSet>();
}
} // namespace

TEST_P(Round, EndsWithTheNextPancake)
{
    PancakePlayer child(screen);
    child.CollectsIngredients();
    child.ChoosesBowl();
    child.FillsBowl();
    child.WhisksBatter();
    child.OilsPan();
    child.PoursBatter();
    child.BakesPancake();
    child.WaitsFor("the pancake on its plate", [&] { return child.Sees("ChooseShape"); });
    Ref<IngredientElement> bottle = Collected("bottle").items.at(0);
    auto baked = DataAssetNamed(bottle->Name() + "-cake").As<CookingData>();
    EXPECT_EQ(child.Finds<Picture>("Pancake/Look")->color, baked->cookedColor);

    child.ChoosesShape();
    child.ChoosesFace();
    child.PoursSauce();
    child.PoursSauce("Entry2");
    child.GoesOn();
    child.LaysToppings();
    child.GoesOn();
    child.FeedsGuest();
    child.WaitsFor(
        "the next round", [&] { return child.Sees("CollectIngredients"); }, 30);
}

INSTANTIATE_TEST_SUITE_P(Pancake, Round, everyScreen, ScreenName);

// Knows nothing, drops everything in the wrong place first, rests where it should hurry, and chooses in other ways.
TEST(Pancake, WhateverIsDoneWronglyTheRoundEnds)
{
    PancakePlayer child({.aspect = 4 / 3.f, .seed = 3});
    child.knowsNothing = true;
    child.WaitsFor("a slot", [&] { return bool(child.NextOnTray().first); });
    child.LooksForHand();
    auto [right, slot] = child.NextOnTray();
    Ref<TrayItem> wrong;
    for (const auto& item : FindAll<TrayItem>())
        if (!slot->Takes(item->SubElement()))
            wrong = item;
    ASSERT_TRUE(wrong);
    child.Swipes(PancakePlayer::GripOf(*wrong), slot->Middle(), 0.3f);
    child.Waits(0.5f);
    EXPECT_GT(wrong->object.Position().y, 0) << "it isn't on the tray again";
    child.CollectsIngredients();

    child.ChoosesBowl("Entry3");
    int offered = child.Count("Ingredient");
    child.Swipes(child.NextInList()->Position(), {-4, 3}, 0.3f); // beside the bowl
    child.Waits(0.5f);
    EXPECT_EQ(child.Count("Ingredient"), offered);
    child.FillsBowl();

    child.WaitsFor("the whisks", [&] { return child.Sees("WhiskList"); });
    child.Waits(0.5f);
    child.Taps("Bowl"); // without a whisk
    child.WhisksBatter();

    child.WaitsToTake("OilJug");
    child.DragsTo("OilJug", {4, 3});
    child.OilsPan();
    child.WaitsToTake("Ladle");
    child.Carries("Ladle", "Cup", "Pan"); // empty
    child.PoursBatter();

    child.WaitsFor("the hint at the bubble", [] { return TimeScale() == 0; });
    child.Waits(20);
    child.TapsAt({0, -1}); // the pancake, not a bubble
    child.BakesPancake();

    child.WaitsFor("the shapes", [&] { return child.Sees("ShapeList"); });
    child.Waits(0.5f);
    child.DragsTo("Entry2", {-5, 3}); // beside the plate
    EXPECT_FALSE(child.Sees("Next"));
    child.Taps("Entry4");
    child.GoesOn();
    child.WaitsFor("the faces", [&] { return child.Sees("FaceList"); });
    child.Waits(0.5f);
    child.Drags("Entry3", "Surface");
    child.GoesOn();
    child.WaitsFor("the sauces", [&] { return child.Sees("SauceList"); });
    child.Waits(0.5f);
    Vec2 bottle = child.Finds<Object>("Entry2")->Position();
    child.Swipes(bottle, bottle - Vec2(4, 0), 0.1f); // let go before it is tilted
    EXPECT_FALSE(child.Sees("Next"));
    child.PoursSauce("Entry2");
    child.GoesOn();
    child.LaysToppings(3);
    child.DragsTo("Toppings/Topping2", {-5, 3}); // thrown off again
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("Toppings/Topping2"));
    EXPECT_TRUE(child.Sees("Toppings/Topping1") && child.Sees("Toppings/Topping3"));
    child.GoesOn();

    child.WaitsFor("the guest", [&] { return child.Sees("Guest") && !child.Finds<Object>("Guest")->IsMoving(); });
    child.DragsTo("Grip", {5, 3});
    child.Waits(0.5f);
    child.FeedsGuest();
    child.WaitsFor(
        "the next round", [&] { return child.Sees("CollectIngredients"); }, 30);
}

TEST(Pancake, AChildMayLeaveWhileTheFirstBubbleWaits)
{
    PancakePlayer child;
    child.CollectsIngredients();
    child.ChoosesBowl();
    child.FillsBowl();
    child.WhisksBatter();
    child.OilsPan();
    child.PoursBatter();
    child.WaitsFor("the hint at the bubble", [] { return TimeScale() == 0; });
    child.PressesBack();
    child.PressesBack();
    child.WaitsFor("the chooser", [&] { return ActiveScene() == "2_Submenu" && !IsLoading(); });
    EXPECT_EQ(TimeScale(), 1);
    child.Opens("PancakeMaking");
    child.CollectsIngredients();
}
