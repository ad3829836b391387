// A waffle in a shape of the child's choice: baked in its iron, out of which it jumps onto the plate, and topped like a
// pancake.
#pragma once

#include "games/cafe/batter-bowl.h"
#include "games/cafe/recipe-controller.h"

namespace Yumvale::DodozedAzer
{
class WaffleMakingController : public RecipeController
{
private:
    Ref<Object> waffleHolder;         // where the iron is put
    Ref<Object> waffleMaker;          // the iron
    std::vector<Ref<Picture>> shaped; // take the chosen shape, in the order of what its menu item becomes
    Ref<BatterBowl> batterBowl;
    Ref<Object> currentWaffle; // on the plate

    Routine Cook() override;
    void TakeShape();
    Routine MoveWaffleOnPlate();

    SCENE(WaffleMakingController, FROM(RecipeController),
          FIELDS(waffleHolder, waffleMaker, shaped, batterBowl, currentWaffle))
};
} // namespace Yumvale::DodozedAzer
