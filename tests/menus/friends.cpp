// Whoever stands in a menu answers a tap.
#include "child.h"
#include "stage/animation.h"
#include "stage/scene.h"

#include <gtest/gtest.h>

namespace
{
// Asks for the state by name, so another animation of the same figure doesn't count.
bool Plays(const Child& child, const std::string& figure, const std::string& state)
{
    return child.Finds<Animation>(figure)->IsPlaying(state);
}
} // namespace

TEST(Friends, AnswerAroundTheCake)
{
    for (float aspect : {4 / 3.f, 16 / 9.f})
    {
        Child child("1_Mainmenu", {.aspect = aspect});
        child.Waits(0.5f);
        // The welcome window is closed first, as it would stand between the taps and the figures.
        if (child.Sees("Welcome"))
            child.PressesBack();
        for (const char* name : {"Kip", "Nolla", "Oru", "Taz", "Tobble", "Zib"})
        {
            child.Taps(name);
            EXPECT_TRUE(Plays(child, name, "Tap")) << name;
        }
        // Lets the tap animations of the loop above run out; otherwise Oru and Taz might still be
        // playing "Tap" and the check below would blame the wrong touch.
        child.Waits(3);
        for (auto [inFront, behind] : {std::pair("Donut", "Oru"), std::pair("Drink", "Taz")})
        {
            child.Taps(inFront);
            EXPECT_TRUE(child.Finds<Object>(inFront)->IsMoving());
            EXPECT_FALSE(Plays(child, behind, "Tap"));
        }
        child.Taps("Cake");
        EXPECT_TRUE(Plays(child, "Cake", "Tap1"));
    }
}

TEST(Friends, AnswerInTheVillageWhereNoHouseIsMeant)
{
    Child child("2_Submenu");
    child.Waits(0.5f);
    child.TapsAt(child.Finds<Object>("Oru")->Position() + Vec3(0, 1, 0)); // in front of a street that can be pulled
    EXPECT_TRUE(Plays(child, "Oru", "Tap"));
    child.Taps("Cat");
    EXPECT_TRUE(Plays(child, "Cat", "Wake"));
    child.Waits(2);
    // None of the taps may have been taken for one on a house, which would have opened its game.
    EXPECT_EQ(ActiveScene(), "2_Submenu");
}
