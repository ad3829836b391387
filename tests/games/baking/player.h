// A child that knows how to bake: it drags things out of the panels, and taps what the hand points at.
#pragma once

#include "child.h"
#include "games/baking/baking-machine.h"
#include "games/baking/baking-step.h"
#include "games/baking/baking-taps.h"

class BakingPlayer : public Child
{
public:
    explicit BakingPlayer(const std::string& scene, Options options = {}) : Child(scene, std::move(options)) {}

    bool goesBack = false; // after each choice, to choose again

    static std::string Thing(const std::string& panel, int choice)
    {
        return panel + "/Entries/Entry" + std::to_string(choice);
    }
    void WaitsForPanel(const std::string& panel)
    {
        WaitsFor(
            "the " + panel, [&] { return Sees(panel) && !FindObject(panel)->IsMoving(); }, 20);
    }
    void Chooses(const std::string& panel, int choice = 1, const std::string& onto = "CupCake")
    {
        WaitsForPanel(panel);
        Drags(Thing(panel, choice), onto);
    }
    void GoesOn()
    {
        WaitsFor("the button that leads on", [&] { return Sees("Next"); });
        if (goesBack && Sees("Previous"))
        {
            Taps("Previous");
            Waits(1);
            Taps("Next");
            Waits(1);
        }
        Taps("Next");
    }
    void TapsWhenDue(const std::string& thing)
    {
        WaitsFor(
            "the " + thing, [&] { return Finds<Yumvale::Baking::AwaitedTap>(thing)->IsAwaited(); }, 20);
        Taps(thing);
    }

    // From the first bowl to the baked cake.
    void Bakes(int choice = 1)
    {
        for (const char* panel : {"Bowls", "Flours", "Eggs", "Sugars", "Milks", "Butters", "Flavours", "Mixers"})
        {
            Chooses(panel, choice);
            GoesOn();
        }
        Chooses("Cups", choice);
        TapsWhenDue("BowlMain");
        Chooses("Ovens", choice);
        TapsWhenDue("MouldCupMain");
        TapsWhenDue("OvenMain");
        TapsWhenDue("OvenMain");
    }
};
