/*
 * Plays the ramen scene with a simulated finger and checks what a child would see. One test goes
 * from the chooser through all stations into the next round and is repeated for each entry of
 * everyScreen. The others open the scene directly, many of them at a single station through
 * BeginsAt, and look at one rule each: what a tap does, what comes too early, or what is still
 * under way when the next station is called. Results are read from visible objects, their pictures
 * and colours, and from data assets such as the sauce of the soup, which the stations share.
 */
#include "round.h"
#include "games/ramen/player.h"
#include "stage/animation.h"
#include "stage/scene.h"
#include "toolkit/hints/patient-hand.h"

#include <gtest/gtest.h>

namespace
{
// Looks the customer up anew at each call, so after a change of rounds it gives the new one.
// CustomerPlace must have a child by then.
const Object& Customer() { return *FindObject("CustomerPlace")->Child(0); }
} // namespace

// The order of the calls is the order of the stations. The dough dropped in the wrong place at the
// start must not keep the second one from going into the machine.
TEST_P(Round, EndsWithTheNext)
{
    RamenPlayer child(screen, "2_Submenu");
    child.Taps("RamenMaking");
    child.WaitsFor("the doughs", [&] { return child.Sees("DoughList"); });
    child.Waits(0.5f);
    child.DragsTo("Dough3/Thing", {3, -3}); // a miss
    child.MakesNoodles("Dough2");
    child.BoilsNoodles();
    child.FillsBowl();
    child.CatchesVegetables();
    child.SeasonsSoup();
    child.LadlesSoup();
    child.DressesBowl();
    child.GrantsAWish();
    child.Waits(0.3f);
    // A granted wish has to show at once, while the toppings are still there.
    EXPECT_TRUE(Customer().Child("Look")->Get<Animation>()->IsPlaying("Happy2"));
    // A copy of the name, because the customer itself does not outlast the round.
    std::string first = Customer().Name();
    child.Taps("ToppingNext/Next");
    child.Feeds();
    child.WaitsFor(
        "the next round", [&] { return child.Sees("DoughList"); }, 20);

    child.Opens("RamenMaking"); // others come first
    FindAny<CharacterInitializer>(true)->object.Show();
    child.Waits(0.1f);
    EXPECT_NE(Customer().Name(), first);
}

INSTANTIATE_TEST_SUITE_P(Ramen, Round, everyScreen, ScreenName);

// Each wrong way of counting would bring the plate too soon. The turn of the empty machine plus
// 3.5 would make 4.5, and the five turns to the left plus 3.5 would make 8.5, if they counted. The
// new dough has to start from nothing as well, or 3.5 and 3.5 would be enough. Only 3.5 and 0.6 on
// the same dough, 4.1 together, make the noodles.
TEST(Ramen, TheCrankCountsOnlyTurnsToTheRight)
{
    RamenPlayer child;
    child.TurnsCrank(1); // nothing is in the machine
    child.PutsDoughIntoMachine("Dough1");
    child.TurnsCrank(-5);
    child.TurnsCrank(3.5f);
    EXPECT_FALSE(child.Sees("NoodlePlate"));
    child.PutsDoughIntoMachine("Dough4"); // all over again
    child.TurnsCrank(3.5f);
    EXPECT_FALSE(child.Sees("NoodlePlate"));
    child.TurnsCrank(0.6f);
    EXPECT_TRUE(child.Sees("NoodlePlate"));
    // The noodles must have the colour that belongs to Dough4, which went in last, and not that of
    // Dough1.
    EXPECT_EQ(child.Finds<Picture>("FreshNoodles")->color, (Color{1, 0xa6 / 255.f, 0xc4 / 255.f, 1}));
}

// Where its grip was, though that goes round, and in whatever rhythm.
TEST(Ramen, FourTapsOnTheCrankMakeTheNoodles)
{
    // The shortest pause is hardly more than a frame, the longest leaves plenty of time after each
    // tap. Each pass has a child of its own and so begins with an empty machine.
    for (float pause : {0.02f, 0.3f, 2.f})
    {
        RamenPlayer child;
        child.PutsDoughIntoMachine("Dough1");
        child.Waits(0.6f);
        // Read once before the first tap. Asking again would follow the crank round, and the taps
        // are meant to stay in one place.
        Vec2 grip = child.GripOfCrank();
        for (int tap = 0; tap < 4; ++tap, child.Waits(pause))
        {
            // Asked before each tap, so three taps must not be enough.
            EXPECT_FALSE(child.Sees("NoodlePlate"));
            child.TapsAt(grip);
        }
        child.WaitsFor("the pot", [&] { return child.Sees("PotForNoodles"); });
    }
}

