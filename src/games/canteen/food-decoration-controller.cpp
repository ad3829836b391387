#include "games/canteen/food-decoration-controller.h"

#include "games/canteen/food-making-controller.h"

using Common::Hint;

namespace Yumvale::AnimalCanteen
{
void FoodDecorationController::CreateAditionalDecorationFood(Common::HintPoint mouth)
{
    for (const Ref<Common::Refill>& slot : slots)
        slot->SwitchOn();
    Hint::Drag([this] { return MainFood(); }, mouth);
    Hint::Hand::instance->Insist(false);
}

void FoodDecorationController::ParentNull()
{
    centerObj->SwitchOff();
    for (const Ref<Common::Refill>& slot : slots)
        slot->SwitchOff();
    for (const Ref<Collider>& collider : object.GetAllInChildren<Collider>())
        collider->SwitchOff();
    auto clear = [](Object& thing) { thing.ScaleTo(0, 0.3f).Then([&thing] { Destroy(thing); }); };
    for (const Ref<Common::Held>& tool : object.GetAllInChildren<Common::Held>())
        clear(tool->object);
    for (const Ref<FoodForDecoration>& plate : object.GetAllInChildren<FoodForDecoration>())
        clear(plate->object);
}

void FoodDecorationController::HasStacked(bool isMainFood)
{
    if (isMainFood)
        centerObj->SwitchOn();
    Stacked();
}

Ref<DragableFoodTopping> FoodDecorationController::MainFood() const
{
    for (const Ref<DragableFoodTopping>& piece : object.GetAllInChildren<DragableFoodTopping>())
        if (piece->isMainFood)
            return piece;
    return {};
}

SCENE_TYPE(FoodDecorationController)
} // namespace Yumvale::AnimalCanteen
