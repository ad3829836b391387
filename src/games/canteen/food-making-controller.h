// Serves the pudding that was chosen.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::AnimalCanteen
{
// The two pictures of one pudding, which travel together from the menu to the tray and on to the
// plate.
struct Pudding
{
    Sprite whole, inside; // which its bites lay bare

    RECORD(Pudding, FIELDS(whole, inside))
};

class FoodForDecoration : public Component // a plate
{
public:
    void ChangeSprite(const Pudding& food);
    void Land();

private:
    Ref<Picture> sr, inside, edge;
    Ref<Particles> dustPuff;

    SCENE(FoodForDecoration, FIELDS(sr, inside, edge, dustPuff))
};

class FoodMakingController : public Component
{
public:
    // Done when the plate has come to rest, so a caller can await it before the food may be
    // touched.
    Routine CreateFoodForEating(Pudding food);

private:
    Template<FoodForDecoration> foodItemWithPlate;
    Ref<Object> createPos, parent;
    float landsAt = -2;

    SCENE(FoodMakingController, FIELDS(foodItemWithPlate, createPos, parent, landsAt))
};
} // namespace Yumvale::AnimalCanteen
