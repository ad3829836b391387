/*
 * Plays the pizza game by touch and checks what comes of it. One test goes from the order to the
 * next customer on several screens; the others stop at single stages and use fingers that rub too
 * early, tap where they should drag, tap twice or leave. The steps come from PizzaPlayer and have
 * to be called in the order of play, with direct taps and swipes in between where a test departs
 * from the usual way.
 */
#include "round.h"
#include "games/pizza/player.h"
#include "stage/animation.h"
#include "stage/scene.h"
#include "toolkit/customers/feast.h"
#include "toolkit/fingers/carrying.h"

#include <set>

// Another shape on each kind of screen; the round one is made below.
TEST_P(Round, EndsWithTheNextCustomer)
{
    // The number picks the shape's entry and also the sauce and the animated topping. A screen
    // whose name isn't listed here makes at() throw, so a new one needs a row.
    static const std::map<std::string, std::pair<std::string, int>> shapes{
        {"4x3", {"cat", 4}}, {"16x9", {"heart", 2}}, {"20x9", {"star", 3}}};
    auto [shape, entry] = shapes.at(GetParam().name);
    // Starts at the loading scene, so the way into the game is tried as well.
    PizzaPlayer child(screen, "PizzaMakingLoading");
    child.MakesPizza(shape, entry);
    child.Bakes();
    child.Cuts();
    child.Packs();
    child.Sells();
    child.Serves();
    child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
    child.Waits(4);
    child.Taps("BackButton");
    child.Taps("BackButton");
    // Time enough for another round to show up behind the question.
    child.Waits(5);
    child.Taps("QuitPanel/Panel/No"); // no other round has begun below that question
    child.WaitsFor(
        "the next customer", [&] { return child.Sees("PizzaButton"); }, 20);
}
INSTANTIATE_TEST_SUITE_P(Pizza, Round, everyScreen, ScreenName);

// Eager fingers are there before the pin.
TEST(Pizza, GivesThePinToAFingerThatRubsAlready)
{
    PizzaPlayer child({.aspect = 4 / 3.f});
    child.TakesTheOrder();
    // RollsDough can't be used here, as it would wait for the pin.
    child.WaitsFor("the dough", [&] { return child.Rests("Dough"); });
    Vec2 dough = FindObject("Dough")->Position();
    // A single swipe of four seconds: the finger is already down when the pin comes, and the dough
    // must grow without a second touch.
    child.Swipes(dough - Vec2(0, 1), dough + Vec2(0, 2), 4);
    EXPECT_GT(child.Finds<Object>("Dough")->Scale().x, 0.35f) << "it isn't rolled";
}

TEST(Pizza, IsOrderedRolledAndCutOutAndGetsSauceByTapsOnIt)
{
    PizzaPlayer child;
    child.TapsWhenReady("Cloud"); // of the wish
    for (int tap = 0; !child.Sees("Shapes"); ++tap)
    {
        ASSERT_LT(tap, 9) << "the dough never grows large";
        // Waits for either, because the last tap may have brought the shapes, and then the pin
        // needn't answer again.
        child.WaitsFor("the dough", [&] { return child.Answers("RollingPin") || child.Sees("Shapes"); });
        if (child.Answers("RollingPin"))
            child.Taps("RollingPin");
        child.Waits(1);
    }
    child.Waits(3); // for the hand: from then on it means the list
    // Beside the middle of the dough, not on the list; a shape has to be chosen all the same.
    child.TapsAt(FindObject("Dough")->Position() + Vec3(2, 0, 0));
    child.WaitsFor("a shape", [&] { return bool(FindAny<Pizza>()); });
    // One tap takes the place of tracing the outline.
    child.TapsAt(child.Made().object.Position());
    child.WaitsFor("the sauces", [&] { return child.Sees("SauceCups"); });
    child.Waits(4);
    // The same for the sauce: a tap on the pizza instead of on a cup.
    child.TapsAt(child.Made().object.Position());
    child.WaitsFor("the spoon", [&] { return child.Sees("Spoon"); });
}

