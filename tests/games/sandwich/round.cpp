/*
 * Plays the sandwich game with a simulated finger, once through on each entry of everyScreen and
 * then in parts: going back, skipping ahead, changing the bread, or touching nothing. The plate is
 * judged by the names of the pictures that are switched on in its layers, from the child's own
 * bread upwards. The last test drops chosen foods onto the plate, one set for each Meal, and
 * compares the layers and how the customer takes the meal.
 */
#include "round.h"
#include "games/sandwich/player.h"
#include "stage/animation.h"
#include "stage/objects/scene-file.h"

#include <gtest/gtest.h>

#include <set>

namespace
{
std::vector<std::string> LayersOnPlate()
{
    std::vector<std::string> layers;
    // The places for layers exist from the start, and only those with their picture switched on
    // hold something.
    for (const Ref<Object>& place : FindObject("Layers")->Children())
        if (auto layer = place->Get<Picture>(); layer->IsOn())
            layers.push_back(layer->sprite.Name());
    return layers;
}
bool HidesAnother(const Ref<Object>& food)
{
    auto all = food->Parent()->Children();
    // Closer than 0.9 counts as hidden. The food itself is left out, as its distance is zero.
    auto isHidden = [&](const Ref<Object>& other)
    { return !(other == food) && glm::distance(Vec2(other->Position()), Vec2(food->Position())) < 0.9f; };
    return std::any_of(all.begin(), all.end(), isHidden);
}
} // namespace

TEST_P(Round, EndsWithTheNextCustomer)
{
    SandwichPlayer child(screen, "2_Submenu");
    child.Waits(1.6f); // the village glides by first
    child.Taps("SandwichMaking");
    child.WaitsFor("a customer", [] { return bool(FindAny<SandwichCharacter>()); });
    child.ChoosesBread("Bread2");
    child.DragsTo("Knife", {23, -4}); // a miss
    child.Waits(1);
    child.CutsBread("Bread2");

    child.OpensFridge();
    std::string wish = child.Wish(), wrong = child.Food(false);
    Vec2 place = child.Finds<Object>(wrong)->Position();
    child.Drags(wrong, "LowerContainer");
    // Below -2 means that it stands in the lower container.
    EXPECT_LT(child.Finds<Object>(wrong)->Position().y, -2);
    child.Waits(0.5f);
    // Dropped among the others, it must have made room for itself and cover none of them.
    EXPECT_FALSE(HidesAnother(child.Finds<Object>(wrong)));
    child.DragsTo(wrong, {46, 0}); // nothing to stand on
    child.Waits(1);
    // Let go in the air, it must end up down there again and not hang where the finger left it.
    EXPECT_LT(child.Finds<Object>(wrong)->Position().y, -2);
    child.DragsTo(wrong, place);
    // Moving a wrong food about must not change what the customer thinks of.
    EXPECT_EQ(child.Wish(), wish);
    child.TapsTwice("Hint");
    for (int food = 0; food < 5; ++food)
        child.FetchesFood();

    for (int food = 0; food < 3; ++food)
        child.Chops(child.fetched.at(size_t(food)));
    child.WaitsFor("the plate", [] { return LayersOnPlate().size() == 1; });
    EXPECT_FALSE(child.Sees("Next"));

    child.WaitsFor("food from the sky", [&] { return bool(child.Finds<Object>("Falling")); });
    // The goal lies far outside the meadow. The customer has to stop while it is still in view,
    // and at its own height, though the finger goes up to 3.
    child.DragsTo(child.CustomerName(), {70, 3});
    EXPECT_TRUE(Camera::Main()->View().Contains(Vec2(child.Customer().object.Position()))); // as far as it goes
    EXPECT_NEAR(child.Customer().object.Position().y, -1.5f, 1e-3);
    child.TapsAt({48, 2});
    child.Waits(0.5f);
    EXPECT_NEAR(child.Customer().object.Position().x, 48, 0.1f) << "it runs to where a finger touches the meadow";
    child.WaitsToTouch("TopSlice");
    child.TapsTwice("TopSlice");
    auto layers = LayersOnPlate();
    // Tapped early, the top slice closes the sandwich with the same bread that lies at the bottom.
    EXPECT_EQ(layers.front(), layers.back());

    // This Ref becomes empty when the customer is gone, so the wait below ends only with the old
    // one away and a new one there.
    Ref<SandwichCharacter> first = child.Customer();
    child.FeedsCustomer();
    child.WaitsFor(
        "the next customer", [&] { return !first && FindAny<SandwichCharacter>(); }, 20);
}

INSTANTIATE_TEST_SUITE_P(Sandwich, Round, everyScreen, ScreenName);

