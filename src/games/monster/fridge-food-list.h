// What the fridge offers: data/games/monster/assets/foods.json.
#pragma once

#include "stage/data-asset.h"

namespace Yumvale::RadararEdiziz
{
struct FridgeFood
{
    Sprite original, ready; // raw, and fried
    Color foodColor;        // of its soup and juice
    bool isHot = false;

    RECORD(FridgeFood, FIELDS(original, ready, foodColor, isHot))
};

class FridgeFoodListSO : public DataAsset
{
public:
    std::vector<FridgeFood> foods; // the first ones lie on the first burger, from below

    DESCRIBED(FridgeFoodListSO, FIELDS(foods))
};
} // namespace Yumvale::RadararEdiziz
