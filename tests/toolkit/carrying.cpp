/*
 * Plays with things that a finger carries, in a scene with an apple, a bowl, a brush and a list of
 * plums. The tests press, move and lift fingers through Input and let time pass with the child,
 * since things travel and hands appear over several frames. Fruit and Plum decide in Used whether
 * a drop counted, and leave a trace that the tests read: a log in the one, a shared count in the
 * other. Hints matter as well, because a tap sends a thing off only where a hint shows that it is
 * wanted.
 */
#include "toolkit/fingers/carrying.h"
#include "child.h"
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "stage/touch/input.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/patient-hand.h"
#include "toolkit/hints/tutorial.h"
#include "toolkit/lists/side-list.h"

#include <gtest/gtest.h>

namespace
{
// Writes down each call in order, so that a test can compare the whole story. When Used returns
// true the fruit stays where it was dropped, when it returns false it travels home.
class Fruit : public Common::Carried
{
public:
    std::string heard;

private:
    void Taken() override { heard += "taken "; }
    bool Used() override
    {
        // This finds the bowl below because the colliders of a carried thing are off; otherwise
        // the fruit would hit itself.
        Hit under = FirstHitAt(object.Position());
        bool used = under && under.Owner().Name() == "Bowl";
        heard += used ? "used " : "missed ";
        return used;
    }
    LOCAL_SCENE(Fruit, FROM(Carried))
};

class Plum : public Common::Held
{
public:
    // Shared by all plums, since each one is destroyed when it is used. Tests set it to 0 before
    // they count.
    static inline int used = 0;

private:
    bool Used() override
    {
        Hit under = FirstHitAt(object.Position());
        bool isUsed = under && under.Owner().Name() == "Bowl";
        // The answer is kept in a local variable, so nothing of the plum is read after Destroy.
        if (isUsed)
            ++used, Destroy(object);
        return isUsed;
    }
    LOCAL_SCENE(Plum, FROM(Held))
};

class Brush : public Common::HandTool
{
    LOCAL_SCENE(Brush, FROM(HandTool))
};

// Input wants places on the screen, while the tests think in places of the world at depth 0.
Vec2 OnScreen(Vec2 world) { return Camera::Main()->ToScreen(Vec3(world, 0)); }
} // namespace

class CarryingTest : public testing::Test
{
protected:
    // Lifts the finger also when a test has ended early with something in hand, while the scene is
    // still there.
    void TearDown() override { LetsGo(); }

    // Leaves finger 1 down, so the caller can look at the held thing before LetsGo. The pauses let
    // the touch and the movement each be noticed in frames of their own.
    void Holds(Vec2 from, Vec2 to)
    {
        Input::Down(1, OnScreen(from));
        child.Waits(0.1f);
        Input::Move(1, OnScreen(to));
        child.Waits(0.1f);
    }
    // The wait is long enough for Used to be called, yet so short that a missed thing is still on
    // its way home.
    void LetsGo()
    {
        Input::Up(1);
        child.Waits(0.05f);
    }
    // The collider that a finger would find there.
    static std::string Under(Vec2 place)
    {
        Hit hit = FirstHitAt(place);
        return hit ? hit.collider->object.Name() : "";
    }

    // Must stay the first member: it opens the scene in which the next two are looked up.
    Child child{"Carrying", {.services = false}};
    Object& apple = *FindObject("Apple");
    Ref<Fruit> fruit = apple.Get<Fruit>();
};

TEST_F(CarryingTest, AMissedThingGoesHomeAndCanBeTakenAgainOnlyThere)
{
    const Vec2 home(apple.Position());
    for (int times = 0; times < 2; ++times)
    {
        // The finger touches 0.5 to the right of the middle and keeps that distance, so at (0.5,
        // 2) the apple hangs at (0, 2).
        Holds(home + Vec2(0.5f, 0), {0.5f, 2});
        EXPECT_NEAR(glm::distance(Vec2(apple.Position()), Vec2(0, 2)), 0, 1e-3) << "held where it was touched";
        EXPECT_EQ(Under({0, 2}), "") << "nothing of it lies under itself";
        EXPECT_EQ(apple.GetAll<SortingGroup>().back()->sortingLayer, SortingLayer("TopLayer"));
        LetsGo();
        // A tap during the way home must not take it again, or the log would hold a third "taken".
        child.TapsAt(apple.Position()); // on the way
        child.Waits(1);
        EXPECT_NEAR(glm::distance(Vec2(apple.Position()), home), 0, 1e-3);
    }
    EXPECT_EQ(fruit->heard, "taken missed taken missed ");
    EXPECT_EQ(Under(home + Vec2(0, 0.8f)), "Leaf");
    // The stalk's collider was off from the start. Coming home must restore what each collider
    // was, not switch them all on.
    EXPECT_FALSE(child.Finds<Collider>("Stalk")->IsOn()) << "as it was before";
    EXPECT_EQ(apple.GetAll<SortingGroup>().size(), 1u);
    EXPECT_EQ(apple.Get<SortingGroup>()->order, 7);
}

