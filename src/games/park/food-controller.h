// Food that can be cooked: what colour it has, and what it looks like then.
#pragma once

#include "games/park/auto-generate-item-click-checker.h"
#include "stage/drawing.h"

namespace Yumvale::Park
{
constexpr Color browned{0.82f, 0.62f, 0.42f, 1};

class FoodController : public Food
{
public:
    Color FoodColor; // of its juice and its soup

    void SanitizeStateFire(); // cooked

protected:
    virtual Color CookedColor() const { return browned; }

    SCENE(FoodController, FROM(Food), FIELDS(FoodColor))
};

class Bread : public FoodController // gets the colour of toast
{
    Color CookedColor() const override { return FoodColor; }

    SCENE(Bread, FROM(FoodController))
};
} // namespace Yumvale::Park
