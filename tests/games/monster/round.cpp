/*
 * Plays visits to the diner through MonsterPlayer and checks what they leave in the scene: layers
 * on the burger, drinks, splashes, sounds and animation states. The fridge and the utensils are
 * used only after a first burger has been eaten, which ComesToCook does in one call and some tests
 * do step by step. Constant::baseBurger changes as burgers are eaten, so a test that follows one
 * burger keeps its own Ref to it. Because each step waits for what the one before it brought
 * about, the order of calls is part of what is tested.
 */
#include "round.h"
#include "games/monster/drag-food-controller.h"
#include "games/monster/player.h"
#include "hand.h"
#include "stage/speaker.h"

#include <random>

namespace
{
// The middle is found on the screen and turned back into world coordinates, which is what Swipes
// takes.
Vec2 MiddleInWorld(const Object& thing) { return Camera::Main()->ToWorld(MiddleOnScreen(thing)); }
} // namespace

// One visit from the submenu on, on every screen: each dish is eaten or drunk before the next
// begins, except that the last burger follows the juice.
TEST_P(Round, TheMonsterEatsAndDrinksAllThatThereIs)
{
    MonsterPlayer child(screen, "2_Submenu");
    child.Taps("MonsterBurger");
    child.OpensDoor();
    child.FeedsBurger();
    child.WaitsFor("the buttons", [&] { return child.Sees("FridgeButton") && child.Sees("UtensilButton"); });
    child.PilesUp(5);
    // PilesUp pulls five different foods, indices 0 to 4, and each must count as one layer.
    EXPECT_EQ(Constant::baseBurger->layerCounter, 5);
    child.FeedsBurger();
    child.Fries(6);
    child.FeedsBurger();
    child.MakesSoup();
    child.ServesDrink("SoupBowl");
    child.MakesJuice();
    child.ServesDrink("JuiceBottle");
    child.FeedsBurger();
}

INSTANTIATE_TEST_SUITE_P(Monster, Round, everyScreen, ScreenName);

// Whatever a child has done, all that it could do before works again.
TEST(Monster, EverythingAnswersAfterEachDish)
{
    // Every dish has to leave the diner as it found it, because the next may be any of the others.
    MonsterPlayer child({.aspect = 4 / 3.f});
    child.ComesToCook();
    std::vector<std::pair<std::string, std::function<void()>>> dishes{{"a plain bun", [&] { child.FeedsBurger(); }},
                                                                      {"a high burger",
                                                                       [&]
                                                                       {
                                                                           // One food more than fits: the counter must stop at
                                                                           // mostLayers, and the burger must still be edible.
                                                                           child.PilesUp(BaseBurger::mostLayers + 1);
                                                                           EXPECT_EQ(Constant::baseBurger->layerCounter,
                                                                                     BaseBurger::mostLayers);
                                                                           child.FeedsBurger();
                                                                       }},
                                                                      {"something fried", [&] { child.Fries(2); }},
                                                                      {"soup",
                                                                       [&]
                                                                       {
                                                                           child.MakesSoup();
                                                                           child.ServesDrink("SoupBowl");
                                                                       }},
                                                                      {"juice",
                                                                       [&]
                                                                       {
                                                                           child.MakesJuice(1);
                                                                           child.ServesDrink("JuiceBottle");
                                                                       }},
                                                                      {"an empty pan", [&] { child.Fries(0); }}};
    // The seed is fixed, so a failure comes back with the same order when the test is run again.
    std::shuffle(dishes.begin(), dishes.end(), std::mt19937(5));
    for (const auto& [dish, Make] : dishes)
    {
        SCOPED_TRACE(dish);
        Make();
        child.WaitsFor(
            "a patient monster", [&] { return child.TakesFood() && child.BurgerRests(); }, 20);
        // These steps try the fridge, the cupboard and a shaker after each dish; if one of them is
        // still blocked, its wait fails under the name of the dish.
        child.OpensFridge();
        child.ClosesFridge();
        child.LooksAtUtensils();
        child.DragsTo("Salt", Constant::baseBurger->object.Position());
        child.WaitsFor("the salt in its place", [&] { return child.Rests("Salt"); });
    }
}

