/*
 * Tints the food's picture with the colour its class gives for cooked.
 */
#include "games/park/food-controller.h"

namespace Yumvale::Park
{
SCENE_TYPE(FoodController)
SCENE_TYPE(Bread)

void FoodController::SanitizeStateFire() { object.Child("Picture")->Get<Picture>()->color = CookedColor(); }
} // namespace Yumvale::Park
