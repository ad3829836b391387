/*
 * Lets a child touch and wait in a loaded scene, then reads the tutorial hand's place, scale and
 * picture, or the pixels of the stage, to check hints and the wipe between scenes. The hand is
 * reached through its static instance, and Common::Hint moves that same hand, so the tests read
 * one object whichever way the hint was given. Many values are read in the middle of a movement,
 * so the waits belong to the expectations: a new duration or rest in the toolkit changes the
 * numbers here. The wipe is judged by comparing whole pictures from the main camera.
 */
#include "child.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/scene.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/patient-hand.h"
#include "toolkit/rounds/transition.h"

#include <gtest/gtest.h>

using namespace Pomerix::GameUtilities;

// The order of the members matters: child opens the scene first, then hand dereferences the
// instance found there, and object is taken from hand. Both references are good for as long as
// that scene stays open.
class HintHand : public testing::Test
{
protected:
    Child child{"Garden"};
    HandTutorialManager& hand = *HandTutorialManager::instance;
    Object& object = hand.object;
};

TEST_F(HintHand, RepeatsItsGestureUntilItIsHidden)
{
    EXPECT_FALSE(child.Sees("HandTutorialManager"));
    // The hand's scale is 0.8 at rest. Half a second takes it to 0.8 * 0.5 = 0.4, and the next
    // half second leads back to 0.8.
    hand.Tap({3, 1, 0}, 0.5f, 0.5f, 0, LoopType::BackAndForth);
    EXPECT_EQ(object.Position(), Vec3(3, 1, 0));
    child.Waits(0.5f);
    EXPECT_NEAR(object.Scale().x, 0.4f, 0.02f);
    child.Waits(0.5f);
    EXPECT_NEAR(object.Scale().x, 0.8f, 0.02f);

    // A new gesture replaces the running one. After 2.9 s the third run of one second is nine
    // tenths through, which at a steady pace is 3.6 of the 4 units. The scale must stand still at
    // 0.8, or the tap would still be working on it.
    hand.Drag({0, 0, 0}, {4, 0, 0}, 1, 0, LoopType::Restart);
    child.Waits(2.9f);
    EXPECT_GT(object.Position().x, 3.5f);
    EXPECT_NEAR(object.Scale().x, 0.8f, 1e-4f) << "the tap has ended";
    hand.HandActive(false);
    child.Waits(2);
    EXPECT_FALSE(child.Sees("HandTutorialManager") || object.IsMoving());

    // A path without points shows nothing and must leave the hand hidden.
    hand.Follow({}, 1);
    EXPECT_FALSE(child.Sees("HandTutorialManager"));
    // The one second is for the whole path, not for each leg. After 0.98 s the hand is near {2,
    // 2}; with a second for each leg it would just be reaching {2, 0}.
    hand.Follow({{0, 0, 0}, {2, 0, 0}, {2, 2, 0}}, 1);
    child.Waits(0.98f);
    EXPECT_NEAR(glm::distance(object.Position(), Vec3(2, 2, 0)), 0, 0.3f);
}

TEST_F(HintHand, GivesWayToTouchesUntilTheHandsHaveRested)
{
    // Giving way to touches is read from the picture on the hand's first child, not from object
    // itself.
    auto isSeen = [&] { return object.Child(0)->Get<Picture>()->IsOn(); };
    child.TapsAt({5, 4});
    hand.Tap({3, 1, 0}, 0.5f, 0.8f, 0, LoopType::BackAndForth);
    EXPECT_FALSE(isSeen()) << "quick fingers may know it already";
    child.Waits(1);
    EXPECT_TRUE(isSeen());
    // The second touch starts the rest anew: about 9 s after the first one the hand is still away,
    // and about 6.2 s after the last one it is back. So the rest must end between 4.5 and 6.2 s
    // after the last touch.
    for (int touch = 0; touch < 2; ++touch)
    {
        child.TapsAt({5, 4});
        child.Waits(4.5f);
        EXPECT_FALSE(isSeen());
    }
    child.Waits(1.7f);
    EXPECT_TRUE(isSeen());
}

TEST_F(HintHand, ShowsOneMoreTapOnTheSameThingOnlyAfterARest)
{
    // The hint is asked for half a second after the touch and looked at one second later. In that
    // time the place that was already shown, {3, 1}, stays without a hand, while the new place
    // {-3, 1} gets one.
    auto seenASecondAfterTapping = [&](Vec2 next)
    {
        child.TapsAt({5, 4});
        Common::Hint::Off();
        child.Waits(0.5f);
        Common::Hint::Tap(next);
        child.Waits(1);
        return object.Child(0)->Get<Picture>()->IsOn();
    };
    Common::Hint::Tap({3, 1});
    EXPECT_FALSE(seenASecondAfterTapping({3, 1}));
    EXPECT_TRUE(seenASecondAfterTapping({-3, 1}));
}

