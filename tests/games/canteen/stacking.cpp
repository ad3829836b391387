/*
 * Tries out what a child can do with the food, the pieces, the bottles and the umbrella, and what
 * the stars make of it. The tests mostly start with a served food, act by touches, and then look
 * at the bar, the animal or the plate. Tools are replaced in their slots, so a test that follows a
 * certain one keeps a reference to it, while the others ask the slot anew. A few tests call the
 * controllers directly, where touches would be too slow or too much left to chance.
 */
#include "games/canteen/animal.h"
#include "games/canteen/dragable-food-topping.h"
#include "games/canteen/food-decoration-controller.h"
#include "games/canteen/food-drag-drop.h"
#include "games/canteen/food-generateing-controller.h"
#include "games/canteen/player.h"
#include "games/canteen/score-controller.h"
#include "hand.h"

using namespace Yumvale::AnimalCanteen;

TEST(CanteenTower, GrowsUpToTheMeterAndIsEatenFromTheTop)
{
    CanteenPlayer child;
    child.Serves(true);
    // Far more pieces than fit, from both slots in turn, each with time to land before the next.
    for (int piece = 0; piece < 30; ++piece)
    {
        child.Taps(piece % 2 ? "Slots/Left1" : "Slots/Left2");
        child.Waits(1.2f);
    }
    Ref<DragableFoodTopping> food = child.Finds<DragableFoodTopping>("Plate/Food");
    // The top has to stop between these heights although thirty pieces were given.
    EXPECT_GT(food->Top().y, 2.9f);
    EXPECT_LT(food->Top().y, 3.4f);
    for (float height : {0.2f, 0.5f, 0.8f})
    {
        // Taps at a fifth, half and four fifths of the way from the food's own position to the
        // top.
        child.TapsAt(Lerp(food->object.Position(), food->Top(), height));
        child.Waits(0.5f);
        EXPECT_FALSE(FindAny<Animal>()->IsBusy()) << "a tap feeds nobody, however high the tower";
    }
    // It can still be taken at its foot.
    child.Swipes(food->object.Position() - Vec3(1, 1.5f, 0), {-2, 2}, 0.5f);
    child.WaitsFor(
        "the feast", [&] { return !child.Sees("Plate"); }, 20);
}

TEST(CanteenFood, IsFedByATapRightAfterABottleAndAPiece)
{
    CanteenPlayer child;
    child.Serves(true);
    child.Shakes("Right1");
    child.DragsTo("Slots/Left1", FindObject("Mouth")->Position());
    // Without an animal that is eating already, the tap below would not test what happens during a
    // meal.
    ASSERT_TRUE(FindAny<Animal>()->IsBusy());
    child.Taps("Plate/Food");
    child.WaitsFor("the stars", [&] { return child.Sees("StarPanel"); });
    EXPECT_TRUE(FindAny<Animal>()) << "they come before the guest leaves";
    child.WaitsFor(
        "the joy", [&] { return !child.Sees("StarPanel"); }, 20);
    EXPECT_TRUE(FindAny<Animal>());
}

TEST(CanteenFood, IsFedByQuickTapsOnceTheBarIsFull)
{
    CanteenPlayer child;
    child.Serves(true);
    for (int bottle = 0; !FindAny<ScoreController>()->IsFull(); ++bottle)
        child.Shakes(bottle % 2 ? "Right1" : "Right2");
    // Taken once and kept, as the taps go on at the same place whatever becomes of the food.
    const Vec2 food = FindObject("Plate/Food")->Position() - Vec3(0, 0.5f, 0);
    for (int tap = 0; tap < 12 && child.Sees("Plate/Food"); ++tap)
    {
        child.TapsAt(food);
        child.Waits(0.3f);
    }
    EXPECT_FALSE(child.Sees("Plate/Food"));
}

