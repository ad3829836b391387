/*
 * Drives fake fingers, a mouse and the back key through Input and checks what Pointer, Keys and
 * the touched objects make of them. Input calls only queue events; nothing is seen until a frame
 * runs, so the tests alternate between queueing, running frames and looking. Objects report what
 * they hear to a diary that ReadDiary returns as one line and empties, which makes the order of
 * events part of each expectation. Pointer and the stage are shared by the whole program, so the
 * fixture has to leave them as it found them.
 */
#include "stage/pointer.h"

#include "diary.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

namespace
{
void Frame() { RunFrame(1 / 60.f, false); }

// Lets the tests speak in world units: the point is taken at depth 0 and sent through the main
// camera, so a camera must exist, which SetUp sees to.
Vec2 OnScreen(Vec2 world) { return Camera::Main()->ToScreen(Vec3(world, 0)); }

// Writes down what a finger does to its object.
class Plaything : public Component
{
public:
    // Both are set by a test after MakeToy and have to be set before the frame in which the press
    // arrives.
    bool switchesOffWhenPressed = false, follows = false;

private:
    // A press that came before this call would write "pressed too early" and so break any expected
    // diary line.
    void FirstFrame() override { isReady = true; }
    void Pressed() override
    {
        Write(isReady ? "pressed" : "pressed too early");
        if (switchesOffWhenPressed)
            Get<Collider>()->SwitchOff();
    }
    void Dragged() override
    {
        Write("dragged");
        // Asks for the pointer without naming a finger, so it relies on World meaning the finger
        // that is dragging this very object while Dragged runs.
        if (follows)
            object.SetPosition(Pointer::World());
    }
    void Released() override { Write("released"); }
    void Tapped() override { Write("tapped"); }
    void Write(const std::string& what) { Note(object.Name() + ":" + what); }

    bool isReady = false;

    LOCAL_SCENE(Plaything)
};

// Counts the frames in which a pointer is over it, one call a frame. It overrides none of the
// press methods.
class Sliced : public Component
{
public:
    int slices = 0;

private:
    void PointerOver() override { ++slices; }

    LOCAL_SCENE(Sliced)
};

class PointerTest : public testing::Test
{
protected:
    void SetUp() override
    {
        // Empties the diary, so that nothing noted by an earlier test counts in this one.
        ReadDiary();
        CreateObject("Camera").Add<Camera>();
    }
    void TearDown() override
    {
        // Fingers still down would reach into the next test. Losing focus lifts them, the first
        // frame reports the release and the second drops them from Pointer. Only then is
        // multi-touch switched back and the stage ended.
        Input::LoseFocus();
        Frame();
        Frame();
        Pointer::SetMultiTouch(false);
        EndStage();
    }

    // The toy gets its first frame only when the test next runs one. Names are what the diary
    // shows, so they should differ within a test.
    static Object& MakeToy(const std::string& name, Vec3 place)
    {
        Object& toy = CreateObject(name);
        toy.SetPosition(place);
        toy.Add<BoxCollider>();
        toy.Add<Plaything>();
        return toy;
    }
};
} // namespace

TEST_F(PointerTest, AFingerIsPressedHeldAndReleased)
{
    Input::Down(1, {100, 200});
    EXPECT_FALSE(Pointer::Pressed()); // the next frame takes it up
    Frame();
    EXPECT_TRUE(Pointer::Pressed() && Pointer::Held() && !Pointer::Released());
    Input::Move(1, {110, 200});
    // Two moves between frames add up to one: from (100, 200) to (130, 190) gives a movement of
    // (30, -10), not just the last step.
    Input::Move(1, {130, 190});
    Frame();
    EXPECT_TRUE(!Pointer::Pressed() && Pointer::Held());
    EXPECT_EQ(Pointer::First().moved, Vec2(30, -10));
    Input::Up(1);
    Frame();
    EXPECT_TRUE(!Pointer::Held() && Pointer::Released());
    Frame();
    EXPECT_TRUE(!Pointer::Released() && Pointer::All().empty());
    // No finger is left, yet First still tells the last known place.
    EXPECT_EQ(Pointer::First().screen, Vec2(130, 190));
}

