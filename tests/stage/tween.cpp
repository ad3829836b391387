/*
 * Checks tweens by running frames of 1/60 second and comparing values, running states and the
 * order of callbacks. A tween is made by a call on an object or component, does nothing until a
 * frame runs or it is completed, and reports through callbacks, most of which add words to a diary
 * that the tests compare. Sequences string tweens, waits and calls together and belong to an
 * object, so stopping or completing that object's tweens reaches them too.
 */
#include "stage/scene.h"
#include "stage/time/frame.h"

#include <gtest/gtest.h>

namespace
{
void Pass(float seconds)
{
    // Rounds to whole frames: 0.5 seconds are 30, and 0.75 less one frame are 44. Cutting off
    // instead could lose a frame when the product falls just short of a whole number.
    for (int frame = int(std::round(seconds * 60)); frame > 0; --frame)
        RunFrame(1 / 60.f, false);
}

// A thing with a value of its own.
class Lamp : public Component
{
public:
    float light = 0;
    Tween LightTo(float to, float seconds)
    {
        // The tween belongs to the component, yet stopping or completing the tweens of its object
        // includes it. It captures this, so it must not outlive the lamp.
        return TweenTo(
            this, to, seconds, [this] { return light; }, [this](float now) { light = now; });
    }

    LOCAL_SCENE(Lamp)
};

class Tweening : public testing::Test
{
protected:
    Object& thing = CreateObject("thing");
    std::string diary;

    std::function<void()> Notes(const std::string& word)
    {
        // The word is copied but the diary is reached through this, so the callback is good only
        // while the fixture lives.
        return [this, word] { diary += word + " "; };
    }
};
} // namespace

TEST_F(Tweening, EndsExactlyAtItsGoalAfterItsTime)
{
    struct Case
    {
        const char* name;
        std::function<Tween(Object&)> begin;
        // The whole time, with delay and loops: a delay of 0.25 and a move of 0.5 give 0.75, and
        // so do three rounds of 0.25.
        float seconds;
        Vec3 end;
    };
    const Vec3 start(0.1f, 0.7f, 0), goal(0.3f, -5.1f, 0);
    const std::vector<Case> cases = {
        {"move", [&](Object& o) { return o.MoveTo(goal, 0.5f); }, 0.5f, goal},
        {"move one axis", [&](Object& o) { return o.MoveXTo(2, 0.5f); }, 0.5f, {2, start.y, 0}},
        {"move by",
         [&](Object& o) {
             return o.MoveBy({1, 1, 0}, 0.5f);
         },
         0.5f, start + Vec3(1, 1, 0)},
        {"jump", [&](Object& o) { return o.JumpTo(goal, 2, 0.5f, 3); }, 0.5f, goal},
        {"smooth path",
         [&](Object& o) {
             return o.FollowPath({{1, 1, 0}, {2, 1, 0}, goal}, 0.5f);
         },
         0.5f, goal},
        {"straight path",
         [&](Object& o) {
             return o.FollowPath({{1, 1, 0}, goal}, 0.5f, false);
         },
         0.5f, goal},
        {"no path", [&](Object& o) { return o.FollowPath({}, 0.5f); }, 0.5f, start},
        {"shake",
         [&](Object& o) {
             return o.ShakePosition({1, 1, 0}, 0.5f);
         },
         0.5f, start},
        {"punch",
         [&](Object& o) {
             return o.PunchPosition({1, 1, 0}, 0.5f);
         },
         0.5f, start},
        {"delayed", [&](Object& o) { return o.MoveTo(goal, 0.5f).Delay(0.25f); }, 0.75f, goal},
        {"by speed",
         [&](Object& o) {
             // By speed, the 8 is units per second, so 4 units take 0.5 seconds.
             return o.MoveBy({0, 4, 0}, 8).BySpeed();
         },
         0.5f, start + Vec3(0, 4, 0)},
        {"back ease", [&](Object& o) { return o.MoveTo(goal, 0.5f).Ease(Ease::InOutBack, 3); }, 0.5f, goal},
        {"restart", [&](Object& o) { return o.MoveTo(goal, 0.25f).Loop(3); }, 0.75f, goal},
        {"there and back", [&](Object& o) { return o.MoveTo(goal, 0.25f).Loop(2, LoopType::BackAndForth); }, 0.5f,
         start},
        {"steps",
         [&](Object& o) {
             // Each round starts where the last one ended, so three steps of 1 end 3 further on. A
             // plain loop goes back to its start each time.
             return o.MoveBy({1, 0, 0}, 0.1f).Loop(3, LoopType::Incremental);
         },
         0.3f, start + Vec3(3, 0, 0)},
    };
    for (const Case& one : cases)
    {
        Object& moved = CreateObject(one.name);
        moved.SetPosition(start);
        bool ended = false;
        Tween tween = one.begin(moved).Then([&] { ended = true; });
        // One frame before its time the tween must still run, and the next frame must end it, so a
        // tween that is a frame early or late fails.
        Pass(one.seconds - 1 / 60.f);
        EXPECT_TRUE(tween.IsRunning() && !ended) << one.name;
        Pass(1 / 60.f);
        EXPECT_TRUE(!tween.IsRunning() && ended) << one.name;
        EXPECT_NEAR(glm::distance(moved.Position(), one.end), 0, 1e-6) << one.name;

        // The same tween again from the same start, now without frames: Complete() has to skip
        // delay and loops and reach the same end.
        moved.SetPosition(start);
        one.begin(moved).Complete();
        EXPECT_NEAR(glm::distance(moved.Position(), one.end), 0, 1e-6) << one.name << ", completed";
    }
}