TEST(Monster, FriedFoodFallsPastAFullBurger)
{
    MonsterPlayer child({.aspect = 4 / 3.f});
    child.ComesToCook();
    child.PilesUp(BaseBurger::mostLayers);
    child.Fries(2);
    // A food without a parent isn't attached to the burger. Both fried foods must be free at
    // first, and none may be left once they have fallen.
    auto free = []
    { return std::ranges::count_if(FindAll<DragFoodController>(), [](auto food) { return !food->object.Parent(); }); };
    EXPECT_EQ(free(), 2);
    child.WaitsFor("an empty table", [&] { return free() == 0; });
    // What fell past must not have been counted on the way.
    EXPECT_EQ(Constant::baseBurger->layerCounter, BaseBurger::mostLayers);
    child.FeedsBurger();
}

TEST(Monster, WhatItCantTakeNowGoesBack)
{
    MonsterPlayer child({.seed = 2});
    child.TapsAt({-20, 0}); // nobody has knocked
    child.OpensDoor();
    child.DragsTo("BaseBurger", {4, 4});
    child.WaitsFor("the burger in its place", [&] { return child.BurgerRests(); });
    child.FeedsBurger();
    child.WaitsFor("the next bun", [&] { return child.BurgerRests(); });
    // If the monster took food already, the drag below would feed it and show nothing about a
    // refused bun, so the test stops here.
    ASSERT_FALSE(child.TakesFood());
    child.Drags("BaseBurger", "Monster");
    // BurgerRests needs a burger that exists and lies still, so a bun that was eaten or still
    // hangs in the air doesn't pass at once.
    child.WaitsFor("the bun in its place", [&] { return child.BurgerRests(); });

    child.WaitsFor("the buttons", [&] { return child.Sees("FridgeButton"); });
    child.TapsTwice("FridgeButton"); // the second tap takes a food out
    child.PullsFood(2, Vec2(0, 4));
    child.Waits(1.5f);
    EXPECT_EQ(child.Count("DragFood"), 1) << "that one lies on the burger";
    child.FeedsBurger();
    // PullsFood waits half a second after its swipe, and by then the food must have gone.
    child.PullsFood(2, Vec2(0, 4)); // there is no bun for it
    EXPECT_EQ(child.Count("DragFood"), 0);
    child.ClosesFridge();

    child.StartsCooking("Mixer");
    // A plain tap, as PressesWhenItAnswers would wait for a button that may not answer while the
    // mixer is empty.
    child.Taps("Blend"); // nothing in it
    child.PullsFood(2, "CookPanel/Mixer");
    child.PressesWhenItAnswers("Blend");
    child.PullsFood(3, "CookPanel/Mixer"); // it runs
    EXPECT_EQ(child.Count("DragFood"), 0);
    // The food that was refused must not have disturbed the mixer: it still stops, pours and gives
    // a juice.
    child.PressesWhenItAnswers("Blend");
    child.PressesWhenItAnswers("Pour");
    child.EndsCooking("ReturnMonsterBtn");
    child.WaitsFor("the juice", [&] { return child.Rests("JuiceBottle"); });
    child.DragsTo("JuiceBottle", {4, 4});
    // ServesDrink first waits until the bottle rests, so it also shows that the bottle is still
    // there after being dropped beside the monster.
    child.ServesDrink("JuiceBottle");
}

// Ten visits of sixty random touches each. Whatever they leave open, CleansUp must find a way back
// to the table and the monster must eat again.
TEST(Monster, EatsAgainWhateverWasTouched)
{
    std::mt19937 random(4);
    MonsterPlayer child({.aspect = 4 / 3.f, .frameRate = 30});
    child.ComesToCook();
    for (int visit = 0; visit < 10; ++visit)
    {
        for (int touch = 0; touch < 60; ++touch)
        {
            // Asked anew for every touch, since the last one may have opened or closed something.
            // The list must not be empty, as its size is the divisor below.
            auto things = child.WhatAnswers();
            std::erase_if(things, [](const auto& thing) { return thing->Name() == "BackButton"; });
            Vec2 from = MiddleInWorld(*things.at(random() % things.size()));
            Vec2 to = MiddleInWorld(*things.at(random() % things.size()));
            // About half the touches start and end on the same spot and so are presses; the others
            // drag from one thing to another.
            child.Swipes(from, random() % 2 ? from : to, 0.2f);
            // Pauses of 0 to 0.9 seconds let some touches fall into running animations and others
            // into a scene at rest.
            child.Waits(0.1f * float(random() % 10));
        }
        child.CleansUp();
        child.FeedsBurger();
    }
}