TEST(Ramen, QuickTapsOnTheListSendEachTopping)
{
    RamenPlayer child;
    child.BeginsAt("AddToppings");
    child.Waits(1);
    // No pause between the taps, and two toppings come twice. Each tap must lay its own piece, in
    // the order of the taps, even while earlier ones are still on their way.
    for (const char* topping : {"Topping1", "Topping2", "Topping3", "Topping1", "Topping2"})
        child.Taps(std::string(topping) + "/Thing");
    child.Waits(1);
    std::vector<std::string> laid;
    for (const auto& topping : FindObject("Toppings")->Children())
        laid.push_back(topping->Get<Picture>()->sprite.Name());
    EXPECT_EQ(laid, (std::vector<std::string>{"egg-boiled-half", "fish-cake", "pork", "egg-boiled-half", "fish-cake"}));
}

TEST(Ramen, ATapOnTheNextVesselCallsTheTool)
{
    RamenPlayer child;
    child.BeginsAt("LadleSoup");
    // The first tap sends the ladle to the pot, the second to the bowl. It is not dragged at all,
    // and soup in the bowl shows that both trips were made.
    for (const char* vessel : {"PotForLadle", "BowlForLadle"})
    {
        child.WaitsToTouch("Ladle");
        child.Taps(vessel);
        child.Waits(1.5f);
    }
    EXPECT_TRUE(child.Sees("Bowl/Soup"));
}

TEST(Ramen, ATapOnWhatShallBeFilledIsEnough)
{
    RamenPlayer child;
    child.BeginsAt("LadleSoup");
    child.WaitsToTouch("Ladle");
    // The ladle has not been to the pot yet, so this single tap has to cover the way there as
    // well.
    child.Taps("BowlForLadle");
    child.WaitsFor("the soup", [&] { return child.Sees("Bowl/Soup"); });
}

TEST(Ramen, NoHandPointsAtALadleThatPours)
{
    RamenPlayer child;
    child.BeginsAt("LadleSoup");
    child.WaitsToTouch("Ladle");
    child.Taps("Ladle");
    auto pours = [&] { return child.Sees("Ladle/Cup/Stream"); };
    auto isSeen = [](const auto& hand) { return hand->IsSeen(); };
    child.WaitsFor("the soup to flow", pours);
    // The wait above ends with the stream in view, so the hands are looked at least once. After
    // that they are checked every tenth of a second for as long as it pours.
    for (; pours(); child.Waits(0.1f))
        EXPECT_TRUE(std::ranges::none_of(FindAll<Common::PatientHand>(), isSeen));
    child.Waits(2);
    // Without this the test would also pass if there were no hand at all.
    EXPECT_TRUE(std::ranges::any_of(FindAll<Common::PatientHand>(), isSeen)) << "it shows the next one";
}

TEST(Ramen, TapsOnThePotSeasonTheSoup)
{
    RamenPlayer child;
    child.BeginsAt("SeasonSoup");
    constexpr int shakers = 2;
    // Leaves room for one tap more than there are shakers, so three at most, and stops as soon as
    // the button is there.
    for (int tap = 0; tap <= shakers && !child.Sees("SeasonNext"); ++tap)
    {
        child.WaitsToTouch("Grip");
        child.Taps("PotForSeasoning");
        child.Waits(4);
    }
    EXPECT_TRUE(child.Sees("SeasonNext"));
}

