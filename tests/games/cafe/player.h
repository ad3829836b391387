// A child that knows how to run a café. It does what each step asks for, and everything twice.
#pragma once

#include "child.h"
#include "games/cafe/character.h"
#include "games/cafe/dodozed-azer-manager.h"
#include "games/cafe/menu-food.h"
#include "games/cafe/recipe-controller.h"
#include "games/cafe/sponge.h"
#include "games/cafe/spray.h"
#include "games/cafe/star-award.h"
#include "stage/animation.h"
#include "stage/physics.h"
#include "stage/widgets.h"
#include "toolkit/fingers/delivery.h"

using namespace Yumvale::DodozedAzer;

// The small steps (Offered, Takes, TapsWhenReady, Starts, Carries) wait until the game is ready
// for them, and the recipes are built from these alone or nearly so. Serves picks the recipe by
// the dish's name, brings the dish to the table and feeds it, after which CleansUp can follow.
// Nothing is remembered between calls: customer, dish and offers are looked up afresh, so results
// change as the game moves on.
class CafePlayer : public Child
{
public:
    explicit CafePlayer(Options options = {}, const std::string& scene = "ToddlerCafe")
        : Child(scene, std::move(options))
    {
    }

    // Needs a current customer, so call it after one has been chosen. It gives whoever is current
    // at that moment; keep a Ref to notice a change.
    Character& Customer() const { return *DodozedAzerManager::instance->currentCharacter; }

    // So that it is what the next customer wishes for.
    void HasOnly(CookingType dish) { DodozedAzerManager::instance->foodcountList = {dish}; }
    void ChoosesCustomer(const std::string& name)
    {
        WaitsFor("the customers", [&] { return Sees(name); });
        Taps(name);
    }
    std::string Wish()
    {
        WaitsFor(
            "a wish", [&] { return Sees("Wished") && Finds<Button>("MenuCard/Card/Bread")->answers; }, 20);
        // Drops the eight letters of "thought-" and raises the first of the rest: "thought-bread"
        // becomes "Bread", the name of the card and the key of the recipe.
        std::string dish = Finds<Picture>("Wished")->sprite.Name().substr(8); // thought-bread
        dish[0] = char(std::toupper(dish[0]));
        return dish;
    }

    // From the page that the menu bar shows.
    Ref<MenuFood> Offered(int item)
    {
        Ref<MenuFood> food;
        WaitsFor(
            "something to take",
            [&]
            {
                auto offers = FindAll<MenuFood>();
                std::erase_if(offers, [](const auto& offer) { return !offer->IsOffered(); });
                // Items count from 0 among those on offer now, so item 3 waits until there are at
                // least four. The same number can mean something else once the offers change.
                if (offers.size() > size_t(item))
                    food = offers[size_t(item)];
                return bool(food);
            },
            20);
        return food;
    }
    void Takes(int item, const std::string& onto)
    {
        Ref<MenuFood> food = Offered(item);
        WaitsFor("the " + onto, [&] { return Sees(onto); });
        Drags(food->object.Name(), onto);
    }
    void TapsOffered(int item)
    {
        Taps(Offered(item)->object.Name());
        Waits(1); // it flies
    }
    void TapsWhenReady(const std::string& thing)
    {
        WaitsFor(
            "a tap on the " + thing,
            [&]
            {
                // The thing must both answer a touch and stand still, as a tap aimed at something
                // that moves may miss it.
                std::vector<Ref<Object>> answering = WhatAnswers();
                Ref<Object> wanted = Finds<Object>(thing);
                return std::find(answering.begin(), answering.end(), wanted) != answering.end() && !wanted->IsMoving();
            },
            20);
        TapsTwice(thing);
    }
    // An appliance may still be busy, and answer with a wobble only.
    void TapsUntil(const std::string& result, const std::string& appliance)
    {
        // Gives up quietly after 20 taps. If the result hasn't come by then, the next step that
        // needs it will fail.
        for (int tap = 0; tap < 20 && !Sees(result); ++tap)
        {
            Taps(appliance);
            Waits(0.5f);
        }
    }
    void Starts(const std::string& appliance)
    {
        // Idle is needed first, so that leaving it can be put down to these taps and not to work
        // that was already going on.
        auto isIdle = [&] { return Finds<Animation>(appliance)->IsPlaying("Idle"); };
        WaitsFor("the " + appliance, isIdle);
        for (int tap = 0; tap < 20 && isIdle(); ++tap)
        {
            Taps(appliance);
            Waits(0.3f);
        }
    }
    void Carries(const std::string& thing, const std::string& to)
    {
        WaitsFor(
            "a way to carry the " + thing, [&] { return Sees(thing) && FindObject(thing)->Get<Common::Delivery>(); },
            20);
        Drags(thing, to);
    }
    void Decorates(int item, const std::string& food)
    {
        // The tick closes the page, so use this for the last item of a page and plain Takes for
        // those before it.
        Takes(item, food);
        TapsWhenReady("TickButton");
    }

