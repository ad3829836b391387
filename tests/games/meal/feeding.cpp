/*
 * Feeds Nolla, Mother and Fizzwick and checks how their moods depend on who gets the food, where
 * the hand leads, and how the stations on the wheel bear hasty fingers. A chosen dish gives three
 * portions, and more of the same follow when these are used up. Several tests start from
 * ServesFirstMeal, after which the way to other stations is open. Where a plain tap or swipe is
 * not enough, fingers are put down, moved and lifted one by one through Input, in screen
 * coordinates.
 */
#include "games/meal/player.h"
#include "stage/animation.h"
#include "stage/touch/input.h"
#include "toolkit/hints/hint.h"
#include "toolkit/pouring/grains.h"

#include <gtest/gtest.h>

namespace
{
// One portion for each of the three, so nobody has been passed over when the test proper begins.
void ServesFirstMeal(MealTimePlayer& child)
{
    child.Chooses("PotList");
    for (const char* name : {"Nolla", "Mother", "Fizzwick"})
        child.Feeds(name);
    child.WaitsFor(
        "a way on", [&] { return child.Sees("Next"); }, 20);
}
// Takes full turns away and leaves -180 to 180. Half a turn can have either sign: 180 stays 180,
// but 540 becomes -180, so compare its absolute value.
float WheelAngle() { return std::remainder(FindObject("Wheel")->Angles().z, 360.f); }
} // namespace

TEST(MealTime, SomebodyHungryGetsSadderEachTimeOthersEat)
{
    MealTimePlayer child;
    child.Chooses("PotList");
    auto state = [&](const char* name) { return child.Who(name)->who->Get<Animation>()->State(); };
    child.Feeds("Fizzwick");
    EXPECT_EQ(state("Nolla"), "Sad");
    EXPECT_EQ(state("Mother"), "Nolla_Mother_Concerned_Nolla");
    child.Feeds("Fizzwick");
    EXPECT_EQ(state("Nolla"), "Cry");
    child.Taps("Nolla");
    EXPECT_EQ(state("Nolla"), "Cry") << "only food helps";
    // The sound is followed as well as the animation: it must go on while others are fed and stop
    // when Nolla eats.
    auto crying = child.Finds<Speaker>("Nolla");
    child.Waits(5);
    child.Feeds("Fizzwick");
    EXPECT_TRUE(crying->IsPlaying()) << "food for others helps nobody";
    EXPECT_EQ(state("Mother"), "Sad") << "that was the last one";

    // Three meals for Fizzwick have emptied the pot, so the next portions have to be waited for.
    child.WaitsFor("more of the same", [&] { return child.Ready().size() == 3; });
    child.Feeds("Nolla");
    EXPECT_FALSE(crying->IsPlaying());
    EXPECT_EQ(state("Nolla"), "Eating");
    EXPECT_EQ(state("Mother"), "Nolla_Mother_Concerned_Fizzwick");
}

TEST(MealTime, TheHandLeadsToWhoeverWentAwayHungry)
{
    MealTimePlayer child;
    ServesFirstMeal(child);
    child.Chooses("GrillList");
    // From this dish Nolla has two portions, Mother one and Fizzwick none, so that is the order of
    // hunger from last to first. The argument 2 below asks for the last of the three.
    for (const char* name : {"Nolla", "Mother", "Nolla"})
        child.Feeds(name);
    child.Chooses("GrillList");
    EXPECT_EQ(MealTimeManager::instance->HungryMouth(), child.Who("Fizzwick")->mouth);
    EXPECT_EQ(MealTimeManager::instance->HungryMouth(2), child.Who("Nolla")->mouth) << "who has eaten twice";
}

TEST(MealTime, WhoeverFollowsTheHandAfterTheFirstMealMakesNobodyCry)
{
    MealTimePlayer child;
    ServesFirstMeal(child);
    child.Chooses("GrillList");
    child.Feeds("Nolla");
    // Nolla's bite has made Fizzwick sad, and one more for somebody else would bring tears. Mother
    // must therefore come later, though she has had no more of this dish.
    EXPECT_EQ(MealTimeManager::instance->HungryMouth(), child.Who("Fizzwick")->mouth) << "who is sad already";
}