// The hint at the first bubble stops time for the whole game. Leaving in that moment must set it
// going again, or the chooser would stand still. The second visit shows that the hint comes back
// and that bursting the bubble lets time go on.
TEST(Ramen, AChildMayLeaveWhileTheFirstBubbleWaits)
{
    RamenPlayer child({.aspect = 20 / 9.f});
    child.MakesNoodles();
    child.PutsNoodlesIntoPot();
    child.WaitsFor("the hint at the bubble", [] { return TimeScale() == 0; });
    child.Taps("BackButton");
    child.Taps("BackButton");
    child.WaitsFor("the chooser", [&] { return ActiveScene() == "2_Submenu" && !IsLoading(); });
    EXPECT_EQ(TimeScale(), 1);

    child.Opens("RamenMaking");
    child.MakesNoodles();
    child.PutsNoodlesIntoPot();
    child.WaitsFor("the hint at the bubble", [] { return TimeScale() == 0; });
    child.BurstsBubble();
    EXPECT_EQ(TimeScale(), 1);
    while (!child.Sees("Tongs"))
        child.BurstsBubble();
}

// Tries everything too early, in the wrong place and twice.
TEST(Ramen, AnImpatientChildGetsToTheEnd)
{
    RamenPlayer child({.aspect = 4 / 3.f, .seed = 5});
    child.MakesNoodles("Dough1");
    child.WaitsToTouch("PotForNoodles");
    // Let go above the pot instead of in it. The noodles must become touchable again, which the
    // next line waits for.
    child.DragsTo("FreshNoodles", {0, 3});
    child.WaitsToTouch("FreshNoodles");
    child.Drags("FreshNoodles", "Pot/Middle");
    child.WaitsFor("a bubble", [&] { return child.Sees("FireBubble"); });
    while (!child.Sees("Tongs")) // the first one before any hint
        child.BurstsBubble();

    child.WaitsToTouch("Tongs");
    child.CarriesBy("Tongs", "Tongs/Tips", "Bowl/Pile"); // empty
    child.WaitsToTouch("Tongs");
    child.DragsTo("Tongs", {9, 9}); // out of the view
    child.WaitsToTouch("Tongs");
    child.CarriesBy("Tongs", "Tongs/Tips", "Pot/Middle");
    child.WaitsToTouch("Tongs");
    child.CarriesBy("Tongs", "Tongs/Tips", "Pot/Middle"); // once more
    child.WaitsToTouch("Tongs");
    child.CarriesBy("Tongs", "Tongs/Tips", "Bowl/Pile");
    // One portion has just been brought by hand, and these two make the usual three. Neither the
    // trip with empty tongs nor the second dip into the pot may count as a portion.
    child.FillsBowl(2);
    child.CatchesVegetables();

    child.WaitsToTouch("Grip");
    child.DragsTo("Grip", {-4, 3}); // away from the pot
    child.SeasonsSoup();
    child.Waits(0.2f);

    child.WaitsToTouch("Ladle");
    child.CarriesBy("Ladle", "Ladle/Cup", "Bowl/Pile"); // empty
    child.WaitsToTouch("Ladle");
    child.CarriesBy("Ladle", "Ladle/Cup", "Pot/Middle");
    child.WaitsToTouch("Ladle");
    child.CarriesBy("Ladle", "Ladle/Cup", "Pot/Middle"); // full
    child.WaitsToTouch("Ladle");
    child.CarriesBy("Ladle", "Ladle/Cup", "Bowl/Pile");
    // As with the tongs, one scoop by hand and two more make three, and the empty and the doubled
    // trip don't count.
    child.LadlesSoup(2);

    child.WaitsFor("the looks", [&] { return child.Sees("LookList"); });
    child.DragsTo("Look3/Thing", {0, 0}); // pulled out, it is chosen as well
    EXPECT_TRUE(child.Sees("LookNext"));
    // Kept before the tap, because the button may be gone when the finger comes down a second
    // time.
    Vec2 next = child.Finds<Object>("LookNext/Next")->Position();
    child.Taps("LookNext/Next");
    child.Waits(0.5f);
    child.TapsAt(next); // once more
    // The second tap must not skip the sauces as well.
    child.WaitsFor("a way on", [&] { return child.Sees("SauceNext"); });
    child.Taps("SauceNext/Next");          // without any sauce
    child.AddsTopping("Topping2", {3, 3}); // beside the bowl
    // A topping that missed the bowl doesn't count, so there is no way on until the next one
    // lands.
    EXPECT_FALSE(child.Sees("ToppingNext"));
    child.AddsTopping("Topping3");
    child.Taps("ToppingNext/Next");

    child.WaitsToTouch("Chopsticks");
    child.CarriesBy("Chopsticks", "Chopsticks/Tips", "Mouth"); // empty
    // The bite from empty chopsticks must not count, so three full ones are still to come.
    child.Feeds();
    child.WaitsFor(
        "the next round", [&] { return child.Sees("DoughList"); }, 20);
}