TEST_F(Tweening, EveryEaseGoesFromStartToEndWithoutLeaps)
{
    // Walks the enum by number, so the eases have to be numbered without gaps, with Linear first
    // and InOutBounce last. An ease added behind that one isn't tested.
    for (Ease ease = Ease::Linear; ease <= Ease::InOutBounce; ease = Ease(int(ease) + 1))
    {
        // Starting at 0 makes the first step also check that the ease begins near 0.
        float before = 0;
        for (int i = 0; i <= 1000; ++i)
        {
            float now = Eased(ease, float(i) / 1000);
            EXPECT_LT(std::abs(now - before), 0.05f) << NameOf(ease) << " at " << i;
            before = now;
        }
        EXPECT_EQ(before, 1) << NameOf(ease);
    }
    // Half way, OutQuad gives 1 - 0.5 * 0.5 = 0.75 and InQuint gives 0.5 to the fifth power,
    // 0.03125.
    EXPECT_FLOAT_EQ(Eased(Ease::OutQuad, 0.5f), 0.75f);
    EXPECT_FLOAT_EQ(Eased(Ease::InQuint, 0.5f), 0.03125f);
    EXPECT_LT(Eased(Ease::InBack, 0.5f, 4), Eased(Ease::InBack, 0.5f));
}

TEST_F(Tweening, ReadsItsStartWhenItBegins)
{
    thing.MoveXTo(10, 1).Ease(Ease::Linear).Delay(0.5f);
    Pass(0.25f);
    thing.SetPosition(Vec3(8, 0, 0));
    Pass(0.75f);
    // The delay ends at 0.5 seconds with the thing at 8, and half of the way from there to 10 is
    // 9. A start read when the tween was made would give 5.
    EXPECT_NEAR(thing.Position().x, 9, 1e-3);
}

TEST_F(Tweening, TakesEffectInTheSameFrameWhenItTakesNoTime)
{
    thing.MoveXTo(1, 0).Then([&] { thing.MoveBy({0, 3, 0}, 0).Then(Notes("last")); });
    thing.MoveXTo(2, 0).Then(Notes("second"));
    EXPECT_EQ(thing.Position().x, 0);
    Pass(1 / 60.f);
    EXPECT_EQ(thing.Position(), Vec3(2, 3, 0));
    // The tween made inside the first callback runs in the same frame, but after those that were
    // already waiting, so "second" comes before "last".
    EXPECT_EQ(diary, "second last ");
    thing.MoveXTo(4, std::nanf("")); // as 0 / 0 is
    Pass(1 / 60.f);
    EXPECT_EQ(thing.Position().x, 4);
    EXPECT_FALSE(thing.IsMoving());
}

