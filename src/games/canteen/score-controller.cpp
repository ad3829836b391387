/*
 * Keeps the set of topping kinds on the present food and rates it by the set's size; RightTapBool
 * has to come first for each food, since it empties the set.
 */
#include "games/canteen/score-controller.h"

namespace Yumvale::AnimalCanteen
{
void ScoreController::RightTapBool(bool isRight)
{
    isTabRight = isRight;
    kinds.clear();
}

bool ScoreController::Counts(int toppingNumber) const { return !IsFull() && !kinds.contains(toppingNumber); }

bool ScoreController::IncreaseStarCount(int toppingNumber)
{
    return Counts(toppingNumber) && kinds.insert(toppingNumber).second;
}

// No kind gives 1 star, one or two give 2, three or four give 3.
int ScoreController::Stars() const { return kinds.empty() ? 1 : kinds.size() < 3 ? 2 : 3; }

SCENE_TYPE(ScoreController)
} // namespace Yumvale::AnimalCanteen