TEST(CanteenFood, IsDecoratedAndFedByTapsOnItAlone)
{
    // Slow and quick children have to get equally far, each in a game of their own.
    for (float pause : {0.2f, 0.5f, 0.9f})
    {
        CanteenPlayer child;
        child.Serves(true);
        child.WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
        float filled = 0;
        for (int tap = 0; tap < 60 && child.Sees("Plate/Food"); ++tap)
        {
            // Read before each tap, so that the last value kept is the one just before the food
            // went away. It must be a full bar: taps decorate first and feed only then.
            filled = child.Finds<Picture>("HappyMeter/Fill")->fill;
            child.TapsAt(FindObject("Plate")->Position() + Vec3(0.2f, 0.65f, 0));
            child.Waits(pause);
        }
        EXPECT_FALSE(child.Sees("Plate/Food")) << pause;
        EXPECT_FLOAT_EQ(filled, 1) << pause;
    }
}

TEST(CanteenTower, GetsWhatIsGivenToItWhileTheFoodIsTouched)
{
    // Four cases: a piece and an umbrella, each tapped before the food is touched or pulled onto
    // it right after.
    for (const char* slot : {"Left1", "Umbrella"})
        for (bool isPulled : {false, true})
        {
            CanteenPlayer child;
            child.Serves(true);
            // Both are held from the start, because the slot may have a new tool by the time of
            // the check.
            Ref<Object> food = child.Finds<Object>("Plate/Food"), given = child.ToolIn(slot);
            if (!isPulled)
                child.TapsAt(given->Position());
            child.Taps("Plate/Food");
            if (isPulled)
                child.Swipes(given->Position(), food->Position(), 0.1f);
            child.Waits(1);
            EXPECT_TRUE(given && given->IsWithin(*food)) << slot << (isPulled ? " pulled" : " tapped");
        }
}

TEST(CanteenTower, MayBeginWithAPieceBelowTheFood)
{
    CanteenPlayer child;
    child.Serves(true);
    // Here the food goes to the piece, not the piece to the food. The tower then stands in the
    // middle instead of on the plate, and is fed from the piece's slot.
    child.Drags("Plate/Food", "Slots/Left1");
    child.Waits(1);
    EXPECT_FALSE(child.Sees("Plate/Food"));
    EXPECT_GT(FindObject("Middle")->ChildCount(), 0);
    child.DragsTo("Slots/Left1", FindObject("Mouth")->Position());
    child.WaitsFor(
        "the feast", [&] { return !child.Sees("Plate"); }, 20);
}

TEST(CanteenBottles, CountByTheirKindAlsoWhereTheirLayersAreAlike)
{
    CanteenPlayer child;
    child.Serves(true);
    Ref<DragableFoodTopping> food = child.Finds<DragableFoodTopping>("Plate/Food");
    Template<Common::Grains> sauce(FindAny<Common::Grains>(true));
    // All pours use the same grains, so only the number tells them apart. The kind changes at the
    // second and the fifth pour.
    for (int kind : {1, 2, 2, 2, 1, 1}) // the first on each other kind only begins a layer
        food->Pour(sauce, kind, {});
    child.Waits(1);
    EXPECT_NEAR(child.Finds<Picture>("HappyMeter/Fill")->fill, 0.5f, 0.01f);
}

TEST(CanteenBottles, MakeWayForOthersWhenTheyAreLetGo)
{
    CanteenPlayer child;
    child.Serves(true);
    child.WaitsFor("a bottle", [&] { return child.ToolIn("Right1") && !child.ToolIn("Right1")->IsMoving(); });
    // This reference turns empty when the bottle is gone, while asking the slot again might give
    // its successor.
    Ref<Object> bottle = child.ToolIn("Right1");
    child.DragsTo("Slots/Right1", {4, 3});
    child.WaitsFor("another bottle", [&] { return !bottle; });
    // Tap 0 goes to Right2, tap 1 to Right1 and so on, with four seconds for each bottle to do its
    // work.
    for (int tap = 0; tap < 12 && child.Finds<Picture>("HappyMeter/Fill")->fill < 0.7f; ++tap)
    {
        child.Taps(tap % 2 ? "Slots/Right1" : "Slots/Right2");
        child.Waits(4);
    }
    EXPECT_GT(child.Finds<Picture>("HappyMeter/Fill")->fill, 0.7f) << "taps alone lead to three stars, too";
}