TEST(Sandwich, GoingBackToTheBreadsStartsAnew)
{
    SandwichPlayer child({.aspect = 4 / 3.f});
    child.ChoosesBread("Bread1");
    // Picking the knife up may change the order in which it is drawn. Going back in the middle of
    // that must restore it.
    int order = child.Finds<Picture>("Knife")->order;
    child.Drags("Knife", "Bread1"); // which it has not reached yet
    child.TapsTwice("Previous");
    child.Waits(3);
    child.ChoosesBread("Bread3");
    EXPECT_EQ(child.Finds<Picture>("Knife")->order, order);
    // Bread1 may still be visible, but then only far below, out of the way of the new choice.
    EXPECT_FALSE(child.Sees("Bread1") && child.Finds<Object>("Bread1")->Position().y > -5);
    child.CutsBread("Bread3");
    child.OpensFridge();
}

TEST(Sandwich, NextSkipsTheRestOfTheChopping)
{
    SandwichPlayer child({.aspect = 20 / 9.f});
    child.FetchesAllFoods();
    child.Chops(child.fetched.at(0));
    child.Chops(child.fetched.at(1));
    child.TapsTwice("Next"); // while the slices are still falling into the bowl
    child.WaitsFor("the bread on the plate", [] { return !LayersOnPlate().empty(); });
    child.Waits(0.2f);
    // A little later there must still be just the one slice, although the foods were not all
    // chopped.
    EXPECT_EQ(LayersOnPlate().size(), 1u);
    child.WaitsToTouch("TopSlice");
    EXPECT_GT(child.Finds<Object>(child.fetched.at(2))->Position().x, 22) << "it came onto the board after all";
}

// It holds the plate, and runs after whatever falls.
TEST(Sandwich, FillsWithWhatWasTakenFromTheFridge)
{
    SandwichPlayer child({.aspect = 4 / 3.f});
    child.ChoosesBread("Bread2");
    child.CutsBread("Bread2");
    child.OpensFridge();
    std::set<std::string> taken;
    for (int food = 0; food < 5; ++food)
    {
        // The wish is noted first, because fetching the food brings the next one.
        taken.insert(child.Wish());
        child.FetchesFood();
    }
    child.Chops(child.fetched.at(0));
    child.WaitsFor("a way on", [&] { return child.Sees("Next"); });
    child.TapsTwice("Next");
    child.WaitsFor("the plate", [] { return LayersOnPlate().size() == 1; });
    // Each try either takes the plate under the falling food or waits a moment for one. The limit
    // of 60 ends it if the sandwich does not get done.
    for (int tries = 0; tries < 60 && !child.Customer().plate->IsComplete(); ++tries)
        if (auto food = child.Finds<Object>("Falling"))
            child.DragsTo("Plate", {food->Position().x, 1});
        else
            child.Waits(0.2f);
    auto layers = LayersOnPlate();
    // Five fillings between two slices. It has to stop here if the number is wrong, as the loop
    // below reads the layers by index.
    ASSERT_EQ(layers.size(), 7u);
    for (size_t i = 1; i < 6; ++i)
    {
        // Takes what follows the first hyphen, so layer-ham becomes ham and fits a wish whose name
        // starts with ham. Yucky things fall without having been fetched and are let through.
        std::string food = layers[i].substr(layers[i].find('-') + 1);
        auto isIt = [&](const std::string& name) { return name.starts_with(food); };
        EXPECT_TRUE(layers[i].starts_with("yucky") || std::any_of(taken.begin(), taken.end(), isIt)) << layers[i];
    }
}

TEST(Sandwich, TheBreadCanBeChangedUntilItIsCut)
{
    SandwichPlayer child;
    child.WaitsFor("the breads", [&] { return !child.Finds<SandwichBread>("Bread1")->StopTouch; });
    child.Taps("Bread1");
    child.ChoosesBread("Bread3");
    child.TapsAt(child.Finds<Object>("Board/Bread3")->Position()); // which brings the knife
    child.Waits(1);
    // The first tap on the chosen bread may only fetch the knife. As long as the bread is whole,
    // the way back stays open, and it closes with the cut below.
    EXPECT_TRUE(child.Sees("Previous")) << "it was cut without a knife";
    child.Taps("Bread3");
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("Previous"));
}

TEST(Sandwich, TheOtherBreadsLeaveOneByOneBeforeTheCustomerRuns)
{
    SandwichPlayer child({.aspect = 20 / 9.f});
    child.WaitsFor("the breads", [&] { return !child.Finds<SandwichBread>("Bread2")->StopTouch; });
    Vec3 customer = child.Customer().object.Position(), first = child.Finds<Object>("Bread1")->Position();
    child.Taps("Bread2");
    child.GoesOn();
    child.WaitsFor("the last to leave", [&] { return !child.Sees("Bread3"); });
    // Bread3 is gone and Bread1 has not moved at all, so they don't leave together.
    EXPECT_EQ(child.Finds<Object>("Bread1")->Position(), first);
    child.WaitsFor("the first to leave", [&] { return !child.Sees("Bread1"); });
    // The customer must still be in its first place when the last of the other breads is out of
    // sight.
    EXPECT_EQ(child.Customer().object.Position(), customer);
}