TEST_F(Tweening, WhatIsShakenAgainAndAgainRestsWhereItWas)
{
    for (int i = 0; i < 5; ++i)
    {
        thing.ShakeScale(Vec3(0.3f), 0.2f);
        thing.PunchScale(Vec3(0.3f), 0.2f);
        Pass(0.1f);
    }
    // By now the earlier shakes have 0.1 seconds left, so these two overlap with them and all are
    // over after the next 0.2. The scale must then be exactly 1, with no rest left by overlapping
    // or overshooting.
    thing.ShakeScale(Vec3(0.3f), 0.2f).Ease(Ease::OutBack, 5);
    thing.ShakeScale(Vec3(0.3f), 0.2f).Ease(Ease::InBack, 5);
    Pass(0.2f);
    EXPECT_EQ(thing.Scale(), Vec3(1));
}

TEST_F(Tweening, TheLaterMadeWins)
{
    thing.MoveXTo(100, 1);
    thing.MoveXTo(-100, 1);
    Pass(0.5f);
    EXPECT_LT(thing.Position().x, 0);
}

TEST_F(Tweening, StopsCompletesAndVanishes)
{
    Lamp& lamp = thing.Add<Lamp>();
    // Leaves three tweens at 0.25 seconds: a move that is a quarter done, an endless turn, and a
    // lamp still waiting out its delay.
    auto begin = [&]
    {
        thing.SetPosition(Vec3(0));
        lamp.light = 0;
        thing.MoveXTo(1, 1).Then(Notes("moved"));
        thing.TurnBy({0, 0, 90}, 1).Loop(forever).Then(Notes("never"));
        lamp.LightTo(1, 1).Delay(0.5f).OnStart(Notes("start")).Then(Notes("lit"));
        Pass(0.25f);
        EXPECT_TRUE(thing.IsMoving());
    };
    begin();
    thing.StopTweens();
    float x = thing.Position().x;
    Pass(1);
    EXPECT_EQ(thing.Position().x, x);
    // The lamp would have been lit within this second, so the waiting tween was stopped too.
    EXPECT_EQ(lamp.light, 0);
    EXPECT_EQ(diary, "");

    begin();
    thing.CompleteTweens();
    EXPECT_EQ(thing.Position().x, 1);
    EXPECT_EQ(lamp.light, 1);
    // Completing a tween that still waits runs its start callback as well. The endless turn ends
    // without its callback, since it has no last round.
    EXPECT_EQ(std::exchange(diary, ""), "moved start lit ");
    EXPECT_FALSE(thing.IsMoving());

    begin();
    thing.CompleteTweens(false);
    EXPECT_EQ(lamp.light, 1);
    // With false the values still go to their ends, but no callback runs.
    EXPECT_EQ(diary, "");

    begin();
    thing.Hide();
    Pass(0.5f);
    // Hiding doesn't pause tweens: at 0.75 seconds the lamp is half way.
    EXPECT_GT(lamp.light, 0);
    Tween last = thing.MoveXTo(5, 1);
    Destroy(Ref<Object>(thing));
    EXPECT_FALSE(last.IsRunning());
    Pass(2);
    EXPECT_EQ(diary, "start ");
}