TEST(Pizza, QuickTapsOnWhatLiesThereBringToppingsOfTheNextList)
{
    PizzaPlayer child;
    child.TakesTheOrder();
    child.RollsDough();
    child.Chooses("Shapes", "Choice1");
    child.Traces("round");
    child.SpreadsSauce("Choice1");
    child.AddsToppings("MixedList", "Entry2");
    child.WaitsFor("the next list", [&] { return child.Sees("ThemedList"); });
    // Counted before the taps, since the toppings of the first list are still lying there.
    size_t laid = FindAll<Common::Held>().size();
    Vec2 topping = FindAny<Common::Held>()->object.Position();
    // Twelve taps on one topping within about 2.4 seconds. Nothing is chosen from the new list by
    // hand, so any further topping has come from these taps.
    for (int tap = 0; tap < 12; ++tap)
    {
        child.TapsAt(topping);
        child.Waits(0.2f);
    }
    EXPECT_GT(FindAll<Common::Held>().size(), laid);
}

// Changes its mind, taps twice, lets things fall and can't wait.
TEST(Pizza, IsSoldByAnImpatientChild)
{
    PizzaPlayer child({.aspect = 4 / 3.f});
    child.TakesTheOrder();
    // Straight after the first tap and without waiting for the button to answer.
    child.TapsAt(FindObject("PizzaButton")->Position());
    child.RollsDough(false);
    child.Chooses("Shapes", "Choice3");
    child.Waits(0.2f);
    // The second choice has to win, as it is the round outline that gets traced next.
    child.Chooses("Shapes", "Choice1");
    child.Waits(0.1f);
    child.Traces("round");
    child.SpreadsSauce("Choice1", false);

    child.Chooses("MixedList", "Entry1");
    Vec2 pizza = child.Made().object.Position();
    child.TapsAt(pizza + Vec2(1, 0));
    // Pulls the topping just laid off the pizza; it must be gone after the fall, which leaves one.
    child.Swipes(pizza + Vec2(1, 0), pizza + Vec2(3.8f, -3), 0.3f); // beside it
    child.Waits(1.5f);
    EXPECT_EQ(FindAll<Common::Held>().size(), 1) << "the one that came with the choice";
    child.TapsAt(pizza);
    child.Waits(0.2f);
    child.TapsAt(pizza); // one more on top
    child.Waits(0.2f);
    child.Swipes(pizza, pizza + Vec2(0.4f, 0), 0.2f); // to another place
    child.Waits(0.2f);
    // One from the choice and two from the taps; moving one to another place adds none.
    EXPECT_EQ(FindAll<Common::Held>().size(), 3);
    child.TapsWhenReady("Reset");
    child.Waits(0.2f);
    EXPECT_TRUE(FindAll<Common::Held>().empty());
    // With no topping left there is nothing to go on with.
    EXPECT_FALSE(child.Sees("Next"));
    child.AddsToppings("MixedList", "Entry2");
    child.AddsToppings("ThemedList", "Entry1");
    child.AddsToppings("AnimatedList", "ToppingEntry1");

    child.WaitsForPizzaAt(24);
    child.Waits(0.1f);
    // If both taps counted, the pizza would be put in and taken out at once and would have left x
    // = 24 after two seconds.
    child.TapsTwice("OvenButton");
    child.Waits(2);
    EXPECT_NEAR(child.Made().object.Position().x, 24, 0.1f) << "the second tap was one too many";
    // A separate tap, later, does take it out.
    child.Taps("OvenButton");
    child.Waits(0.5f);
    EXPECT_LT(FindObject("Baked")->LocalPosition().x, -1) << "the bar tells when it was taken out";
    child.WaitsForPizzaAt(48);
    // Strictly between the two ends: the cheese has begun to melt but isn't done.
    EXPECT_GT(child.Finds<Fade>("Melted")->alpha, 0);
    EXPECT_LT(child.Finds<Fade>("Melted")->alpha, 1) << "it was taken out before";

    child.WaitsFor("the cutter", [&] { return child.Sees("Cutter"); });
    for (int swipe = 0; child.Sees("Cutter"); ++swipe) // at any angle, and from beside the pizza
    {
        ASSERT_LT(swipe, 30);
        // Each swipe turns by one radian on a circle of radius 4: the first runs from (4, 0) to
        // (-4, 0), the second from about (2.2, 3.4) to the point opposite.
        Vec2 middle = child.Made().object.Position(), aside(4 * std::cos(float(swipe)), 4 * std::sin(float(swipe)));
        child.Swipes(middle + aside, middle - aside, 0.25f);
    }
    child.Packs();
    child.TapsWhenReady("Stamp");
    child.Chooses("Stamps", "Choice1");
    for (int tap = 0; tap < 30; ++tap)
    {
        child.TapsAt(Camera::Main()->object.Position() + Vec3(4.7f, -2.8f, 0)); // where the stamp stood
        // The first six taps are let off, as the list may still be going away; from the seventh on
        // it must not be seen.
        EXPECT_FALSE(tap > 5 && child.Sees("Stamps")) << "a second stamp";
        child.Waits(0.1f);
    }
}

