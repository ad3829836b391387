// The open fridge at the right edge: from the side, or from below while something cooks. Its foods go up and down by
// themselves, and pale while the monster eats.
#pragma once

#include "games/monster/drag-food-controller.h"
#include "toolkit/lists/list-entry.h"

class Fade;

namespace Yumvale::RadararEdiziz
{
// One food of it. Pulled out sideways, a copy hangs on the finger.
class CustomButton : public Common::ListEntry
{
public:
    void Set(const FridgeFood& newFood);

private:
    FridgeFood food;
    Template<DragFoodController> foodPrefab;

    void WidgetDown(PointerEvent& event) override;
    void PulledOut(Vec3 centre, Vec3 size) override;

    SCENE(CustomButton, FROM(ListEntry), FIELDS(foodPrefab))
};

class FridgeFoodController : public Component
{
public:
    void InteractStatusOfFridgeFood(bool status);

private:
    Ref<FridgeFoodListSO> foodListSO;
    Template<CustomButton> button;
    Ref<Fade> brightness;

    void Created() override;

    SCENE(FridgeFoodController, FIELDS(foodListSO, button, brightness))
};

class FridgeController : public Component
{
public:
    void EntryToScreenFromRight();
    void ExitFromScreenToRight();
    void EntryToScreenFromDown();
    void ExitFromScreenToDown();

private:
    Ref<Widget> fridge;
    Ref<ScrollView> content;

    void Enter(Vec2 from, float seconds, float delay);
    void Leave(Vec2 to, float seconds);

    SCENE(FridgeController, FIELDS(fridge, content))
};
} // namespace Yumvale::RadararEdiziz