TEST_F(PointerTest, ShortTapsAreSpreadOverFrames)
{
    for (int finger : {1, 2}) // two taps between two frames
    {
        Input::Down(finger, {0, 0});
        Input::Up(finger);
    }
    std::string seen;
    for (int i = 0; i < 6; ++i)
    {
        Frame();
        // Pressed is asked first because a pressed finger also counts as held and would otherwise
        // show as H.
        seen += Pointer::Pressed() ? "P" : Pointer::Held() ? "H" : Pointer::Released() ? "R" : ".";
    }
    // Each tap needs a frame for its press and another for its release, so finger 1 fills frames 1
    // and 2, finger 2 frames 3 and 4, and nothing is left for the last two.
    EXPECT_EQ(seen, "PRPR..");
}

TEST_F(PointerTest, AQuickPullIsSpreadOverFrames)
{
    MakeToy("list", Vec3(-4, 0, 0));
    MakeToy("pan", Vec3(4, 0, 0));
    Frame();
    // Press, pull and release all wait for the same frame. The list must take the press at -4 and
    // keep the finger although it ends over the pan at 4; ending there also means that no tap is
    // heard.
    Input::Down(1, OnScreen({-4, 0}));
    Input::Move(1, OnScreen({0, 0}));
    Input::Move(1, OnScreen({4, 0}));
    Input::Up(1);
    for (int i = 0; i < 4; ++i)
        Frame();
    EXPECT_EQ(ReadDiary(), "list:pressed list:dragged list:released");
}

TEST_F(PointerTest, FurtherFingersCountOnlyWhenAllowed)
{
    Input::Down(1, {0, 0});
    Input::Down(2, {5, 5});
    Frame();
    Frame();
    // The second finger is still down after two frames but is left out, as multi-touch is off.
    EXPECT_EQ(Pointer::All().size(), 1);
    Input::LoseFocus();
    Frame();
    EXPECT_TRUE(Pointer::Released());
    Frame();
    Pointer::SetMultiTouch(true);
    Input::Down(1, {0, 0});
    Input::Down(2, {5, 5});
    Frame();
    EXPECT_EQ(Pointer::All().size(), 2);
    Input::Up(1);
    Frame();
    // The first frame reports the release of finger 1, the second takes it out of the list.
    Frame();
    ASSERT_EQ(Pointer::All().size(), 1);
    EXPECT_EQ(Pointer::All().front().finger, 2);
    EXPECT_FALSE(Pointer::Held()); // the first one doesn't jump to another finger
}

TEST_F(PointerTest, TheFrontmostThatAnswersIsPressed)
{
    // The smaller z lies nearer to the camera, so Front at 0 covers Back at 1.
    MakeToy("Back", {0, 0, 1});
    MakeToy("Front", {0, 0, 0});
    CreateObject("Glass").Add<BoxCollider>(); // answers nothing
    Input::Down(0, OnScreen({0, 0}));
    Input::Up(0);
    // Both events are queued, but this frame takes up only the press; release and tap come with
    // the next.
    Frame();
    EXPECT_EQ(ReadDiary(), "Front:pressed");
    Frame();
    EXPECT_EQ(ReadDiary(), "Front:released Front:tapped");
}

TEST_F(PointerTest, AFadeKeepsFingersOffAllThatLiesBelowIt)
{
    MakeToy("Table", {0, 0, 1});
    Object& tray = CreateObject("Tray");
    MakeToy("Cup", {0, 0, 0}).SetParent(tray);
    auto tap = []
    {
        Input::Down(0, OnScreen({0, 0}));
        Frame();
        Input::Up(0);
        Frame();
        RunFrame(1, false); // or the next one would be an echo
    };
    // Set on the tray, yet it has to hold for the cup, its child. The touch then goes through to
    // the table behind.
    Fade::Of(tray).answers = false;
    tap();
    EXPECT_EQ(ReadDiary(), "Table:pressed Table:released Table:tapped");
    Fade::Of(tray).answers = true;
    tap();
    EXPECT_EQ(ReadDiary(), "Cup:pressed Cup:released Cup:tapped");
}

