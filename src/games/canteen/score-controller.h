// The kinds of toppings that were poured onto the food, and the stars that they are worth.
#pragma once

#include "stage/component.h"

#include <set>

namespace Yumvale::AnimalCanteen
{
class ScoreController : public Component
{
public:
    void ResetBool() { kinds.clear(); }
    // Whether it counts: each kind does once, but not more than four.
    bool IncreaseStarCount(int toppingNumber);
    int Stars() const;

private:
    static constexpr size_t mostKinds = 4;
    std::set<int> kinds;

    SCENE(ScoreController)
};
} // namespace Yumvale::AnimalCanteen
