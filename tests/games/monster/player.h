// A child that knows the monster's diner.
#pragma once

#include "child.h"
#include "games/monster/base-burger.h"
#include "games/monster/constant.h"
#include "games/monster/drag-food.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

using namespace Yumvale::RadararEdiziz;

class MonsterPlayer : public Child
{
public:
    explicit MonsterPlayer(Options options = {}, const std::string& scene = "MonsterBurger")
        : Child(scene, std::move(options))
    {
    }

    void OpensDoor()
    {
        WaitsFor("a knock", [&] { return Finds<Collider>("Door")->IsActive(); });
        Taps("Door");
        WaitsFor("the hungry monster", [&] { return TakesFood() && Constant::baseBurger; });
    }
    void FeedsBurger()
    {
        WaitsFor(
            "a burger", [&] { return TakesFood() && BurgerRests(); }, 20);
        Ref<BaseBurger> burger = Constant::baseBurger;
        Drags("BaseBurger", "Monster");
        WaitsFor("the burger to be eaten", [&] { return !burger; });
    }
    void Presses(const std::string& button)
    {
        WaitsFor(
            "the " + button, [&] { return Rests(button); }, 20);
        Taps(button);
    }
    void PullsFood(size_t index, const std::string& onto)
    {
        WaitsFor("the fridge", [&] { return Rests("FridgePanel") && !All("Food").empty(); });
        Waits(0.2f);
        Ref<Object> food = All("Food").at(index);
        food->GetInParents<ScrollView>()->SetVerticalPlace(1 - float(index) / 14);
        Waits(0.1f);
        Swipes(food->Position(), Finds<Object>(onto)->Position(), 0.3f);
        Waits(0.5f);
    }

    void StartsCooking(const std::string& utensil)
    {
        WaitsFor(
            "a patient monster", [&] { return TakesFood(); }, 20);
        Presses("UtensilButton");
        WaitsFor("the cupboard", [&] { return Rests("UtensilPanel"); });
        Taps("Ingredients/" + utensil);
        Waits(1.2f);
    }
    void Fries(int foods)
    {
        StartsCooking("Pan");
        for (int i = 0; i < foods; ++i)
            PullsFood(size_t(i), "CookPanel/Pan");
        Presses(foods == 6 ? "ReturnMonsterBtn" : "CrossButton");
    }
    void MakesSoup(size_t food = 3)
    {
        StartsCooking("Pot");
        PullsFood(food, "CookPanel/Pot");
        Presses("ReturnMonsterBtn");
    }
    void MakesJuice(int foods = 3)
    {
        StartsCooking("Mixer");
        for (int i = 0; i < foods; ++i)
            PullsFood(size_t(i + 3), "CookPanel/Mixer");
        PressesWhenItAnswers("Blend");
        Waits(1);
        PressesWhenItAnswers("Blend");
        PressesWhenItAnswers("Pour");
        Presses("ReturnMonsterBtn");
    }
    void ServesDrink(const std::string& drink)
    {
        WaitsFor(
            "the " + drink, [&] { return Sees(drink) && Rests(drink) && TakesFood(); }, 20);
        Drags(drink, "Monster");
        EXPECT_FALSE(Sees(drink));
    }

    bool TakesFood() const { return !CallBack::RequestIsPlayingMonsterAnime(); }
    bool Rests(const std::string& thing) const
    {
        auto found = Finds<Object>(thing);
        return found && !found->IsMoving();
    }
    bool BurgerRests() const
    {
        return !Sees("CookPanel") && Constant::baseBurger && !Constant::baseBurger->object.IsMoving();
    }
    void PressesWhenItAnswers(const std::string& button)
    {
        WaitsFor("the " + button, [&] { return Finds<Button>(button) && Finds<Button>(button)->answers; });
        Taps(button);
    }
};