TEST_F(PointerTest, APressedThingKeepsTheFinger)
{
    MakeToy("Toy", {0, 0, 0}).Get<Plaything>()->switchesOffWhenPressed = true;
    MakeToy("Other", {3, 0, 0});
    Input::Down(0, OnScreen({0, 0}));
    Frame();
    // Dragged is heard in each frame that the finger is held, even without a move, hence two of
    // them in the diary.
    Frame(); // not moved
    Input::Move(0, OnScreen({3, 0}));
    Frame();
    Input::Up(0);
    Frame();
    // The toy's collider went off with the press, but the finger stays its own. Lifted over Other
    // at x = 3, it releases the toy without tapping it, and Other hears nothing.
    EXPECT_EQ(ReadDiary(), "Toy:pressed Toy:dragged Toy:dragged Toy:released");
}

TEST_F(PointerTest, AMouseThatLeavesAtOnceHasTapped)
{
    MakeToy("Toy", {0, 0, 0});
    Input::Down(Input::mouse, OnScreen({0, 0}));
    Frame();
    // The button goes up at 0 and the mouse is at 3 before the frame runs. The tap is judged by
    // where the button went up; the later move shows only in the next frame.
    Input::Up(Input::mouse);
    Input::Move(Input::mouse, OnScreen({3, 0}));
    Frame();
    EXPECT_EQ(ReadDiary(), "Toy:pressed Toy:released Toy:tapped");
    Frame();
    EXPECT_FLOAT_EQ(Pointer::World().x, 3);
}

TEST_F(PointerTest, AHiddenThingLosesTheFinger)
{
    Object& toy = MakeToy("Toy", {0, 0, 0});
    Input::Down(0, OnScreen({0, 0}));
    Frame();
    // One hidden frame is enough to lose the finger for good: showing the toy again doesn't bring
    // it back, and neither a drag nor a release is heard.
    toy.Hide();
    Frame();
    toy.Show();
    Frame();
    Input::Up(0);
    Frame();
    EXPECT_EQ(ReadDiary(), "Toy:pressed");
}

namespace
{
// Makes a thing elsewhere and hands it the finger: when pressed, dragged, or only when it is let go.
class Pile : public Component
{
public:
    enum When
    {
        OnPress,
        OnDrag,
        OnRelease
    } when = OnPress;
    // When false, the copy is made but the finger stays with the pile.
    bool handsOn = true;

private:
    void Pressed() override { Make(OnPress); }
    void Dragged() override { Make(OnDrag); }
    void Released() override
    {
        Note("Pile:released");
        Make(OnRelease);
    }
    void Make(When now)
    {
        // Dragged comes once a frame, so without the check of made a held pile would make a copy
        // each time.
        if (when != now || made)
            return;
        made = CreateObject("Copy");
        made->Add<BoxCollider>();
        made->Add<Plaything>();
        // Handed over before the copy is put at x = 8, so it gets the finger without ever lying
        // beneath it, and before its first frame, which has to come ahead of its press.
        if (handsOn)
            Pointer::HandTo(*made);
        made->SetPosition(Vec2(8, 0));
    }

    Ref<Object> made;

    LOCAL_SCENE(Pile)
};
} // namespace

TEST_F(PointerTest, WhatIsHandedTheFingerHearsItAsIfTouched)
{
    struct Case
    {
        Pile::When when;
        // The finger goes down before frame 0 and up before frame 3. With OnDrag the pile hears
        // its first drag in frame 1, so the copy is pressed there, dragged in frame 2 and released
        // in frame 3. With OnRelease the copy gets press and release in one frame. It is never
        // tapped, since it lies away from the finger.
        std::string heard[4]; // frame by frame
    } cases[] = {
        {Pile::OnPress, {"Pile:released Copy:pressed", "Copy:dragged", "Copy:dragged", "Copy:released"}},
        {Pile::OnDrag, {"", "Pile:released Copy:pressed", "Copy:dragged", "Copy:released"}},
        {Pile::OnRelease, {"", "", "", "Pile:released Copy:pressed Copy:released"}},
    };
    for (const Case& one : cases)
    {
        Object& pile = CreateObject("Pile");
        pile.Add<BoxCollider>();
        pile.Add<Pile>().when = one.when;
        Input::Down(0, OnScreen({0, 0}));
        for (int i = 0; i < 4; ++i)
        {
            if (i == 3)
                Input::Up(0);
            Frame();
            EXPECT_EQ(ReadDiary(), one.heard[i]) << "case " << int(one.when) << ", frame " << i;
        }
        // The next case uses the same names, so both objects have to be gone before it starts.
        Destroy(pile);
        Destroy(FindObject("Copy"));
        Frame();
    }
}

