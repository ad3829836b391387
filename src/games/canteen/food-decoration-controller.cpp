#include "games/canteen/food-decoration-controller.h"

#include "games/canteen/food-making-controller.h"
#include "toolkit/hints/shown-way.h"

using Common::Hint;

namespace Yumvale::AnimalCanteen
{
// The food can be taken from now on: before, it would be eaten bare.
void FoodDecorationController::CreateAditionalDecorationFood()
{
    MainFood()->Get<Collider>()->SwitchOn();
    for (const Ref<Common::Refill>& slot : slots)
        slot->SwitchOn();
}

Routine FoodDecorationController::ShowWay(Common::HintPoint mouth)
{
    if (std::exchange(isNew, false))
    {
        Hint::Follow([this] { return shaking; });
        Common::ShownWay::Show(
            shaking.at(0), [this] { return MainFood(); }, Hint::Hand::instance->object);
        co_await Until(
            [this]
            {
                Ref<DragableFoodTopping> food = MainFood();
                return !food || food->IsDecorated();
            });
    }
    else
        co_await Seconds(timeToDecorate);
    if (!MainFood())
        co_return;
    Hint::Drag([this] { return MainFood(); }, mouth);
    Hint::Hand::instance->Insist(false);
}

void FoodDecorationController::ParentNull()
{
    Hint::Off();
    centerObj->SwitchOff();
    for (const Ref<Common::Refill>& slot : slots)
        slot->SwitchOff();
    auto clear = [](Ref<Object> thing) { thing->ScaleTo(0, 0.3f).Then([thing] { Destroy(thing); }); };
    for (const Ref<Common::Held>& tool : object.GetAllInChildren<Common::Held>())
    {
        tool->SwitchOff(); // also one on its way home, or waiting for the next touch
        clear(tool->object);
    }
    for (const Ref<FoodForDecoration>& plate : object.GetAllInChildren<FoodForDecoration>())
        clear(plate->object);
    for (const Ref<Collider>& collider : object.GetAllInChildren<Collider>())
        collider->SwitchOff();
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
