/*
 * Looks at what a plain café round doesn't cover: six customers in a row, food that flies when
 * tapped, taps that queue up, fingers that wait, the cleaning tools, falling toppings and the
 * helping hand. Most tests narrow the menu to one dish with HasOnly, then choose a customer and
 * tap the right card, since nothing is offered before that. CafePlayer brings them to the point of
 * interest, and from there they tap or hold by themselves. Where a test loops over variants,
 * SCOPED_TRACE names the one that failed.
 */
#include "games/cafe/drag-food.h"
#include "games/cafe/noodle-making-controller.h"
#include "games/cafe/player.h"
#include "games/cafe/sauce.h"
#include "games/cafe/topping-splash.h"
#include "stage/json.h"
#include "stage/objects/scene-file.h"
#include "stage/touch/input.h"

#include <gtest/gtest.h>
#include <set>

TEST(Cafe, SixCustomersWishForSixDishesAndEveryThirdBringsStars)
{
    CafePlayer child({.aspect = 4 / 3.f});
    child.ChoosesCustomer("Oru");
    std::set<std::string> served;
    for (int customers = 1; customers <= 6; ++customers)
    {
        Ref<Character> guest = child.Customer();
        std::string dish = child.Wish();
        // Milk is the wrong card for five of the dishes, and Juice takes its place when milk is
        // the wish, so the two never agree.
        child.Taps("MenuCard/Card/" + std::string(dish == "Milk" ? "Juice" : "Milk"));
        child.Waits(2);
        EXPECT_TRUE(child.Sees("Wished")) << "the wrong card has ended the order";
        child.Taps("MenuCard/Card/" + dish);
        child.Serves(dish);
        served.insert(dish);
        child.CleansUp();
        if (customers == 3)
        {
            // Catches the moment when two of the three stars have arrived: the second has left its
            // place, and the third still waits in it.
            child.WaitsFor(
                "stars", [] { return FindAny<StarAward>()->Stars() == 2; }, 20);
            EXPECT_EQ(child.Count("Stars/Star2"), 0) << "it has flown to the others";
            EXPECT_EQ(child.Count("Stars/Star3"), 1);
        }
        child.WaitsFor(
            "another customer", [&] { return guest != Ref<Character>(child.Customer()); }, 20);
        // Whole-number division keeps the stars at steps of three: 0 after one or two customers, 3
        // after three to five, 6 after the sixth.
        EXPECT_EQ(FindAny<StarAward>()->Stars(), customers / 3 * 3);
    }
    // A set drops duplicates, so six entries after six customers mean that no dish was wished for
    // twice.
    EXPECT_EQ(served.size(), 6);
}

TEST(Cafe, FoodFliesToItsPlaceWhenItIsTapped)
{
    // Pairs the number of a spread on the menu bar with the pot that appears for it. Each pair
    // plays a round of its own.
    for (auto [spread, pot] : {std::pair(0, "ButterPot"), std::pair(2, "JamPot"), std::pair(4, "HoneyJar")})
    {
        SCOPED_TRACE(pot);
        CafePlayer child({.aspect = 4 / 3.f});
        child.HasOnly(CookingType::bread);
        child.ChoosesCustomer("Kip");
        child.Taps("MenuCard/Card/" + child.Wish());
        child.TapsOffered(0); // a slice
        child.TapsWhenReady("Toaster");
        child.TapsOffered(1); // a plate
        child.TapsWhenReady("Toaster");
        child.TapsOffered(spread);
        child.WaitsFor("what is spread", [&] { return child.Sees(pot); });
        child.TapsOffered(0); // sauce
        child.TapsWhenReady("TickButton");
        child.TapsOffered(0); // fruit
        child.TapsWhenReady("TickButton");
        child.WaitsFor("a way to serve it", [&] { return bool(child.Finds<Common::Delivery>("Plate")); });
        child.Drags("MainBread", "PlatePlace"); // by its food
        // Now the bread itself can be carried, which is how feeding begins once the plate stands
        // at its place.
        child.WaitsFor("the first bite", [&] { return bool(child.Finds<Common::Delivery>("MainBread")); });
    }
}

TEST(Cafe, AFingerThatWaitsForTheMenuBarTakesWhatArrivesThere)
{
    CafePlayer child;
    child.HasOnly(CookingType::bread);
    child.ChoosesCustomer("Kip");
    child.Taps("MenuCard/Card/" + child.Wish());
    // Remembers a spot 60 pixels right of the first offer's middle while that offer is still
    // there. The plate has to arrive under it later.
    Vec2 place = MiddleOnScreen(child.Offered(0)->object) + Vec2(60, 0);
    child.Takes(0, "Toaster");
    child.TapsWhenReady("Toaster");
    // The finger is down before the plate is on offer, so the drag has to begin without a fresh
    // touch.
    Input::Down(1, place);
    child.WaitsFor("a plate on the finger", [] { return bool(FindAny<DragFood>()); });
    Input::Move(1, MiddleOnScreen(*FindObject("ShadowPlate")));
    child.Waits(0.1f);
    // While the plate is held over its place, the shadow there shows the same sprite as the plate
    // on the finger.
    EXPECT_EQ(child.Finds<Picture>("ShadowPlate")->sprite, FindAny<DragFood>()->Get<Picture>()->sprite);
    Input::Up(1);
    child.WaitsFor("the plate", [&] { return child.Sees("Plate"); });
}