TEST_F(PointerTest, NothingHearsAFingerBeforeItsFirstFrame)
{
    MakeToy("Toy", {-3, 0, 0});
    Object& pile = CreateObject("Pile");
    pile.Add<BoxCollider>();
    // Finger 2 makes the copy at x = 8 in the very frame in which finger 3 comes down there. The
    // copy has had no first frame yet, so it must not hear that press; the pile itself notes only
    // releases.
    pile.Add<Pile>().handsOn = false;
    Pointer::SetMultiTouch(true);
    Input::Down(1, OnScreen({-3, 0}));
    Input::Down(2, OnScreen({0, 0}));
    Input::Down(3, OnScreen({8, 0})); // where the second finger makes something
    Frame();
    EXPECT_EQ(ReadDiary(), "Toy:pressed");
}

TEST_F(PointerTest, EachFingerMovesItsOwnThing)
{
    Object &one = MakeToy("One", {-3, 0, 0}), &two = MakeToy("Two", {3, 0, 0});
    one.Get<Plaything>()->follows = two.Get<Plaything>()->follows = true;
    Pointer::SetMultiTouch(true);
    Input::Down(1, OnScreen({-3, 0}));
    Input::Down(2, OnScreen({3, 0}));
    Frame();
    Input::Move(1, OnScreen({-3, 2}));
    Input::Move(2, OnScreen({3, -2}));
    Frame();
    EXPECT_NEAR(glm::distance(one.Position(), Vec3(-3, 2, 0)), 0, 1e-3);
    EXPECT_NEAR(glm::distance(two.Position(), Vec3(3, -2, 0)), 0, 1e-3);
    Input::Up(2);
    Frame();
    // The release of finger 2 leaves finger 1 held.
    EXPECT_TRUE(Pointer::Finger(1).held && Pointer::Finger(2).released);
    Frame();
    EXPECT_FALSE(Pointer::Finger(2).held || Pointer::Finger(2).released);
    EXPECT_NEAR(Pointer::Finger(2).World().x, 3, 1e-3); // where it was lifted
}

TEST_F(PointerTest, APointerIsOverTheFrontmost)
{
    Object& fruit = CreateObject("Fruit");
    fruit.Add<CircleCollider>();
    fruit.Add<Sliced>();
    Input::Down(1, OnScreen({3, 0}));
    Frame();
    EXPECT_EQ(fruit.Get<Sliced>()->slices, 0);
    Input::Move(1, OnScreen({0.2f, 0}));
    Frame();
    Frame();
    // One count for each of the two frames at 0.2, none for the frame at 3.
    EXPECT_EQ(fruit.Get<Sliced>()->slices, 2);
    Input::Up(1);
    Frame();
    Frame(); // a lifted finger is nowhere
    // The frame that reports the release still counts, which makes 3; the one after it doesn't.
    EXPECT_EQ(fruit.Get<Sliced>()->slices, 3);
}

TEST_F(PointerTest, AFingerIsInTheActiveScene)
{
    LoadScene("Playground");                       // seen around 0, 0
    LoadScene("WidgetPlaces", LoadMode::Additive); // around 4, 2
    Frame();
    Input::Down(0, {Screen::Width() / 2, 540});
    Frame();
    EXPECT_NEAR(Pointer::World().x, 0, 1e-3);
    SetActiveScene("WidgetPlaces");
    // No frame runs between the change of scene and this line, so World has to be worked out from
    // the active scene's camera when asked.
    EXPECT_NEAR(Pointer::World().x, 4, 1e-3);
    UnloadScene("WidgetPlaces");
    Frame();
    EXPECT_NEAR(Pointer::World().x, 0, 1e-3);
}

TEST_F(PointerTest, TheBackKeyCountsForOneFrame)
{
    Input::BackKey();
    Frame();
    EXPECT_TRUE(Keys::BackPressed());
    Frame();
    EXPECT_FALSE(Keys::BackPressed());
}

// ---- Little hands ----

