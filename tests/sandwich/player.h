// A child that knows how to make a sandwich, step by step.
#pragma once

#include "child.h"
#include "sandwich/sandwich-character.h"
#include "sandwich/sandwich-chopboard.h"
#include "sandwich/sandwich-plate.h"
#include "sandwich/sandwich-thought.h"

using namespace Yumvale::Sandwich;

// The steps build on one another in the order they stand here: bread, cuts, fridge, foods,
// chopping, serving, feeding. Each is plain touching, paced by waiting until the next thing
// answers.
class SandwichPlayer : public Child
{
public:
    explicit SandwichPlayer(Options options = {}) : Child("SandwichMaking", std::move(options)) {}

    SandwichCharacter& Customer() const { return *FindAny<SandwichCharacter>(); }
    const std::string& CustomerName() const { return Customer().object.Name(); }

    // Takes the bare name of an object, not a path, because Answers compares whole names.
    void WaitsToTouch(const std::string& thing, float atMost = 10)
    {
        WaitsFor("a way to touch " + thing, [&] { return Answers(thing); }, atMost);
    }

    void ChoosesBread(const std::string& bread = "Bread2")
    {
        WaitsToTouch(bread, 12);
        Taps(bread);
        Taps("Next");
        WaitsToTouch("Knife", 15);
    }
    void CutsBread(const std::string& bread = "Bread2")
    {
        // No wait is needed here because ChoosesBread ends only when the knife answers. Called on
        // its own, this step would need that wait first.
        Drags("Knife", bread);
        Waits(1);
        Taps(bread);
        Waits(1.5f);
        Taps(bread);
        WaitsToTouch("Next");
        Taps("Next");
    }
    void OpensFridge()
    {
        WaitsToTouch("Fridge");
        Waits(2);
        Taps("Fridge");
        WaitsFor("a wish", [&] { return Sees("Thought"); });
    }
    // The fridge's place of the food that the customer thinks of.
    std::string Wished() const { return PlaceOf(true); }
    std::string NotWished() const { return PlaceOf(false); }
    // The wish is read anew on every turn and noted before the tap, so `wished` holds the five
    // places in the order they were fetched. A second call would append to it.
    void FetchesFoods()
    {
        for (int i = 0; i < 5; ++i)
        {
            wished.push_back(Wished());
            Taps(wished.back());
            Waits(1.5f);
        }
    }
    void Chops(const std::string& food)
    {
        WaitsToTouch("Knife", 15);
        Drags("Knife", food);
        Waits(1);
        for (int cut = 0; cut < 3; ++cut)
        {
            WaitsToTouch(food);
            Taps(food);
        }
        // The last tap does not free the board at once, so the drag to the bowl waits for the
        // board's own switch.
        WaitsFor("a free board", [] { return FindAny<SandwichChopboard>()->IsToucable; });
        Drags("Board", "Bowl");
    }
    void ServesSandwich()
    {
        WaitsToTouch("TopSlice", 15);
        Taps("TopSlice");
    }
    void FeedsCustomer()
    {
        for (int bite = 0; bite < 3; ++bite)
        {
            WaitsToTouch("Handle", 15);
            Drags("Handle", CustomerName());
        }
    }

    std::vector<std::string> wished;

private:
    // One touchable object of that name is enough. An object without a collider counts, while one
    // whose collider is switched off does not.
    bool Answers(const std::string& thing) const
    {
        for (const Ref<Object>& object : WhatAnswers())
            if (object->Name() == thing)
                if (auto collider = object->Get<Collider>(); !collider || collider->IsActive())
                    return true;
        return false;
    }
    // Compares each picture's name with the thought's item and returns the first place where the
    // outcome equals `isWished`: the first match for true, the first mismatch for false. Every
    // child of Items must have a Picture, and a customer must be there.
    std::string PlaceOf(bool isWished) const
    {
        for (const Ref<Object>& place : FindObject("Items")->Children())
            if ((place->Get<Picture>()->sprite.Name() == Customer().tht->ItemName()) == isWished)
                return place->Name();
        return "a food that is not there";
    }
};
