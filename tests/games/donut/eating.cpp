/*
 * Tests the part of the donut game where the guest is fed, which is entered directly through the
 * manager without baking first. One test holds a bottle over the donut and counts what falls and
 * how the bottle is replaced; the other feeds three donuts with single taps. Both wait for the
 * bowls before they jump ahead and until a donut is served before they act.
 */
#include "games/donut/donut-making-manager.h"
#include "games/donut/player.h"
#include "stage/animation.h"
#include "stage/touch/input.h"

using namespace Yumvale::DonutMaking;

TEST(Donut, GetsMoreSauceAndSprinklesFromTheBottles)
{
    DonutPlayer child;
    child.WaitsForPanel("Bowls");
    FindAny<DonutMakingManager>()->EnterFirstSceneForEatting();
    child.WaitsFor("the donut", [&] { return child.IsServed(); });
    child.Waits(2);
    auto finger = [](Vec2 place) { return Camera::Main()->ToScreen(Vec3(place, 0)); };
    auto shakes = [&](const char* place)
    {
        Ref<Object> bottle = FindObject(place)->Child(0);
        // The mouth is closed first, so that an open one seen during the shaking comes from the
        // bottle.
        child.Finds<Common::Guest>("Tobble")->OpenMouth(false);
        Input::Down(0, finger(bottle->Position()));
        child.Waits(0.1f);
        bool isWanted = false;
        for (int move = 0; move < 60; ++move)
        {
            // Five moves at height 2, then five at 3, and so on: move 7 gives 7 / 5 % 2 = 1, so 3.
            // The 60 moves make six ups and downs.
            Input::Move(0, finger({0.5f, move / 5 % 2 ? 3 : 2}));
            child.Waits(0.03f);
            isWanted |= child.Finds<Common::Guest>("Tobble")->who->Get<Animation>()->IsPlaying("MouthOpen");
        }
        EXPECT_TRUE(isWanted) << place;
        Input::Up(0);
        child.Waits(2.3f);
        // Checked 2.3 seconds after letting go, when the place is still empty, and again 0.4
        // later, when one new bottle must hang there.
        EXPECT_EQ(FindObject(place)->ChildCount(), 0) << "the next bottle takes its time";
        child.Waits(0.4f);
        EXPECT_EQ(FindObject(place)->ChildCount(), 1);
    };
    shakes("SouceBtlPos");
    EXPECT_GE(child.Count("Toppings/Blob"), 2);
    for (const Ref<Object>& blob : child.All("Toppings/Blob"))
        EXPECT_TRUE(child.Finds<Collider>("Plate/Donut")->Contains(blob->Position())) << "it lies beside the donut";
    shakes("SprincleBtlPos");
    EXPECT_GE(child.Count("Sprinkles/Sprinkle"), 6);
}

TEST(Donut, ATapFeedsEachOneOnceTheHandHasShownTheWay)
{
    DonutPlayer child;
    child.WaitsForPanel("Bowls");
    FindAny<DonutMakingManager>()->EnterFirstSceneForEatting();
    child.Waits(6);
    for (int eaten = 0; eaten < 3; ++eaten)
    {
        SCOPED_TRACE(eaten);
        child.WaitsFor("a donut", [&] { return child.IsServed() && !child.Finds<Common::Guest>("Tobble")->IsBusy(); });
        // The second donut is fed by a tap on the guest, the others by a tap near the plate, so
        // both ways are covered.
        if (eaten == 1)
            child.Taps("Tobble");
        else
            child.TapsAt(Vec2(FindObject("Plate")->Position()) + Vec2(-0.8f, 1.3f));
        child.WaitsFor(
            "a bite", [&] { return child.Finds<Common::Guest>("Tobble")->IsBusy(); }, 3);
    }
}