TEST_F(PointerTest, ATapMaySlipOntoWhatBelongsToTheThing)
{
    MakeToy("Olive", {0, 0, 0}).SetParent(MakeToy("Pizza", {0, 0, 1}));
    MakeToy("Stone", {1, 0, 0});
    FindObject("Pizza")->SetScale({4, 1, 1});
    // Makes up for the parent's scale: 4 * 0.25 = 1, so the olive covers only the middle of the
    // pizza.
    FindObject("Olive")->SetScale({0.25f, 1, 1});
    // The finger goes down on the pizza at -1. Lifted at 0 it is over the olive, a child of the
    // pizza, and still taps; lifted at 1 it is over the stone, a stranger, and only releases.
    for (float end : {0.f, 1.f})
    {
        Input::Down(1, OnScreen({-1, 0}));
        Frame();
        Input::Move(1, OnScreen({end, 0}));
        Frame();
        Input::Up(1);
        Frame();
        EXPECT_EQ(ReadDiary(), end == 0 ? "Pizza:pressed Pizza:dragged Pizza:released Pizza:tapped"
                                        : "Pizza:pressed Pizza:dragged Pizza:released");
    }
}

TEST_F(PointerTest, AFingerThatRestsGivesWayToTheNext)
{
    MakeToy("Resting", {-3, 0, 0});
    MakeToy("Held", {3, 0, 0}).Get<Plaything>()->follows = true;
    auto frames = [](int count)
    {
        while (count-- > 0)
            Frame();
    };
    Input::Down(1, OnScreen({-3, 0}));
    // Multi-touch is off, so finger 2 can count only if finger 1 gives way. Twenty frames, a third
    // of a second without moving, are long enough for that.
    frames(20);
    ReadDiary();
    Input::Down(2, OnScreen({3, 0}));
    frames(2);
    EXPECT_EQ(ReadDiary(), "Resting:released Held:pressed") << "not tapped";
    Input::Move(2, OnScreen({3, 2}));
    frames(20);
    ReadDiary();
    Input::Down(3, OnScreen({-3, 0})); // the one that carries something doesn't
    Input::Up(2);
    frames(2);
    // Finger 2 rested as long, but it had moved its toy, so finger 3 gets nothing and Resting
    // stays silent. Held followed the finger and is still beneath it when let go, hence the tap.
    EXPECT_EQ(ReadDiary(), "Held:dragged Held:released Held:tapped");
}

TEST_F(PointerTest, ARestingFingerTakesWhatComesBelowItAndCanBeCarried)
{
    Object &pan = MakeToy("Pan", {5, 0, 0}), &sign = CreateObject("Sign");
    sign.Add<BoxCollider>();
    sign.Add<Sliced>();
    Input::Down(1, OnScreen({-3, 0}));
    Frame();
    // The finger came down on nothing and hasn't moved, so the pan that arrives beneath it is
    // pressed as if just touched.
    pan.SetPosition(Vec3(-3, 0, 0));
    Frame();
    Frame();
    EXPECT_EQ(ReadDiary(), "Pan:pressed Pan:dragged");
    Input::Up(1);
    Frame();
    ReadDiary();
    pan.SetPosition(Vec3(5, 0, 0));
    Input::Down(1, OnScreen({-3, 0}));
    Frame();
    Input::Move(1, OnScreen({-2, 0})); // it has gone on
    Frame();
    // Again the pan comes to lie beneath the finger, but this one has moved from -3 to -2 since it
    // went down and no longer presses what arrives.
    pan.SetPosition(Vec3(-2, 0, 0));
    Frame();
    EXPECT_EQ(ReadDiary(), "");
}

TEST_F(PointerTest, WhatWasTouchedDuringALongFrameIsForgotten)
{
    MakeToy("Toy", {0, 0, 0});
    Input::Down(1, OnScreen({0, 0}));
    Input::Up(1);
    // A frame of a whole second swallows the press and release queued before it, so the short
    // frame that follows has nothing to report.
    RunFrame(1, false);
    Frame();
    EXPECT_EQ(ReadDiary(), "");
    Input::Down(1, OnScreen({0, 0}));
    Frame();
    EXPECT_EQ(ReadDiary(), "Toy:pressed");
    Input::Up(1);
    RunFrame(0.4f, false);
    ReadDiary();
    Input::Down(1, OnScreen({0, 0}));
    // This long frame follows another long one, and now the press counts. Otherwise a device on
    // which every frame is slow would never hear a touch.
    RunFrame(0.4f, false);
    EXPECT_EQ(ReadDiary(), "Toy:pressed") << "all frames are long";
}
