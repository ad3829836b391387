/*
 * Plays the scenes "Oven" and "Bottles" with simulated touches and checks how the fire wave and
 * the pourers answer. In the oven, taps burst balls and so fill the bar. With the bottles, Press
 * and Move lead one finger, whose last point the fixture keeps, and Bottle::Poured notes on the
 * Bun what lands there. Time passes only in the waits, so those come before Drops or Angle is
 * read.
 */
#include "child.h"
#include "stage/scene.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hand-tutorial-manager.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/shown-way.h"
#include "toolkit/pouring/fire-bubble.h"
#include "toolkit/pouring/fire-wave.h"
#include "toolkit/pouring/grains.h"
#include "toolkit/pouring/pourer.h"

#include <gtest/gtest.h>

using Pomerix::GameUtilities::HandTutorialManager;

namespace
{
class Bun : public Component
{
public:
    int drops = 0;
    Color color;
    LOCAL_SCENE(Bun)
};

class Bottle : public Common::Pourer
{
    bool Poured(Object& onto, Vec2 at) override
    {
        // Things without a Bun refuse the drop, and nothing is counted.
        Ref<Bun> bun = onto.Get<Bun>();
        if (!bun)
            return false;
        EXPECT_LT(glm::distance(bun->Get<Collider>()->NearestPoint(at), at), 1e-3f) << "on it, or at its rim";
        // Counted before the grains grow, so a drop that finds no room for more grains counts,
        // too.
        ++bun->drops;
        bun->color = Contents();
        return bun->object.Child(object.Name() == "Shaker" ? "Salt" : "Sauce")->Get<Common::Grains>()->Grow(bun->color);
    }
    LOCAL_SCENE(Bottle, FROM(Pourer))
};

class Bottles : public testing::Test
{
protected:
    void Press(const std::string& thing, Vec2 beside = {0, 0}) // its middle
    {
        Input::Down(0, Finger(Vec2(child.Finds<Object>(thing)->Position()) + beside)), child.Waits(0.05f);
    }
    void Move(Vec2 to, float seconds)
    {
        // Finger() overwrites place at each step, so the start is kept here; otherwise the steps
        // would add up.
        Vec2 from = place;
        // Sixty steps a second: 0.5 seconds make 30, and the last one ends at the goal. Less than
        // a frame's time moves nothing.
        for (int i = 1, frames = int(seconds * 60); i <= frames; ++i)
            Input::Move(0, Finger(from + (to - from) * float(i) / float(frames))), child.Waits(1 / 60.f);
    }
    void Shake(int times)
    {
        // Up first, then down, so an odd number leaves the finger one unit higher.
        for (int i = 0; i < times; ++i)
            Move(place + Vec2(0, i % 2 ? -1 : 1), 0.1f);
    }
    // Sets the count back to 0, so each call tells only the drops since the last one.
    int Drops() { return std::exchange(child.Finds<Bun>("Donut")->drops, 0); }
    float Angle(const std::string& thing) { return child.Finds<Object>(thing)->Angles().z; }

    Child child{"Bottles"};

private:
    // Remembers the point in the world before turning it into one on the screen; Move and Shake go
    // on from there.
    Vec2 Finger(Vec2 to) { return Camera::Main()->ToScreen(Vec3(place = to, 0)); }
    Vec2 place{0, 0};
};
} // namespace

TEST(FireWave, LastsUntilEnoughBallsHaveBurst)
{
    Child child("Oven");
    Ref<Common::FireWave> fire = child.Finds<Common::FireWave>("FireWave");
    Ref<Slider> bar = FindAny<Slider>(true);
    Routine rising = fire->Rise();
    auto IsBaking = [&] { return rising.IsRunning(); };
    child.Waits(4);
    for (int burst = 0; burst < 3; ++burst)
    {
        ASSERT_TRUE(IsBaking());
        EXPECT_NEAR(bar->value, float(burst) / 3, 1e-4f);
        child.WaitsFor("the hand on a ball", [&] { return child.Finds<Picture>("HandTutorialManager/Hand")->IsOn(); });
        child.TapsAt(HandTutorialManager::instance->object.Position());
    }
    EXPECT_FALSE(IsBaking());
    EXPECT_EQ(bar->value, 1);
    EXPECT_FALSE(child.Sees("FireBubble")) << "those that still rose have burst, too";
    child.Waits(2);
    EXPECT_FALSE(child.Sees("FireBubble") || child.Sees("Bar") || child.Sees("HandTutorialManager"));
}

TEST(FireWave, ATapJustBehindABallBurstsTheNearestAlone)
{
    Child child("Oven");
    Routine rising = child.Finds<Common::FireWave>("FireWave")->Rise();
    child.WaitsFor("two balls", [&] { return child.Count("FireBubble") > 1; });
    child.Waits(1);
    auto balls = child.All("FireBubble");
    Vec2 behind = Vec2(balls.front()->Position()) - Vec2(0.3f, 1.3f);
    // Chosen before the tap, while the ball is still there; it may be another than the front one.
    Ref<Object> nearest = Common::NearestOf(balls, behind);
    child.TapsAt(behind);
    EXPECT_FALSE(nearest && nearest->IsVisible());
    EXPECT_EQ(child.All("FireBubble").size(), balls.size() - 1);
}

