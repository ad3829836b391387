// A child that knows the monster's diner.
#pragma once

#include "child.h"
#include "games/monster/base-burger.h"
#include "games/monster/constant.h"
#include "games/monster/monster-controller.h"
#include "stage/animation.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

using namespace Yumvale::RadararEdiziz;

// Plays the monster's diner by touch, in steps that wait for the scene to be ready before they go
// on. The usual path is ComesToCook, which opens the door and feeds the first burger, then the
// fridge or a utensil, then FeedsBurger or ServesDrink. Cooking runs from StartsCooking through
// foods and buttons to EndsCooking, which waits until the cook panel is gone. TakesFood, Rests and
// BurgerRests are the conditions that many of these waits share, and the current burger is reached
// through Constant::baseBurger.
class MonsterPlayer : public Child
{
public:
    explicit MonsterPlayer(Options options = {}, const std::string& scene = "MonsterBurger")
        : Child(scene, std::move(options))
    {
    }

    void OpensDoor()
    {
        WaitsFor("a knock", [&] { return Sees("Door") && Finds<Collider>("Door")->IsActive(); });
        Taps("Door");
        WaitsFor("the hungry monster", [&] { return TakesFood() && BurgerRests(); });
    }
    void FeedsBurger()
    {
        WaitsFor(
            "a burger", [&] { return TakesFood() && BurgerRests(); }, 20);
        // Copied before the drag: the wait ends when this very burger is gone, even if
        // Constant::baseBurger already holds the next one.
        Ref<BaseBurger> burger = Constant::baseBurger;
        Drags("BaseBurger", "Monster");
        WaitsFor("the burger to be eaten", [&] { return !burger; });
    }
    void ComesToCook()
    {
        OpensDoor();
        FeedsBurger();
        WaitsFor("the buttons", [&] { return Sees("UtensilButton"); });
    }

    // ---- The fridge ----
    void OpensFridge()
    {
        Taps("FridgeButton");
        // The button has to rest as well as the panel, since the next tap on it closes the fridge.
        WaitsFor("the fridge", [&] { return Rests("FridgePanel") && Rests("FridgeButton"); });
    }
    void ClosesFridge()
    {
        Taps("FridgeButton");
        WaitsFor("the closed fridge", [&] { return Count("FridgePanel") == 0 && Rests("FridgeButton"); });
    }
    void PullsFood(size_t index, Vec2 onto)
    {
        WaitsFor("the fridge", [&] { return Rests("FridgePanel"); });
        auto foods = Finds<Object>("Entries")->Children();
        auto list = Finds<ScrollView>("Foods");
        // The place runs from 1 at the first food to 0 at the last: with 14 foods, index 3 gives 1
        // - 3/13, about 0.77. It takes at least two foods, or the divisor is zero.
        list->SetVerticalPlace(1 - float(index) / float(foods.size() - 1));
        Waits(0.1f);
        // The food's position is read only after the scroll, which moves it. An index past the end
        // makes at() throw.
        Swipes(foods.at(index)->Position(), onto, 0.3f);
        Waits(0.5f);
    }
    void PullsFood(size_t index, const std::string& onto) { PullsFood(index, Finds<Object>(onto)->Position()); }
    void PilesUp(int foods)
    {
        WaitsFor("a bun", [&] { return BurgerRests(); });
        OpensFridge();
        // The index starts again after 13, so the fifteenth food is the first one once more.
        for (int i = 0; i < foods; ++i)
            PullsFood(size_t(i) % 14, "BaseBurger");
        ClosesFridge();
    }

    void ShakesSauceOver(Vec2 food, float seconds)
    {
        auto finger = [](Vec2 place) { return Camera::Main()->ToScreen(Vec3(place, 0)); };
        Input::Down(0, finger(Finds<Object>("SauceBottle")->Position()));
        Waits(0.1f);
        // One pass is two moves of 0.15 seconds, to 3 and then 2 above the food, so 3 seconds take
        // about ten passes. The finger stays down all the while.
        for (float shaken = 0; shaken < seconds; shaken += 0.3f)
            for (float height : {3, 2})
            {
                Input::Move(0, finger(food + Vec2(0, height)));
                Waits(0.15f);
            }
        Input::Up(0);
        WaitsFor("the bottle in its place", [&] { return Rests("SauceBottle"); });
    }

