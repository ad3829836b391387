// Toast: a slice is toasted, spread, topped with sauce and stickers.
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

    Routine Cook() override;

    SCENE(BreadMakingController, FIELDS(toaster, beforeBread, afterBread, mainBread))
};
} // namespace Yumvale::DodozedAzer