TEST_F(Tweening, CallbacksMayDoAnything)
{
    Object& other = CreateObject("other");
    Tween others = other.MoveXTo(1, 5).Then(Notes("other"));
    // Declared before it is assigned, because the callback captures it by reference to complete it
    // from inside.
    Tween self;
    self = thing.MoveXTo(1, 1).OnUpdate(
        [&]
        {
            // Adds many tweens while the frame is still going through them, which must not upset
            // the one whose callback is running.
            for (int i = 0; i < 100; ++i)
                thing.MoveYTo(float(i), 0.1f);
            others.Complete();
            self.Complete();
            Destroy(Ref<Object>(thing));
        });
    self.Then(Notes("never"));
    Pass(1);
    // The object is destroyed within the callback, so the second call never comes. From here on
    // thing must not be used.
    EXPECT_EQ(std::exchange(diary, ""), "other ");

    for (bool atOnce : {false, true}) // one of its steps completes the whole sequence
    {
        other.SetPosition(Vec3(0));
        Sequence whole(other);
        // The sequence belongs to other, so this completes it from inside one of its own steps.
        // "end" must still come just once, whether the frames or Complete() got it there.
        whole.Add(other.MoveXTo(1, 0.1f).Then([&] { other.CompleteTweens(); }));
        whole.Add(other.MoveYTo(1, 5)).Wait(1).Call(Notes("end"));
        if (atOnce)
            whole.Complete();
        Pass(0.2f);
        EXPECT_EQ(other.Position(), Vec3(1, 1, 0));
        EXPECT_EQ(std::exchange(diary, ""), "end ");
    }

    // Starting anew for ever in no time doesn't hang the frame.
    std::function<void()> again = [&] { other.MoveYTo(1, 0).Then(again); };
    again();
    Pass(0.1f);
    // A tween of no time that begins another would go round for ever within one frame, so the
    // chain has to carry over to the next frame and still be moving here.
    EXPECT_TRUE(other.IsMoving());
}

TEST_F(Tweening, FollowsGameTimeOrRealTime)
{
    SetTimeScale(0);
    thing.MoveXTo(1, 0.5f);
    thing.MoveYTo(1, 0.5f).RealTime();
    Pass(1);
    EXPECT_EQ(thing.Position(), Vec3(0, 1, 0));
    // The time scale outlives this test, so it is put back for those that follow.
    SetTimeScale(1);
}

TEST_F(Tweening, SequencesPlayInOrderAndStartAgainWhereTheyBegan)
{
    Object& hand = CreateObject("hand");
    Sequence round(thing);
    // A round lasts 1 second: the move with the scaling beside it takes 0.5, the wait 0.25 and the
    // inner sequence 0.25.
    round.Add(hand.MoveXTo(4, 0.5f).Ease(Ease::Linear))
        .With(hand.ScaleTo({0.5f, 0.5f, 0}, 0.25f))
        .Call(Notes("there"))
        .Wait(0.25f)
        .Add(Sequence(thing).Add(hand.MoveBy({0, 1, 0}, 0.25f)).Call(Notes("up")))
        .Loop(2);
    round.Then(Notes("end"));
    Pass(0.25f);
    EXPECT_NEAR(hand.Position().x, 2, 1e-3);
    EXPECT_EQ(hand.Scale().x, 0.5f);
    Pass(0.75f);
    EXPECT_EQ(std::exchange(diary, ""), "there up ");
    Pass(0.25f); // the second time
    EXPECT_NEAR(hand.Position().x, 2, 1e-3);
    // The second round puts y back to 0 before it moves, so the end is 1 and not 2.
    EXPECT_EQ(hand.Position().y, 0);
    Pass(0.75f);
    EXPECT_EQ(std::exchange(diary, ""), "there up end ");
    EXPECT_EQ(hand.Position(), Vec3(4, 1, 0));
    EXPECT_FALSE(round.IsRunning());

    Sequence stopped(hand);
    stopped.Add(hand.MoveXTo(0, 1)).Call(Notes("never")).Loop(forever);
    Pass(0.5f);
    hand.StopTweens();
    float x = hand.Position().x;
    Pass(2);
    EXPECT_EQ(hand.Position().x, x);

    Sequence(hand).Add(hand.MoveXTo(9, 1)).Wait(3).Add(hand.MoveYTo(7, 1)).Call(Notes("done")).Complete();
    EXPECT_EQ(hand.Position(), Vec3(9, 7, 0));
    EXPECT_EQ(diary, "done ");
}