TEST(Monster, TheMixerBlendsUntilItIsPressedAgainButNeverTooShort)
{
    MonsterPlayer child({.seed = 4});
    child.ComesToCook();
    // One tap leaves the mixer running; two and five ask it to stop almost at once.
    for (int taps : {1, 2, 5})
    {
        SCOPED_TRACE(taps);
        child.StartsCooking("Mixer");
        child.PullsFood(3, "CookPanel/Mixer");
        child.PressesWhenItAnswers("Blend");
        // The first press is already done, so this adds none, one or four taps.
        for (int tap = 1; tap < taps; ++tap)
            child.Taps("Blend");
        // After one tap it must still blend 8 seconds later. After several, it must still blend
        // 0.3 seconds later, although it was told to stop.
        child.Waits(taps == 1 ? 8 : 0.3f);
        EXPECT_TRUE(child.Finds<Animation>("Machine")->State().starts_with("Mixer_Machine_Start"));
        // Only the single tap still needs its second one here; without it the mixer would run on
        // and "Pour" would not come.
        if (taps == 1)
            child.Taps("Blend");
        child.PressesWhenItAnswers("Pour");
        // Looked at directly after the press, so the salt must be out of sight at once and come
        // back only later.
        EXPECT_FALSE(child.Sees("Salt"));
        child.WaitsFor("the salt beside the glass", [&] { return child.Sees("Salt"); });
        child.EndsCooking("ReturnMonsterBtn");
        child.ServesDrink("JuiceBottle");
    }
}

TEST(Monster, ANewSoupTakesThePlaceOfTheOldOne)
{
    MonsterPlayer child({.seed = 6});
    child.ComesToCook();
    child.MakesSoup();
    // The first soup is still unserved when the second is cooked.
    child.MakesSoup();
    child.Waits(1);
    // The second after cooking gives the old bowl time to leave, so that one bowl is counted and
    // not two.
    EXPECT_EQ(child.Count("SoupBowl"), 1);
    child.ServesDrink("SoupBowl");
}

TEST(Monster, ATapOnTheSoupMeansTheSoupAndNotTheJuiceBehindIt)
{
    MonsterPlayer child({.seed = 6});
    child.ComesToCook();
    child.MakesSoup();
    child.MakesJuice(1);
    // The juice is made last, so once it rests and the monster is patient, both drinks can be
    // taken.
    child.WaitsFor(
        "both drinks", [&] { return child.Rests("JuiceBottle") && child.TakesFood(); }, 20);
    child.TapsAt(child.Finds<Object>("SoupBowl")->Position());
    child.Waits(1);
    EXPECT_EQ(child.Count("SoupBowl"), 0);
    // The juice must still be there: the tap may reach only the drink in front.
    EXPECT_EQ(child.Count("JuiceBottle"), 1);
}

// A quick child taps twice, and plays on with what leaves.
TEST(Monster, NothingBeginsAnyMoreWhenTheDishIsOnItsWay)
{
    MonsterPlayer child({.seed = 6});
    child.ComesToCook();
    // Cooking is recognised by its sound: a looping speaker that plays on an object named
    // SfxAudioSource.
    auto isCooking = []
    {
        return std::ranges::any_of(
            FindAll<Speaker>(), [](const auto& speaker)
            { return speaker->loop && speaker->IsPlaying() && speaker->object.Name() == "SfxAudioSource"; });
    };
    child.StartsCooking("Pot");
    child.PullsFood(3, "CookPanel/Pot");
    child.WaitsFor("the way back", [&] { return child.Rests("ReturnMonsterBtn"); });
    child.Waits(1);
    // Makes sure that the sound is heard while the pot cooks; otherwise its absence below would
    // prove nothing.
    EXPECT_TRUE(isCooking());
    child.TapsTwice("ReturnMonsterBtn");
    // The switch is tapped while the pot is leaving, and this must not start the cooking again.
    child.Taps("Pot/Switch");
    // Twenty looks, 0.1 seconds apart, cover two seconds, so a second bowl is noticed even if it
    // shows only briefly.
    for (int look = 0; look < 20; ++look, child.Waits(0.1f))
        EXPECT_LE(child.Count("SoupBowl"), 1);
    EXPECT_FALSE(isCooking());
    child.ServesDrink("SoupBowl");

    child.StartsCooking("Pan");
    // The tapped food is still on its way when the cross is pressed, so there is no wait between
    // the two taps.
    child.TapsAt(child.Finds<Object>("Entries")->Children().at(1)->Position());
    child.Taps("CrossButton"); // before the food is there
    child.Waits(2);
    // Two seconds later the late food must neither lie around nor have set the pan cooking.
    EXPECT_TRUE(FindAll<DragFoodController>().empty());
    EXPECT_FALSE(isCooking());
}