    // ---- Cooking ----
    void OpensCupboard()
    {
        WaitsFor(
            "a patient monster", [&] { return TakesFood() && BurgerRests(); }, 20);
        Taps("UtensilButton");
        WaitsFor("the cupboard", [&] { return Rests("UtensilPanel"); });
    }
    // The same button opens and closes the cupboard, so nothing is chosen and no cooking starts.
    void LooksAtUtensils()
    {
        OpensCupboard();
        Taps("UtensilButton");
        WaitsFor("the closed cupboard", [&] { return !Sees("UtensilPanel"); });
    }
    void StartsCooking(const std::string& utensil)
    {
        OpensCupboard();
        Taps("Ingredients/" + utensil);
        Waits(1.2f);
    }
    void EndsCooking(const std::string& button)
    {
        WaitsFor(
            "the way back", [&] { return Rests(button); }, 20);
        Waits(1); // it comes down
        Taps(button);
        WaitsFor("the table", [&] { return Count("CookPanel") == 0; });
    }
    void Fries(int foods)
    {
        StartsCooking("Pan");
        for (int i = 0; i < foods; ++i)
            PullsFood(size_t(i), "CookPanel/Pan");
        // Six foods end with the button that finished dishes use; with fewer, the pan is left by
        // the cross.
        EndsCooking(foods == 6 ? "ReturnMonsterBtn" : "CrossButton");
    }
    void MakesSoup()
    {
        StartsCooking("Pot");
        PullsFood(3, "CookPanel/Pot");
        EndsCooking("ReturnMonsterBtn");
    }
    void MakesJuice(int foods = 3)
    {
        StartsCooking("Mixer");
        // Starts at the fourth food, so the usual three are indices 3, 4 and 5.
        for (int i = 0; i < foods; ++i)
            PullsFood(size_t(i + 3), "CookPanel/Mixer");
        PressesWhenItAnswers("Blend");
        Waits(1);
        // The first press starts the mixer and this one stops it; only then is "Pour" awaited.
        PressesWhenItAnswers("Blend");
        PressesWhenItAnswers("Pour");
        EndsCooking("ReturnMonsterBtn");
    }
    void PressesWhenItAnswers(const std::string& button)
    {
        // The button may not exist yet, so it is looked up and tested before its field is read.
        WaitsFor("the " + button, [&] { return Finds<Button>(button) && Finds<Button>(button)->answers; });
        Taps(button);
    }
    void ServesDrink(const std::string& drink)
    {
        WaitsFor(
            "the " + drink, [&] { return Rests(drink) && TakesFood(); }, 20);
        Drags(drink, "Monster");
        EXPECT_FALSE(Sees(drink));
    }

    // Whatever is open or half done.
    void CleansUp()
    {
        WaitsFor(
            "the table",
            [&]
            {
                // This condition also acts: each look presses at most one button that answers,
                // then gives the scene half a second before it looks for the panel again.
                for (const char* button : {"ReturnMonsterBtn", "CrossButton", "Blend", "Pour"})
                    if (auto found = Finds<Button>(button);
                        found && found->answers && Sees(button) && Rests("CookPanel"))
                    {
                        Taps(button);
                        break;
                    }
                Waits(0.5f);
                return Count("CookPanel") == 0;
            },
            60);
        WaitsFor("the fridge to rest", [&] { return Count("FridgePanel") == 0 || Rests("FridgePanel"); });
        // Asked first because the button is a toggle: with no fridge open, ClosesFridge would open
        // one.
        if (Count("FridgePanel") > 0)
            ClosesFridge();
    }

    // ---- What it sees ----
    bool TakesFood() const { return !FindAny<MonsterController>()->CheckAnimationIsPlaying(); }
    bool MonsterPlays(const std::string& state) const
    {
        return Finds<Animation>("MonsterAnimator")->State() == "GREEN_MONSTER_" + state;
    }
    bool Rests(const std::string& thing) const
    {
        auto found = Finds<Object>(thing);
        // A thing that doesn't exist doesn't rest either, so waiting for Rests also waits for it
        // to appear.
        return found && !found->IsMoving();
    }
    bool BurgerRests() const
    {
        // False as long as a cook panel exists, and the burger is tested before it is used, as
        // there may be none between two meals.
        return Count("CookPanel") == 0 && Constant::baseBurger && !Constant::baseBurger->object.IsMoving();
    }
};