TEST(CanteenBottles, CannotBeTakenWhileTheyAreClearedAway)
{
    // There is nothing to compare here: the test passes if the touch and the second after it go by
    // without a crash, for either bottle.
    for (const char* slot : {"Slots/Right1", "Slots/Right2"})
    {
        CanteenPlayer child;
        child.Serves(true);
        child.Taps(slot); // it waits for the next touch
        FindAny<FoodDecorationController>()->ParentNull();
        child.TapsAt({0, 2});
        child.Waits(1);
    }
}

TEST(CanteenStars, GoByTheKindsOfToppings)
{
    CanteenPlayer child;
    Ref<ScoreController> score = FindAny<ScoreController>();
    score->RightTapBool(true);
    int kind = 0;
    // The stars are read before each new kind: 1 with none, 2 after one or two kinds, 3 after
    // three or four.
    for (int stars : {1, 2, 2, 3, 3})
    {
        EXPECT_EQ(score->Stars(), stars) << kind;
        ++kind;
        // Kinds 1 to 4 are accepted once each. The fifth is refused, and so is each kind that
        // comes a second time.
        EXPECT_EQ(score->IncreaseStarCount(kind), kind <= 4);
        EXPECT_FALSE(score->IncreaseStarCount(kind));
    }
}

TEST(CanteenStars, AreAllThereForWhoOnlyFollowsTheHand)
{
    CanteenPlayer child;
    child.Serves(true);
    // Forty seconds at most, and no touch but where the hand leads; the loop ends early when the
    // stars appear.
    for (int tap = 0; tap < 10 && !child.Sees("StarPanel"); ++tap)
    {
        TapsWhereHandEnds(child);
        child.Waits(4);
    }
    child.WaitsFor(
        "the next animal", [&] { return child.Offers(); }, 40);
    EXPECT_EQ(child.Stars(), 3);
}

TEST(CanteenBottles, PourByOneTapAndLeaveTheFoodThere)
{
    CanteenPlayer child;
    child.Serves(true);
    child.Shakes("Right1");
    // Taken after the shaking, so that the comparison at the end shows what the single tap has
    // added.
    float happy = child.Finds<Picture>("HappyMeter/Fill")->fill;
    // Even while the hand suggests feeding, a tap on a bottle has to pour and must not give the
    // food away.
    child.Waits(12); // until the hand has shown how to feed
    child.Taps("Slots/Right1");
    child.Waits(4);
    EXPECT_FALSE(FindAny<Animal>()->IsBusy());
    EXPECT_TRUE(child.Sees("Plate/Food"));
    EXPECT_GT(child.Finds<Picture>("HappyMeter/Fill")->fill, happy);
}

TEST(CanteenBottles, PourByATapOnTheFoodThatTheHandLeadsTo)
{
    CanteenPlayer child;
    child.Serves(true);
    float happy = child.Finds<Picture>("HappyMeter/Fill")->fill;
    TapsWhereHandEnds(child);
    child.Waits(4);
    EXPECT_GT(child.Finds<Picture>("HappyMeter/Fill")->fill, happy);
}

TEST(CanteenUmbrella, TakesPiecesAlongToWhoeverEatsThem)
{
    CanteenPlayer child;
    child.Serves(true);
    // Asked anew for each gesture, as the umbrella moves and may be replaced.
    auto umbrella = [&] { return child.ToolIn("Umbrella")->Position(); };
    for (const char* slot : {"Slots/Left1", "Slots/Left2"})
    {
        child.Swipes(umbrella(), FindObject(slot)->Position(), 0.5f);
        // Skips the six characters of "Slots/", which ToolIn() puts in front itself: "Slots/Left1"
        // becomes "Left1".
        child.WaitsFor("another piece", [&] { return bool(child.ToolIn(slot + 6)); });
        child.Waits(1);
    }
    // Let go where nobody takes it, the umbrella must keep its pieces; the animal is busy with
    // them after the next swipe.
    child.Swipes(umbrella(), {2.5f, 3}, 0.5f); // beside everybody
    child.Waits(1);
    child.Swipes(umbrella(), FindObject("Mouth")->Position(), 0.5f);
    // Short enough to find the animal still eating.
    child.Waits(0.1f);
    EXPECT_TRUE(FindAny<Animal>()->IsBusy());
    child.WaitsFor("an empty stick", [&] { return !FindAny<Animal>()->IsBusy(); });
    child.Waits(1);
    EXPECT_TRUE(child.Sees("Plate/Food")) << "the pudding is still to come";
    child.Swipes(umbrella(), FindObject("Mouth")->Position(), 0.5f);
    child.Waits(0.1f);
    EXPECT_FALSE(FindAny<Animal>()->IsBusy()) << "there is nothing on it";
}

