/*
 * Plays the smoothie game through SmoothiePlayer, first as a whole round on each of the screens
 * and then in short tests of single rules. A test makes its own child and walks it through the
 * earlier steps to the one it is about. What came of it is read from the scene, as names, colours,
 * positions and child counts, or counted by callbacks that the test hangs on the game's events.
 */
#include "round.h"
#include "games/smoothie/player.h"
#include "games/smoothie/smoothie-chop-board.h"
#include "games/smoothie/smoothie-mixer.h"
#include "games/smoothie/top-pipe-controller.h"
#include "stage/scene.h"
#include "stage/touch/input.h"
#include "toolkit/customers/feast.h"
#include "toolkit/pouring/rolling-drops.h"

#include <gtest/gtest.h>

// Each Next is pressed as soon as it can be, and twice.
TEST_P(Round, EndsWithTheNextCustomer)
{
    // One screen of the set plays the variant with an unusual ingredient and another glass, and
    // later expects the face that goes with it. The other screens leave that list alone and just
    // press Next.
    bool isUnusual = GetParam().name == "16x9";
    SmoothiePlayer child(screen, "2_Submenu");
    child.Taps("SmoothieMaking");
    child.WaitsFor("a customer with a wish", [&] { return child.Sees("Wished"); });
    child.Orders({1, 2, 3});
    child.CutsAll();
    child.EmptiesBowl("LeftBowl");
    // Next answers as soon as one bowl is emptied, but this round goes on to empty the rest.
    child.WaitsFor("a way on", [&] { return child.Finds<Button>("Next")->answers; });
    child.EmptiesBowl("RightBowl");
    // Three kinds of fruit share two bowl names, so the left one has to come back filled.
    // EmptiesBowl waits until fruit is seen in it again.
    child.EmptiesBowl("LeftBowl");
    child.Pours(0.6f);
    child.Presses("Next");
    child.Adds("CurdList", 1, "Mixer");
    child.Adds("IceCreamList", 2, "Mixer");
    child.Adds("SauceList", 3, "Mixer");
    if (isUnusual)
        child.Takes("UnusualList", 1, "Mixer");
    child.Presses("Next");
    child.Blends();
    child.ChoosesGlass(isUnusual ? 2 : 3);
    // Asked for only now, because there has to be a glass on the table first. The name is then the
    // target of the next three drags.
    std::string glass = child.Glass();
    child.Adds("ToppingList", 2, glass);
    child.Adds("SweetList", 1, glass);
    child.Adds("StrawList", 3, glass);

    child.DragsTo(glass, {0, 4}); // a miss
    // After the miss the glass must be ready to touch again, or the next drag would take hold of
    // nothing.
    child.WaitsFor("the glass", [&] { return child.Finds<Collider>(glass)->IsActive(); });
    // Held as a Ref, which turns false when the customer is gone. That is how the wait for the
    // next customer tells the two apart.
    Ref<SmoothieCharacter> first = child.Customer();
    child.Drags(glass, first->object.Name());
    if (isUnusual)
        child.WaitsFor("a face", [&] { return first->GetCurrentAnimationName() == "EatingBad"; });
    child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
    child.WaitsFor("the next customer", [&] { return !first && FindAny<SmoothieCharacter>(); });
    child.Taps("BackButton");
    child.Taps("BackButton");
    child.WaitsFor("the other games", [] { return ActiveScene() == "2_Submenu"; });
}

// Runs the round once for each entry of everyScreen, with ScreenName giving the tests their names.
INSTANTIATE_TEST_SUITE_P(Smoothie, Round, everyScreen, ScreenName);

TEST(Smoothie, NextSkipsTheRestOfTheBowls)
{
    SmoothiePlayer child;
    child.Orders({1, 2});
    child.CutsAll();
    child.EmptiesBowl("LeftBowl");
    child.WaitsFor("a way on", [&] { return child.Finds<Button>("Next")->answers; });
    child.Taps("RightBowl");
    child.Presses("Next"); // while it still flies
    child.Pours(0.6f);
    // The second bowl counts although Next was pressed while it was in the air.
    EXPECT_EQ(child.Finds<SmoothieMixer>("Mixer")->Bowls(), 2);
    // The colour is taken before the wait. If the pipes were set up a second time by the late
    // bowl, it could differ after three seconds.
    Color juice = child.Finds<Picture>("Pipe2")->color;
    child.Waits(3);
    EXPECT_EQ(child.Finds<Picture>("Pipe2")->color, juice); // the pipes come only once
    child.Presses("Next");
    child.MakesDrink();
}