TEST(Monster, TheHandShowsHowToGoOnAfterEverything)
{
    MonsterPlayer child({.aspect = 4 / 3.f, .seed = 9});
    child.ComesToCook();
    // The order matters: the second visit eats what the first has piled up, and the later ones go
    // on from the bun that follows.
    const std::pair<const char*, std::function<void()>> visits[]{
        {"a small burger", [&] { child.PilesUp(1); }},
        {"an eaten one", [&] { child.FeedsBurger(); }},
        {"a look at the utensils", [&] { child.LooksAtUtensils(); }},
        {"an empty pan", [&] { child.Fries(0); }},
        {"one fried food", [&] { child.Fries(1); }},
        {"a soup", [&]
         {
             child.MakesSoup();
             child.ServesDrink("SoupBowl");
         }}};
    for (const auto& [what, Visit] : visits)
    {
        SCOPED_TRACE(what);
        Visit();
        child.Waits(1.5f); // the hand of the step before has left
        // Looked up at every call, because the hand may not exist at one moment and be there at
        // the next.
        auto isShown = [&]
        {
            auto hand = child.Finds<Picture>("HandTutorialManager/Hand");
            return hand && hand->IsActive();
        };
        child.WaitsFor("the hand", isShown, 15);
    }
}

TEST(Monster, ChiliBurns)
{
    // The food's index in the fridge list; PullsFood scrolls to it before it pulls.
    constexpr size_t chili = 7;
    MonsterPlayer child({.seed = 3});
    child.OpensDoor();
    child.FeedsBurger();
    child.WaitsFor("the buttons", [&] { return child.Sees("FridgeButton"); });
    child.OpensFridge();
    child.PullsFood(chili, "Monster"); // straight into the mouth
    child.WaitsFor("the fire", [&] { return child.MonsterPlays("FIRE"); });
    // The fridge is closed only when its entries are fully opaque again, after the fire has begun.
    child.WaitsFor("a bright fridge", [&] { return child.Finds<Fade>("Entries")->alpha == 1; });
    child.ClosesFridge();

    child.StartsCooking("Pot"); // in a soup it burns, too
    child.PullsFood(chili, "CookPanel/Pot");
    child.EndsCooking("ReturnMonsterBtn");
    // Feeding comes first and the fire is awaited afterwards, so the flames seen here belong to
    // the soup and not to the bite above.
    child.FeedsBurger();
    child.WaitsFor("the fire", [&] { return child.MonsterPlays("FIRE"); });
}

