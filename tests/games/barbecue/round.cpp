/*
 * Plays barbecues from the market to the feast and checks that the game keeps up with the child.
 * One test runs all stations in order for each entry of everyScreen. The others look closely at
 * single stations: a wrong choice at the market, help for hands that rest, food added while that
 * help is at work, and touched places that go before those the hand shows. The last one walks
 * through the whole game with hasty taps. BarbecuePlayer does the steps, and the checks sit
 * between them because they depend on the station reached.
 */
#include "round.h"
#include "games/barbecue/bottles.h"
#include "games/barbecue/player.h"
#include "hand.h"
#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/speaker.h"
#include "toolkit/lists/auto-scroll.h"

#include <gtest/gtest.h>

using Pomerix::GameUtilities::AutoScroll;
using Pomerix::GameUtilities::SoundManager;

TEST_P(Round, EndsWithAFeast)
{
    BarbecuePlayer child(screen);
    child.Shops();
    child.PutsUpSticks();
    child.FillsSkewers();
    child.MixesSauce();
    // One of the three is dropped on a single piece and the others on the skewer as a whole, so
    // both kinds of target are tried. The spice below is given the other way round.
    for (const char* food : {"Skewer1", "Skewer2/SkewFood1", "Skewer3"})
        child.Takes("SauceList", food);
    child.GoesOn();
    child.LaysOnGrill();
    child.Drags("Brush", "Skewer2");
    child.Turns();
    child.GrindsSpice();
    for (const char* food : {"Skewer1", "Skewer2/SkewFood2", "Skewer3/SkewFood4"})
        child.Takes("SpiceList", food);
    child.GoesOn();
    // Has to be taken before the feast is over. Later the search could find the next market, and
    // the wait for the first one to vanish would never end.
    Ref<Market> first = FindAny<Market>(true);
    child.Feeds();
    child.WaitsFor("a way on after the last plate, too", [&] { return child.Sees("Next"); });
    child.WaitsFor(
        "the next barbecue", [&] { return !first && FindAny<Market>(); }, 20);
}
INSTANTIATE_TEST_SUITE_P(Barbecue, Round, everyScreen, ScreenName);

TEST(Barbecue, CustomersWalkOnAfterAWrongChoice)
{
    BarbecuePlayer child;
    child.WaitsFor("a wish", [&] { return !child.Wish().empty(); });
    child.Waits(0.5f);
    // Takes the first row unless that is the wish itself, and then the second, so the tapped item
    // is wrong in either case.
    child.Taps(child.Wish() == "Row1/Item1" ? "Row2/Item1" : "Row1/Item1");
    auto customer = FindAny<Common::Guest>()->who->Get<Animation>();
    EXPECT_EQ(customer->State(), "Refuse");
    child.Waits(2);
    EXPECT_EQ(customer->State(), "Walk");
}

TEST(Barbecue, NearlyFullSkewersFillUpForHandsThatRest)
{
    BarbecuePlayer child;
    child.Shops();
    child.PutsUpSticks();
    std::vector<std::string> places = child.FoodPlaces();
    // Called only for its waiting: the shelf has to be there and at rest before its place is read.
    child.InReach("FoodList");
    Ref<ScrollView> shelf = child.Finds<ScrollView>("FoodList/View");
    Vec2 top = shelf->Place();
    shelf->SetPlace({0, 0.5f});
    child.TapsAt(shelf->Get<Widget>()->WorldCentre());
    child.Waits(2);
    EXPECT_TRUE(child.Finds<SkewFood>(places.front())->IsFilled());
    EXPECT_FLOAT_EQ(shelf->Place().y, 0.5f) << "the list stays where it was rolled";
    // InReach waits for Entry1, so the shelf goes back to where it was before more is taken from
    // it.
    shelf->SetPlace(top);
    // Covers places 0 to 7, that is the first two skewers. The tap above has filled place 0
    // already, and the third skewer stays empty.
    for (size_t food = 0; food < 8; ++food)
        child.Takes("FoodList", places[food]);
    child.Waits(7);
    EXPECT_FALSE(child.Finds<SkewFood>(places.back())->IsFilled()) << "she may still go on";
    // Place 10 is the last but one. When help has come that far, only the last place is left for
    // the food that falls.
    child.WaitsFor(
        "help", [&] { return child.Finds<SkewFood>(places[10])->IsFilled(); }, 15);
    child.Takes("FoodList", Vec2(68.5f, 3)); // one more, which falls
    child.WaitsFor("skewers without their list", [&] { return !child.Sees("FoodList"); });
    ASSERT_TRUE(FindAny<FoodDrag>());
    child.TapsAt(FindAny<FoodDrag>()->object.Position());
    // Checked without any wait: the tap on the loose food has to fill the last place at once.
    EXPECT_TRUE(child.Finds<SkewFood>(places.back())->IsFilled());
    child.WaitsFor("the tank", [&] { return child.ViewIsAt(90); });
}