// Hands that don't rest see it too, unless they get on or have a choice.
TEST_F(HintHand, InsistsWhenNothingComesOfTouches)
{
    // Counts after how many of the touches, a second apart, the hand is on. With 8 touches it
    // stays away for the first three and is seen after touches 4 to 8, which makes 5.
    auto seenAfter = [&](int touches)
    {
        int seen = 0;
        for (; touches > 0; --touches)
        {
            child.TapsAt({5, 4});
            child.Waits(1);
            seen += object.Child(0)->Get<Picture>()->IsOn();
        }
        return seen;
    };
    Common::Hint::Tap({3, 1});
    child.Waits(1); // it has been seen
    EXPECT_EQ(seenAfter(8), 5) << "from the fourth on";
    // Giving a hint again starts the count of touches at nothing, even for the same place, so
    // three touches aren't enough.
    Common::Hint::Tap({3, 1}); // something new
    EXPECT_EQ(seenAfter(3), 0);
    // Without this call the next three would be touches 4 to 6 and the hand would be seen after
    // them. Progress sets the count back.
    Common::GoesWell();
    EXPECT_EQ(seenAfter(3), 0);
    // Next differs from Tap in that the hand doesn't insist: eight touches bring it out not once.
    Common::Hint::Next({3, 1});
    EXPECT_EQ(seenAfter(8), 0);

    Common::Hint::Tap({3, 1});
    Input::Down(0, {100, 100}); // a hand that holds the screen
    // The finger is never lifted here, so no rest begins and no further touch is counted. The hand
    // must come by time alone, between 11 and 13 s.
    child.Waits(11);
    EXPECT_FALSE(object.Child(0)->Get<Picture>()->IsOn());
    child.Waits(2);
    EXPECT_TRUE(object.Child(0)->Get<Picture>()->IsOn());
}

TEST_F(HintHand, GoesWithThingsAndWaitsForThoseThatAreAway)
{
    Object &tree = *child.Finds<Object>("Tree"), &basket = CreateObject("Basket");
    // An end can be an object or an object with an offset, and it is worked out again while the
    // gesture runs. A basket moved to {6, 2} with the offset {0, 1} gives {6, 3} without another
    // call of Drag.
    hand.Drag(tree, {basket, {0, 1}}, 1, 0, LoopType::Restart);
    child.Waits(0.9f);
    EXPECT_NEAR(glm::distance(object.Position(), Vec3(0, 1, 0)), 0, 0.1f);
    basket.SetPosition(Vec2(6, 2));
    child.Waits(0.05f);
    EXPECT_NEAR(glm::distance(object.Position(), Vec3(6, 3, 0)), 0, 0.1f);
    // While one of the two ends is hidden there is nothing to point at, so the hand's picture
    // goes, and it comes back with the tree.
    tree.Hide();
    child.Waits(0.05f);
    EXPECT_FALSE(object.Child(0)->IsVisible());
    tree.Show();
    child.Waits(0.05f);
    EXPECT_TRUE(object.Child(0)->IsVisible());
    // A destroyed end counts as one that is away. The reference basket must not be used after
    // this.
    Destroy(basket);
    child.Waits(0.05f);
    EXPECT_FALSE(object.Child(0)->IsVisible());
    // The place may also come from a function, and the hand has to stand there at once, before a
    // frame has passed.
    hand.Tap([&] { return Ref<Object>(tree); }, 1, 1, 0, LoopType::Restart);
    EXPECT_EQ(object.Position(), tree.Position());
}

TEST_F(HintHand, PointsAtTheMiddleOfWhatStandsOnItsFeet)
{
    Object& bottle = CreateObject("Bottle");
    bottle.SetPosition(Vec2(2, -3));
    Common::Hint::Tap(Common::MiddleOf(bottle));
    EXPECT_EQ(object.Position(), Vec3(2, -3, 0));
    // Without a collider the object's own position is taken. With one, its offset is added: -3 +
    // 1.5 = -1.5.
    bottle.Add<BoxCollider>().offset = {0, 1.5f};
    Common::Hint::Tap(Common::MiddleOf(bottle));
    EXPECT_EQ(object.Position(), Vec3(2, -1.5f, 0));
}

TEST_F(HintHand, ShowsHowToTakeFromAListOnce)
{
    hand.PickUpFromScrollView({0, 0, 0}, {0, 4, 0}, 0.2f, {5, 0, 0}, 0.8f, 0.1f);
    float highest = 0, smallest = 1;
    // The condition is asked again and again during the wait, so it also collects the highest
    // place and the smallest scale on the way. The hand presses to 0.8 * 0.8 = 0.64, rises to 4,
    // ends at x = 5 and then hides without being told to.
    child.WaitsFor("the hand to go",
                   [&]
                   {
                       highest = std::max(highest, object.Position().y);
                       smallest = std::min(smallest, object.Scale().x);
                       return !object.IsShown();
                   });
    EXPECT_NEAR(highest, 4, 0.01f);
    EXPECT_NEAR(smallest, 0.64f, 0.01f);
    EXPECT_NEAR(object.Position().x, 5, 0.01f);
}

