// A child that makes popcorn, from the first wish on.
#pragma once

#include "games/popcorn/character-corn-collect-scene.h"
#include "games/popcorn/corn-pop.h"
#include "games/popcorn/corn-regrow.h"
#include "games/popcorn/food-spawner.h"
#include "games/popcorn/kernal-puring.h"
#include "games/popcorn/pop-corn-tub.h"
#include "pages-player.h"
#include "stage/drawing.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"

using namespace Yumvale::Popcorn;

// Each station has its own method, which waits for the station and then does the least that leads
// on. MakesPopcorn, ReachesFeast and PlaysRound chain them, so a test can stop at any point.
// isClumsy changes how things are carried, popped and held, not the order.
class PopcornPlayer : public PagesPlayer
{
public:
    explicit PopcornPlayer(Options options = {}) : PagesPlayer("PopCorn", std::move(options)) {}

    bool isClumsy = false; // lets go in the air first, and taps where it should hold

    // Needs a Transition with a Hole in the scene; while the hole moves, the station behind it
    // doesn't count as reached.
    bool IsCovered() const { return FindObject("Transition")->Child("Hole")->IsMoving(); }
    void WaitsForStation(const std::string& thing)
    {
        WaitsFor(
            thing, [&] { return Sees(thing) && !IsCovered(); }, 30);
    }
    void Brings(const std::string& thing, Vec2 place)
    {
        if (isClumsy)
        {
            // Lets go 4.3 above the middle of the view and gives the thing time to come back
            // before it is carried properly.
            DragsTo(thing, Vec2(Camera::Main()->object.Position()) + Vec2(0, 4.3f));
            Waits(1.2f);
        }
        DragsTo(thing, place);
    }
    // The middle of the collider, which may differ from the object's own position.
    Vec2 MiddleOf(const std::string& thing) const { return Finds<Collider>(thing)->Bounds().Centre(); }

