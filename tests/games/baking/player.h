// A child that knows how to bake: it drags things out of the panels, and taps what the hand points at.
#pragma once

#include "games/baking/baking-taps.h"
#include "panel-player.h"

class BakingPlayer : public PanelPlayer
{
public:
    using PanelPlayer::PanelPlayer;

    void TapsWhenDue(const std::string& thing, const std::string& tapped = "")
    {
        WaitsFor(
            "the " + thing, [&] { return Finds<Yumvale::Baking::AwaitedTap>(thing)->IsAwaited(); }, 20);
        Taps(tapped.empty() ? thing : tapped);
    }

    // From the first bowl to the baked cake. Some tap a thing, others the place where it goes.
    void Bakes(int choice = 1, bool tapsPlaces = false)
    {
        for (const char* panel : {"Bowls", "Flours", "Eggs", "Sugars", "Milks", "Butters", "Flavours", "Mixers"})
        {
            Chooses(panel, choice);
            GoesOn();
        }
        Chooses("Cups", choice);
        TapsWhenDue("BowlMain", tapsPlaces ? "MouldCupMain" : "");
        Chooses("Ovens", choice);
        TapsWhenDue("MouldCupMain", tapsPlaces ? "OvenMain" : "");
        TapsWhenDue("OvenMain");
        TapsWhenDue("OvenMain", tapsPlaces ? "Stand" : "");
    }
};