// Several fruits of one kind are one bowl, and a single bowl leads straight on.
TEST(Smoothie, FruitsOfOneKindShareABowl)
{
    // Both fruits are entry 1, and they are cut by taps, which aim at the present place and not
    // ahead of it.
    SmoothiePlayer child;
    child.Orders({1, 1});
    child.CutsAll(true);
    child.EmptiesBowl("LeftBowl");
    EXPECT_FALSE(child.Sees("RightBowl/Fruit"));
    child.Pours(0.6f);
}

// Three fruits of one kind lie 1.8 apart, and one of another kind is let go a unit higher, between
// the first two. It touches the others and perhaps not the board, and still has to get a bowl of
// its own.
TEST(Smoothie, AFruitThatLiesOnOthersComesInABowlToo)
{
    SmoothiePlayer child;
    for (float x : {-1.1f, 0.7f, 2.5f})
        child.Takes("FruitList", 1, Vec2(x, -1));
    child.Takes("FruitList", 2, Vec2(0, 0));
    // Gives the upper fruit time to settle before the board is left.
    child.Waits(1.5f);
    child.Presses("Next");
    child.CutsAll();
    // Both bowls have to be ready before the mixer is tapped, so that the tap has a choice and the
    // test can see that only one of them comes.
    for (const char* bowl : {"LeftBowl", "RightBowl"})
        child.WaitsFor(bowl, [&] { return child.Finds<Collider>(bowl)->IsActive(); });
    child.Taps("Mixer"); // one bowl comes to it
    child.WaitsFor("its fruit", [&] { return !child.Sees("LeftBowl/Fruit"); });
    EXPECT_TRUE(child.Sees("RightBowl/Fruit"));
    child.EmptiesBowl("RightBowl");
}

TEST(Smoothie, AFruitThatLeavesTheBoardTakesNextWithIt)
{
    SmoothiePlayer child;
    child.Takes("FruitList", 1, Vec2(0, -1));
    child.WaitsFor("a way on", [&] { return child.Sees("Next"); });
    child.DragsTo("Item", {-8, 0});
    // Next has to be gone when the drag ends, without a wait. The fruit itself has two more
    // seconds to vanish.
    EXPECT_FALSE(child.Sees("Next"));
    child.Waits(2);
    EXPECT_FALSE(child.Sees("Item"));
    // A new fruit has to bring Next back, so the board still works after it was emptied.
    child.Takes("FruitList", 2, Vec2(0, -1));
    child.WaitsFor("a way on", [&] { return child.Sees("Next"); });
}

// The fruits are let go at height 1, close together at the side. After three seconds none may
// still be up there; one that has gone altogether is not in the list and passes as well.
TEST(Smoothie, NoFruitHangsInTheAirBesideTheBoard)
{
    SmoothiePlayer child;
    for (float x : {3.6f, 3.7f, 3.76f})
        child.Takes("FruitList", 1, Vec2(x, 1));
    child.Waits(3);
    for (const Ref<SmoothieItem>& fruit : FindAll<SmoothieItem>())
        EXPECT_LT(fruit->object.Position().y, -0.5f);
}

