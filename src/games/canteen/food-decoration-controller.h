// The counter, with the plate and all that the food can be decorated with: whatever is used grows anew.
#pragma once

#include "games/canteen/dragable-food-topping.h"
#include "toolkit/fingers/refill.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::AnimalCanteen
{
class ScoreController;

class FoodDecorationController : public Component
{
public:
    Event<int> toppingDrope; // more of a bottle's kind lies on the food
    Event<> Stacked;         // something on something else

    void CreateAditionalDecorationFood();
    Routine ShowWay(Ref<ScoreController> score, Common::HintPoint mouth); // bottles until that is full, then the mouth
    void ParentNull();                                                    // all is cleared away
    void HasStacked(bool isMainFood);
    Ref<DragableFoodTopping> MainFood() const;
    Ref<DragableFoodTopping> FoodBelow(const Object& dropped) const; // also while a finger has it, or on its way back

private:
    std::vector<Ref<Common::Refill>> slots;
    Ref<Common::Refill> centerObj; // where the food stood, when it was put onto something else
    std::vector<Vec2> shaking;     // over the food, up and down
    float timeToDecorate = 8;      // before the hand comes, for a child that has seen it
    bool isNew = true;

    void ShowBottles(Ref<ScoreController> score);
    Ref<Common::Refill> NextBottle(const ScoreController& score) const;

    SCENE(FoodDecorationController, FIELDS(slots, centerObj, shaking, timeToDecorate))
};
} // namespace Yumvale::AnimalCanteen
