/*
 * Follows objects and components from creation to destruction by letting them write into the
 * shared diary. Diarist notes each callback as name and word, and its variants misbehave while
 * they end: they destroy others, make new objects or move about. The tests act, run frames and
 * compare the text, so they check the order of calls as well as the calls themselves. ReadDiary
 * empties the diary, so each check sees only what came since the last one. The fixture also
 * empties it at the start, because ending the previous stage writes into it too.
 */
#include "diary.h"
#include "stage/scene.h"
#include "stage/time/frame.h"

#include <gtest/gtest.h>

static void Frames(int count = 1)
{
    for (int i = 0; i < count; ++i)
        RunFrame(1 / 60.f, false);
}

class Diarist : public Component
{
public:
    Event<int> Rang;
    Ref<Object> friendObject;
    Ref<Diarist> friendDiarist;
    std::vector<Ref<Object>> friends;
    std::string mood = "calm";

    void Write(std::string word) { Note(object.Name() + ":" + word); }
    // Writes the first number within the call itself, then one per frame. After the last number it
    // waits one more frame before it ends, so whoever waits for it goes on a frame later.
    Routine Count(int upTo)
    {
        for (int i = 1; i <= upTo; ++i)
        {
            Write(std::to_string(i));
            co_await NextFrame();
        }
    }
    Routine CountTwice()
    {
        co_await Count(2);
        Write("done");
        // Reading a reference to nothing throws, so the word after it is not reached and the
        // component itself carries on.
        friendObject->Name(); // none: ends this routine only
        Write("never");
    }
    Routine Join(Routine other)
    {
        co_await other;
        Write("joined");
    }
    using Component::After, Component::Every, Component::CancelCalls;
    void Later(float seconds)
    {
        // The call holds a bare pointer to this component, so it must be dropped when the
        // component is destroyed.
        After(seconds, [this] { Write("later"); });
    }

protected:
    void Created() override { Write("created"); }
    void Enabled() override { Write("enabled"); }
    void FirstFrame() override { Write("first"); }
    void Disabled() override { Write("disabled"); }
    void Destroyed() override { Write("destroyed"); }

    // The listed fields go along into a copy. Rang is not among them, and a copy starts without
    // listeners.
    LOCAL_SCENE(Diarist, FIELDS(friendObject, friendDiarist, friends, mood), CALLS(Write))
};

// Its end ends others, itself once more, and makes new ones.
class Dramatist : public Diarist
{
protected:
    // Replaces the inherited callback, so no "disabled" is written. It destroys its own object,
    // also when that is already being destroyed or just being hidden.
    void Disabled() override { Destroy(Ref<Object>(object)); }
    void Destroyed() override
    {
        Diarist::Destroyed();
        // New siblings appear while the parent may be going through its children, and then the
        // parent itself is destroyed.
        for (int i = 0; i < 10; ++i)
            CreateObject("new", object.Parent());
        Destroy(object.Parent());
    }

    LOCAL_SCENE(Dramatist, FROM(Diarist))
};

// Tries to stay, and lets its child go.
class Clinger : public Diarist
{
protected:
    void Destroyed() override
    {
        Diarist::Destroyed();
        // Takes the first child out while its parent is being destroyed. The child must survive as
        // an object of its own.
        if (Ref<Object> child = object.Child(0))
            child->SetParent(nullptr);
        // None of these four may bring back a callback: what is being destroyed stays off.
        object.Hide();
        object.Show();
        SwitchOff();
        SwitchOn();
    }

    LOCAL_SCENE(Clinger, FROM(Diarist))
};

// Goes to its friend at the end.
class Follower : public Diarist
{
protected:
    void Destroyed() override
    {
        Diarist::Destroyed();
        // Changes the tree while things are ending, which must neither lose an object nor end one
        // twice.
        object.SetParent(friendObject);
    }

    LOCAL_SCENE(Follower, FROM(Diarist))
};

class Stage : public testing::Test
{
protected:
    void SetUp() override { ReadDiary(); }
    void TearDown() override { EndStage(); }

    static Diarist& Make(const std::string& name, Ref<Object> parent = {})
    {
        return CreateObject(name, parent).Add<Diarist>();
    }
};

TEST_F(Stage, CallbacksComeInOrder)
{
    Object& root = CreateObject("root");
    // Hidden before anything is added, so even "created" waits until the first showing.
    root.Hide();
    Diarist& a = Make("a", root);
    Make("b", a.object);
    EXPECT_EQ(ReadDiary(), "");
    root.Show();
    EXPECT_EQ(ReadDiary(), "a:created a:enabled b:created b:enabled");
    Frames();
    EXPECT_EQ(ReadDiary(), "a:first b:first");
    a.SwitchOff();
    a.SwitchOn();
    root.Hide();
    EXPECT_EQ(ReadDiary(), "a:disabled a:enabled a:disabled b:disabled");
    root.Show();
    Frames();
    EXPECT_EQ(ReadDiary(), "a:enabled b:enabled");
    // Everything below the root is disabled first and only then destroyed, so in Disabled the
    // whole tree can still be reached.
    Destroy(Ref<Object>(root));
    EXPECT_EQ(ReadDiary(), "a:disabled b:disabled a:destroyed b:destroyed");
}