TEST(Smoothie, TappedFruitsLieSideBySideAndNextBeckonsWithTheWishedOne)
{
    SmoothiePlayer child;
    // Called for its wait alone: the list must have come to rest before its entries are tapped by
    // position below.
    child.Entry("FruitList", 1);
    Sprite wished = child.Customer().Wish().fruit;
    std::vector<std::string> fruits{"strawberry", "mango", "kiwi"};
    // Puts the wished fruit last. With a wish for mango the order becomes strawberry, kiwi, mango.
    // If the wish is none of the three, nothing is erased and resize drops the kiwi, so that there
    // are three fruits either way.
    std::erase(fruits, wished.Name());
    fruits.resize(2);
    fruits.push_back(wished.Name());
    for (const std::string& fruit : fruits)
    {
        // Goes by the sprite, since the test does not know which entry shows which fruit.
        for (const Ref<Picture>& entry : FindObject("FruitList")->GetAllInChildren<Picture>())
            if (entry->sprite && entry->sprite.Name() == fruit)
                child.TapsAt(entry->object.Position());
        child.WaitsFor("a way on", [&] { return child.Sees("Next"); });
        child.Waits(1);
        // Next stays below 0.9 of its size for the first two fruits and has to be larger for the
        // third, the wished one.
        EXPECT_EQ(child.Finds<Object>("Next")->Scale().x < 0.9f, fruit != wished.Name());
    }
    for (const std::string& fruit : fruits)
        EXPECT_TRUE(FindAny<SmoothieChopBoard>()->Holds(Sprite::Named("pantry/" + fruit))) << fruit;
}

TEST(Smoothie, NoFruitFallsOffAFullBoard)
{
    SmoothiePlayer child;
    child.Entry("FruitList", 1);
    std::vector<Ref<SmoothieItem>> tapped;
    for (int tap = 0; tap < 14; ++tap)
    {
        // Goes round the first three entries: 1, 2, 3, 1 and so on.
        child.Taps(child.Entry("FruitList", 1 + tap % 3));
        child.Waits(1);
        // Each fruit is noted once, when it first appears. If it falls off later, its Ref turns
        // false and the last loop catches it, which a fresh search at the end could not.
        for (const auto& fruit : FindAll<SmoothieItem>())
            if (std::ranges::find(tapped, fruit) == tapped.end())
                tapped.push_back(fruit);
    }
    // The board may refuse some of the 14 taps, but at least six fruits have to have come, or the
    // loop below would prove little.
    EXPECT_GE(tapped.size(), 6);
    for (const auto& fruit : tapped)
        EXPECT_TRUE(fruit && fruit->object.Position().y > -3.5f);
}

TEST(Smoothie, NextComesThoughAThumbRestsOnTheGlass)
{
    SmoothiePlayer child;
    child.Takes("FruitList", 1, Vec2(0, -1));
    // A second finger goes down and stays there until Next has been pressed; the child's own
    // touches have to work beside it.
    Input::Down(2, {6, 500});
    child.WaitsFor("a way on", [&] { return child.Sees("Next"); });
    child.Presses("Next");
    Input::Up(2);
}

TEST(Smoothie, NineFruitsFillTheBarAndBombsLeaveIt)
{
    SmoothiePlayer child;
    child.Orders({1, 4});
    std::map<std::string, int> cuts;
    // Remembers which items already have a callback. Adding one on each pass would count a single
    // cut several times.
    std::vector<Ref<SmoothieItem>> seen;
    while (cuts["Item"] < 9)
    {
        // Checked before each swipe, so with anything from none to eight fruits cut Next must not
        // be there.
        EXPECT_FALSE(child.Sees("Next"));
        for (const auto& item : FindAll<SmoothieItem>())
            if (std::find(seen.begin(), seen.end(), item) == seen.end())
            {
                seen.push_back(item);
                // Bombs and fruits are told apart by object name. The name is copied into the
                // callback, which therefore does not need the item to read it.
                item->CutResponse.Add(item.Get(), [&cuts, name = item->object.Name()] { ++cuts[name]; });
            }
        child.CutsWhatFlies();
    }
    child.WaitsFor(
        "a way on", [&] { return child.Sees("Next"); }, 2);
    // Makes sure that bombs were cut on the way; they are counted apart and do not help to reach
    // the nine.
    EXPECT_GT(cuts["Bomb"], 0);
}