TEST(Barbecue, WhatTheChildAddsWhileSkewersFillUpStays)
{
    BarbecuePlayer child;
    child.Shops();
    child.PutsUpSticks();
    std::vector<std::string> places = child.FoodPlaces();
    for (size_t food = 0; food < 8; ++food)
        child.Takes("FoodList", places[food]);
    child.WaitsFor(
        "help", [&] { return child.Finds<SkewFood>(places[8])->IsFilled(); }, 25);
    // One fixed entry, so that its picture tells the child's food from what the help brings.
    Ref<Object> other = FindObject("FoodList/View/Entries")->Child(1);
    auto adds = [&](const std::string& place, float seconds)
    { child.Swipes(other->Get<Widget>()->WorldCentre(), child.Finds<Object>(place)->Position(), seconds); };
    // The quick swipe goes to the last place, which help has not reached yet; the slow one goes to
    // the first, which is full already. Both have to end up with the child's food.
    adds(places[11], 0.2f);
    adds(places[0], 2);
    EXPECT_TRUE(child.ViewIsAt(65)) << "it waits for a slow finger";
    child.WaitsFor("full skewers", [&] { return !child.Sees("FoodList"); });
    for (size_t place : {0, 11})
        EXPECT_EQ(child.Finds<Picture>(places[place])->sprite, other->Child("Thing")->Get<Picture>()->sprite) << place;
}

TEST(Barbecue, TouchedPlacesAreFilledFirst)
{
    BarbecuePlayer child;
    // Waits until the hand is seen and also has a place where it ends, for only then do the taps
    // that follow compete with it.
    auto seesHand = [&]
    {
        child.WaitsFor("the hand", [] { return Common::Hint::IsSeen() && Common::ShownWay::End(); });
        child.Waits(0.1f);
    };
    child.Shops();
    seesHand();
    child.Taps("Skewer3");
    child.Waits(1.5f);
    EXPECT_FALSE(child.Finds<FoodSkewDragDrop>("Skewer3")->IsFree()) << "though the hand leads to another one";
    child.Drags("HeartStick", "Skewer1");
    child.TapsAt(child.Finds<Object>("HeartStick")->Position() - Vec3(0, 3.5f, 0)); // by its heart
    child.WaitsFor("a way on", [&] { return child.Sees("Next"); });
    child.Taps("MoonStick"); // they hang there until then
    child.GoesOn();
    child.InReach("FoodList");
    seesHand();
    child.Taps("Skewer2/SkewFood3");
    child.Waits(1.5f);
    EXPECT_TRUE(child.Finds<SkewFood>("Skewer2/SkewFood3")->IsFilled());
    // The place is full now, so a second tap must not send food on to the place where the hand
    // would lead.
    child.Taps("Skewer2/SkewFood3");
    child.Waits(1.5f);
    EXPECT_FALSE(child.Finds<SkewFood>("Skewer1/SkewFood1")->IsFilled()) << "it is filled already";
}