TEST(MealTime, ATouchWhereTheHandLeadsFeedsWhoSitsThere)
{
    MealTimePlayer child;
    child.Chooses("PotList");
    child.WaitsFor(
        "the hand", [] { return Common::Hint::IsSeen(); }, 20);
    child.Waits(0.5f);
    child.TapsAt(child.Who("Nolla")->mouth->Position());
    child.WaitsFor("a bite", [&] { return child.Who("Nolla")->isEat; });
    // One of the three portions has gone, although the tap was on the mouth and not on the food.
    EXPECT_EQ(child.Ready().size(), 2);
}

TEST(MealTime, WhoeverIsOfferedFoodStopsDancing)
{
    MealTimePlayer child;
    ServesFirstMeal(child);
    child.Chooses("GrillList");
    for (const char* name : {"Nolla", "Mother", "Fizzwick"})
        child.Feeds(name);
    child.WaitsFor("the dance", [&] { return child.Who("Nolla")->isFeasting; });
    child.Chooses("GrillList");
    // Choosing a dish must not end the dance by itself, or the checks below would not show that it
    // was the offer of food.
    ASSERT_TRUE(child.Who("Nolla")->isFeasting);
    child.Feeds("Nolla");
    EXPECT_EQ(child.Who("Nolla")->who->Get<Animation>()->State(), "Eating");
    EXPECT_TRUE(child.Who("Mother")->isFeasting);
}

TEST(MealTime, AClumsyChildFeedsThemAll)
{
    MealTimePlayer child({.aspect = 4 / 3.f});
    child.Waits(0.1f);
    // Two taps on a list that is still moving must neither be lost nor start two dishes.
    child.TapsTwice("PotList"); // while it still comes
    child.Waits(1);
    child.TapsAt(FindObject("PotPlaces")->Position()); // not done yet
    child.WaitsFor("the food", [&] { return child.Ready().size() == 3; });
    EXPECT_EQ(FindAll<MealTimeCoockingItem>().size(), 3) << "one tap, one dish";
    child.Taps("Station0"); // out goes the fire
    EXPECT_EQ(child.Finds<Animation>("OvenLook/Pot")->State(), "Still") << "and nothing boils without it";
    // The portions are fetched anew each time round, as the one thrown away is no longer among
    // them.
    while (!child.Ready().empty())
    {
        child.Swipes(child.Ready().front()->object.Position(), {0, -4}, 0.2f); // beside everybody
        child.Waits(0.2f);
    }
    child.WaitsFor("more of the same", [&] { return child.Ready().size() == 3; });
    EXPECT_TRUE(child.Sees("Fire")) << "what falls into the pot lights it again";
    // Four portions: the first three empty the pot, it fills again, and the fourth leaves two.
    for (const char* name : {"Mother", "Mother", "Nolla", "Fizzwick"})
        child.Feeds(name);
    // Mother has to finish her earlier bites first, or she would count as busy below without
    // having got the food from her plate.
    child.WaitsFor("the rest", [&] { return child.Ready().size() == 2 && !child.Who("Mother")->IsBusy(); });
    child.Swipes(child.Ready().front()->object.Position(), {-4.5f, -3.9f}, 0.6f);
    child.Waits(0.4f);
    EXPECT_TRUE(child.Who("Mother")->IsBusy()) << "what lies on her plate is for her";
}

TEST(MealTime, FoodThatIsCaughtWhileItFallsDoesNotStayBehindThePot)
{
    MealTimePlayer child;
    child.Chooses("PotList");
    Ref<MealTimeCoockingItem> food = child.Ready().front();
    child.Swipes(food->object.Position(), {0, -2}, 0.2f); // beside everybody
    child.Waits(0.2f);
    // The thumb stays down until the food is gone. The second finger's coming and going must not
    // leave the food hanging where it was caught.
    Input::Down(0, MiddleOnScreen(food->object)); // a thumb
    child.Waits(1);
    Input::Down(1, {20, 1000}); // and another finger
    child.Waits(0.1f);
    Input::Up(1);
    child.WaitsFor(
        "it to fall on", [&] { return !food; }, 3);
    Input::Up(0);
}

TEST(MealTime, ThreeQuickTapsFeedAllThree)
{
    MealTimePlayer child;
    child.Chooses("PotList");
    // Nothing waits between the taps, so each portion has to find a guest for whom none is on its
    // way yet.
    for (const auto& food : child.Ready())
        child.TapsAt(food->object.Position());
    child.Waits(2);
    for (const char* name : {"Nolla", "Mother", "Fizzwick"})
        EXPECT_TRUE(child.Who(name)->isEat) << name;
}