TEST(Smoothie, AHeldPipePoursAPortionEveryHalfSecond)
{
    SmoothiePlayer child;
    child.ComesToThePipes();
    int portions = 0;
    FindAny<TopPipeController>()->OnPipeTouchGot.Add(FindAny<TopPipeController>().Get(), [&](Color) { ++portions; });
    child.Pours(3.2f);
    child.Waits(1);
    // A portion starts at 0, 0.5, 1 and so on up to 3.0 seconds, which makes seven within 3.2
    // seconds.
    EXPECT_EQ(portions, 7); // the last one had begun when the finger was lifted

    // Each of the others comes to the middle, also from behind.
    Vec3 middle = child.Finds<Object>("Pipe2")->Position();
    for (std::string pipe : {"Pipe4", "Pipe1", "Pipe3"})
    {
        child.Taps(pipe);
        // The pipes need this long to change places; the position is compared exactly, so they
        // must have arrived.
        child.Waits(1.6f);
        EXPECT_EQ(child.Finds<Object>(pipe)->Position(), middle) << pipe;
    }
    EXPECT_GT(portions, 7) << "and one tap pours a little";
    int before = portions;
    // Pipe3 is in the middle now, so the finger goes down on a pipe that is still outside. Holding
    // on has to be enough, without a second touch.
    child.Holds("Pipe4", 2); // until it has come there
    EXPECT_GT(portions, before);
}

TEST(Smoothie, TheKnobOnlyClicksBeforeThereIsSomethingToBlend)
{
    SmoothiePlayer child;
    child.ComesToThePipes();
    child.WaitsFor("the mixer", [&] { return child.Sees("Dial"); });
    Object& dial = *child.Finds<Object>("Dial");
    Vec3 rest = dial.Angles();
    // The taps follow one another without a wait, so the dial has to be off its rest right after
    // each of them. Only a second of quiet brings it back to exactly the old angles.
    for (int tap = 0; tap < 5; ++tap)
    {
        child.TapsAt(dial.Position());
        EXPECT_NE(dial.Angles(), rest);
    }
    child.Waits(1);
    EXPECT_EQ(dial.Angles(), rest);
    EXPECT_FALSE(child.Sees("Cap"));
}

TEST(Smoothie, TheDrinkHasTheColourThatWasPouredLast)
{
    SmoothiePlayer child;
    child.ComesToThePipes();
    child.Pours(0.6f);
    child.Taps("Pipe1");
    // Pipe1 has to reach the middle first, so that the hold pours from it and its colour is the
    // last.
    child.Waits(1.6f);
    child.Holds("Pipe1", 0.6f);
    Color last = child.Finds<Picture>("Pipe1")->color;
    child.Presses("Next");
    child.MakesDrink();
    child.Waits(3);
    last.a = 0.7f; // the glass is seen through it
    EXPECT_EQ(child.Finds<Picture>("Filler")->color, last);
}

TEST(Smoothie, AnotherCustomerCanBeAskedFor)
{
    SmoothiePlayer child;
    child.WaitsFor("the board", [&] { return child.Sees("FruitList"); });
    // Picks the one of the two who is not there now, so that the change can be seen by name. If
    // some third customer is there, it is Zib.
    std::string wanted = child.Customer().object.Name() == "Zib" ? "Kip" : "Zib";
    FindObject("GameCanvas/CustomerPanel")->Show();
    // Entry 1 of the dropdown is Kip and entry 2 is Zib.
    child.Finds<Dropdown>("CustomerName")->Set(wanted == "Kip" ? 1 : 2);
    child.Taps("submitBtn");
    child.WaitsFor("another customer", [&] { return child.Customer().object.Name() == wanted; });
    child.Waits(3);
    EXPECT_TRUE(child.Sees(wanted));
    EXPECT_FALSE(child.Sees("submitBtn"));
    // The round has to be playable with the new customer as well.
    child.Orders({1});
}

// Drops that roll with the device: falling past a held pipe, they all come back to be used again.
TEST(Smoothie, DropsAreUsedAgain)
{
    SmoothiePlayer child;
    child.ComesToThePipes();
    child.Pours(0.1f);
    Common::DropPool& pool = *FindAny<Common::DropPool>();
    pool.FallingWater(Vec3(0), Color()); // the first one only fills the store
    Ref<Object> store = FindObject("ParkedDrops"), jar = FindObject("Jar");
    ASSERT_EQ(store->ChildCount(), 250);
    pool.SetParentForWaterDrop(jar);
    // The jar has children of its own, so only the growth by 250 is compared.
    int others = jar->ChildCount();
    for (int drop = 0; drop < 250; ++drop)
        pool.FallingWater(Vec3(float(drop % 25) / 5 - 2.5f, float(drop / 25) / 5 + 2, 0), Color());
    EXPECT_EQ(jar->ChildCount(), others + 250);
    child.Pours(4);
    // Compares with the full store, so a single drop left in the jar or lost makes the test fail.
    EXPECT_EQ(store->ChildCount(), 250);
}