TEST_F(CarryingTest, AFingerThatHasComeTooEarlyTakesItAsSoonAsItCanBeCarried)
{
    fruit->canBeCarried = false;
    // The finger goes down once and stays. No second touch follows, so the apple has to notice the
    // resting finger by itself.
    Input::Down(1, OnScreen(apple.Position()));
    child.Waits(1);
    EXPECT_EQ(fruit->heard, "");
    fruit->canBeCarried = true;
    child.Waits(0.1f);
    EXPECT_EQ(fruit->heard, "taken ");
}

TEST_F(CarryingTest, WhatIsUsedIsTheGamesUntilItIsPutDownOrSentHome)
{
    const Vec2 home(apple.Position()), bowl(3, 0);
    // After a use the apple lies in the bowl with its colliders off, until GoHome or PutDown gives
    // it back to the fingers.
    Holds(home, bowl);
    LetsGo();
    child.Waits(1);
    EXPECT_EQ(Under(bowl), "Bowl") << "it can't be taken";
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), bowl), 0, 1e-3);
    fruit->GoHome();
    child.Waits(1);
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), home), 0, 1e-3);

    Holds(home, bowl);
    LetsGo();
    // PutDown makes the bowl its new home. That is why the miss at (0, 0) brings it back to (3, 0)
    // and not to where it first stood.
    fruit->PutDown();
    Holds(bowl, {0, 0});
    LetsGo();
    child.Waits(1);
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), bowl), 0, 1e-3) << "its place is where it was put down";
    EXPECT_EQ(fruit->heard, "taken used taken used taken missed ");
}

TEST_F(CarryingTest, StaysInTheViewAndIsLostByTheFingerWhenHidden)
{
    const Vec2 home(apple.Position());
    // The finger goes up to 4.8, but the apple stops at 4.
    Holds(home, {0, 4.8f});
    EXPECT_NEAR(apple.Position().y, 4, 1e-3);
    // Hiding takes it from the finger and puts it home without a journey. Used isn't called, so
    // the log has no "missed" when the finger lifts later.
    apple.Hide();
    child.Waits(0.1f);
    apple.Show();
    LetsGo();
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), home), 0, 1e-3);
    EXPECT_EQ(fruit->heard, "taken ");
    EXPECT_EQ(Under(home), "Apple");
}

// ---- After a tap ----

TEST_F(CarryingTest, ATapTakesItWhereTheHandHasShownAndAFingerCatchesItOnItsWay)
{
    const Vec2 home(apple.Position());
    child.TapsAt(home);
    child.Waits(1);
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), home), 0, 1e-3) << "nobody wants it yet";

    // From here on the bowl wants the apple, and a tap is enough to send it there.
    Common::Hint::Drag(apple, child.Finds<Object>("Bowl"));
    fruit->heard.clear();
    child.TapsAt(home + Vec2(0.6f, 0));
    child.Waits(0.2f);
    EXPECT_EQ(fruit->heard, "taken ") << "it is on its way";
    // The finger catches it in flight, which counts as a second "taken". It may be touched away
    // from its middle, hence the wide tolerance of 0.8.
    Holds(apple.Position(), {0, -3});
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), Vec2(0, -3)), 0, 0.8f);
    LetsGo();
    EXPECT_EQ(fruit->heard, "taken taken missed ");
    child.Waits(1);

    child.TapsAt(home);
    child.Waits(0.5f);
    EXPECT_TRUE(fruit->heard.ends_with("taken used ")) << fruit->heard;
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), Vec2(3, 0)), 0, 0.5f);
}