TEST(Monster, SauceStaysOnWhatIsShakenOver)
{
    MonsterPlayer child({.aspect = 4 / 3.f, .seed = 5});
    child.ComesToCook();
    child.WaitsFor("a bun", [&] { return child.BurgerRests() && child.Rests("SauceBottle"); });
    // Each shaker is held over the bun once: salt and pepper must leave at least two grains
    // between them, the bottle exactly one splash.
    for (const char* shaker : {"Salt", "Pepper", "SauceBottle"}) // a moment is enough
        child.DragsTo(shaker, Constant::baseBurger->object.Position() + Vec3(0, 2.5f, 0));
    EXPECT_GE(child.Count("GrainsOnFood"), 2);
    EXPECT_EQ(child.Count("SauceSplash"), 1);
    child.FeedsBurger();
    child.WaitsFor("a bun", [&] { return child.BurgerRests() && child.Rests("SauceBottle"); });
    child.ShakesSauceOver(Constant::baseBurger->object.Position(), 3); // seconds
    // The first splash falls at the start and the next after two seconds, which makes two within
    // three seconds.
    EXPECT_EQ(child.Count("SauceSplash"), 2) << "one every two seconds";
    child.ShakesSauceOver(Constant::baseBurger->object.Position(), 12);
    // At one every two seconds, twelve seconds would bring six; only four are added, so one
    // shaking has an upper limit. The two from before stay.
    EXPECT_EQ(child.Count("SauceSplash"), 2 + 4) << "no more each time";
    child.FeedsBurger();
    child.Waits(1);
    EXPECT_EQ(child.Count("SauceSplash"), 0) << "eaten along";

    for (std::string utensil : {"Pan", "Mixer"})
    {
        SCOPED_TRACE(utensil);
        child.StartsCooking(utensil);
        child.PullsFood(1, "CookPanel/" + utensil);
        child.ShakesSauceOver(child.Finds<Object>("CookPanel/" + utensil)->Position(), 3);
        EXPECT_GT(child.Count("SauceSplash"), 0);
        child.EndsCooking("CrossButton");
        // Both are left by the cross, but only from the pan does the sauce come along to the
        // table. The comparison expects true for the pan and false for the mixer.
        EXPECT_EQ(child.Count("SauceSplash") > 0, utensil == "Pan");
        child.FeedsBurger();
    }

    child.StartsCooking("Pot");
    // Kept as a position and not as a Ref, because the pot is left and opened again before it is
    // used the second time.
    Vec2 pot = child.Finds<Object>("CookPanel/Pot")->Position();
    child.ShakesSauceOver(pot, 3);
    child.EndsCooking("CrossButton");
    child.Waits(1);
    EXPECT_EQ(child.Count("SoupBowl"), 0) << "sauce alone is no soup";
    child.StartsCooking("Pot");
    child.PullsFood(0, "CookPanel/Pot");
    child.WaitsFor("the soup", [&] { return child.Sees("ReturnMonsterBtn"); });
    // The colour is copied before the sauce falls, so that it can be compared once the splashes
    // are gone.
    Color soup = child.Finds<Picture>("Pot/Soup")->color;
    child.ShakesSauceOver(pot, 3);
    child.WaitsFor("the sauce to melt", [&] { return child.Count("SauceSplash") == 0; });
    EXPECT_NE(child.Finds<Picture>("Pot/Soup")->color, soup);
    child.EndsCooking("ReturnMonsterBtn");
    child.ServesDrink("SoupBowl");
}

TEST(Monster, ATapOnAShakerIsEnough)
{
    // A narrow and a wide screen, since the shakers have to find their way from their places on
    // both.
    for (float aspect : {4 / 3.f, 16 / 9.f})
    {
        MonsterPlayer child({.aspect = aspect, .seed = 5});
        child.OpensDoor();
        child.FeedsBurger();
        child.WaitsFor("the buttons", [&] { return child.Sees("UtensilButton"); });
        child.WaitsFor("a bun", [&] { return child.BurgerRests() && child.Rests("SauceBottle"); });
        for (const char* shaker : {"Salt", "Pepper", "SauceBottle"})
        {
            Ref<Object> tapped = FindObject(shaker);
            // The place is remembered before the tap; the shaker must later return to within 0.01
            // of it.
            Vec3 home = tapped->Position();
            child.Taps(shaker);
            child.Waits(0.5f);
            EXPECT_GT(tapped->Position().y, home.y + 1) << "nobody has seen it";
            // A second tap in the middle of the work must not start another rise from the height
            // already reached, so the shaker has to stay less than 3 above the burger.
            child.TapsAt(tapped->Position()); // while it is at work
            child.Waits(0.6f);
            EXPECT_LT(tapped->Position().y, child.Finds<Object>("BaseBurger")->Position().y + 3) << "it climbs away";
            child.WaitsFor("the shaker in its place", [&] { return glm::distance(tapped->Position(), home) < 0.01f; });
        }
        EXPECT_GE(child.Count("GrainsOnFood"), 2);
        EXPECT_GE(child.Count("SauceSplash"), 1);

        child.StartsCooking("Pot");
        child.Taps("Salt");
        child.Waits(0.6f);
        // With the pot open, the same tap must lead the salt over the soup, at most 1 to either
        // side.
        EXPECT_NEAR(FindObject("Salt")->Position().x, child.Finds<Object>("Pot/Soup")->Position().x, 1)
            << "it misses the pot";
    }
}

