// Food that can be cooked: what colour it has, and what it looks like then.
#pragma once

#include "games/park/auto-generate-item-click-checker.h"
#include "stage/drawing.h"

namespace Yumvale::Park
{
class FoodController : public Food
{
public:
    Color FoodColor; // of its juice and its soup

    void SanitizeStateFire(); // cooked

protected:
    virtual Color CookedColor() const { return {0.61f, 0.61f, 0.61f, 1}; }

    SCENE(FoodController, FROM(Food), FIELDS(FoodColor))
};

class Bread : public FoodController // gets the colour of toast
{
    Color CookedColor() const override { return FoodColor; }

    SCENE(Bread, FROM(FoodController))
};
} // namespace Yumvale::Park