TEST_F(HintHand, MayAppearBesideAnotherOneInTheVeryFrameOfATouch)
{
    Object& station = CreateObject("Station");
    station.Hide();
    for (const char* name : {"First", "Second"})
    {
        Object& one = CreateObject(name, station);
        one.Add<Picture>();
        one.Add<Common::PatientHand>();
    }
    // The finger comes down a frame before the station is shown and lifts in the same frame as
    // both hands appear. There is no expectation: the test passes if this order of events breaks
    // nothing.
    Input::Down(1, {900, 500});
    child.Waits(1 / 60.f);
    station.Show();
    Input::Up(1);
}

TEST_F(HintHand, GivesWayToANewerOne)
{
    Object& newer = Copy(object);
    newer.Show();
    EXPECT_EQ(HandTutorialManager::instance, newer.Get<HandTutorialManager>());
    HandTutorialManager::instance->Tap({1, 1, 0}, 1, 1, 0, LoopType::Restart);
    EXPECT_TRUE(newer.IsVisible());
    // The instance must be empty once its scene has gone. From here on hand, object and newer
    // refer to things of the old scene.
    child.Opens("Playground");
    EXPECT_FALSE(HandTutorialManager::instance);
}

// Where the view is open, the tree in the middle or the sky around it shows.
TEST(Wipe, CoversEveryScreenWhileTheStageChanges)
{
    for (float aspect : {4 / 3.f, 20 / 9.f})
    {
        Child child("Garden", {.aspect = aspect});
        auto picture = [&] { return Camera::Main()->TakePicture(int(90 * aspect), 90)->Texels(); };
        auto open = picture();
        std::vector<Texel> covered;
        // The 0.5 s is for each half, so closing and opening take 1 s together, which is what the
        // call returns. The function runs when the view is closed: not yet at 0.25 s, but before
        // 0.55 s.
        EXPECT_EQ(Transition::Instance->CutScene(0.5f, [&] { covered = picture(); }), 1);
        child.Waits(0.25f);
        EXPECT_NE(picture(), open);
        EXPECT_TRUE(covered.empty());
        child.Waits(0.3f);
        Texel sky = open.front();
        EXPECT_EQ(std::count(covered.begin(), covered.end(), sky), 0) << "at " << aspect;
        // An empty picture would hold no sky either, so the count above proves something only
        // together with this.
        EXPECT_FALSE(covered.empty());
        child.Waits(0.6f);
        EXPECT_EQ(picture(), open);
        EXPECT_EQ(Transition::Instance->CutScene(0.1f), 0.2f);
        child.Waits(0.3f);
        EXPECT_EQ(picture(), open);
        // 0.2 s to close, 0.3 s of rest and 0.2 s to open make 0.7 s. At 0.45 s it is inside the
        // rest, which lasts from 0.2 to 0.5 s.
        EXPECT_FLOAT_EQ(Transition::Instance->CutScene(0.2f, {}, 0.3f), 0.7f);
        child.Waits(0.45f);
        EXPECT_EQ(picture(), covered) << "it rests while it is closed";
        child.Waits(0.4f);
        EXPECT_EQ(picture(), open);
        Transition::Instance->CutScene(0.5f, [] { LoadScene("Garden"); });
        child.Waits(0.56f);
        EXPECT_NE(picture(), open) << "the next scene opens";
        child.Waits(0.6f);
        EXPECT_EQ(picture(), open);
    }
}

namespace
{
class Chime : public Component
{
public:
    int rings = 0;

private:
    void Pressed() override { ++rings; }

    LOCAL_SCENE(Chime)
};
} // namespace

TEST(Wipe, KeepsFingersOffTheStageThatItCovers)
{
    Child child("Garden");
    Object& tree = *FindObject("Tree");
    tree.Add<BoxCollider>();
    Chime& bell = tree.Add<Chime>();
    child.Waits(0.1f);
    Transition::Instance->CutScene(1);
    child.Waits(0.1f); // most of it can still be seen
    child.TapsAt({0, 0});
    EXPECT_EQ(bell.rings, 0);
    // 1.1 s after the start the wipe has closed and is opening again. It is far from finished, yet
    // touches must already reach the stage.
    child.Waits(1);
    child.TapsAt({0, 0});
    EXPECT_EQ(bell.rings, 1) << "it opens on what comes next";
}