TEST_F(Bottles, PourWhileTheyAreShaken)
{
    child.Waits(1);
    Press("Ketchup");
    Move({6, 2}, 0.5f);
    EXPECT_NEAR(Angle("Ketchup"), 150, 1);
    Move({0, 1.5f}, 1);
    child.Waits(1);
    EXPECT_NEAR(std::abs(Angle("Ketchup")), 180, 1);
    EXPECT_EQ(Drops(), 2) << "the first ones fall by themselves, half a second apart";
    Shake(1);
    child.Waits(0.5f);
    EXPECT_EQ(Drops(), 1);
    EXPECT_EQ(child.Finds<Bun>("Donut")->color, child.Finds<Picture>("Ketchup")->color);
    child.Waits(1);
    EXPECT_EQ(Drops(), 0);
    Move({-6, 2}, 1);
    // -150 and 210 are the same turn, and both give 0 here: 210 + 150 = 360.
    EXPECT_NEAR(std::remainder(Angle("Ketchup") + 150, 360), 0, 1);

    // Holds on to this very bottle, as its name finds the new one later.
    Ref<Object> used = child.Finds<Object>("Ketchup");
    Input::Up(0);
    child.Waits(2);
    EXPECT_FALSE(used) << "it fell";
    EXPECT_EQ(child.Finds<Object>("Ketchup")->Position(), Vec3(6, -1, 0)) << "another has grown";
}

TEST_F(Bottles, PourByThemselvesWhereTheyAreNotShaken)
{
    Press("Shaker");
    Move({0, 1.5f}, 0.5f);
    child.Waits(1.7f);
    EXPECT_EQ(Drops(), 4);
    EXPECT_EQ(child.Count("Donut/Salt/Grain"), 20);
    EXPECT_FALSE(child.Finds<Common::Grains>("Donut/Salt")->Grow()) << "there is as much as fits";
    Input::Up(0);
    child.Waits(1);
    EXPECT_EQ(child.Finds<Object>("Shaker")->Position(), Vec3(-6, -1, 0));
    EXPECT_NEAR(Angle("Shaker"), 0, 0.1f);
    Press("Shaker");
    EXPECT_NE(Angle("Shaker"), 0) << "it can be taken again";
}

TEST_F(Bottles, PourWhereTheFingerPointsWhereverTheyAreHeld)
{
    // Gripped 0.4 beside its middle, so grains at x = 0 show that the finger counts, not the grip.
    Press("Shaker", {0.4f, 0});
    Move({0, 1.5f}, 0.5f);
    child.Waits(0.5f);
    EXPECT_NEAR(child.Finds<Particles>("Shaker/Grains")->object.Position().x, 0, 0.05f);
}

TEST_F(Bottles, ATapLetsThemPourAndGoHome)
{
    Common::ShownWay::Show(child.Finds<Object>("Shaker"), child.Finds<Object>("Donut"));
    child.Taps("Shaker");
    child.Waits(1.5f);
    EXPECT_NEAR(std::abs(Angle("Shaker")), 180, 10);
    child.Waits(2);
    EXPECT_GT(child.Count("Donut/Salt/Grain"), 0);
    EXPECT_EQ(child.Finds<Object>("Shaker")->Position(), Vec3(-6, -1, 0));
    EXPECT_NEAR(Angle("Shaker"), 0, 0.1f);
}

TEST_F(Bottles, TapsOnThemDontKeepThemPouring)
{
    Ref<Object> shaker = child.Finds<Object>("Shaker"), donut = child.Finds<Object>("Donut");
    Common::ShownWay::Show(shaker, donut);
    child.Taps("Shaker");
    child.Waits(0.5f);
    int taps = 0;
    // Taps it wherever it is by now, until it is 3 away from the donut. The wait above must have
    // brought it nearer than that, or the loop would end before its first tap.
    for (; taps < 10 && glm::distance(shaker->Position(), donut->Position()) < 3; ++taps)
    {
        child.TapsAt(shaker->Position());
        child.Waits(0.5f);
    }
    EXPECT_LT(taps, 10) << "it never goes home";
}

TEST_F(Bottles, ATapPoursNothingOntoWhatTheyFlyPast)
{
    Common::ShownWay::Show(child.Finds<Object>("Shaker"), child.Finds<Object>("Ketchup"));
    child.Taps("Shaker");
    child.Waits(1);
    // It has passed the donut by now, so no drops means that it held them back on the way.
    EXPECT_GT(child.Finds<Object>("Shaker")->Position().x, 4);
    EXPECT_EQ(Drops(), 0);
}