// Back in its place an empty one would pour nothing for ever, and the hand would go on leading to it.
TEST(CanteenBottles, MakeWayForOthersWhenTheyAreTappedAtWork)
{
    CanteenPlayer child;
    child.Serves(true);
    // Held on its own, since the loop ends when this very bottle is gone, not when the slot is
    // empty.
    Ref<Object> bottle = child.ToolIn("Right1");
    for (int tap = 0; tap < 40 && bottle; ++tap)
    {
        child.TapsAt(bottle->Position());
        child.Waits(0.4f);
    }
    // The old one gone is not enough: the slot must also have been filled again.
    child.WaitsFor("another bottle", [&] { return !bottle && child.ToolIn("Right1"); });
}

TEST(CanteenBottles, ComeToATapWhereTheHandShakesThemOrOnTheFood)
{
    for (bool isOnFood : {false, true})
    {
        // The tap on the hand is tried on a wide screen, the one on the food on a narrower 4:3
        // one.
        CanteenPlayer child({.aspect = isOnFood ? 4 / 3.f : 16 / 9.f});
        child.Serves(true);
        Ref<Object> hand = FindObject("HandTutorialManager");
        // A hand further to the right does not count as being over the food yet.
        child.WaitsFor(
            "the hand over the food", [&] { return Common::Hint::IsSeen() && hand->Position().x < 0.75f; }, 20);
        child.Waits(0.3f);
        child.TapsAt(isOnFood ? FindObject("Plate/Food")->Position() - Vec3(0, 0.5f, 0) : hand->Position());
        child.WaitsFor("what it pours", [&] { return child.Finds<Picture>("HappyMeter/Fill")->fill > 0; });
    }
}

TEST(CanteenUmbrella, CrownsTheFoodAndIsTakenOffAgain)
{
    CanteenPlayer child;
    child.Serves(true);
    // The umbrella picks up a piece on the way and brings it to the food. With the one tapped
    // afterwards that makes two, about 0.24 high each.
    child.Swipes(child.ToolIn("Umbrella")->Position(), FindObject("Slots/Left1")->Position(), 0.5f);
    child.Waits(1);
    child.Swipes(child.ToolIn("Umbrella")->Position(), child.Finds<Object>("Plate/Food")->Position(), 0.5f);
    child.Taps("Slots/Left2"); // lies below it
    child.Waits(2);
    Ref<DragableFoodTopping> food = child.Finds<DragableFoodTopping>("Plate/Food");
    Ref<Object> umbrella = food->object.Child("Umbrella");
    // Top() measures the pieces, and the umbrella stands above them.
    EXPECT_GT(umbrella->Position().y, food->Top().y);
    EXPECT_NEAR(food->Top().y - food->object.Position().y, 0.48f, 0.05f) << "two pieces";
    child.Feeds();
    child.WaitsFor(
        "the umbrella to be gone", [&] { return !umbrella; }, 1);
    child.WaitsFor("the stars", [&] { return child.Sees("StarPanel"); });
}