TEST(Ramen, ToolsWorkForAChildThatOnlyTaps)
{
    RamenPlayer child;
    child.Taps("Dough2/Thing");
    child.Waits(0.5f);
    child.TapsAt(child.Finds<Object>("Inlet")->Position());
    child.WaitsFor("the dough in the machine", [&] { return child.Sees("Look/Dough"); });
    child.TurnsCrank(4.1f);
    child.BoilsNoodles(); // the tongs know where the pot stands then
    // One tap stands for a whole portion here, to the pot and on to the bowl, where FillsBowl
    // needs two drags.
    for (int portion = 0; portion < 3; ++portion)
    {
        child.WaitsToTouch("Tongs");
        child.Taps("Tongs");
        child.Waits(3);
    }
    child.WaitsFor("the next station", [&] { return child.Sees("BrothBar"); });
}

TEST(Ramen, TheLastSauceColoursTheSoupToTheEnd)
{
    RamenPlayer child;
    child.BeginsAt("SeasonSoup");
    for (int bottles = 0; bottles < 2; child.Waits(3.5f))
    {
        child.WaitsToTouch("Grip");
        // Adds one only if the thing in hand has a glass, so anything else that comes by is used
        // but not counted.
        bottles += child.Sees("Grip/Look/Glass");
        child.Drags("Grip", "Pot/Middle");
        child.Waits(0.1f);
        // Says something only from the second bottle on. A tenth of a second after that one was
        // brought to the pot, the button must still be hidden; it may come during the 3.5 seconds
        // that follow.
        EXPECT_TRUE(bottles < 2 || !child.Sees("SeasonNext")); // until it has been poured
    }
    child.Taps("SeasonNext/Next");
    child.WaitsFor("the ladle", [&] { return child.Sees("Ladle"); });
    child.Waits(1.5f);
    child.CarriesBy("Ladle", "Ladle/Cup", "Pot/Middle");
    child.WaitsToTouch("Ladle");
    Color sauce = DataAssetNamed("ramen/soup-sauce").As<SauceElementVariableSO>()->value->color;
    // The pot, the ladle and the bowl must all show the last sauce, even though the ladle has only
    // been to the pot so far.
    for (const char* soup : {"Surface/Water", "Tool/Soup", "Bowl/Soup"})
        EXPECT_EQ(child.Finds<Picture>(soup)->color, sauce) << soup;
}

TEST(Ramen, ToppingsOnTheRimAreDrawnIntoTheBowl)
{
    RamenPlayer child({.aspect = 4 / 3.f});
    child.BeginsAt("AddToppings");
    EXPECT_TRUE(Customer().Child("Look")->Get<Animation>()->IsPlaying("Walk"));
    child.Waits(2);
    EXPECT_TRUE(Customer().Child("Look")->Get<Animation>()->IsPlaying("Idle"));
    Vec2 middle = child.Finds<Object>("Bowl/Pile")->Position();
    // One place on the rim and one well inside. The first is expected at 1.4 from the middle
    // instead of 1.9, the second stays at 0.4.
    for (Vec2 place : {Vec2(1.9f, 0.05f), Vec2(0.4f, 0.1f)})
    {
        child.AddsTopping("Topping2", middle + place);
        child.Waits(0.3f); // it glides there
        Vec2 lies = FindObject("Toppings")->Children().back()->Position() - Vec3(middle, 0);
        EXPECT_NEAR(lies.x, std::min(place.x, 1.4f), 0.1f);
    }
}

TEST(Ramen, TheHandLeadsOnOnlyWhenThereIsPlenty)
{
    RamenPlayer child;
    child.BeginsAt("AddToppings");
    for (int topping = 1; topping <= 6; ++topping)
    {
        child.GrantsAWish();
        child.Waits(0.9f); // it comes to rested hands
        EXPECT_TRUE(child.Sees("ToppingNext"));
        // The button is there from the first topping on, but the hand points at it only with the
        // sixth.
        EXPECT_EQ(child.Sees("ToppingNext/Next/Hand"), topping == 6) << topping;
    }
}

