// The kinds of toppings that were poured onto the food, and the stars that they are worth.
#pragma once

#include "stage/component.h"

#include <set>

namespace Yumvale::AnimalCanteen
{
class ScoreController : public Component
{
public:
    void RightTapBool(bool isRight); // whether the food that comes next is the wished one: else nothing counts on it
    bool Counts(int toppingNumber) const;      // each kind does once, but not more than four
    bool IncreaseStarCount(int toppingNumber); // whether it has counted
    bool IsFull() const { return !isTabRight || kinds.size() == mostKinds; }
    int Stars() const;

private:
    static constexpr size_t mostKinds = 4;
    bool isTabRight = false;
    std::set<int> kinds;

    SCENE(ScoreController)
};
} // namespace Yumvale::AnimalCanteen