// Before the hand has come at all.
TEST_F(CarryingTest, QuickTapsWhereItBelongsBringIt)
{
    Ref<Object> bowl = child.Finds<Object>("Bowl");
    Common::Hint::Drag(apple, bowl);
    fruit->heard.clear();
    // Tapping ends as soon as anything is heard. The limit of 8 taps keeps the test finite if the
    // apple never answers.
    for (int tap = 0; tap < 8 && fruit->heard.empty(); ++tap)
    {
        child.TapsAt(bowl->Position());
        child.Waits(0.15f);
    }
    child.Waits(1);
    EXPECT_TRUE(fruit->heard.ends_with("used ")) << fruit->heard;
}

TEST_F(CarryingTest, TapsOnItsWayNeitherKeepItInTheAirNorHurryIt)
{
    Common::Hint::Drag(apple, child.Finds<Object>("Bowl"));
    fruit->heard.clear();
    float leap = 0; // from one frame to the next
    for (int frame = 0; frame < 60 && fruit->heard.find("used") == std::string::npos; ++frame)
    {
        const Vec2 before(apple.Position());
        // Finger 0 is down for three frames and up for three, each time where the apple is just
        // then. A tap that held it would use up the 60 frames, and one that hurried it would show
        // as a leap.
        if (frame % 6 == 0)
            Input::Down(0, OnScreen(before));
        if (frame % 6 == 3)
            Input::Up(0);
        child.Waits(1 / 60.f);
        leap = std::max(leap, glm::distance(before, Vec2(apple.Position())));
    }
    EXPECT_TRUE(fruit->heard.ends_with("used ")) << fruit->heard;
    EXPECT_LT(leap, 0.8f);
}

TEST_F(CarryingTest, AToolAnswersAgainAfterAThumbThatRestedOnItHasGivenWay)
{
    const Vec2 place(FindObject("Brush")->Position());
    // The thumb rests on the brush while another finger taps elsewhere, which makes the brush let
    // go of it. Its collider must be on again afterwards, or nothing could take the brush any
    // more.
    Input::Down(2, OnScreen(place));
    child.Waits(0.5f);
    child.TapsAt({0, -3});
    Input::Up(2);
    child.Waits(0.1f);
    EXPECT_EQ(Under(place), "Brush");
    Holds(place, {0, 2});
    EXPECT_NEAR(glm::distance(Vec2(FindObject("Brush")->Position()), Vec2(0, 2)), 0, 1e-3);
}

// ---- Out of a list ----

TEST_F(CarryingTest, APulledOutThingHangsOnTheFingerAndFallsWhereNothingTakesIt)
{
    const std::string entry = "Entries/Entry2";
    auto shown = child.Finds<Picture>(entry + "/Thing");
    EXPECT_EQ(shown->sprite.Name(), "white") << "the picture of the thing";
    for (Vec2 end : {Vec2(3, 0), Vec2(-3, 0)}) // the bowl, and nothing
    {
        Vec2 place = shown->object.Position();
        // The first unit to the left pulls the plum out of the list; the second call carries it on
        // to the end.
        Holds(place, place - Vec2(1, 0));
        EXPECT_FALSE(shown->IsActive()) << "its place in the list is empty";
        Holds(place, end);
        ASSERT_TRUE(child.Sees("Plum"));
        EXPECT_NEAR(child.Finds<Object>("Plum")->Position().x, end.x, 0.3f);
        LetsGo();
        EXPECT_TRUE(shown->IsActive());
        // In the bowl the plum is destroyed at once in Used. At x = -3 nothing takes it, so it is
        // still seen falling and is gone 0.6 seconds later.
        EXPECT_EQ(child.Sees("Plum"), end.x < 0);
        child.Waits(0.6f);
        EXPECT_FALSE(child.Sees("Plum"));
    }
}

TEST_F(CarryingTest, FiveQuickTapsOnAListSendFiveThingsOneAfterTheOther)
{
    child.Taps("Entry2");
    child.Waits(0.6f);
    EXPECT_FALSE(child.Sees("Plum")) << "it went back: nobody wants it yet";
    Plum::used = 0;

    Common::Hint::Drag(child.Finds<Object>("SideList"), child.Finds<Object>("Bowl"));
    // No waiting between the taps: each must send a plum of its own, though the earlier ones are
    // still flying.
    for (int tap = 0; tap < 5; ++tap)
        child.Taps("Entry2");
    child.Waits(0.5f);
    EXPECT_EQ(Plum::used, 5);
    EXPECT_FALSE(child.Sees("Plum"));

    Input::Down(0, MiddleOnScreen(*child.Finds<Object>("Entry2")));
    child.Waits(0.1f);
    // The list stops answering between touch and lift, so this tap must bring nothing.
    Fade::Of(*child.Finds<Object>("SideList")).answers = false;
    Input::Up(0);
    child.Waits(0.1f);
    EXPECT_FALSE(child.Sees("Plum")) << "the list is leaving";
}

