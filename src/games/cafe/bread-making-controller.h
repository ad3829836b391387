// Toast: a slice out of the toaster, something spread on it, sauces and stickers.
#pragma once

#include "games/cafe/recipe-controller.h"

namespace Yumvale::DodozedAzer
{
class HoneyButterJam;

class BreadMakingController : public RecipeController
{
private:
    Ref<Object> toaster;
    Ref<Picture> beforeBread, afterBread; // in the toaster
    Ref<Picture> mainBread;               // on the plate
    Ref<Picture> spread;                  // on that
    Ref<Object> face;                     // of the bear, on top
    std::vector<Ref<HoneyButterJam>> pots;

    Routine Cook() override;
    void ChangeToasterBreadSprite();
    Routine AppearHoneyButter();

    SCENE(BreadMakingController, FROM(RecipeController),
          FIELDS(toaster, beforeBread, afterBread, mainBread, spread, face, pots))
};
} // namespace Yumvale::DodozedAzer
