// A child that knows how to have a barbecue, step by step.
#pragma once

#include "child.h"
#include "games/barbecue/market.h"
#include "games/barbecue/masch-movment.h"
#include "games/barbecue/skewer.h"
#include "stage/widgets.h"
#include "toolkit/customers/guest.h"

using namespace Yumvale::BBQ;

// Its station methods follow the order of the game, from shopping to feeding, and wait for their
// own view or things before they touch them. PutsUpSticks and Turns tap Next themselves; after the
// sauce and the spice the test does so, because it first hands out what was made.
class BarbecuePlayer : public Child
{
public:
    explicit BarbecuePlayer(Options options = {}) : Child("Barbecue", std::move(options)) {}

    void Shops()
    {
        for (size_t food = 0; food < 5; ++food)
        {
            // Wish is empty until a wished picture is there and one of the rows shows the same
            // one.
            WaitsFor("a wish", [&] { return !Wish().empty(); });
            Waits(0.5f);
            TapsTwice(Wish());
            bought.push_back(Wish());
            Waits(1);
        }
    }
    void PutsUpSticks()
    {
        for (const char* place : {"Skewer1", "Skewer2", "Skewer3"})
        {
            // The same name is dragged three times, so each round waits until a stick rests in its
            // place again.
            WaitsFor("a stick", [&] { return ViewIsAt(65) && Rests("HeartStick"); });
            Drags("HeartStick", place);
        }
        GoesOn();
    }
    void FillsSkewers()
    {
        for (const std::string& place : FoodPlaces())
            Takes("FoodList", place);
    }
    void MixesSauce()
    {
        WaitsFor("the tank", [&] { return ViewIsAt(90); });
        for (size_t left = FindAll<SmatchFood>().size(); left > 0; --left)
        {
            // Each tap must bring down exactly one food. A failed ASSERT leaves only this method,
            // and the calling test runs on.
            ASSERT_EQ(FindAll<SmatchFood>().size(), left) << "one food a stroke";
            Taps(FindAny<SmatchFood>()->object.Name());
            Waits(0.8f);
        }
    }
    void LaysOnGrill()
    {
        for (const std::string number : {"1", "2", "3"})
        {
            WaitsFor("the grill", [&] { return Rests("Grill"); });
            Waits(0.1f);
            Drags("Skewer" + number, "GrillPlace" + number);
        }
        LightsGrill();
    }
    // Stands apart from LaysOnGrill for tests that bring the skewers to the grill in another way.
    void LightsGrill()
    {
        WaitsFor("the oil", [&] { return Rests("Tray"); });
        Taps("Grill");
    }
    void Turns()
    {
        for (const char* skewer : {"Skewer1", "Skewer2", "Skewer3"})
        {
            // Next is the sign that the roasting is over, and it has to be there again before each
            // skewer is turned.
            WaitsFor(
                "the end of the roasting", [&] { return Sees("Next"); }, 20);
            Taps(skewer);
            Waits(0.5f);
        }
        GoesOn();
    }
    void GrindsSpice()
    {
        for (int ingredient = 0; ingredient < 5; ++ingredient)
            Takes("IngredientList", "Mortar");
        Waits(1);
        Holds("Mortar", 2);
        Holds("Mortar", 2.5f);
    }
    void Feeds(int pieces = 12)
    {
        for (int food = 0; food < pieces; ++food)
        {
            // Four pieces to a skewer: food 5 gives 5 / 4 + 1 = 2 and 5 % 4 + 1 = 2, so
            // Skewer2/SkewFood2, which is awaited on Plate2.
            std::string piece = "Skewer" + std::to_string(food / 4 + 1) + "/SkewFood" + std::to_string(food % 4 + 1);
            WaitsFor("a plate",
                     [&] { return Sees(piece) && !Finds<Object>("Plate" + std::to_string(food / 4 + 1))->IsMoving(); });
            WaitsFor("a hungry guest", [&] { return !HungryGuest().empty(); });
            Drags(piece, HungryGuest());
            Waits(0.5f);
        }
    }

    void GoesOn()
    {
        WaitsFor(
            "a way on", [&] { return Sees("Next"); }, 20);
        // The second tap comes at once, so each way on also shows that a double tap does no harm.
        TapsTwice("Next");
    }
    // Whatever the list shows in its middle.
    void Takes(const std::string& list, const std::string& onto) { Drags(InReach(list), onto); }
    void Takes(const std::string& list, Vec2 to) { DragsTo(InReach(list), to); }
    // Gives the path of the first entry whose centre lies inside the visible part of the list, or
    // the list's own name if there is none. It waits for Entry1 to be seen, so a list that was
    // rolled away has to be rolled back first.
    std::string InReach(const std::string& list)
    {
        std::string entries = list + "/View/Entries";
        WaitsFor(
            list, [&] { return Sees(entries + "/Entry1/Thing") && !Finds<Object>(list)->IsMoving(); }, 20);
        Waits(0.2f);
        Area view = Finds<Widget>(list + "/View")->WorldRect();
        for (const Ref<Object>& entry : Finds<Object>(entries)->Children())
            if (view.Contains(Vec2(entry->Get<Widget>()->WorldCentre())))
                return entries + "/" + entry->Name();
        return list;
    }
    std::vector<std::string> FoodPlaces() const
    {
        std::vector<std::string> places;
        for (int skewer = 1; skewer <= 3; ++skewer)
            for (int food = 1; food <= 4; ++food)
                places.push_back("Skewer" + std::to_string(skewer) + "/SkewFood" + std::to_string(food));
        return places;
    }
    // Finds the item by comparing pictures, row by row. An empty answer means that there is no
    // wish yet or that no row matches it.
    std::string Wish() const // the item that the customer thinks of
    {
        Ref<Picture> wished = Finds<Picture>("Wished");
        for (int row = 1; wished && row <= 6; ++row)
        {
            std::string item = "Row" + std::to_string(row) + "/Item1";
            if (Finds<Picture>(item)->sprite == wished->sprite)
                return item;
        }
        return "";
    }
    // A guest counts as hungry while its collider is on. The lowest such seat wins, and an empty
    // answer means that nobody is ready.
    std::string HungryGuest() const
    {
        for (int seat = 1; seat <= 4; ++seat)
            if (auto guest = Finds<Object>("Seat" + std::to_string(seat))->GetInChildren<Common::Guest>();
                guest->Get<Collider>()->IsOn())
                return "Seat" + std::to_string(seat) + "/" + guest->object.Name();
        return "";
    }
    // An exact comparison: it holds only when the camera has arrived, not while it is still
    // gliding past nearby.
    bool ViewIsAt(float x) const { return Camera::Main()->object.Position().x == x; }

    std::vector<std::string> bought;
};