    // The recipes.
    void MakesBread()
    {
        Takes(0, "Toaster");
        TapsWhenReady("Toaster");
        Takes(0, "ShadowPlate");
        TapsWhenReady("Toaster");
        Takes(3, "MainBread");
        Decorates(0, "MainBread");
        Decorates(1, "MainBread");
    }
    void MakesNoodle()
    {
        Takes(1, "PotWithOven");
        Takes(1, "ShadowPlate");
        TapsUntil("MainNoodle", "PotWithOven");
        TapsWhenReady("PepperShaker"); // either may be the first
        TapsWhenReady("SaltShaker");
        Decorates(0, "MainNoodle");
        // Three stickers without the tick and a fourth with it: they all come from one page.
        for (int sticker : {0, 1, 2})
            Takes(sticker, "MainNoodle");
        Decorates(3, "MainNoodle");
        TapsWhenReady("Cheese");
    }
    void BakesPancake()
    {
        Takes(0, "PanWithOven");
        Takes(2, "ShadowPlate");
        TapsUntil("MainPancake", "PanWithOven");
    }
    void MakesPancake()
    {
        BakesPancake();
        DecoratesCake("MainPancake");
    }
    void MakesWaffle()
    {
        Takes(0, "WaffleHolder");
        Takes(1, "WaffleMaker");
        Takes(3, "ShadowPlate");
        TapsTwice("Inside"); // the open lid
        DecoratesCake("MainWaffle");
    }
    void DecoratesCake(const std::string& cake)
    {
        for (int topping : {1, 3, 5}) // honey, chocolate, stars
        {
            Takes(topping, cake);
            // Leaves time for one topping to pour before the next is taken.
            Waits(2.5f);
        }
        Decorates(0, cake);
        for (int fruit : {0, 1, 2})
            Takes(fruit, cake);
        Decorates(3, cake);
    }

    void MakesJuice()
    {
        Takes(0, "ChopBoard");
        // Starts waits for the board to be idle again, so these are three separate cuts and not
        // three taps on one.
        for (int cuts = 3; cuts > 0; --cuts)
            Starts("ChopBoard");
        Carries("ChoppingFruit", "Mixer");
        FillsGlass(1);
        Takes(0, "Glass");
        Decorates(1, "Glass"); // instead of the first
        Decorates(0, "Glass");
    }
    void MakesMilk()
    {
        Carries("IceCube", "Mixer");
        // The remainder gives items 0, 1 and 0 for the three pages.
        for (int page : {0, 1, 2}) // milk, flavour, sweets
            Takes(page % 2, "Mixer");
        FillsGlass(3);
        Decorates(3, "Glass");
        for (int topping : {0, 1, 2})
            Takes(topping, "Scoop");
        Decorates(3, "Scoop");
    }
    void FillsGlass(int glass)
    {
        // The mixer runs twice: first to mix, then to pour, which needs a glass under it. The
        // second start waits until the mixer is idle again.
        Starts("Mixer");
        Takes(glass, "ShadowGlass");
        Starts("Mixer");
    }

    void Serves(const std::string& dish)
    {
        // Maps a dish as Wish() names it to its recipe. A new dish needs an entry here, since at()
        // throws for a name it doesn't know.
        static const std::map<std::string, void (CafePlayer::*)()> recipes{
            {"Juice", &CafePlayer::MakesJuice},     {"Waffle", &CafePlayer::MakesWaffle},
            {"Noodle", &CafePlayer::MakesNoodle},   {"Bread", &CafePlayer::MakesBread},
            {"Pancake", &CafePlayer::MakesPancake}, {"Milk", &CafePlayer::MakesMilk}};
        (this->*recipes.at(dish))();
        Carries(Dish(), "PlatePlace");
        // A glass in sight means a drink, which is gone after one go. Food takes four bites and is
        // carried by its own name, so "Waffle" is fed as "MainWaffle".
        Sees("Glass") ? Feeds("Glass", 1) : Feeds("Main" + dish, 4);
    }
    std::string Dish() const { return Sees("Glass") ? "Glass" : "Plate"; }
    void Feeds(const std::string& food, int bites)
    {
        for (int bite = 0; bite < bites; ++bite)
        {
            WaitsFor("an empty mouth", [&] { return !Customer().IsPlayingAnimation(); });
            Carries(food, Customer().object.Name());
        }
    }
    void CleansUp()
    {
        Carries(Dish(), "CarPlate");
        // One condition for both tools: the sponge works until the spray can be carried, and the
        // spray until it no longer can.
        auto canSpray = [&] { return Sees("Spray") && Finds<Spray>("Spray")->canBeCarried; };
        WaitsFor(
            "the sponge", [&] { return Sees("Sponge") && Finds<Sponge>("Sponge")->canBeCarried; }, 20);
        WipesWith("Sponge", canSpray);
        WipesWith("Spray", [&] { return !canSpray(); });
    }
    void WipesWith(const std::string& tool, const std::function<bool()>& isDone)
    {
        for (int stroke = 0; !isDone(); ++stroke)
        {
            // The assertion leaves this method alone, not the test, so the caller goes on after
            // the failure.
            ASSERT_LT(stroke, 20) << "the " << tool << " is never done";
            // Strokes start where the tool is now and end at x = -3 and 3 in turn, so it sweeps
            // across the table and back.
            Swipes(FindObject(tool)->Position(), {stroke % 2 ? 3 : -3, -2.3f}, 0.8f);
            Waits(0.5f);
        }
    }
};