// There and back as fast as it can: each station stands upright, and nothing of the ice cream stays behind.
TEST(MealTime, AnImpatientChildTurnsTheWheel)
{
    MealTimePlayer child;
    ServesFirstMeal(child);
    // If each double tap counts once, the steps add up to 1, 0, -1, 0 and 1, which is the ice
    // cream, half a turn from the start.
    for (const char* button : {"Next", "Previous", "Previous", "Next", "Next"})
    {
        child.WaitsFor("the button", [&] { return child.Sees(button); });
        child.TapsTwice(button);
    }
    child.Chooses("IceCreamList");
    EXPECT_NEAR(std::abs(WheelAngle()), 180, 0.01f);
    EXPECT_EQ(FindAll<MealTimeCoockingItem>().size(), 3) << "the fruit is gone";
    while (!child.Ready().empty())
    {
        child.Swipes(child.Ready().front()->object.Position(), {0, 4}, 0.2f);
        child.Waits(0.1f);
    }
    child.WaitsFor("the list", [&] { return child.Sees("Previous"); });
    child.Waits(1);
    // Searches for the items themselves, since cones merely out of sight would still be found.
    EXPECT_TRUE(FindAll<MealTimeCoockingItem>().empty()) << "missed cones fall out of the view and are gone";
}

// A finger comes down on the list just as that begins to leave, and pulls something out when the wheel has turned.
TEST(MealTime, NothingIsCookedWhereItDoesNotBelong)
{
    MealTimePlayer child;
    ServesFirstMeal(child);
    child.Waits(1);
    // Noted while the list is at rest; once Next is tapped, the entry moves away from this point.
    Vec2 food = MiddleOnScreen(*FindObject("GrillList/View/Entries/Entry3"));
    Input::Down(0, MiddleOnScreen(*FindObject("Next")));
    child.Waits(0.1f);
    Input::Up(0);
    Input::Down(0, food);
    child.Waits(1.5f);
    // The pull comes when another station is already up. If it still drew food from the grill's
    // list, the ice cream's list would not be at rest below.
    Input::Move(0, food + Vec2(0, 200));
    child.Waits(0.1f);
    Input::Up(0);
    child.Waits(1);
    EXPECT_TRUE(child.Rests("IceCreamList"));
}

TEST(MealTime, WhatIsShakenOutOfBottlesStays)
{
    MealTimePlayer child;
    auto shakes = [&](const char* shelf, float x)
    {
        // An empty shelf means that its bottle is still on the way back.
        child.WaitsFor("a bottle", [&] { return child.Finds<Object>(shelf)->ChildCount() == 1; });
        child.Waits(0.6f);
        auto finger = [](Vec2 place) { return Camera::Main()->ToScreen(Vec3(place, 0)); };
        Input::Down(0, finger(child.Finds<Object>(shelf)->Position()));
        for (int move = 0; move < 40; ++move)
        {
            child.Waits(0.03f);
            // Five moves low, five high, and so on: eight strokes between 2.6 and 3.4 in about 1.2
            // seconds, which is what shakes the bottle.
            Input::Move(0, finger({x, move / 5 % 2 ? 3.4f : 2.6f}));
        }
        Input::Up(0);
        child.Waits(1);
    };
    Color clear = child.Finds<Picture>("Water")->color;
    shakes("Shelf1", 0);
    EXPECT_FALSE(child.Finds<Picture>("Water")->color == clear);
    ServesFirstMeal(child);
    child.Taps("Next");
    child.Chooses("IceCreamList");
    shakes("Shelf1", 1.5f);
    auto toppings = FindAll<Common::Grains>();
    ASSERT_FALSE(toppings.empty());
    // At x = 1.5 the bottle is over the third cone, and what falls has to belong to that cone's
    // place so that it goes along with it.
    EXPECT_TRUE(toppings.front()->object.IsWithin(*FindObject("ConePlaces")->Child(2)));
    // The third cone is strewn already, so two taps must serve the two that are still bare. The
    // pauses let the bottle pour and return.
    for (int tap = 0; tap < 2; ++tap)
    {
        child.WaitsFor("a bottle", [&] { return child.Finds<Object>("Shelf2")->ChildCount() == 1; });
        child.Waits(0.6f);
        child.TapsAt(child.Finds<Object>("Shelf2")->Position());
        child.Waits(3);
    }
    for (const Ref<MealTimeCoockingItem>& cone : child.Ready())
        EXPECT_GT(cone->Get<MealTimeIceCreamController>()->Toppings(), 1) << "each tap finds the barest one";
    child.Feeds("Nolla");
}
