/*
 * Puts the chosen pudding on a new plate and drops it onto the counter. The sprites are set before
 * the fall, and the dust waits until the bounce is over.
 */
#include "games/canteen/food-making-controller.h"

#include "games/canteen/sounds.h"

namespace Yumvale::AnimalCanteen
{
void FoodForDecoration::ChangeSprite(const Pudding& food)
{
    sr->sprite = food.whole;
    inside->sprite = edge->sprite = food.inside;
}

void FoodForDecoration::Land() { dustPuff->Play(); }

Routine FoodMakingController::CreateFoodForEating(Pudding food)
{
    Ref<FoodForDecoration> plate = Create(foodItemWithPlate, createPos->Position(), parent);
    plate->ChangeSprite(food);
    PlayCommonSoundSpecific(Clip::PlateLands, false, 0.35f);
    co_await plate->object.MoveYTo(landsAt, 1).Ease(Ease::OutBounce);
    plate->Land();
}

SCENE_TYPE(FoodForDecoration)
SCENE_TYPE(FoodMakingController)
} // namespace Yumvale::AnimalCanteen