TEST(Barbecue, QuickHandsSkipNoStation)
{
    BarbecuePlayer child({.aspect = 4 / 3.f});
    SoundManager::instance->ToggleSound();
    child.Shops();
    child.PutsUpSticks();

    // Counts the filled ones among the twelve places, so the checks need not know which of them a
    // drop has chosen.
    auto filled = [&]
    {
        auto places = child.FoodPlaces();
        return std::count_if(places.begin(), places.end(),
                             [&](auto& place) { return child.Finds<SkewFood>(place)->IsFilled(); });
    };
    child.InReach("FoodList");
    Area shelf = child.Finds<Widget>("FoodList")->WorldRect();
    // The first tap on the frame has to stop the rolling and the second has to start it again.
    for (bool scrolls : {false, true})
    {
        child.TapsAt({shelf.x + 0.08f, shelf.Centre().y});
        EXPECT_EQ(child.Finds<AutoScroll>("FoodList/View")->ScrollPermission, scrolls) << "a tap on its frame";
    }
    constexpr Vec2 between{62.2f, 0.95f}; // four places
    child.Takes("FoodList", between);
    EXPECT_EQ(filled(), 1);
    // The same spot must find the same place again. If the second food went to a neighbour, the
    // count would be 2.
    child.Takes("FoodList", between);
    EXPECT_EQ(filled(), 1) << "another food, but no more of them";
    child.Taps(child.InReach("FoodList"));
    child.Waits(0.5f);
    child.Taps("Skewer1/SkewFood1");
    EXPECT_EQ(filled(), 2) << "what a tap lets out comes to the next one";
    child.FillsSkewers();
    child.WaitsFor("the tank", [&] { return child.Sees("Juicy3"); });
    FindObject("Juicy3")->SetLocalPosition(Vec2(9, -9)); // pushed through its wall
    // Taken before the masher moves, as both counts below are measured from it.
    size_t foods = FindAll<SmatchFood>().size();
    child.TapsAt(child.Finds<Object>("Masher")->Position());
    child.Waits(1.2f);
    EXPECT_EQ(FindAll<SmatchFood>().size(), foods - 1) << "a touch of the masher brings it down, too";
    Vec2 tank(child.Finds<Object>("Mashed")->Position());
    child.Swipes(tank + Vec2(-2.6f, -2), tank + Vec2(2.6f, -2), 3);
    child.Waits(1.2f);
    // The tap took one food and the stroke has to take at least three more: 1 + 3 = 4.
    EXPECT_LE(FindAll<SmatchFood>().size(), foods - 4) << "it follows a finger that strokes over them";
    // Counts anew what is left in the tank, so it works after any number of strokes.
    child.MixesSauce();
    child.InReach("SauceList");
    child.Taps("Skewer1");
    EXPECT_TRUE(child.Finds<Object>("Skewer1")->IsMoving()) << "it answers where it stands, too";
    child.Takes("SauceList", "Skewer1");
    child.GoesOn();

    child.WaitsFor("the grill", [&] { return child.Sees("Knob") && !child.Finds<Object>("Grill")->IsMoving(); });
    child.TapsAt(child.Finds<Object>("Knob")->Position());
    EXPECT_EQ(child.Finds<Animation>("Grill")->State(), "Cold") << "nothing lies on it yet";
    EXPECT_TRUE(child.Finds<Object>("Knob")->IsMoving()) << "but it answers";
    // The skewers are tapped here instead of dragged, so LightsGrill follows alone, without
    // LaysOnGrill.
    for (const char* skewer : {"Skewer1", "Skewer2", "Skewer3"})
    {
        child.Taps(skewer);
        child.Waits(1.5f);
    }
    child.LightsGrill();
    // Depends on the sound being switched off at the start of the test.
    EXPECT_FALSE(child.Finds<Speaker>("Grill")->IsPlaying()) << "all sounds are off";
    child.GoesOn();
    child.TapsAt(child.Finds<Object>("Skewer1")->Position()); // while the wipe closes
    // The mortar is reached with the view at 90, the same place as the tank before.
    child.WaitsFor("the mortar", [&] { return child.ViewIsAt(90); });
    child.Waits(3);
    // Nothing is ground yet. If the hasty taps had counted here as well, a way on would show by
    // now.
    EXPECT_FALSE(child.Sees("Next"));
    child.GrindsSpice();
    child.WaitsFor(
        "the dish", [&] { return child.Rests("Dish"); }, 15);
    EXPECT_EQ(child.Finds<Object>("Skewer1")->Angles().y, 0) << "it is seen from its edge";
    for (int touch = 0; touch < 10; ++touch)
        child.Finds<SkewFood>("Skewer1/SkewFood1")->AddSprincle({});
    child.Waits(1);
    // Ten touches have to leave at least 30 dots, so three for each touch on average, without
    // later ones taking the place of earlier ones.
    EXPECT_GE(std::ranges::count_if(child.Finds<Object>("Skewer1/SkewFood1/Sprinkles")->Children(),
                                    [](const auto& dot) { return dot->IsShown(); }),
              30)
        << "there is never too much";
    child.Taps(child.InReach("SpiceList"));
    // Kept from before the way on, to see below that the shaker is either gone or out of sight.
    Ref<SprinkleCollision> shaker = FindAny<SprinkleCollision>();
    child.GoesOn();

    Ref<Market> first = FindAny<Market>(true);
    child.WaitsFor("the table", [&] { return child.ViewIsAt(130); });
    child.Waits(0.1f);
    EXPECT_FALSE(shaker && IsOnScreen(MiddleOnScreen(shaker->object))) << "it stays behind";
    child.WaitsFor("the hand", [&] { return child.Rests("Plate1"); });
    child.Waits(3);
    child.Taps("Skewer1/SkewFood4");
    child.Waits(3);
    EXPECT_FALSE(child.Sees("Skewer1/SkewFood4")) << "tapped food is eaten, though the hand shows another one";
    std::vector<Ref<Common::Guest>> touched;
    // The second seat is touched right after the first, with no wait between, so both guests have
    // to be busy at the same time.
    for (const char* seat : {"Seat4", "Seat2"})
    {
        touched.push_back(child.Finds<Object>(seat)->GetInChildren<Common::Guest>());
        child.TapsAt(touched.back()->mouth->Position());
    }
    child.Waits(1);
    for (const auto& guest : touched)
        EXPECT_TRUE(guest->IsBusy()) << "a touch of any hungry guest feeds it, also of two at once";
    TapsWhereHandEnds(child);
    child.WaitsFor("the next plate", [&] { return child.Count("Plate2") > 0; });
    // The camera stands at 130 here, so a smaller x means the left half of the view.
    EXPECT_LT(FindObject("Plate2")->Position().x, 130) << "not over Next: who grabs at its food would end the feast";
    child.GoesOn();
    child.WaitsFor("the next barbecue", [&] { return !first && FindAny<Market>(); });
}
