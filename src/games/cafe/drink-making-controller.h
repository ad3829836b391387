// What juice and milkshakes share: things go into the mixer, it fills a glass, and that is drunk in one go.
#pragma once

#include "games/cafe/juice.h"
#include "games/cafe/mixer.h"
#include "games/cafe/recipe-controller.h"

namespace Yumvale::DodozedAzer
{
class DrinkMakingController : public RecipeController
{
protected:
    Ref<Mixer> mixer;
    Ref<Juice> glass;

    Routine PutIn(Ref<Object> food, Sprite pieces); // which the child carries to the mixer
    Routine Mix(Color drink);                       // goes on while the next things happen
    Routine FillGlass(Color drink);
    Routine Drink();
    Routine LeaveSoon(Ref<Object> thing);

private:
    Ref<Object> shadowGlass;           // where the glass shall stand
    Vec3 glassPosOnTable{0, -1.1f, 0}; // from where plates have their middle

    Routine mixing;

    void Created() override;

    SCENE(DrinkMakingController, FROM(RecipeController), FIELDS(glassPosOnTable))
};
} // namespace Yumvale::DodozedAzer
