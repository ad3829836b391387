// Serves the pudding that was chosen.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::AnimalCanteen
{
class FoodForDecoration : public Component // a plate
{
public:
    void ChangeSprite(const Sprite& food) { sr->sprite = food; }
    void Land(); // now the food can be taken

private:
    Ref<Picture> sr;
    Ref<Particles> dustPuff;

    SCENE(FoodForDecoration, FIELDS(sr, dustPuff))
};

class FoodMakingController : public Component
{
public:
    Routine CreateFoodForEating(Sprite food);

private:
    Template<FoodForDecoration> foodItemWithPlate;
    Ref<Object> createPos, parent;
    float landsAt = -2;

    SCENE(FoodMakingController, FIELDS(foodItemWithPlate, createPos, parent, landsAt))
};
} // namespace Yumvale::AnimalCanteen
