/*
 * Plays up to the feast, then holds a finger on one of the two friends only and follows both bars.
 */
#include "games/popcorn/player.h"
#include "toolkit/hints/patient-hand.h"

#include <gtest/gtest.h>

TEST(Feast, FeedsOnlyWhoOpensTheMouth)
{
    PopcornPlayer child;
    child.ReachesFeast();
    auto partOf = [&](const std::string& bar) { return child.Finds<Picture>(bar + "/Fill")->fill; };
    // Nobody touches the screen, so both mouths stay shut.
    child.Waits(12);
    EXPECT_EQ(partOf("LeftBar"), 0) << "all that was thrown has bounced off";

    Ref<CharacterFeeder> held = child.Finds<CharacterFeeder>("Feeder2");
    for (bool isHeld : {true, false, true})
    {
        // Finger 2 presses on the right-hand friend. The last of the three turns leaves it down
        // for the rest of the test.
        isHeld ? Input::Down(2, Camera::Main()->ToScreen({2.9f, -2, 0})) : Input::Up(2);
        child.WaitsFor(
            isHeld ? "an open mouth" : "a closed one", [&] { return held->IsMouthOpen() == isHeld; }, 0.6f);
        child.Waits(0.6f); // longer than a tap
    }
    Ref<Picture> hand = FindAny<Common::PatientHand>()->Get<Picture>();
    child.WaitsFor(
        "the hand", [&] { return hand->IsOn(); }, 20);
    for (int moment = 0; moment < 5; ++moment)
    {
        // The held friend is at x = 2.9, so the hint has to stay left of that.
        EXPECT_LT(hand->object.Position().x, 2) << "it leaves the finger alone";
        child.Waits(1);
    }
    child.WaitsFor(
        "one who has had enough", [&] { return child.Finds<CharacterFeeder>("Feeder2")->IsFull(); }, 90);
    child.Waits(6);
    EXPECT_EQ(partOf("RightBar"), 1);
    EXPECT_EQ(partOf("LeftBar"), 0);
    EXPECT_TRUE(child.Sees("Finale")) << "the other one is still hungry";
}
