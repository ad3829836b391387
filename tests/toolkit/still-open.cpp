/*
 * Checks when things that still wait for the player draw attention: open places glitter after a
 * rest, and a thing without places wobbles itself. Steps::Fill puts such a StillOpen on its object
 * for as long as its routine runs.
 */
#include "toolkit/rounds/still-open.h"
#include "toolkit/rounds/steps.h"
#include "toolkit/toolkit-scene.h"

TEST_F(ToolkitScene, WhatIsStillOpenShowsItselfOnceTheHandsHaveRested)
{
    std::vector<Vec2> free{{-2, 0}, {0, 0}, {2, 0}};
    // Reads the list by reference, so the changes to it below show in the next glitter.
    CreateObject("Tray").Add<Common::StillOpen>().places = [&] { return free; };
    auto glitters = [&] { return child.All("Glitter").size(); };
    child.Waits(1.5f);
    EXPECT_EQ(glitters(), 0);
    child.Waits(1);
    EXPECT_EQ(glitters(), 3);
    child.TapsAt({0, -4});
    child.Waits(1.5f);
    EXPECT_EQ(glitters(), 0) << "a touch ends it";
    free.pop_back();
    child.Waits(1);
    EXPECT_EQ(glitters(), 2);
    free.clear();
    child.Waits(6);
    EXPECT_EQ(glitters(), 0);
}

TEST_F(ToolkitScene, AnOpenThingWobblesUntilItIsSwitchedOff)
{
    Object& bowl = CreateObject("Bowl");
    bowl.Add<Common::StillOpen>();
    child.WaitsFor(
        "a wobble", [&] { return bowl.IsMoving(); }, 3);
    child.Waits(2);
    bowl.Get<Common::StillOpen>()->SwitchOff();
    child.Waits(5);
    EXPECT_FALSE(bowl.IsMoving());
}

class Baker : public Common::Steps
{
public:
    Routine FillBowl()
    {
        // Stays false, so the filling can't end by itself and only Stop() is left to take
        // StillOpen away.
        bool isFull = false;
        co_await Fill(object, [&] { return isFull; });
    }
    LOCAL_SCENE(Baker)
};

TEST_F(ToolkitScene, NothingStaysOpenWhenTheGameNoLongerWaitsForIt)
{
    Baker& baker = CreateObject("Bowl").Add<Baker>();
    Routine filling = baker.FillBowl();
    child.Waits(0.1f);
    EXPECT_TRUE(baker.Get<Common::StillOpen>());
    filling.Stop();
    child.Waits(0.1f);
    EXPECT_FALSE(baker.Get<Common::StillOpen>());
}
