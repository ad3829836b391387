// Toast: a slice out of the toaster, something spread on it, sauces and stickers.
#pragma once

#include "games/cafe/recipe-controller.h"

namespace Yumvale::DodozedAzer
{
class BreadMakingController : public RecipeController
{
private:
    Ref<Object> toaster;
    Ref<Picture> beforeBread, afterBread; // in the toaster
    Ref<Picture> mainBread;               // on the plate
    Ref<Object> knife;
    Ref<Picture> dab, spread; // on the knife, on the bread

    Routine Cook() override;
    void ChangeToasterBreadSprite();
    Routine AppearJam();

    SCENE(BreadMakingController, FROM(RecipeController),
          FIELDS(toaster, beforeBread, afterBread, mainBread, knife, dab, spread))
};
} // namespace Yumvale::DodozedAzer
