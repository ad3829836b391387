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
    child.PoursSauce();
    child.PoursSauce("Entry2");
    child.GoesOn();
    child.LaysToppings();
    child.ChoosesFace();
    child.FeedsGuest();
    child.WaitsFor(
        "the next round", [&] { return child.Sees("CollectIngredients"); }, 30);
}

INSTANTIATE_TEST_SUITE_P(Pancake, Round, everyScreen, ScreenName);

// Drops everything in the wrong place first.
TEST(Pancake, WhatMissesCanBeTakenAgain)
{
    PancakePlayer child({.aspect = 4 / 3.f, .seed = 3});
    child.WaitsFor("a slot", [&] { return bool(child.NextOnTray().first); });
    auto [right, slot] = child.NextOnTray();
    Ref<TrayItem> wrong;
    for (const auto& item : FindAll<TrayItem>())
        if (!slot->Takes(item->SubElement()))
            wrong = item;
    child.Swipes(PancakePlayer::GripOf(*wrong), slot->Middle(), 0.3f);
    child.Waits(0.5f);
    ASSERT_TRUE(wrong);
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
    EXPECT_TRUE(child.Sees("BakePancake"));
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
}
