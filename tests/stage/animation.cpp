/*
 * Plays animations on copies of figures from a scene file and checks where their parts stand as
 * frames pass. Pass moves time on in sixtieths of a second. Scribe and WritesState note events and
 * state changes in the diary, a text shared by all these tests, which the fixture clears before
 * each one; ReadDiary hands over what was noted and empties it. Expectations right after Play,
 * with no Pass between, check what has to hold at once.
 */
#include "stage/animation.h"

#include "diary.h"
#include "stage/objects/scene-file.h"
#include "stage/scene.h"
#include "stage/time/frame.h"

#include <gtest/gtest.h>

namespace
{
// Runs whole frames only, rounded to the nearest: 0.25 seconds are 15 frames, 0.05 are 3.
void Pass(float seconds)
{
    for (int frame = int(std::round(seconds * 60)); frame > 0; --frame)
        RunFrame(1 / 60.f, false);
}
} // namespace

// Answers the events of clips. The object's name goes in front, so the diary tells which part was
// called: "Head:down".
class Scribe : public Component
{
public:
    void Write(std::string word) { Note(object.Name() + ":" + word); }

    LOCAL_SCENE(Scribe, CALLS(Write))
};

// Notes when its state is entered, has played through and is left. Playing is called again and
// again, so isOver keeps "-over" to one note per entry, and Entered resets it.
class WritesState : public StateBehaviour
{
    std::string word;
    bool isOver = false;

    void Entered(Animation&) override { Note(word + "-in"), isOver = false; }
    void Playing(Animation&, float times) override
    {
        if (times >= 1 && !std::exchange(isOver, true))
            Note(word + "-over");
    }
    void Left(Animation&) override { Note(word + "-out"); }

    LOCAL_DESCRIBED(WritesState, FIELDS(word))
};

class Animating : public testing::Test
{
protected:
    // Runs after the members below are made, so whatever the copying of the figure might note is
    // wiped as well.
    Animating() { diary.clear(); }

    Object& figure = Copy(OriginalNamed("trial/Figure"));
    Ref<Animation> animation = figure.Get<Animation>();
    Ref<Object> head = figure.Child("Head"), mouth = figure.Child("Head/Mouth");
};

TEST_F(Animating, ChangesPartsFromHowTheyStandAndPutsThemBack)
{
    animation->Play("Chew"); // names a tail, which this figure lacks
    // The first frame shows the clip at its start, so one more is needed to stand at half a
    // second.
    Pass(0.5f + 1 / 60.f);
    EXPECT_NEAR(head->LocalPosition().x, 1, 1e-4);
    EXPECT_NEAR(head->LocalPosition().y, 2.2f, 1e-3);
    EXPECT_NEAR(head->Angles().z, 10, 0.1);
    EXPECT_TRUE(mouth->IsShown());
    EXPECT_EQ(mouth->Scale().x, 1);
    EXPECT_EQ(head->Scale().x, -1);

    animation->Play("Idle");
    EXPECT_TRUE(animation->IsPlaying("Idle"));
    // After 3 frames of the change the mouth is already hidden, for showing and hiding has no
    // halfway, but the head is still on its way down from 2.2 to 2. After 9 frames it has arrived
    // exactly.
    Pass(0.05f);
    EXPECT_FALSE(mouth->IsShown());
    EXPECT_GT(head->LocalPosition().y, 2.05f); // softly
    Pass(0.1f);
    EXPECT_EQ(head->LocalPosition(), Vec3(1, 2, 0));
    EXPECT_EQ(mouth->Scale().x, 0.5f);
    // Idle doesn't move the head, so once the change is over, a position set by the game must
    // last.
    head->SetLocalPosition(Vec3(5, 5, 0)); // nobody else writes there now
    Pass(0.1f);
    EXPECT_EQ(head->LocalPosition(), Vec3(5, 5, 0));
}

