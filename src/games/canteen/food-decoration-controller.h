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

    void CreateAditionalDecorationFood();
    Routine ShowWay(Common::HintPoint mouth); // at first how to shake a bottle, then where the food goes
    void ParentNull();                        // all is cleared away
    void HasStacked(bool isMainFood);
    Ref<DragableFoodTopping> MainFood() const;

private:
    std::vector<Ref<Common::Refill>> slots;
    Ref<Common::Refill> centerObj; // where the food stood, when it was put onto something else
    std::vector<Vec2> shaking;     // from a bottle to the food, up and down
    float timeToDecorate = 8;      // before the hand shows where the food goes
    bool isNew = true;

    SCENE(FoodDecorationController, FIELDS(slots, centerObj, shaking, timeToDecorate))
};
} // namespace Yumvale::AnimalCanteen
