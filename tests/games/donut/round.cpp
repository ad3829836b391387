/*
 * Plays the donut game through a scripted child and checks that a finished round makes way for a
 * new one. One test runs once for each screen in everyScreen; the other two use a single 4:3
 * screen and try a bottle let go beside the bowl and a careless child. The steps have to keep the
 * order of the game's pages, since each helper works on the page that the one before it has
 * reached.
 */
#include "round.h"
#include "games/donut/donut-making-manager.h"
#include "games/donut/donut-tobble-eating.h"
#include "games/donut/player.h"

using namespace Yumvale::DonutMaking;

TEST_P(Round, EndsWithTheNextDonut)
{
    DonutPlayer child(screen);
    child.Mixes(2);
    child.Rolls();
    child.ChoosesShape(2);
    child.Cuts();
    child.PoursOil();
    child.Fries();
    child.Decorates(2);
    child.FeedsTobble();
    child.WaitsFor("once more", [&] { return child.Sees("Replay"); });
    child.Waits(4);
    // Taken before the tap, so that it means the old round. The bowls alone would not prove that
    // this one has ended.
    Ref<DonutTobbleEating> first = FindAny<DonutTobbleEating>(true);
    child.Taps("Replay");
    child.WaitsFor("the next bowl", [&] { return !first && child.Sees("Bowls"); });
}

INSTANTIATE_TEST_SUITE_P(Donut, Round, everyScreen, ScreenName);

TEST(Donut, SaltBottleStaysOnTheTableUntilItIsCarriedOverTheBowl)
{
    DonutPlayer child({.aspect = 4 / 3.f});
    child.WaitsForPanel("Bowls");
    // The manager turns these pages without the child doing their work, so the salts are reached
    // quickly.
    while (!FindObject("SaltBottle"))
        FindAny<DonutMakingManager>()->NextPanel();
    child.WaitsForPanel("Salts");
    Vec2 place = FindObject("SaltBottle")->Position();
    child.DragsTo("SaltBottle", {4, 3});
    child.Waits(1);
    EXPECT_FALSE(child.Sees("Next"));
    EXPECT_NEAR(glm::distance(Vec2(FindObject("SaltBottle")->Position()), place), 0, 0.01f);
    // Twice, because the bottle must come back to its place ready for use and not merely visible.
    for (int time = 0; time < 2; ++time)
    {
        child.Drags("SaltBottle", "OverBowl");
        EXPECT_FALSE(child.Sees("SaltBottle")) << "it pours";
        child.WaitsFor("the bottle", [&] { return child.Sees("Next") && child.Sees("SaltBottle"); });
        child.Waits(1);
        EXPECT_NEAR(glm::distance(Vec2(FindObject("SaltBottle")->Position()), place), 0, 0.01f);
    }
    child.Taps("Next");
    child.WaitsForPanel("Mixers");
    EXPECT_FALSE(child.Sees("SaltBottle"));
}

// Goes back after each page, grabs two things at once, rests, and taps blindly.
TEST(Donut, IsAlsoMadeByAClumsyChild)
{
    DonutPlayer child({.aspect = 4 / 3.f, .seed = 5});
    child.goesBack = true;
    child.WaitsForPanel("Bowls");
    for (int bowl : {1, 4}) // the second while the first still falls
        child.Swipes(FindObject(child.Thing("Bowls", bowl))->Position(), {4, 4}, 0.1f);
    child.Waits(1.5f);
    for (int bowl : {1, 2, 3, 4})
        EXPECT_TRUE(child.Sees(child.Thing("Bowls", bowl) + "/Thing")) << bowl;
    child.Mixes(3);
    child.Rolls();

    child.ChoosesShape(5);
    Vec2 start = child.Finds<Object>("DouCut/Arrow")->Position();
    // Start and end are the same point, so the finger stays down for four seconds without moving.
    child.Swipes(start, start, 4);
    EXPECT_TRUE(child.Sees("DouCut/Outline")) << "a resting finger cuts nothing";
    child.Cuts(true);

    child.PoursOil();
    // Fifty taps far to the side of the view, spread over at least ten seconds, must not keep the
    // frying from working afterwards.
    for (int missed = 0; missed < 50; ++missed)
    {
        child.TapsAt({50, 0.5f});
        child.Waits(0.2f);
    }
    child.Fries();
    child.Decorates(4);
    child.FeedsTobble();
    child.WaitsFor("once more", [&] { return child.Sees("Replay"); });
}