TEST_F(Animating, AWholeTurnNeedsNoWayBack)
{
    animation->Play("Spin");
    Pass(0.25f);
    animation->Play("Idle");
    Pass(0.05f);
    // Three frames into the change the head is already upright: a full circle is not unwound.
    // Later the angle must be exactly 0, not 360.
    EXPECT_NEAR(AngleBetween(0, head->Angles().z), 0, 1e-2);
    Pass(0.1f);
    EXPECT_EQ(head->Angles().z, 0);
}

TEST_F(Animating, LeavesWhatTheGameHasChangedMeanwhile)
{
    animation->Play("Hop");
    Pass(0.25f);
    EXPECT_GT(figure.Position().y, 0.5f);
    // Hop is moving the figure at this moment. Leaving Hop must not put back the old position over
    // the one the game has set.
    figure.SetPosition(Vec3(7, 3, 0));
    animation->Play("Idle");
    Pass(0.2f);
    EXPECT_EQ(figure.Position(), Vec3(7, 3, 0));
    animation->Play("Hop"); // from there
    Pass(1);
    EXPECT_EQ(figure.Position(), Vec3(7, 3, 0));
}

TEST_F(Animating, PlaysStatesWithTheirEventsAndBehaviours)
{
    animation->Play("Hop");
    Pass(1 / 60.f);
    EXPECT_EQ(ReadDiary(), "hop-in Figure:up");
    animation->Play("Hop"); // goes on
    // That makes 16 frames, of which the first showed the start: 15 of 30 is half of this
    // half-second clip. Had the second Play begun anew, progress would be less.
    Pass(0.25f);
    EXPECT_NEAR(animation->Progress(), 0.5f, 1e-3);
    EXPECT_EQ(diary, "");
    Pass(0.25f);
    // The order counts: the event at the end of the clip comes first, then the state is over, and
    // only then is it left.
    EXPECT_EQ(ReadDiary(), "Head:down hop-over hop-out");
    EXPECT_EQ(animation->State(), "Idle");

    animation->Play("Chew");
    Pass(3);
    EXPECT_EQ(ReadDiary(), "Figure:chew Figure:chew Figure:chew");

    animation->Play("Fill");
    // Fill lasts 2 seconds and doesn't repeat; it stays at its end without being left, so no
    // "-out" is noted.
    Pass(3);
    EXPECT_EQ(ReadDiary(), "fill-in fill-over");
    EXPECT_EQ(animation->Progress(), 1);
    animation->Play("Fill"); // has ended, so it starts anew
    EXPECT_EQ(animation->Progress(), 0);
}

TEST_F(Animating, OneClipPlaysOnLayersOfTheirOwn)
{
    Object& layered = Copy(OriginalNamed("trial/Layered"));
    Ref<Animation> both = layered.Get<Animation>();
    // The chewing mouth has a layer of its own here: the head must not turn and the clip's event
    // must not come. Below it is the other way round, with the mouth at rest and the event noted
    // once.
    both->Play("Mouth_Chew");
    Pass(0.6f);
    EXPECT_TRUE(layered.Child("Mouth")->IsShown());
    EXPECT_EQ(layered.Child("Head")->Angles().z, 0);
    EXPECT_EQ(diary, "");
    both->Play("Chew");
    both->Play("Mouth_Idle");
    Pass(0.6f);
    EXPECT_FALSE(layered.Child("Mouth")->IsShown());
    EXPECT_GT(layered.Child("Head")->Angles().z, 5);
    EXPECT_EQ(diary, "Layered:chew");
}

TEST_F(Animating, IsMovedByHand)
{
    // Time no longer moves the clip, only the second argument of Play does. The part of the clip
    // asked for shows at once, before a frame has passed: 0.3 puts the head at 3, and the frames
    // after it change nothing.
    animation->speed = 0;
    for (int step = 0; step <= 10; ++step)
    {
        animation->Play("Fill", float(step) / 10);
        EXPECT_NEAR(head->LocalPosition().x, step, 1e-4);
        EXPECT_NEAR(animation->Progress(), step / 10.f, 1e-4);
        Pass(0.1f);
        EXPECT_NEAR(head->LocalPosition().x, step, 1e-4);
    }
    // Eleven calls of Play count as one stay in the state, and "-over" comes with the last step,
    // at 1.
    EXPECT_EQ(diary, "fill-in fill-over");
    EXPECT_EQ(animation->Length("Fill"), 2);
}