TEST(Monster, AFireThatWasSwitchedOffBurnsAgainForTheNextFood)
{
    MonsterPlayer child({.seed = 7});
    child.ComesToCook();
    child.StartsCooking("Pan");
    // The flames are found anew at each call, so the lambda reads their state at that moment.
    auto burns = [&] { return child.Finds<Particles>("Pan/Flames")->IsPlaying(); };
    EXPECT_TRUE(burns());
    child.Taps("Pan/Switch");
    EXPECT_FALSE(burns());
    child.PullsFood(1, "CookPanel/Pan");
    // PullsFood has waited half a second by now, and the food alone must have lit the fire again,
    // without a tap on the switch.
    EXPECT_TRUE(burns());
    child.EndsCooking("CrossButton");
    child.FeedsBurger();
}

TEST(Monster, AFoodThatWasTappedGoesIntoTheUtensilWhichCooksFromThenOn)
{
    MonsterPlayer child({.seed = 9});
    child.ComesToCook();
    // The first element names the tuple type, so the second can be written as a plain list in
    // braces.
    for (auto [utensil, steam, button] :
         {std::tuple("Pan", "Pan/Smoke", "CrossButton"), {"Pot", "Pot/Bubbles", "ReturnMonsterBtn"}})
    {
        SCOPED_TRACE(utensil);
        child.StartsCooking(utensil);
        // The steam's name gets a copy of its own in the lambda, as not every compiler lets a
        // lambda capture a structured binding directly.
        auto cooks = [&, steam = steam] { return child.Finds<Particles>(steam)->IsPlaying(); };
        // An empty utensil must not steam, or the wait below would pass without any food.
        EXPECT_FALSE(cooks());
        child.TapsAt(child.Finds<Object>("Entries")->Children().at(1)->Position());
        child.WaitsFor("the food to cook", cooks);
        child.EndsCooking(button);
    }
}

TEST(Monster, WhatWasFriedComesDownAsOneThing)
{
    MonsterPlayer child({.seed = 9});
    child.ComesToCook();
    child.Fries(3);
    auto pile = FindAll<DragFoodController>();
    // The gaps and the final count are only meaningful with all three foods, so the test ends here
    // otherwise.
    ASSERT_EQ(pile.size(), 3);
    // FindAll promises no order from bottom to top, and the gaps are measured between neighbours
    // in the pile.
    std::ranges::sort(pile, {}, [](const auto& food) { return food->object.Position().y; });
    // Four looks during the fall: both gaps must stay within 0.11 of one layer, so that no food
    // runs ahead of the others.
    for (int look = 0; look < 4; ++look, child.Waits(0.1f))
        for (size_t i = 1; i < pile.size(); ++i)
            EXPECT_NEAR(pile[i]->object.Position().y - pile[i - 1]->object.Position().y, BaseBurger::layerHeight,
                        0.11f);
    for (const auto& food : pile)
        EXPECT_NEAR(food->object.Scale().x, 1.2f, 0.01f);
    EXPECT_EQ(Constant::baseBurger->layerCounter, 3);
}

TEST(Monster, AnArrowBlinksBesideAButtonThatNobodyUses)
{
    MonsterPlayer child({.seed = 9});
    child.OpensDoor();
    child.FeedsBurger();
    child.WaitsFor("the buttons", [&] { return child.Sees("FridgeButton"); });
    auto blinks = [&](const char* button)
    { return child.Finds<Animation>(std::string(button) + "/Arrow")->IsPlaying("ArrowBlink"); };
    // No arrow may show after 2 seconds, but both must blink after 3.5 in all.
    child.Waits(2);
    EXPECT_FALSE(blinks("FridgeButton"));
    child.Waits(1.5f);
    EXPECT_TRUE(blinks("FridgeButton") && blinks("UtensilButton"));
    // Using a button puts out its arrow at once, and the other button is left alone.
    child.OpensFridge();
    EXPECT_FALSE(blinks("FridgeButton"));
    child.ClosesFridge();
    child.Waits(3.5f);
    // The same 3.5 seconds pass again, yet the button that has been used gets no arrow any more.
    EXPECT_FALSE(blinks("FridgeButton"));
    EXPECT_TRUE(blinks("UtensilButton")) << "that one has come again";
}

