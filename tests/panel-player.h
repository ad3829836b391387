// A child that drags things out of the panels of a BakingMachine.
#pragma once

#include "child.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

class PanelPlayer : public Child
{
public:
    using Child::Child;

    bool goesBack = false; // after each choice, to choose again

    static std::string Thing(const std::string& panel, int choice)
    {
        return panel + "/Entries/Entry" + std::to_string(choice);
    }
    void WaitsForPanel(const std::string& panel)
    {
        WaitsFor(
            "the " + panel, [&] { return Rests(panel); }, 20);
    }
    void Chooses(const std::string& panel, int choice = 1, const std::string& onto = "CupCake")
    {
        WaitsForPanel(panel);
        Drags(Thing(panel, choice), onto);
    }
    void TurnsPage(const std::string& panel)
    {
        WaitsForPanel(panel);
        Waits(1.5f); // it has shown its second page by itself
        Taps(panel + "/Right");
        Waits(0.5f);
        auto middle = [&](const std::string& part) { return Finds<Widget>(panel + "/Pages" + part)->WorldCentre().x; };
        EXPECT_NEAR(middle("/Entries/Entry2"), middle(""), 0.02f) << "half a page";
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
};
