// The tray: it offers three puddings of the menu, and one of them is what the animal wishes for.
#pragma once

#include "games/canteen/food-making-controller.h"
#include "stage/physics.h"

namespace Yumvale::AnimalCanteen
{
class TaptoSelectFood : public Component
{
public:
    Event<TaptoSelectFood&> OnTap;

    void Offer(const Pudding& pudding);
    const Pudding& Food() const { return food; }

private:
    Pudding food;

    void Pressed() override { OnTap(*this); }

    SCENE(TaptoSelectFood)
};

class FoodGenerateingController : public Component
{
public:
    void CreateFood(); // and another wish than before
    Tween MoveToUp() { return MoveTray(upAt); }
    Routine LetChoose(); // one of the three
    Tween MoveToDown() { return MoveTray(downAt); }
    bool IsRightTap() const { return chosen == wished; }
    const Pudding& Wished() const { return wished->Food(); }
    const Pudding& Chosen() const { return chosen->Food(); }

private:
    std::vector<Pudding> mainFood; // the menu
    std::vector<Ref<TaptoSelectFood>> choices;
    float upAt = -1.8f, downAt = -10;
    int helpedAtOnce = 2;  // so often the hand shows right away what is wished
    float helpedAfter = 8; // seconds, later on
    Ref<TaptoSelectFood> wished, chosen;

    void FirstFrame() override;
    void SelectFood(TaptoSelectFood& food);
    void MakeSelectable(bool on);
    Tween MoveTray(float toY);

    SCENE(FoodGenerateingController, FIELDS(mainFood, choices, upAt, downAt, helpedAtOnce, helpedAfter))
};
} // namespace Yumvale::AnimalCanteen
