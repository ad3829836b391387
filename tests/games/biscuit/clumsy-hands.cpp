/*
 * Plays the biscuit game with the touches of small hands: trembling, tapping twice, pressing Next
 * too early, pouring without end and painting past the edge. BiscuitPlayer brings each test to the
 * station in question. There the test makes its clumsy moves and checks that nothing is lost,
 * skipped or left lying about.
 */
#include "games/biscuit/player.h"
#include "stage/touch/input.h"

#include <gtest/gtest.h>

namespace
{
// Asks whether a dough exists outside its panel at all, not whether it can be seen.
bool IsOut(const Child& child) { return bool(child.Finds<YumvaleItemDragfromUI>("Dough")); }
} // namespace

TEST(ClumsyHands, TapTheDoughUntilAllBoardsAreFull)
{
    BiscuitPlayer child;
    child.WaitsForPage("DoughColors");
    Vec2 dough = child.Finds<Object>("DoughColors/View/Entries/Entry2")->Position();
    for (int slot : {1, 2, 3})
    {
        // The finger slips by less than 0.07, which still has to count as a tap. The slots then
        // fill in order from 1 to 3.
        child.Swipes(dough, dough + Vec2(0.06f, 0.03f), 0.1f); // a finger that trembles
        child.Waits(0.6f);
        EXPECT_TRUE(child.Finds<CreamBiscuitDough>("Slot" + std::to_string(slot))->isDoughPlaced);
    }
    child.TapsTwice("DoughColors/View/Entries/Entry2");
    child.Waits(1);
    EXPECT_FALSE(IsOut(child)) << "it went back: there is no room";
}

TEST(ClumsyHands, SkipNothingWithNext)
{
    BiscuitPlayer child;
    // Looks for the page twice, 3.5 seconds apart. If a stray tap had led on, the second look
    // would no longer find it.
    auto staysOn = [&](const std::string& page)
    {
        child.WaitsForPage(page);
        child.Waits(3.5f);
        child.WaitsForPage(page);
        EXPECT_FALSE(child.Sees("Next")) << "nothing of the " << page << " was used";
    };
    child.ShapesDough();
    child.WaitsForPage("Designs");
    // Slot1 gets the stamp twice, so the design is also checked on a dough that has been stamped
    // before.
    for (int slot : {1, 2, 3, 1})
        child.Stamps("Slot" + std::to_string(slot));
    EXPECT_EQ(child.Finds<CreamBiscuitDough>("Slot1")->GetDesignSprites().Name(), "design-bear")
        << "the first one, as long as none is chosen";
    child.Drags("Designs/View/Entries/Entry2", "Slot3"); // brings the stamp along
    child.Waits(1.5f);
    EXPECT_EQ(child.Finds<CreamBiscuitDough>("Slot3")->GetDesignSprites().Name(), "design-snowflake");
    child.Taps("Slot1");
    child.Waits(1.5f);
    EXPECT_EQ(child.Finds<CreamBiscuitDough>("Slot1")->GetDesignSprites().Name(), "design-snowflake")
        << "a tap on the dough brings the stamp";
    child.Drags("Stamp", "Slot2");
    child.TapsTwice("Next"); // while it presses
    // Both taps on Next came during the pressing. They may lead to the ovens but not past them.
    staysOn("Ovens");
    child.Bakes(true);

    child.WaitsForPage("Creams");
    child.DragsTo("Creams/View/Entries/Entry1", Vec2(child.Finds<Object>("Bowl")->Position()) + Vec2(0, 3.7f));
    child.WaitsFor("Next", [&] { return child.Sees("Next"); });
    // Next was there already, and a second pouring has to take it away until the cream is in.
    child.Takes("Creams", 2, "Bowl");
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("Next")) << "while it pours";
    child.GoesOn();
    child.WaitsForPage("Butters");
    child.GoesOn(); // some like it without
    child.WaitsForPage("Sugars");
    child.WaitsFor("Next", [&] { return child.Sees("Next"); });
    child.Taps("Sugars/View/Entries/Entry1");
    child.Taps("Next"); // while it flies to the bowl
    staysOn("Mixers");
}

TEST(ClumsyHands, PourOnAndOnAndStillGetNext)
{
    BiscuitPlayer child;
    child.ShapesDough();
    child.StampsDough();
    child.Bakes();
    child.WaitsForPage("Creams");
    // Ends as soon as Next is seen. It has to show up within 12 taps, though each of them pours
    // once more.
    for (int tap = 0; tap < 12 && !child.Sees("Next"); ++tap)
    {
        child.Taps("Creams/View/Entries/Entry1");
        child.Waits(0.5f);
    }
    child.Taps("Next");
    child.WaitsForPage("Butters");
}

TEST(ClumsyHands, PaintBesideTheBiscuitAndLiftOverThePanel)
{
    BiscuitPlayer child;
    child.ShapesDough();
    child.StampsDough();
    child.Bakes();
    child.MakesCream();
    child.WaitsForPage("Bags");
    Ref<FlipCreamBiscuit> biscuit = child.Biscuits().at(2);
    Vec2 middle = biscuit->object.Position();
    // The stroke starts beside the biscuit, crosses it and ends far to its right, where lifting
    // the finger must not leave the bag behind.
    child.Swipes(middle - Vec2(2.2f, 0), middle + Vec2(5, 1), 0.5f);
    EXPECT_FALSE(child.Sees("Bag"));
    auto cream = biscuit->object.GetInChildren<Common::RubbedCover>();
    EXPECT_GT(cream->Part(), 0.1f);
    // No bag was chosen, so the colour has to be that of the first one.
    EXPECT_EQ(cream->color, child.Finds<ChoiceEntry>("Bags/View/Entries/Entry1")->color);
    child.Swipes(child.Finds<Object>("Bags/View/Entries/Entry2")->Position(), middle + Vec2(0, 1), 0.5f);
    EXPECT_FALSE(child.Sees("Bag"));
    EXPECT_EQ(cream->color, child.Finds<ChoiceEntry>("Bags/View/Entries/Entry2")->color) << "pulled out of the panel";

    child.FillsBiscuits();
    // Keeps a finger on the biscuit during the change of station, so that the bag is in use when
    // the board goes.
    child.Swipes(middle, middle + Vec2(0.5f, 0), 3); // until the next station is there
    child.FlipsBiscuits();
    child.WaitsForPage("Toppings");
    EXPECT_FALSE(child.Sees("Bag")) << "back on the board";
}