TEST(Smoothie, GoingBackOffersTheListBeforeAndNextAtOnce)
{
    SmoothiePlayer child;
    child.ComesToThePipes();
    child.Pours(0.6f);
    child.Presses("Next");
    child.Adds("CurdList", 1, "Mixer");
    child.Presses("Previous");
    // Goes forward without adding anything: the curd from before still counts.
    child.Presses("Next"); // at once
    child.Presses("Previous");
    child.Takes("CurdList", 2, "Mixer");
    // Once another curd is in, the way back is closed until Next has been pressed.
    EXPECT_FALSE(child.Sees("Previous"));
    child.Presses("Next");
    child.Adds("IceCreamList", 1, "Mixer");
    child.Presses("Previous");
    child.Presses("Next");
    // The sauce list comes only if neither way back has lost or skipped a step.
    child.Adds("SauceList", 1, "Mixer");
}

TEST(Smoothie, ATapOnWhatFliesCutsIt)
{
    SmoothiePlayer child;
    child.Orders({1});
    for (const char* thing : {"Item", "Bomb"})
    {
        Ref<SmoothieItem> flying;
        // The lambda stores what it finds in flying, so the thing that ended the wait is the very
        // one that is tapped. One that is still below -3 is not yet taken.
        auto isInView = [&] { return (flying = child.Finds<SmoothieItem>(thing)) && flying->object.Position().y > -3; };
        child.WaitsFor(thing, isInView);
        child.TapsAt(flying->object.Position());
        EXPECT_FALSE(flying->CanBeCut()) << thing;
    }
}

// It aims where the fruit was when it saw it.
TEST(Smoothie, ASlowHandCutsWhatFlies)
{
    SmoothiePlayer child({.aspect = 4 / 3.f});
    child.Orders({1, 2});
    child.WaitsFor("something that flies", [] { return FindAny<SmoothieItem>()->CanBeCut(); });
    for (int taps = 0; taps < 40 && !child.Sees("Next"); ++taps)
    {
        // With nothing in view the tap goes to the middle. With several things the last one found
        // is the target.
        Vec2 seen{0, 0};
        for (const auto& item : FindAll<SmoothieItem>())
            if (item->CanBeCut() && item->object.Position().y > -4)
                seen = item->object.Position();
        // A quarter of a second passes between seeing and tapping, so the tap falls behind the
        // fruit and the game has to allow for that.
        child.Waits(0.25f);
        child.TapsAt(seen);
        child.Waits(0.6f);
    }
    EXPECT_TRUE(child.Sees("Next"));
}

TEST(Smoothie, WhatFallsIntoTheGlassStaysThere)
{
    SmoothiePlayer child;
    child.ComesToThePipes();
    child.Pours(0.6f);
    child.Presses("Next");
    child.MakesDrink();
    constexpr int pieces = 6;
    for (int piece = 0; piece < pieces; ++piece)
    {
        // Two of each of the first three toppings, with a second for each to fall.
        child.Taps(child.Entry("ToppingList", 1 + piece % 3));
        child.Waits(1);
    }
    child.Waits(2);
    Ref<SmoothieJar> glass = FindAny<SmoothieJar>();
    // Tries to pull each piece out, far to the right of the glass.
    for (const Ref<Object>& piece : glass->GetHolder()->Children())
        child.DragsTo(piece->Name(), {6, 0});
    int inIt = 0;
    // Each piece within 4 units of the holder adds one. The sum falls short if a piece was lost or
    // could be pulled away.
    for (const Ref<Object>& piece : glass->GetHolder()->Children())
        inIt += glm::distance(Vec2(piece->Position()), Vec2(glass->GetHolder()->Position())) < 4;
    EXPECT_EQ(inIt, pieces);
}