TEST(CanteenFood, IsServedByATouchOnTheMouthThatTheHandShows)
{
    CanteenPlayer child;
    child.Serves(false); // on which nothing counts
    // The same touch is made twice: before the hand has appeared it must do nothing, afterwards it
    // feeds.
    child.TapsAt(FindObject("Mouth")->Position());
    child.Waits(0.5f);
    EXPECT_TRUE(child.Sees("Plate/Food")) << "nobody has shown that yet";
    child.WaitsFor(
        "the hand", [] { return Common::Hint::IsSeen(); }, 20);
    child.Waits(0.5f);
    child.TapsAt(FindObject("Mouth")->Position());
    child.WaitsFor("the other food", [&] { return child.Offers(); });
}

TEST(CanteenUmbrella, GivesThePieceThatIsTappedBelowIt)
{
    CanteenPlayer child;
    child.Serves(true);
    child.Taps("Slots/Umbrella"); // onto the food
    child.Waits(3);
    // The first umbrella has gone to the food, so this tap is for the next one, which takes a
    // piece without feeding anybody.
    child.Taps("Slots/Umbrella");
    child.Waits(3);
    EXPECT_FALSE(FindAny<Animal>()->IsBusy());
    // Aims below the umbrella's own position, where its piece hangs.
    child.TapsAt(child.ToolIn("Umbrella")->Position() - Vec3(0, 0.6f, 0));
    child.WaitsFor("somebody who eats it", [] { return FindAny<Animal>()->IsBusy(); });
}

TEST(CanteenUmbrella, CollectsPiecesByTapsAndThenFeedsThem)
{
    CanteenPlayer child;
    child.Serves(true);
    // One unit above its position, to touch the umbrella itself and not a piece below it.
    auto tap = [&] { child.TapsAt(child.ToolIn("Umbrella")->Position() + Vec3(0, 1, 0)); };
    // Of these five taps the first places an umbrella on the food and four collect pieces; only
    // the sixth, after the loop, may feed.
    for (int piece = 0; piece < 5; ++piece) // the first umbrella is for the food
    {
        tap();
        child.Waits(3);
    }
    EXPECT_FALSE(FindAny<Animal>()->IsBusy());
    tap();
    child.WaitsFor("somebody who eats them", [] { return FindAny<Animal>()->IsBusy(); });
}

TEST(CanteenWishes, AreNeverTheSameTwiceInARow)
{
    CanteenPlayer child;
    child.WaitsFor("the tray", [&] { return child.Offers(); });
    Ref<FoodGenerateingController> tray = FindAny<FoodGenerateingController>();
    // Wishes are drawn anew directly, without serving anybody. Thirty in a row make it likely that
    // a chance repetition would show.
    for (int guest = 0; guest < 30; ++guest)
    {
        Sprite last = tray->Wished().whole;
        tray->CreateFood();
        EXPECT_NE(tray->Wished().whole, last);
    }
}

TEST(CanteenFood, StaysThereWhenTheAnimalIsTickledAmidTheDecorating)
{
    CanteenPlayer child;
    child.Serves(true);
    for (const char* piece : {"Slots/Left1", "Slots/Left2"})
    {
        child.Taps(piece);
        child.Waits(1.3f);
    }
    // While the hand is seen, a touch on the mouth may serve the food, so the tickling proves
    // something only without it.
    ASSERT_FALSE(Common::Hint::IsSeen());
    child.TapsAt(FindObject("Mouth")->Position());
    child.Waits(3);
    EXPECT_TRUE(child.Sees("Plate/Food"));
}

TEST(CanteenFood, IsDecoratedBeforeTheHandLeadsItAwayAlsoAfterAWrongOne)
{
    CanteenPlayer child;
    child.Serves(true);
    child.Feeds();
    child.WaitsFor(
        "the next animal", [&] { return child.Sees("StarPanel"); }, 20);
    child.WaitsFor(
        "the tray", [&] { return child.Offers(); }, 60);
    child.Serves(false);
    // Following the hand gives the wrong food away, after which a right one can be served.
    TapsWhereHandEnds(child);
    child.Serves(true);
    // The hint that belonged to the wrong food must not linger over the new one, nor may a tap
    // feed it undecorated.
    EXPECT_FALSE(Common::Hint::IsSeen());
    child.Taps("Plate/Food");
    child.Waits(1);
    EXPECT_FALSE(FindAny<Animal>()->IsBusy());
}
