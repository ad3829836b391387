// A child that makes popcorn, from the first wish on.
#pragma once

#include "child.h"
#include "games/popcorn/corn-regrow.h"
#include "games/popcorn/food-spawner.h"
#include "games/popcorn/kernal-puring.h"
#include "games/popcorn/pop-corn-tub.h"
#include "stage/drawing.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toolkit/lists/pages.h"

using namespace Yumvale::Popcorn;

class PopcornPlayer : public Child
{
public:
    explicit PopcornPlayer(Options options = {}) : Child("PopCorn", std::move(options)) {}

    bool IsCovered() const { return FindObject("Transition")->Child("Hole")->IsMoving(); }
    void WaitsForStation(const std::string& thing)
    {
        WaitsFor(
            thing, [&] { return Sees(thing) && !IsCovered(); }, 30);
    }
    void WaitsForPage(const std::string& name)
    {
        WaitsFor(
            "the " + name,
            [&]
            {
                auto panel = Finds<Common::Pages>("Panel");
                return panel->IsStanding() && panel->List()->Name() == name;
            },
            30);
    }
    void GoesOn()
    {
        WaitsFor("Next", [&] { return Sees("Next"); });
        Taps("Next");
    }

    void GrowsCorn()
    {
        WaitsForStation("RainCloud");
        DragsTo("RainCloud", {-2.5f, 2.5f});
        for (int i = 8; i >= 1; --i)
        {
            std::string plant = "Plant" + std::to_string(i);
            WaitsFor("a ripe plant", [&] { return Finds<CornRegrow>(plant)->IsRipe(); });
            Drags(plant, "Basket");
        }
    }
    void TapsKernels()
    {
        WaitsForStation("Cob");
        for (int i : {1, 5, 11, 14, 18, 24})
            Taps("Kernel" + std::to_string(i));
    }
    void ButtersKernels()
    {
        WaitsForPage("Butters");
        EXPECT_EQ(FindAll<CornInMachine>().size(), 40u);
        for (const Ref<CornInMachine>& kernel : FindAll<CornInMachine>())
            EXPECT_LT(kernel->object.Position().y, 2) << "lies in the machine";
        DragsTo("Butters/View/Entries/Entry1", {0, -1});
        GoesOn();
    }
    void PopsCorn()
    {
        WaitsForStation("KernelBed");
        for (int i = 1; i <= 30; ++i)
            Taps("KernelBed/Kernel" + std::to_string(i));
    }
    void FlavoursPopcorn()
    {
        WaitsForPage("Flavours");
        DragsTo("Flavours/View/Entries/Entry1", {0, 0});
        GoesOn();
    }
    void FillsTub()
    {
        WaitsFor(
            "the scoop", [&] { return Sees("Scoop") && !FindObject("Scoop")->IsMoving(); }, 20);
        for (int spoon = 1; spoon <= 3; ++spoon)
        {
            DragsTo("Scoop", {2.5f, -1});
            EXPECT_TRUE(Finds<SpoonDraggable>("Scoop")->IsFull());
            Drags("Scoop", "Tub");
            WaitsFor("an empty scoop", [&] { return !Finds<SpoonDraggable>("Scoop")->IsPouring(); });
        }
    }
    void DecoratesTub()
    {
        WaitsForPage("Stickers");
        for (int i : {1, 2})
            DragsTo("Stickers/View/Entries/Entry" + std::to_string(i), Vec2(FindObject("Tub")->Position()) + Vec2(i - 1.5f, 0));
        GoesOn();
    }
    void SellsPopcorn()
    {
        for (std::string size : {"Big", "Small"})
        {
            WaitsFor(
                "a coin", [&] { return Sees("Stand/Wishes/WishSmall") && Sees(size + "Coin"); }, 20);
            Drags(size + "Coin", "TubMachine");
            WaitsFor("the tub", [&] { return Sees(size + "Tub") && !FindObject(size + "Tub")->IsMoving(); });
            DragsTo(size + "Tub", size == "Big" ? Vec2(1.5f, -2) : Vec2(4.9f, -2));
        }
    }
    // With a finger on each of them.
    void FeedsFriends()
    {
        WaitsForStation("Finale");
        for (int finger : {1, 2})
            Input::Down(finger, Camera::Main()->ToScreen({finger == 1 ? -2.9f : 2.9f, -2, 0}));
        WaitsFor(
            "two who have had enough",
            [&]
            {
                auto feeders = FindAll<CharacterFeeder>();
                return std::all_of(feeders.begin(), feeders.end(), [](const auto& one) { return one->IsFull(); });
            },
            90);
        for (int finger : {1, 2})
            Input::Up(finger);
    }
    void WaitsForNextCustomers()
    {
        WaitsFor(
            "the next customers", [&] { return Sees("Arrival"); }, 30);
    }
};