TEST(Cafe, ToppingsThatAreTappedWhileAnotherOnePoursComeNext)
{
    CafePlayer child;
    child.HasOnly(CookingType::pancake);
    child.ChoosesCustomer("Kip");
    child.Taps("MenuCard/Card/" + child.Wish());
    child.BakesPancake();
    // The names are noted before the first tap, because Offered counts what is on offer at the
    // time and a number may point to something else afterwards.
    std::string honey = child.Offered(1)->object.Name(), chocolate = child.Offered(3)->object.Name(),
                berries = child.Offered(4)->object.Name();
    Ref<Object> pancake = FindObject("MainPancake");
    int before = pancake->ChildCount();
    child.Taps(honey);
    child.Waits(1);
    EXPECT_GT(FindAny<Sauce>()->object.Position().y, pancake->Position().y + 1.5f) << "it pours from above";
    child.Taps(chocolate);
    child.Taps(berries);
    // The toppings become children of the pancake, so three more than before means that neither of
    // the two early taps was lost.
    child.WaitsFor("all three", [&] { return pancake->ChildCount() == before + 3; });
    child.TapsWhenReady("TickButton");
}

TEST(Cafe, WhoTapsOnAndOnGetsOn)
{
    CafePlayer child;
    child.HasOnly(CookingType::pancake);
    child.ChoosesCustomer("Kip");
    child.Taps("MenuCard/Card/" + child.Wish());
    child.BakesPancake();
    const std::string toppings[]{child.Offered(1)->object.Name(), child.Offered(3)->object.Name()};
    // Taps the two toppings in turn without waiting for either to finish. The tick has to appear
    // within 60 taps for all that.
    for (int tap = 0; tap < 60 && !child.Sees("TickButton"); ++tap)
    {
        child.Taps(toppings[tap % 2]);
        child.Waits(0.3f);
    }
    child.Taps("TickButton"); // while something pours
    child.Decorates(0, "MainPancake");
    child.Carries("Plate", "PlatePlace");
    child.Feeds("MainPancake", 4);
    child.Carries("Plate", "CarPlate");

    // Kept before the tools are used, as the last tap may already bring somebody new.
    Ref<Character> guest = child.Customer();
    for (std::string tool : {"Sponge", "Spray"})
    {
        auto canBeTaken = [&] { return child.Sees(tool) && child.Finds<TableTool>(tool)->canBeCarried; };
        child.WaitsFor("the " + tool, canBeTaken, 20);
        // A tool that can no longer be carried has done its part. The limit of ten taps keeps a
        // tool that isn't finished from holding up the test, and the check below the loops then
        // reports the spray.
        for (int tap = 0; tap < 10 && canBeTaken(); ++tap)
        {
            child.TapsAt(FindObject(tool)->Position());
            child.Waits(0.3f);
        }
    }
    EXPECT_FALSE(child.Finds<TableTool>("Spray")->canBeCarried) << "taps keep it at work";
    child.WaitsFor(
        "the next customer", [&] { return guest != Ref<Character>(child.Customer()); }, 10);
}