    void GrowsCorn()
    {
        WaitsForStation("Farming");
        WatersPlants();
        for (int i = 8; i >= 1; --i)
        {
            std::string plant = "Plant" + std::to_string(i);
            WaitsFor("a ripe plant", [&] { return Finds<CornRegrow>(plant)->IsRipe(); });
            Brings(plant, MiddleOf("Basket"));
        }
    }
    void WatersPlants() // with the cloud or the bucket, whose turn it is
    {
        WaitsFor("all plants", [&] { return Rests("Plant8"); });
        // The cloud needs a single drag; the bucket is carried over both rows below.
        if (Sees("RainCloud"))
            return DragsTo("RainCloud", {-2.5f, 2.5f});
        for (float height : {2.2f, -1.2f}) // over each row
        {
            Input::Down(0, Camera::Main()->ToScreen({4.6f, 2.2f, 0}));
            // 28 small moves from x = 6.2 to -1.9, about 1.4 seconds a row. A jump to the far end
            // would pass over the plants in between.
            for (float x = 6.2f; x > -2; x -= 0.3f)
            {
                Waits(0.05f);
                Input::Move(0, Camera::Main()->ToScreen({x, height, 0}));
            }
            Input::Up(0);
            Waits(0.5f);
        }
    }
    void TapsKernels()
    {
        WaitsForStation("Cob");
        // Six taps are enough for the whole cob: WaitsForKernels counts 40 after them.
        for (int i : {1, 5, 11, 14, 18, 24})
            Taps("Kernel" + std::to_string(i));
    }
    void WaitsForKernels() // in the machine
    {
        WaitsFor("all kernels", [&] { return FindAll<CornInMachine>().size() == 40; });
        // Lets the last ones fall, since the height is checked next.
        Waits(1);
        for (const Ref<CornInMachine>& kernel : FindAll<CornInMachine>())
            EXPECT_LT(kernel->object.Position().y, 2) << "lies in the machine";
    }
    void ButtersKernels()
    {
        WaitsForPage("Butters");
        Brings("Butters/View/Entries/Entry1", {0, -1});
        GoesOn();
    }
    void PopsCorn()
    {
        WaitsForStation("PopBar");
        if (isClumsy)
            for (float y = -2; y < 2 && Sees("PopBar"); y += 0.2f)
                Swipes({-3, y}, {3, y + 0.1f}, 0.5f);
        else
            for (const Ref<CornPop>& kernel : FindAll<CornPop>())
                if (kernel && !kernel->IsPopped())
                    TapsAt(Vec2(kernel->object.Position()));
    }
    void FlavoursPopcorn()
    {
        WaitsForPage("Flavours");
        Brings("Flavours/View/Entries/Entry1", {0, 0});
        GoesOn();
    }
    void MakesPopcorn()
    {
        GrowsCorn();
        TapsKernels();
        ButtersKernels();
        PopsCorn();
        FlavoursPopcorn();
    }
    void FillsTub()
    {
        WaitsFor(
            "the scoop", [&] { return Rests("Scoop"); }, 20);
        for (int spoon = 1; spoon <= 3; ++spoon)
        {
            Brings("Scoop", {2.5f, -1});
            EXPECT_TRUE(Finds<SpoonDraggable>("Scoop")->IsFull());
            // The clumsy child lets go 3 above the tub, and the scoop must pour from there as
            // well.
            Brings("Scoop", MiddleOf("Tub") + Vec2(0, isClumsy ? 3 : 0)); // or a little above it
            WaitsFor("an empty scoop", [&] { return !Finds<SpoonDraggable>("Scoop")->IsPouring(); });
        }
    }
    void DecoratesTub()
    {
        WaitsForPage("Stickers");
        Brings("Stickers/View/Entries/Entry1", MiddleOf("Tub"));
        Brings("Stickers/View/Entries/Entry2", MiddleOf("Tub") + Vec2(1, 0.5f));
        GoesOn();
    }
    void SellsPopcorn()
    {
        for (std::string size : {"Big", "Small"})
        {
            WaitsFor(
                "a coin", [&] { return Sees("Stand/Wishes/WishSmall") && Sees(size + "Coin"); }, 20);
            Brings(size + "Coin", MiddleOf("TubMachine"));
            // The tub can be seen before it may be carried; a drag begun too early would not take
            // it along.
            WaitsFor("the tub", [&] { return Sees(size + "Tub") && Finds<TubDragable>(size + "Tub")->canBeCarried; });
            Brings(size + "Tub", size == "Big" ? Vec2(1.2f, -2) : Vec2(4.9f, -2));
        }
    }
    // With a finger on each of them.
    void FeedsFriends()
    {
        int frame = 0;
        WaitsFor(
            "two who have had enough",
            [&]
            {
                for (int finger : {1, 2})
                    if (isClumsy && ++frame % 40 < 30)
                        Input::Up(finger);
                    else
                        Input::Down(finger, Camera::Main()->ToScreen({finger == 1 ? -2.9f : 2.9f, -2, 0}));
                auto feeders = FindAll<CharacterFeeder>();
                // True also when there are no feeders at all, so the feast must have been reached
                // before this is called.
                return std::all_of(feeders.begin(), feeders.end(), [](const auto& one) { return one->IsFull(); });
            },
            120);
        // Otherwise the fingers would stay down for whatever follows.
        for (int finger : {1, 2})
            Input::Up(finger);
    }
    void WaitsForNextCustomers()
    {
        WaitsFor(
            "the next customers", [&] { return Sees("Arrival"); }, 30);
    }

    void ReachesFeast()
    {
        MakesPopcorn();
        FillsTub();
        DecoratesTub();
        SellsPopcorn();
        WaitsForStation("Finale");
    }
    void PlaysRound()
    {
        ReachesFeast();
        FeedsFriends();
        WaitsForNextCustomers();
    }
};