// Goes through three kinds of hand in turn: a hint that ends at an object, a tutorial standing in
// the scene, and a hint that ends at a mere place. The count rises by one for each and stays the
// same after a hand has been switched off.
TEST_F(CarryingTest, ATapWhereTheHandEndsBringsWhatItTakesOutOfAList)
{
    Ref<Object> bowl = child.Finds<Object>("Bowl");
    Plum::used = 0;
    child.Taps("Bowl");
    child.Waits(1);
    EXPECT_EQ(Plum::used, 0) << "it shows nothing yet";
    Common::Hint::Drag(child.Finds<Object>("SideList"), bowl);
    child.WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
    child.Waits(0.5f);
    child.Taps("Bowl");
    child.Waits(1);
    EXPECT_EQ(Plum::used, 1);

    Common::Hint::Off();
    child.Waits(0.1f);
    child.Taps("Bowl");
    child.Waits(1);
    EXPECT_EQ(Plum::used, 1);
    auto other = child.Finds<Yumvale::Ramen::LinearTutorial>("PlumHint"); // one that stands in the scene
    other->Play();
    child.WaitsFor("the other hand", [&] { return other->object.GetInChildren<Common::PatientHand>()->IsSeen(); });
    child.Waits(0.5f);
    child.Taps("Bowl");
    child.Waits(1);
    EXPECT_EQ(Plum::used, 2);
    other->Stop();
    child.Taps("Bowl");
    child.Waits(1);
    EXPECT_EQ(Plum::used, 2);
    const Vec2 place(bowl->Position());
    Common::Hint::Drag(child.Finds<Object>("SideList"), place);
    child.WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
    child.Waits(0.5f);
    // 1.4 above the place still counts, because there is no object whose bounds could limit the
    // tap.
    child.TapsAt(place + Vec2(0, 1.4f));
    child.Waits(1);
    EXPECT_EQ(Plum::used, 3) << "of a mere place the hand shows no size";
}

TEST_F(CarryingTest, AListRollsToAnEntryAndRestsThereUntilItIsTouched)
{
    auto last = child.Finds<Common::ListEntry>("Entry5");
    // The frame of the list stands still while its entries roll, so its rectangle can be read
    // once.
    Area view = child.Finds<Widget>("View")->WorldRect();
    EXPECT_FALSE(view.Contains(last->object.Position()));
    last->Show();
    child.Waits(1);
    Vec3 place = last->object.Position();
    EXPECT_TRUE(view.Contains(place));
    EXPECT_EQ(Common::HintPoint(*FindObject("View")).Now(), Vec2(place)) << "that is what the hand shows";
    child.Waits(1);
    EXPECT_EQ(last->object.Position(), place);
    child.Taps("Entry5");
    child.Waits(1);
    EXPECT_EQ(last->object.Position(), place) << "it may want to take it again";
    // Nine seconds after the tap the list still rests; by eleven it must have begun to roll again.
    child.Waits(8);
    EXPECT_EQ(last->object.Position(), place) << "slow hands are still on their way";
    child.Waits(2);
    EXPECT_NE(last->object.Position(), place);
}

TEST_F(CarryingTest, AListKeepsInViewWhatTheHandShows)
{
    Area view = child.Finds<Widget>("View")->WorldRect();
    auto shown = child.Finds<Object>("Entry1");
    Common::Hint::Tap(shown);
    // Long enough for the list to have rolled the entry out of view if the hint didn't hold it
    // there.
    child.Waits(20);
    EXPECT_TRUE(Common::Hint::IsSeen());
    EXPECT_TRUE(view.Contains(shown->Position()));

    child.Swipes(view.Centre(), view.Centre() + Vec2(0, 3), 0.3f);
    child.Waits(2);
    EXPECT_FALSE(view.Contains(shown->Position())) << "the child looks at the others";
    // While the child has swiped the entry away there is no point to show. Eight seconds after the
    // swipe the list has brought it back, and the hand with it.
    EXPECT_FALSE(Common::HintPoint(shown).Now());
    child.Waits(6);
    EXPECT_TRUE(view.Contains(shown->Position()));
    EXPECT_TRUE(Common::Hint::IsSeen());
}
