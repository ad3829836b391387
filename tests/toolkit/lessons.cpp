/*
 * Runs lessons, stations, timers and animation states by their names in the scene, lets time pass
 * and compares what shows and what was noted. The scene's objects write short marks into the notes
 * when their events fire, and Notes() hands these over and empties them, so each check sees just
 * what came since the last one. An expected empty text therefore means that nothing fired in
 * between.
 */
#include "toolkit/toolkit-scene.h"

#include "toolkit/hints/tutorial-helpers.h"
#include "toolkit/pouring/fire-bubble.h"
#include "toolkit/rounds/station.h"

TEST_F(ToolkitScene, ShowsAWayUntilTheChildHasGoneIt)
{
    Run("Lesson:LinearTutorial.Play");
    Object& hand = *child.Finds<Object>("Hand");
    // The hand starts at x = -2, so one second at 2 units a second brings it to 0. A second Play
    // must leave it there, while Replay puts it back to -2.
    child.Waits(1);
    EXPECT_NEAR(hand.Position().x, 0, 0.1f) << "4 units at 2 a second";
    EXPECT_EQ(hand.Get<Picture>()->color.a, 1);
    Run("Lesson:LinearTutorial.Play"); // it runs already
    EXPECT_NEAR(hand.Position().x, 0, 0.1f);
    Run("Lesson:LinearTutorial.Replay");
    EXPECT_EQ(hand.Position().x, -2);
    Run("Lesson:LinearTutorial.Stop");
    EXPECT_FALSE(child.Sees("Hand"));
    // Stopping a lesson isn't finishing it, so nothing may be noted.
    EXPECT_EQ(Notes(), "");

    Run("Lesson:LinearTutorial.Play");
    Run("Lesson.SetState(true)");
    child.Waits(0.1f);
    EXPECT_FALSE(child.Sees("Hand"));
    EXPECT_EQ(Notes(), "done");
    // The note was emptied by the check above, so the "done" below is a new one: playing a learnt
    // lesson reports its end again without showing the hand.
    Run("Lesson:LinearTutorial.Play"); // what has been learnt isn't shown again
    EXPECT_FALSE(child.Sees("Hand"));
    child.Waits(0.1f);
    EXPECT_EQ(Notes(), "done");
}

TEST_F(ToolkitScene, TapsWhileTheTimeStandsStillAndLeavesTheHandAsItWas)
{
    Run("TapLesson.Play");
    Object& hand = *child.Finds<Object>("Hand");
    // The hand has to shrink from 2 although the scene's time stands still, so the lesson can't
    // depend on scaled time.
    SetTimeScale(0);
    child.Waits(0.4f);
    EXPECT_LT(hand.Scale().x, 1.9f);
    // Replay comes while the hand is shrunk. If it took that scale for the original one, Stop
    // would restore less than 2.
    Run("TapLesson.Replay");
    Run("TapLesson.Stop");
    EXPECT_EQ(hand.Scale().x, 2);
    // The time scale outlives the objects of this test, so it is put back for the tests that
    // follow.
    SetTimeScale(1);
}

TEST_F(ToolkitScene, HintsKeepToAnEntryThatCanBeSeen)
{
    Run("ListLesson.Play");
    Object& hand = *child.Finds<Object>("Hand");
    child.Waits(0.1f);
    Object& entry = *FindObject("Entry");
    auto isShown = [&] { return glm::distance(hand.Position(), entry.Get<Widget>()->WorldCentre()) < 0.1f; };
    EXPECT_TRUE(isShown());
    // The copy would be the better choice if the lesson chose afresh. 1.5 s give it time to do so,
    // and it must not.
    Copy(entry, entry.Parent()).SetPosition(FindObject("List")->Position()); // nearer to the middle
    child.Waits(1.5f);
    EXPECT_TRUE(isShown()) << "it keeps to that";
    Ref<Object> list = FindObject("List");
    list->Hide();
    child.Waits(1.5f);
    EXPECT_FALSE(child.Sees("Hand"));
    list->Show();
    child.Waits(0.5f);
    EXPECT_TRUE(child.Sees("Hand"));
}