TEST(Pizza, AsksWhoeverLeaves)
{
    PizzaPlayer child;
    child.WaitsFor("the shop", [&] { return child.Sees("Bell"); });
    child.Taps("Bell");
    EXPECT_TRUE(child.Finds<Animation>("Bell")->IsPlaying("play"));
    // "No" has to come first, because "Yes" leaves the scene in which the question is asked.
    for (const char* answer : {"No", "Yes"})
    {
        child.Taps("BackButton");
        child.Taps("BackButton");
        child.Waits(0.5f);
        child.Taps(std::string("QuitPanel/Panel/") + answer);
        EXPECT_FALSE(child.Sees("QuitPanel"));
        child.Waits(1);
        // Both sides must agree: still in the game after "No", out of it after "Yes". The
        // std::string makes this compare text and not pointers.
        EXPECT_EQ(ActiveScene() == "PizzaMaking", answer == std::string("No"));
    }
    child.WaitsFor("the other games", [] { return ActiveScene() == "2_Submenu"; });
}

TEST(Pizza, IsntBegunWhenTheChildHasLeft)
{
    PizzaPlayer child({}, "PizzaMakingLoading");
    // Still within the loading scene, before the game has begun.
    child.Waits(1.8f);
    child.PressesBack();
    child.WaitsFor("another scene", [] { return ActiveScene() != "PizzaMakingLoading"; });
    EXPECT_EQ(ActiveScene(), "2_Submenu");
}

TEST(Pizza, HasABakerWhoAnswersInSeveralWays)
{
    PizzaPlayer child;
    child.WaitsFor("the shop", [&] { return child.Sees("Baker"); });
    Ref<Animation> baker = FindObject("Baker")->GetInChildren<Animation>();
    // A set, so repeated answers count once: eight taps must bring at least three different
    // states.
    std::set<std::string> answers;
    for (int tap = 0; tap < 8; ++tap)
    {
        child.Taps("Baker");
        // Read right after the tap; the two seconds that follow let the answer end.
        answers.insert(baker->State());
        child.Waits(2);
    }
    EXPECT_GT(answers.size(), 2u);
    EXPECT_FALSE(answers.contains("Idle"));
    // Sets him eating, and a tap on him straight afterwards must not replace that state.
    child.Taps("Olives");
    child.TapsAt(FindObject("Baker")->Position() + Vec3(0, 2, 0));
    EXPECT_EQ(baker->State(), "Eating") << "he can't be tickled now";
}
