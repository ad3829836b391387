// The counter, with the plate and all that the food can be decorated with: whatever is used grows anew.
#pragma once

#include "games/canteen/dragable-food-topping.h"
#include "toolkit/fingers/refill.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::AnimalCanteen
{
class FoodDecorationController : public Component
{
public:
    Event<int> toppingDrope; // more of a bottle's kind lies on the food
    Event<> Stacked;         // something on something else

    void CreateAditionalDecorationFood(Common::HintPoint mouth);
    void ParentNull(); // all is cleared away
    void HasStacked(bool isMainFood);
    Ref<DragableFoodTopping> MainFood() const;

private:
    std::vector<Ref<Common::Refill>> slots;
    Ref<Common::Refill> centerObj; // where the food stood, when it was put onto something else

    SCENE(FoodDecorationController, FIELDS(slots, centerObj))
};
} // namespace Yumvale::AnimalCanteen