TEST(Cafe, OnlyTheSprayEndsTheCleaning)
{
    for (std::string sponge : {"tapped", "called", "moved a little"})
    {
        SCOPED_TRACE(sponge);
        CafePlayer child({.aspect = 4 / 3.f});
        child.HasOnly(CookingType::bread);
        child.ChoosesCustomer("Kip");
        child.Taps("MenuCard/Card/" + child.Wish());
        child.Serves("Bread");
        child.Waits(2);
        // Eating has left the first crumbs at half their size and the second at full size.
        EXPECT_FLOAT_EQ(FindObject("Crumbs1")->Scale().x, 0.5f);
        EXPECT_FLOAT_EQ(FindObject("Crumbs2")->Scale().x, 1);

        child.Carries("Plate", "CarPlate");
        auto canBeTaken = [&](const std::string& tool)
        { return child.Sees(tool) && child.Finds<TableTool>(tool)->canBeCarried; };
        child.WaitsFor(
            "the sponge", [&] { return canBeTaken("Sponge"); }, 20);
        // A point 0.7 to the left of the second crumbs, where a tap calls the sponge without
        // touching it.
        Vec2 besideTheCar = FindObject("Crumbs2")->Position() - Vec3(0.7f, 0, 0);
        if (sponge == "tapped")
            child.Taps("Sponge");
        else if (sponge == "called")
            child.TapsAt(besideTheCar);
        else
            child.Swipes(FindObject("Sponge")->Position(), {1.5f, -1.7f}, 0.3f);
        child.WaitsFor("the spray", [&] { return canBeTaken("Spray"); });
        // Counted when the spray becomes available. The same number after a further wait shows
        // that the sponge has stopped by itself and that the cleaning hasn't ended without the
        // spray.
        int bubbles = child.Count("Bubble");
        if (sponge != "moved a little")
        {
            EXPECT_GT(bubbles, 5);
        }
        child.Waits(3);
        EXPECT_EQ(child.Count("Bubble"), bubbles);
        EXPECT_TRUE(canBeTaken("Spray"));

        // A tap on the table now puts the spray to work, and with that the sponge can't be taken
        // any more.
        child.TapsAt(FindObject("PlatePlace")->Position());
        child.Waits(0.1f);
        EXPECT_FALSE(canBeTaken("Sponge")) << "it rests from now on";
        child.WipesWith("Spray", [&] { return !canBeTaken("Spray"); });
    }
}

TEST(Cafe, ToppingsFallOneByOneAndTheLastOnesTogether)
{
    // One row of the table below: which topping, how long after it is shown to look, and how many
    // grains should be there by then.
    struct Fallen
    {
        std::string topping;
        float after;
        int grains;
    };
    CafePlayer child;
    // Read the rows of one topping together. For salt there are 16 grains at 0.34, 30 at 0.9 and
    // 40 at 1.3; for the stars nothing at 0.2, then 20 and 25.
    for (auto [topping, after, grains] : {Fallen{"cafe/StarSplash", 0.2f, 0},
                                          {"cafe/StarSplash", 0.5f, 20},
                                          {"cafe/StarSplash", 0.9f, 25},
                                          {"Salt", 0.34f, 16},
                                          {"Salt", 0.9f, 30},
                                          {"Salt", 1.3f, 40},
                                          {"GratedCheese", 0.9f, 40}})
    {
        SCOPED_TRACE(topping);
        Template<ToppingSplash> original;
        // Reads the topping's name as if it stood in a field of the noodle controller's object,
        // which gives the template without cooking a dish first.
        ReadFor(&FindAny<NoodleMakingController>(true)->object, topping,
                [&](const FieldReader& reader) { ReadField(original, Json(topping), reader); });
        ToppingSplash& splash = Create(original);
        splash.object.Show();
        child.Waits(after);
        // Grains are counted by their pictures. Two more or fewer are allowed, since the wait may
        // end a frame early or late.
        EXPECT_NEAR(int(splash.object.GetAllInChildren<Picture>().size()), grains, 2);
        Destroy(splash.object);
    }
}

TEST(Cafe, ATouchOnTheTargetBringsWhatWasOrdered)
{
    CafePlayer child;
    child.HasOnly(CookingType::pancake);
    child.ChoosesCustomer("Kip");
    child.Taps("MenuCard/Card/" + child.Wish());
    // The result isn't needed: the call waits until the menu bar offers something, which the tap
    // on the pan is then to fetch.
    child.Offered(0);
    child.Taps("PanWithOven");
    child.WaitsFor(
        "the batter in the pan", [&] { return child.Sees("ShadowPlate"); }, 20);
    child.Offered(0);
    child.Taps("ShadowPlate");
    child.TapsUntil("MainPancake", "PanWithOven");
    child.Offered(0);
    // Counted after the toppings are on offer and before the tap, so that a new child can only
    // come from the touch on the pancake.
    int before = FindObject("MainPancake")->ChildCount();
    child.Taps("MainPancake");
    child.WaitsFor("honey", [&] { return FindObject("MainPancake")->ChildCount() > before; });
    child.TapsWhenReady("TickButton");
}

TEST(Cafe, TheHandTakesWhatWasOrdered)
{
    CafePlayer child;
    child.HasOnly(CookingType::pancake);
    child.ChoosesCustomer("Kip");
    child.Taps("MenuCard/Card/" + child.Wish());
    child.BakesPancake();
    Ref<Widget> honey = child.Offered(1)->Get<Widget>();
    auto isAtHoney = [&]
    {
        auto hand = child.Finds<Picture>("HandTutorialManager/Hand");
        Vec2 place(FindObject("HandTutorialManager")->Position());
        // Takes the place from the manager, not from the hand's picture. The hand must be found
        // and active as well, because the manager has a position even while no hand is shown.
        return hand && hand->IsActive() && glm::distance(place, Vec2(honey->WorldCentre())) < 0.3f;
    };
    child.WaitsFor("the hand at the honey", isAtHoney, 15);
}