TEST(Monster, EachTapOnAFoodMakesTheBurgerHigher)
{
    MonsterPlayer child;
    child.OpensDoor();
    child.FeedsBurger();
    child.WaitsFor(
        "the buttons", [&] { return child.Sees("FridgeButton") && child.TakesFood() && child.BurgerRests(); }, 20);
    child.OpensFridge();
    for (int layer = 1; layer <= 6; ++layer)
    {
        // The same food is tapped each time, so the layers must grow by one even for a food that
        // is already on the burger.
        child.TapsAt(child.Finds<Object>("Entries")->Children().at(1)->Position());
        child.Waits(2); // by now the hand shows the mouth
        EXPECT_EQ(Constant::baseBurger->layerCounter, layer);
    }
}

TEST(Monster, ATapWhereTheHandEndsBringsWhatItShows)
{
    MonsterPlayer child;
    child.OpensDoor();
    // The Ref is copied into the lambda before the tap, so it follows the first burger and not the
    // bun that comes after it.
    auto isEaten = [burger = Ref<BaseBurger>(Constant::baseBurger)] { return !burger; };
    TapsWhereHandEnds(child); // the monster
    child.WaitsFor("the burger to be eaten", isEaten);
    child.WaitsFor(
        "the buttons", [&] { return child.Sees("FridgeButton") && child.BurgerRests(); }, 20);
    child.OpensFridge();
    for (int layer = 1; layer <= 3; ++layer) // the burger: it stays there
    {
        TapsWhereHandEnds(child);
        child.Waits(1);
        // If the hand had pointed at the monster, the burger might be eaten by now; this stops the
        // test before the next line reaches into it.
        ASSERT_TRUE(Constant::baseBurger);
        EXPECT_EQ(Constant::baseBurger->layerCounter, layer);
    }
    child.ClosesFridge();
    child.StartsCooking("Pan");
    // In the pan the same tap must bring a food into the utensil, which the smoke gives away.
    TapsWhereHandEnds(child);
    child.WaitsFor("the food to cook", [&] { return child.Finds<Particles>("Pan/Smoke")->IsPlaying(); });
}

TEST(Monster, ATappedBurgerIsEatenThoughThereIsADrink)
{
    MonsterPlayer child({.seed = 9});
    child.ComesToCook();
    child.MakesSoup();
    child.PilesUp(1);
    // The monster has to be ready and the soup at rest, so that it really has both to choose from.
    child.WaitsFor("a patient monster", [&] { return child.TakesFood() && child.Rests("SoupBowl"); });
    Ref<BaseBurger> burger = Constant::baseBurger;
    child.Taps("BaseBurger");
    child.WaitsFor("the burger to be eaten", [&] { return !burger; });

    child.WaitsFor("the next bun", [&] { return child.BurgerRests(); });
    child.Taps("BaseBurger"); // too early
    child.Waits(1);
    // The burger must keep its full size a second after a tap that came too early: it has not
    // begun to be eaten.
    EXPECT_EQ(Constant::baseBurger->object.Scale(), Vec3(1));
}

TEST(Monster, SleepsWhenNobodyPlaysWithIt)
{
    MonsterPlayer child({.seed = 8});
    child.OpensDoor();
    // The limits are wide because both states come by themselves after idle time: up to 40 seconds
    // for the look around, then up to 80 more for the sleep.
    child.WaitsFor(
        "a look around", [&] { return child.MonsterPlays("IDLE2"); }, 40);
    child.WaitsFor(
        "its sleep", [&] { return child.MonsterPlays("SLEEP"); }, 80);
    child.FeedsBurger();
    // Either state will do, as the monster may have finished chewing by now; it must only be
    // awake.
    EXPECT_TRUE(child.MonsterPlays("EATING") || child.MonsterPlays("IDLE"));
}

// What waited for something in the diner ends with the visit, and the next one starts anew.
TEST(Monster, AChildMayLeaveWhileSomethingCooks)
{
    // One child plays both visits, so anything the first leaves behind would meet the second.
    MonsterPlayer child;
    for (int visit = 0; visit < 2; ++visit)
    {
        child.OpensDoor();
        child.FeedsBurger();
        child.WaitsFor("the buttons", [&] { return child.Sees("UtensilButton"); });
        child.StartsCooking("Pot");
        child.PullsFood(4, "CookPanel/Pot");
        // The scene is opened again while the pot still cooks. The next round starts by waiting
        // for a knock, which comes only if the diner has begun from the start.
        child.Opens("MonsterBurger");
    }
}