TEST(Ramen, SauceFallsFromSlowHandsToo)
{
    RamenPlayer child({.aspect = 4 / 3.f});
    child.BeginsAt("AddSauces");
    Vec2 from = child.Finds<Object>("Sauce2/Thing")->Position(), beside{3.6f, -2};
    Input::Down(0, Camera::Main()->ToScreen(Vec3(from, 0)));
    child.Waits(0.1f);
    // Brings the bottle to the side of the bowl in half a second. Nothing may have fallen when it
    // gets there.
    for (int step = 0; step <= 30; ++step, child.Waits(1 / 60.f))
        Input::Move(0, Camera::Main()->ToScreen(Vec3(from + (beside - from) * (float(step) / 30), 0)));
    child.Waits(0.5f);
    EXPECT_EQ(FindObject("Sauces")->ChildCount(), 0);
    // Moves 1.5 on the screen per frame, measured in screen points and not in the units of the
    // scene.
    for (int step = 0; step < 120; ++step, child.Waits(1 / 60.f)) // less than a unit a second
        Input::Move(0, Vec2(Camera::Main()->ToScreen(Vec3(beside, 0))) - Vec2(1.5f * float(step), 0));
    EXPECT_EQ(FindObject("Sauces")->ChildCount(), 1);
    Input::Up(0);

    child.Waits(0.5f);
    // The bottle is let go at the bowl right after a quick swipe, so the sauce has to come without
    // a shake.
    child.Swipes(child.Finds<Object>("Sauce3/Thing")->Position(), Vec2(0.2f, -1.6f), 0.25f); // not shaken at all
    child.WaitsFor("the bottle that pours by itself", [&] { return child.Sees("Wasabi"); });
    child.Waits(1);
    EXPECT_EQ(FindObject("Sauces")->ChildCount(), 2);
    child.WaitsFor("its end", [&] { return !child.Sees("Wasabi"); });
}

TEST(Ramen, ABottleThatWasTappedJustBeforeNextColoursTheSoup)
{
    // The seed matters: the thing that comes after the button has appeared must bring another
    // sauce, or the last checks could not hold.
    RamenPlayer child({.seed = 3}); // two bottles in a row
    child.BeginsAt("SeasonSoup");
    for (; !child.Sees("SeasonNext"); child.Waits(1.6f))
    {
        child.WaitsToTouch("Grip");
        child.Drags("Grip", "Pot/Middle");
    }
    auto sauce = [] { return DataAssetNamed("ramen/soup-sauce").As<SauceElementVariableSO>()->value; };
    Ref<SauceElement> before = sauce();
    child.Waits(0.3f); // the next one comes into view
    // The one just used may still be there under the same name, and the last in the list is the
    // one that has just come.
    child.TapsAt(child.All("Grip").back()->Get<Collider>()->Bounds().Centre());
    child.Taps("SeasonNext/Next");
    child.WaitsFor("the ladle", [&] { return child.Sees("Ladle"); });
    child.Waits(1);
    // The tap came right before Next, yet its sauce must replace the one from before and also
    // reach the water.
    EXPECT_NE(sauce(), before);
    EXPECT_EQ(child.Finds<Picture>("Surface/Water")->color, sauce()->color);
}

TEST(Ramen, WhatWasTappedJustBeforeNextStillLandsInTheBowl)
{
    RamenPlayer child;
    child.BeginsAt("AddSauces");
    child.WaitsFor("a way on", [&] { return child.Sees("SauceNext"); });
    child.Taps("Sauce2/Thing");
    child.Taps("SauceNext/Next");
    child.AddsTopping("Topping1");
    // The sauce was tapped just before its station ended and must still be found in the bowl at
    // the next one.
    EXPECT_EQ(FindObject("Sauces")->ChildCount(), 1);
    child.Waits(1);
    child.Taps("Topping2/Thing");
    child.Taps("ToppingNext/Next");
    child.WaitsFor("the chopsticks", [&] { return child.Sees("Chopsticks"); });
    // Topping1 was dragged and Topping2 tapped right before Next, and both must have landed.
    EXPECT_EQ(FindObject("Toppings")->ChildCount(), 2);
}
