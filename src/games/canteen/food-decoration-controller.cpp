/*
 * Runs the counter while food is decorated: it switches the slots on and off, leads the player
 * from bottle to mouth, and finds the food among its children. CreateAditionalDecorationFood needs
 * a main food in place, ShowWay then runs beside the play, and ParentNull ends it. The main food
 * is looked up afresh instead of being stored, because stacking can hand that role to another
 * component.
 */
#include "games/canteen/food-decoration-controller.h"

#include "games/canteen/bottles.h"
#include "games/canteen/food-making-controller.h"
#include "games/canteen/score-controller.h"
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

Routine FoodDecorationController::ShowWay(Ref<ScoreController> score, Common::HintPoint mouth)
{
    const bool isWished = !score->IsFull();
    if (isWished)
        Common::ShownWay::Forget(); // a tap would feed it bare, where the hand has led a wrong one before
    // The first wished food gets its hint at once; later ones, and a food whose score is full from
    // the start, wait timeToDecorate, 8 seconds by default. For an unwished food the exchange is
    // skipped, so it does not use up isNew.
    if (!isWished || !std::exchange(isNew, false))
        co_await Seconds(timeToDecorate);
    ShowBottles(score);
    // Also ends when the food is gone, or the routine would go on waiting for a score that can no
    // longer fill.
    co_await Until([&] { return score->IsFull() || !MainFood(); });
    Hint::Drag([this] { return MainFood(); }, mouth);
    Hint::Hand::instance->Insist(false);
}

// To be shaken over the food.
void FoodDecorationController::ShowBottles(Ref<ScoreController> score)
{
    auto next = [this, score] { return NextBottle(*score); };
    Hint::Follow(
        [this, next]
        {
            std::vector<Vec2> way;
            Ref<DragableFoodTopping> food = MainFood();
            if (!food) // just eaten
                return way;
            // Built anew at each call, since bottle and food can move: first the bottle's place,
            // then the shaking offsets added to that of the food.
            way.push_back(next()->object.Position());
            for (Vec2 place : shaking)
                way.push_back(Vec2(food->object.Position()) + place);
            return way;
        });
    Common::ShownWay::Show(
        next, [this] { return MainFood(); }, Hint::Hand::instance->object);
}

// Where it stands; or else any that makes way for another one.
Ref<Common::Refill> FoodDecorationController::NextBottle(const ScoreController& score) const
{
    auto counts = [&](const Common::Refill& slot)
    {
        auto bottle = slot.object.GetInChildren<DraggableRotatable2DObject>();
        return bottle && score.Counts(bottle->toppingNumber);
    };
    Ref<Common::Refill> slot = Common::FirstOf(slots, counts);
    // Throws when there are no slots, so the scene has to name at least one. The callers follow
    // the result without a check.
    return slot ? slot : slots.at(0);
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
    // Things take 0.3 seconds to shrink away; with their colliders off they answer no finger in
    // that time.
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

Ref<DragableFoodTopping> FoodDecorationController::FoodBelow(const Object& dropped) const
{
    Ref<DragableFoodTopping> food = MainFood();
    // Follows food without a check, so it may run only behind the null test in the return below.
    auto lies = [&](Vec2 place) { return food->Get<Collider>()->Contains(place); };
    return food && (lies(dropped.Position()) || lies(Pointer::World())) ? food : nullptr;
}

SCENE_TYPE(FoodDecorationController)
} // namespace Yumvale::AnimalCanteen