TEST_F(Animating, ChangesStateByConditions)
{
    animation->Trigger("Hungry");
    EXPECT_EQ(animation->State(0), "Chew");
    // One trigger is answered on both layers.
    EXPECT_EQ(animation->State(1), "Wave");
    animation->Play("Idle");
    Pass(0.1f);
    // The trigger is used up; otherwise Idle would turn to Chew again.
    EXPECT_EQ(animation->State(), "Idle");
    animation->SetBool("hops", true);
    // A condition takes effect at once, without waiting for a frame.
    EXPECT_EQ(animation->State(), "Hop");
    animation->SetBool("hops", false);
    Pass(1);
    EXPECT_EQ(animation->State(), "Idle");
}

TEST_F(Animating, StartsAnewWhenShownAgain)
{
    animation->Play("Chew");
    Pass(0.5f);
    figure.Hide();
    // Asked for while the figure is hidden, so it has no effect: shown again, the figure begins
    // with Idle and every part as it first stood.
    animation->Play("Hop");
    figure.Show();
    EXPECT_EQ(animation->State(), "Idle");
    EXPECT_EQ(head->LocalPosition(), Vec3(1, 2, 0));
    EXPECT_FALSE(mouth->IsShown());
}

TEST_F(Animating, ACopyMadeInTheMiddleStandsAsTheOriginalBegan)
{
    animation->Play("Chew");
    Pass(0.5f);
    Ref<Object> copy = Copy(figure);
    // The copy takes the pose from before Chew; otherwise it would take the half-chewed one for
    // its rest. From here on the two move apart.
    EXPECT_EQ(copy->Child("Head")->LocalPosition(), Vec3(1, 2, 0));
    copy->Get<Animation>()->Play("Fill", 1);
    EXPECT_EQ(copy->Child("Head")->LocalPosition().x, 10);
    EXPECT_LT(head->LocalPosition().x, 2);
}

TEST_F(Animating, AnEventThatNobodyAnswersIsAnErrorUnlessItsClipAllowsThat)
{
    std::vector<std::string> logged;
    ListenToLog([&](LogLevel, const std::string& text) { logged.push_back(text); });
    animation->Play("Wish");
    Pass(0.3f);
    // The listener refers to a local variable, so it is taken away before the test ends.
    ListenToLog({});
    EXPECT_EQ(logged.size(), 1) << "one of the two may remain without an answer";
    EXPECT_EQ(diary, "Figure:on");
}

TEST_F(Animating, AnUnknownStateTriggerOrBoolIsAnErrorAndChangesNothing)
{
    std::string errors;
    ListenToLog([&](LogLevel level, const std::string& text)
                { errors += level == LogLevel::Error ? text + ". " : ""; });
    animation->Play("Chew");
    animation->Play("Nonsense");
    animation->Trigger("Chewww");
    animation->SetBool("isHungy", true);
    ListenToLog({});
    EXPECT_EQ(errors, "Figure has no animation state Nonsense. Figure has no animation state that answers Chewww. "
                      "Figure has no animation state that answers isHungy. ");
    EXPECT_EQ(animation->State(), "Chew");
    // Wish is not played in this test, so the problems are found in the clips themselves, not met
    // on the way.
    EXPECT_EQ(animation->Problems(),
              std::vector<std::string>(
                  {"clip trial/chew needs Tail with Turn", "clip Wish needs an answer to Tail.Write(wag)",
                   "clip Wish needs an answer to Tail.Write(wag)", "clip Wave needs Tail with Turn"}));
}