TEST_F(Stage, ReferencesToDestroyedThingsReadAsNoneAtOnce)
{
    Diarist& rings = Make("rings");
    Diarist& hears = Make("hears");
    Ref<Diarist> ref = hears;
    rings.Rang.Add(&hears, [&](int) { Note("heard"); });
    rings.Rang(1);
    Destroy(Ref<Object>(hears.object));
    EXPECT_FALSE(ref);
    EXPECT_THROW(ref->Write("x"), NoneError);
    ReadDiary();
    // The listener itself uses nothing of the destroyed object. It is silent because it was added
    // in that object's name.
    rings.Rang(2);
    Frames(2);
    EXPECT_EQ(ReadDiary(), "rings:first");
    EXPECT_FALSE(FindObject("hears"));
}

TEST_F(Stage, WhatEndsMayDestroyAndMakeOthers)
{
    Object& parent = CreateObject("parent");
    for (const char* name : {"a", "b", "c"})
        CreateObject(name, parent).Add<Dramatist>();
    ReadDiary();
    // Being disabled, b asks for its own end again, yet it is written down once. Then it takes the
    // parent along, and with it a and c.
    Destroy(parent.Child("b"));
    Frames(2);
    EXPECT_EQ(ReadDiary(), "b:destroyed a:destroyed c:destroyed");
}

TEST_F(Stage, WhateverIsEnabledIsDisabledBeforeItGoes)
{
    Object& ends = CreateObject("ends");
    ends.Add<Dramatist>(); // destroys the object while that is being hidden
    ends.Add<Diarist>();
    ReadDiary();
    ends.Hide();
    // The one "disabled" is from the Diarist, since the Dramatist writes none. It comes before
    // both ends although the object was destroyed halfway through hiding.
    EXPECT_EQ(ReadDiary(), "ends:disabled ends:destroyed ends:destroyed");

    Object& clings = CreateObject("clings");
    Ref<Component> alone = clings.Add<Clinger>();
    ReadDiary();
    // Destroys the component alone. The object stays and takes a new one below.
    Destroy(alone);
    EXPECT_EQ(ReadDiary(), "clings:disabled clings:destroyed");
    clings.Add<Clinger>();
    Make("saved", clings);
    ReadDiary();
    Destroy(Ref<Object>(clings));
    Frames();
    // The child was disabled along with its parent. Once set free it is enabled again, and it has
    // its first frame only now because none had run before.
    EXPECT_EQ(ReadDiary(), "clings:disabled saved:disabled clings:destroyed saved:enabled saved:first");
    Destroy(FindObject("saved"));

    Follower& follows = CreateObject("follows").Add<Follower>();
    follows.friendObject = Make("friend").object;
    Frames();
    ReadDiary();
    // Ends everything while one object moves below another. The fixture ends the stage once more
    // afterwards, which must do no harm.
    EndStage();
    EXPECT_EQ(ReadDiary(), "follows:disabled friend:disabled follows:destroyed friend:destroyed");
}

TEST_F(Stage, CopiesAreDeepAndPointIntoThemselves)
{
    Diarist& outside = Make("outside");
    Diarist& original = Make("original");
    Diarist& child = Make("child", original.object);
    original.friendObject = child.object;
    // One reference points into the copied tree and one out of it. The first has to be turned to
    // the copy's own child, the second has to stay.
    original.friends = {child.object, outside.object};
    child.friendDiarist = original;
    child.mood = "hungry";
    original.Rang.Add(&outside, [](int) { Note("heard"); });

    Object& copy = Copy(original.object, Vec3(1, 2, 0));
    Ref<Diarist> copied = copy.Get<Diarist>();
    Ref<Object> copiedChild = copy.Child("child");
    EXPECT_EQ(copied->friendObject, copiedChild);
    EXPECT_EQ(copied->friends.at(0), copiedChild);
    EXPECT_EQ(copied->friends.at(1), Ref<Object>(outside.object));
    EXPECT_EQ(copiedChild->Get<Diarist>()->friendDiarist, copied);
    EXPECT_EQ(copiedChild->Get<Diarist>()->mood, "hungry");
    EXPECT_EQ(copied->Rang.Count(), 0u);
    EXPECT_EQ(copy.Position(), Vec3(1, 2, 0));
}

TEST_F(Stage, RoutinesEndWithTheirObjectAndAFailureEndsOnlyItself)
{
    Diarist& a = Make("a");
    ReadDiary();
    a.CountTwice();
    EXPECT_EQ(ReadDiary(), "a:1"); // runs at once up to its first wait
    Frames(3);
    // The first frame brings FirstFrame before the routine's 2. In the second the count ends and
    // "done" follows, and then the missing friend ends the routine.
    EXPECT_EQ(ReadDiary(), "a:first a:2 a:done");

    Routine counting = a.Count(100);
    a.SwitchOff(); // goes on
    Frames();
    EXPECT_EQ(ReadDiary(), "a:1 a:disabled a:2");
    a.Later(0.1f);
    // Hiding the object ends its routines, unlike switching off the component above. Ten frames
    // are 0.17 seconds, so the delayed call falls due meanwhile.
    a.object.Hide();
    Frames(10);
    EXPECT_EQ(ReadDiary(), "a:later"); // a delayed call goes on while hidden
    EXPECT_FALSE(counting.IsRunning());
    a.Later(0.1f);
    Destroy(Ref<Object>(a.object));
    Frames(10);
    EXPECT_EQ(ReadDiary(), "a:destroyed");
}

