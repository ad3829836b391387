#include "child.h"
#include "stage/scene.h"
#include "stage/widgets.h"
#include "toolkit/hints/hand-tutorial-manager.h"
#include "toolkit/pouring/fire-bubble.h"
#include "toolkit/pouring/fire-wave.h"

#include <gtest/gtest.h>

using Pomerix::GameUtilities::HandTutorialManager;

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