TEST_F(ToolkitScene, StationsFollowEachOtherAndLeaveNothingBehind)
{
    FindAny<Common::Station>(true)->object.Show();
    child.Waits(0.1f);
    EXPECT_TRUE(child.Sees("Oven") && child.Sees("Tin"));
    EXPECT_EQ(Notes(), "bake");
    // Baking uses Oven and Tin, Serving uses Tin, Washing uses both again. What the next station
    // shares stays visible, and the rest goes at once. The second End must do nothing, or it would
    // end Serving too.
    Run("Baking.End");
    Run("Baking.End"); // small children tap twice
    EXPECT_TRUE(child.Sees("Tin") && child.Sees("Serving"));
    EXPECT_FALSE(child.Sees("Oven"));
    EXPECT_TRUE(child.Sees("Baking")) << "its things are still leaving";
    child.Waits(0.6f);
    EXPECT_FALSE(child.Sees("Baking"));
    Run("Serving.End");
    EXPECT_TRUE(child.Sees("Tin") && child.Sees("Oven"));
    Run("Washing.End");
    EXPECT_FALSE(child.Sees("Serving") || child.Sees("Tin") || child.Sees("Oven"));
}

TEST_F(ToolkitScene, WaitsOnceForEachStart)
{
    Run("Timer.StartTimer");
    child.Waits(0.6f);
    // A start while the timer runs is ignored: 1.1 s after the first start there is one "t", not
    // two.
    Run("Timer.StartTimer");
    child.Waits(0.5f);
    EXPECT_EQ(Notes(), "t");
    Run("Timer.StartTimer");
    child.Waits(0.6f);
    // A restart begins the time again. 1.2 s after the start but 0.6 s after the restart nothing
    // has fired, and once stopped it doesn't fire later either.
    Run("Timer.RestartTimer");
    child.Waits(0.6f);
    EXPECT_EQ(Notes(), "");
    Run("Timer.StopTimer");
    child.Waits(1);
    EXPECT_EQ(Notes(), "");

    FindAny<Yumvale::Ramen::FirstFramer>(true)->object.Show();
    // The note comes in the fourth of these short waits and not again after it.
    for (const char* notes : {"", "", "", "late", ""})
    {
        child.Waits(0.01f);
        EXPECT_EQ(Notes(), notes);
    }
}

TEST_F(ToolkitScene, TellsTheProgressOfAState)
{
    Run("Pot.Play(Boil)");
    child.Waits(0.5f);
    EXPECT_EQ(Notes(), "i");
    Run("Pot.Play(Cold)");
    child.Waits(0.1f);
    std::string notes = Notes();
    // Both marks come from leaving the state and their order isn't fixed, so they are sorted;
    // capitals come first. P is missing because the state didn't run far enough, and Q is made up
    // for on leaving.
    std::sort(notes.begin(), notes.end());
    EXPECT_EQ(notes, "Qo") << "left halfway";
    Run("Pot.Play(Boil)");
    child.Waits(2);
    EXPECT_EQ(Notes(), "iPQ");
    // Q was already told while the state ran, so leaving adds just the o.
    Run("Pot.Play(Cold)");
    child.Waits(0.1f);
    EXPECT_EQ(Notes(), "o");
}

TEST_F(ToolkitScene, BurstsBubblesThatSwayUpwards)
{
    // A Ref turns false when its object is destroyed, which the last line relies on.
    Ref<Object> bubble = FindAny<Yumvale::Ramen::FireBubble>(true)->object;
    bubble->Show();
    child.Waits(1);
    // After one second the sway is 0.5 * sin(2), about 0.45, and the rise is 2 units.
    EXPECT_NEAR(bubble->Position().x, 0.5f * std::sin(2.f), 0.03f);
    EXPECT_NEAR(bubble->Position().y, 2, 0.05f);
    child.TapsAt(bubble->Position());
    EXPECT_FALSE(bubble->IsShown());
    EXPECT_EQ(Notes(), "!");
    child.Waits(1.2f);
    EXPECT_FALSE(bubble) << "taken away";
}
