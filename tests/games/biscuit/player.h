// A child that bakes cream biscuits from the customer's wish to the last drop of milk.
#pragma once

#include "games/biscuit/cream-biscuit-dough.h"
#include "games/biscuit/flip-cream-biscuit.h"
#include "hand.h"
#include "pages-player.h"
#include "stage/animation.h"
#include "stage/widgets.h"
#include "toolkit/customers/guest.h"
#include "toolkit/fingers/delivery.h"

using namespace Yumvale::CreamBiscuits;

// The station methods follow the game in order, and MakesBiscuits runs them up to the flipping.
// Decorates, FeedsGuests and GivesMilk come after it. Each method leaves the game where the next
// one begins.
class BiscuitPlayer : public PagesPlayer
{
public:
    explicit BiscuitPlayer(Options options = {}) : PagesPlayer("CreamBiscuit", std::move(options)) {}

    // The stations.
    void ShapesDough()
    {
        for (int i : {1, 2, 3})
            Takes("DoughColors", i, "Slot" + std::to_string(i));
        GoesOn();
    }
    void StampsDough()
    {
        WaitsForPage("Designs");
        for (int i : {1, 2, 3})
        {
            Taps("Designs/View/Entries/Entry" + std::to_string(i));
            Stamps("Slot" + std::to_string(i));
        }
        GoesOn();
    }
    // The stamp has to rest before it is dragged, and the wait afterwards lets the pressing end
    // before another dough gets it.
    void Stamps(const std::string& slot)
    {
        WaitsFor("the stamp", [&] { return Rests("Stamp"); });
        Drags("Stamp", slot);
        Waits(1.5f);
    }
    void Bakes(bool tapsOven = false)
    {
        Takes("Ovens", 2, "Oven");
        GoesOn();
        // The tray may be seen before it can be delivered, so the wait asks for both.
        WaitsFor("the tray", [&] { return Sees("Tray") && FindObject("Tray")->Get<Common::Delivery>(); });
        tapsOven ? TapsWhereHandEnds(*this) : Drags("Tray", "Oven");
        WaitsFor("fire", [&] { return Sees("FireBubble"); });
        // The bursting has no fixed number: it goes on until the oven plays its change from red to
        // green, and only then is the oven tapped.
        while (!Finds<Animation>("OvenLook")->IsPlaying("Microwave_Start_Red_To_Green"))
            BurstsBall();
        Taps("Oven");
    }

    void MakesCream()
    {
        for (const char* page : {"Creams", "Butters", "Sugars"})
        {
            Takes(page, 1, "Bowl");
            GoesOn();
        }
        Takes("Mixers", 1, "Bowl");
        WaitsFor(
            "the packet", [&] { return Rests("Packet"); }, 20);
        Waits(0.2f);
        Waits(1.5f); // the bowl answers when both stand for a moment
        Taps("Bowl");
    }
    void FillsBiscuits()
    {
        WaitsForPage("Bags");
        int bag = 1;
        for (const Ref<FlipCreamBiscuit>& biscuit : Biscuits())
        {
            Taps("Bags/View/Entries/Entry" + std::to_string(bag++));
            Vec2 middle = biscuit->object.Position();
            // Paints from top to bottom in strokes 0.45 apart, from 1.7 down to -1.45. That makes
            // eight at most, and fewer if the biscuit is creamed sooner.
            for (float y = 1.7f; y > -1.8f && !biscuit->IsCreamed(); y -= 0.45f)
                Swipes(middle + Vec2(-1.7f, y), middle + Vec2(1.7f, y), 0.4f);
            EXPECT_TRUE(biscuit->IsCreamed());
        }
        GoesOn();
    }
    void FlipsBiscuits()
    {
        WaitsFor(
            "the coasters", [&] { return Sees("Coaster1") && !IsCovered(); }, 20);
        // Flips them out of order, the second one first, so the game cannot count on a row from
        // left to right.
        for (int i : {2, 1, 3})
            TapsAt(Vec2(Biscuits().at(size_t(i - 1))->object.Position()) + Vec2(0, 3.5f));
    }
    void MakesBiscuits()
    {
        ShapesDough();
        StampsDough();
        Bakes();
        MakesCream();
        FillsBiscuits();
        FlipsBiscuits();
    }
    void Decorates()
    {
        for (int i : {1, 2, 3})
            Takes("Toppings", i, "Biscuit" + std::to_string(i));
        GoesOn();
    }

    // The feast.
    std::vector<Ref<Common::Guest>> Guests() const
    {
        std::vector<Ref<Common::Guest>> guests = FindAll<Common::Guest>();
        return guests;
    }
    void FeedsGuests()
    {
        WaitsFor(
            "the guests", [&] { return Sees("Plate1") && !IsCovered(); }, 20);
        // Two bites for each of three guests: bite / 2 gives 0, 0, 1, 1, 2, 2. Biscuit and guest
        // are looked up anew each time, since eating may change what is there.
        for (int bite = 0; bite < 6; ++bite)
            GivesWhenReady(Biscuits().at(0)->object, Guests().at(size_t(bite / 2)));
    }
    void GivesMilk()
    {
        WaitsFor(
            "the milk", [&] { return Sees("MilkGlass"); }, 20);
        for (const Ref<Common::Guest>& guest : Guests())
            GivesWhenReady(*FindObject("MilkGlass"), guest);
    }
    // Drags only when the guest is free and the thing itself can be taken. The second of waiting
    // lets the guest become busy before the next look at it.
    void GivesWhenReady(Object& thing, Ref<Common::Guest> guest)
    {
        WaitsFor(
            "an empty mouth", [&] { return !guest->IsBusy() && Answers(thing); }, 20);
        Drags(thing.Name(), guest->object.Name());
        Waits(1);
    }
    void WaitsForNextCustomer()
    {
        WaitsFor(
            "the next customer", [&] { return Sees("Cabin"); }, 30);
    }

    // The thing has to stand still and be among those that answer. It is compared by address, so
    // another one of the same name does not count.
    bool Answers(const Object& thing) const
    {
        std::vector<Ref<Object>> answering = WhatAnswers();
        return !thing.IsMoving() && std::any_of(answering.begin(), answering.end(),
                                                [&](const Ref<Object>& one) { return one.Get() == &thing; });
    }
    // The screen counts as covered while the hole of the transition is moving.
    bool IsCovered() const { return FindObject("Transition")->Child("Hole")->IsMoving(); }
    std::vector<Ref<FlipCreamBiscuit>> Biscuits() const { return FindAll<FlipCreamBiscuit>(); }
};
