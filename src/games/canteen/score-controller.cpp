#include "games/canteen/score-controller.h"

namespace Yumvale::AnimalCanteen
{
bool ScoreController::IncreaseStarCount(int toppingNumber)
{
    return kinds.size() < mostKinds && kinds.insert(toppingNumber).second;
}

int ScoreController::Stars() const { return kinds.empty() ? 1 : kinds.size() < 3 ? 2 : 3; }

SCENE_TYPE(ScoreController)
} // namespace Yumvale::AnimalCanteen
