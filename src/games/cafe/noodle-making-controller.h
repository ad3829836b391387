// Noodles: boiled, poured onto the plate, seasoned, topped with sauce, stickers and cheese.
#pragma once

#include "games/cafe/recipe-controller.h"

namespace Yumvale::DodozedAzer
{
class NoodleMakingController : public RecipeController
{
private:
    Ref<Object> oven; // with the pot
    Ref<Picture> noodleInPot;
    Ref<Picture> currentNoodle; // on the plate
    Ref<Object> saltAndPapper;  // both shakers on their tray
    Ref<Object> cheese;         // the grater

    Routine Cook() override;
    Routine Season();
    Routine Grate();

    SCENE(NoodleMakingController, FROM(RecipeController),
          FIELDS(oven, noodleInPot, currentNoodle, saltAndPapper, cheese))
};
} // namespace Yumvale::DodozedAzer