TEST(Sandwich, WhatIsWishedStaysInFront)
{
    SandwichPlayer child;
    child.ChoosesBread("Bread1");
    child.CutsBread("Bread1");
    child.OpensFridge();
    std::string wish = child.Wish();
    Vec2 place = child.Finds<Object>(child.Food(true))->Position();
    child.DragsTo(child.Food(false), place);
    child.Waits(1);
    // The wrong food was dropped onto the wished one. A tap there must still reach the wished one,
    // and a new wish shows that it did.
    child.TapsAt(place);
    child.Waits(0.2f);
    EXPECT_NE(child.Wish(), wish);
}

// Who touches nothing gets a sandwich, too.
TEST(Sandwich, IsMadeByItselfInTheEnd)
{
    SandwichPlayer child;
    child.FetchesAllFoods();
    child.Chops(child.fetched.at(0));
    child.GoesOn();
    child.WaitsFor("the plate", [] { return LayersOnPlate().size() == 1; });
    // Looks every half second for 15 seconds. In this time no bread may fall, and what falls must
    // stay within 4 of the middle at 50, so between 46 and 54.
    for (float seconds = 0; seconds < 15; seconds += 0.5f)
    {
        child.Waits(0.5f);
        for (const Ref<Object>& food : child.All("Falling"))
        {
            EXPECT_FALSE(food->Get<Picture>()->sprite.Name().starts_with("sandwich/bread")) << seconds;
            EXPECT_LE(std::abs(food->Position().x - 50), 4);
        }
    }
    // At least one food must have landed beside the first slice although no finger moved the
    // plate.
    EXPECT_GE(LayersOnPlate().size(), 2u);
    child.WaitsFor(
        "a whole sandwich", [&] { return child.Customer().plate->IsComplete(); }, 30);
}

// What falls onto the plate, and how the meal ends.
struct Meal
{
    std::vector<std::string> falling, layers; // "" is the child's own bread
    std::string end;
};

class SandwichMeal : public testing::TestWithParam<Meal>
{
};

TEST_P(SandwichMeal, GrowsOnThePlateAndIsEaten)
{
    SandwichPlayer child;
    child.FetchesAllFoods();
    child.Chops(child.fetched.at(0));
    child.GoesOn();
    child.WaitsFor("the plate", [] { return LayersOnPlate().size() == 1; });
    child.WaitsFor("the sky", [&] { return bool(child.Finds<Object>("Sky")); });
    // The plate should get only what the test drops, and a food from the sky would spoil the
    // comparison.
    child.Finds<Object>("Sky")->Hide(); // nothing else falls
    SandwichPlate& plate = *child.Customer().plate;
    std::string own = LayersOnPlate().front();
    for (const std::string& food : GetParam().falling)
    {
        // Asked before each food, so the sandwich may become whole only with the last one.
        EXPECT_FALSE(plate.IsComplete());
        // Starts two units above the plate wherever that is now, and has 1.5 seconds to land
        // before the next one follows.
        Object& falling =
            Copy(OriginalNamed("sandwich/Falling"), child.Finds<Object>("Plate")->Position() + Vec3(0, 2, 0));
        falling.Get<Picture>()->sprite = Sprite::Named("sandwich/" + food);
        child.Waits(1.5f);
    }
    EXPECT_TRUE(plate.IsComplete());
    std::vector<std::string> layers = GetParam().layers;
    // The child's own bread is known only while the test runs, so it is filled in for the empty
    // names here.
    std::replace(layers.begin(), layers.end(), std::string(), own);
    EXPECT_EQ(LayersOnPlate(), layers);

    child.FeedsCustomer();
    child.WaitsFor("the end",
                   [&] { return child.Customer().object.GetInChildren<Animation>()->IsPlaying(GetParam().end); });
}

// In the first meal a falling slice of rye closes the sandwich after one filling. In the second no
// bread falls: after the fifth filling the child's own slice comes on top by itself, which makes
// seven layers, and this meal with the sock ends with EatingBad.
INSTANTIATE_TEST_SUITE_P(All, SandwichMeal,
                         testing::Values(Meal{{"layer-ham", "bread-rye"}, {"", "layer-ham", "bread-rye"}, "Happy1"},
                                         Meal{
                                             {"layer-egg", "yucky-sock", "layer-ham", "layer-ham", "layer-egg"},
                                             {"", "layer-egg", "yucky-sock", "layer-ham", "layer-ham", "layer-egg", ""},
                                             "EatingBad"}));
