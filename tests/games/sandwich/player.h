// A child that knows how to make a sandwich, step by step.
#pragma once

#include "child.h"
#include "games/sandwich/sandwich-bread.h"
#include "games/sandwich/sandwich-character.h"
#include "games/sandwich/sandwich-knif.h"
#include "games/sandwich/sandwich-plate.h"
#include "stage/drawing.h"
#include "toolkit/fingers/delivery.h"

using namespace Yumvale::Sandwich;

// Makes a sandwich with a simulated finger, from choosing the bread to the last bite. The steps
// build on each other: ChoosesBread, CutsBread and OpensFridge lead to the foods, FetchesFood
// remembers each food it takes, and Chops is then given those names. FeedsCustomer comes last,
// when the sandwich is whole. FetchesAllFoods does everything up to the chopping.
class SandwichPlayer : public Child
{
public:
    explicit SandwichPlayer(Options options = {}, const std::string& scene = "SandwichMaking")
        : Child(scene, std::move(options))
    {
    }

    SandwichCharacter& Customer() const { return *FindAny<SandwichCharacter>(); }
    const std::string& CustomerName() const { return Customer().object.Name(); }

    void WaitsToTouch(const std::string& thing, float atMost = 15)
    {
        auto answers = [&]
        {
            auto object = Finds<Object>(thing);
            auto collider = object->Get<Collider>();
            // A thing without a collider counts as ready, and one with a collider must have it
            // switched on. Whether it moves is not asked.
            return !collider || collider->IsActive();
        };
        WaitsFor("a way to touch " + thing, answers, atMost);
    }

    void WaitsForKnife()
    {
        WaitsFor(
            "the knife", [&] { return Finds<SandwichKnif>("Knife")->canBeCarried; }, 15);
    }
    void GoesOn()
    {
        WaitsFor("Next", [&] { return Sees("Next"); });
        TapsTwice("Next");
    }

    void ChoosesBread(const std::string& bread)
    {
        // Touches are held back while StopTouch is set, so a tap before that would be lost.
        WaitsFor(
            "the breads", [&] { return !Finds<SandwichBread>(bread)->StopTouch; }, 15);
        TapsTwice(bread);
        GoesOn();
        WaitsForKnife();
    }
    void CutsBread(const std::string& bread)
    {
        Drags("Knife", bread);
        Waits(1);
        TapsTwice(bread);
        Waits(1.5f);
        TapsTwice(bread);
        GoesOn();
    }
    void OpensFridge()
    {
        WaitsFor("the fridge", [&] { return Sees("Fridge"); });
        Waits(1.5f); // the wipe
        TapsTwice("Fridge");
        WaitsFor("a wish", [&] { return Sees("Thought"); });
    }
    void FetchesFood()
    {
        // The name has to be noted before the tap, since the wish changes once the food is taken.
        // The order of the list is the order of fetching.
        fetched.push_back(Food(true));
        Taps(fetched.back());
        Waits(1.2f);
    }
    std::string Wish() const { return Finds<Picture>("Wished")->sprite.Name(); }
    // A food in the fridge that the customer thinks of, or doesn't.
    std::string Food(bool isWished) const
    {
        // Gives the first place whose picture equals the wish, or with false the first whose
        // picture differs. If there is none, the name returned fits no object, so that the search
        // for it fails with words that tell why.
        for (const Ref<Object>& place : FindObject("Items")->Children())
            if ((place->Get<Picture>()->sprite.Name() == Wish()) == isWished)
                return place->Name();
        return "a food that is not there";
    }
    void FetchesAllFoods() // and whatever comes before that
    {
        ChoosesBread("Bread2");
        CutsBread("Bread2");
        OpensFridge();
        for (int food = 0; food < 5; ++food)
            FetchesFood();
    }
    void Chops(const std::string& food)
    {
        WaitsForKnife();
        Drags("Knife", food);
        Waits(1);
        for (int cut = 0; cut < 3; ++cut)
        {
            WaitsToTouch(food);
            Taps(food);
        }
        // The board can be dragged only once it has its Delivery, which comes after the cuts.
        WaitsFor("a free board", [&] { return bool(Finds<Common::Delivery>("Board")); });
        Drags("Board", "Bowl");
    }
    void FeedsCustomer()
    {
        for (int bite = 0; bite < 3; ++bite)
        {
            WaitsToTouch("Handle");
            // A bite offered while the customer is still busy would not count, so each waits for
            // the one before.
            WaitsFor("an empty mouth", [&] { return !Customer().IsBusy(); });
            Drags("Handle", CustomerName());
        }
    }

    std::vector<std::string> fetched; // the three to chop first
};
