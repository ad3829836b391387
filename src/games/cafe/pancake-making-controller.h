// A pancake: baked in the pan, thrown onto the plate, topped with sauces, cream, honey, sprinkles and stickers.
#pragma once

#include "games/cafe/batter-bowl.h"
#include "games/cafe/recipe-controller.h"

namespace Yumvale::DodozedAzer
{
class PancakeMakingController : public RecipeController
{
private:
    Ref<Object> panWithOven;
    Ref<BatterBowl> batterBowl;
    Ref<Object> currentCake; // on the plate

    Routine Cook() override;

    SCENE(PancakeMakingController, FROM(RecipeController), FIELDS(panWithOven, batterBowl, currentCake))
};
} // namespace Yumvale::DodozedAzer