TEST_F(Stage, SeveralMayWaitForOneRoutineAlsoForOneThatNeverBegan)
{
    Diarist& a = Make("a");
    Diarist& hidden = Make("hidden");
    hidden.object.Hide();
    Frames();
    ReadDiary();
    Routine counting = a.Count(2);
    a.Join(counting);
    a.Join(counting);
    // On a hidden object a routine doesn't begin and writes nothing. Waiting for it is over at
    // once, or this one would hang.
    a.Join(hidden.Count(1));
    EXPECT_EQ(ReadDiary(), "a:1 a:joined");
    Frames(2);
    EXPECT_EQ(ReadDiary(), "a:2 a:joined a:joined");
}

TEST_F(Stage, AStoppedRoutineEndsWhatOnlyItWaitsFor)
{
    Diarist &a = Make("a"), &b = Make("b");
    Frames();
    ReadDiary();
    // Nobody else waits for the inner count, so it stops as well and writes nothing after its 1.
    a.Join(a.Count(9)).Stop();
    a.Join(b.Count(2)).Stop(); // the friend has plans of its own
    Routine shared = a.Count(2);
    a.Join(shared);
    // The first waiter still needs the shared count, so stopping the second leaves it running.
    a.Join(shared).Stop();
    EXPECT_EQ(ReadDiary(), "a:1 b:1 a:1");
    Frames(3);
    EXPECT_EQ(ReadDiary(), "b:2 a:2 a:joined");
}

TEST_F(Stage, DelayedCallsComeAsTheyFallDue)
{
    Diarist& a = Make("a");
    ReadDiary();
    a.After(0.05f, [] { Note("second"); });
    a.After(0.04f, [] { Note("first"); });
    // Due at the same time as the second, so the order in which they were asked for decides.
    a.After(0.05f, [] { Note("third"); });
    DelayedCall cancelled = a.After(0.01f, [] { Note("never"); });
    cancelled.Cancel();
    // First after 0.1 seconds, then every 0.2: at 0.1, 0.3 and 0.5, which makes three ticks in
    // 0.517 seconds.
    DelayedCall every = a.Every(0.1f, 0.2f, [] { Note("tick"); });
    Frames(31); // 0.517 s
    EXPECT_EQ(ReadDiary(), "a:first first second third tick tick tick");
    SetTimeScale(0);
    Frames(60);
    EXPECT_EQ(ReadDiary(), "");
    SetTimeScale(1);

    // Cancels from inside a call. That must also stop the one due in the same frame, and the ticks
    // from above.
    a.After(0.01f, [&a] { a.CancelCalls(); });
    a.After(0.01f, [] { Note("cancelled in the same frame"); });
    Frames(20);
    EXPECT_EQ(ReadDiary(), "");
    a.Every(0, [] { Note("always"); });
    Frames(3);
    EXPECT_EQ(ReadDiary(), "always always always");
}

TEST_F(Stage, PlacesHoldOverANewParentAlsoAMirroredOne)
{
    Object& mirrored = CreateObject("mirrored");
    mirrored.SetPosition(Vec3(3, 1, 0));
    // A negative width mirrors, and the depth of 0 must not spoil the place by a division.
    mirrored.SetScale({-2, 2, 0});
    mirrored.SetAngle(30);
    Object& thing = CreateObject("thing");
    thing.SetPosition(Vec3(1, 5, 0));
    thing.SetAngle(40);
    thing.SetParent(mirrored);
    EXPECT_NEAR(thing.Position().x, 1, 1e-4);
    EXPECT_NEAR(thing.Position().y, 5, 1e-4);
    EXPECT_NEAR(thing.WorldAngle(), 40, 1e-3);
    EXPECT_NEAR(thing.WorldScale().x, 1, 1e-4);
    thing.SetParent(nullptr);
    EXPECT_NEAR(thing.Angles().z, 40, 1e-3);
    EXPECT_EQ(thing.Scale().x, 1);

    Object &outer = CreateObject("outer"), &growing = CreateObject("growing", outer);
    outer.SetScale(2);
    growing.SetScale(0);
    // Nothing can be divided by a parent of scale 0, yet the thing must have its old size and
    // place once the parent has grown to 1. Below the outer scale of 2 its own scale is then a
    // half.
    thing.SetParent(growing);
    growing.SetScale(1);
    EXPECT_NEAR(thing.WorldScale().x, 1, 1e-4);
    EXPECT_NEAR(thing.Position().y, 5, 1e-4);
}
