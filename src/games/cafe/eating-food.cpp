#include "games/cafe/eating-food.h"

#include "games/cafe/character.h"
#include "games/cafe/steps.h"

namespace Yumvale::DodozedAzer
{
void EatingFood::Taken() { Play(Clip::menuTapAudio); }

bool EatingFood::Used()
{
    auto guest = goal->Get<Character>();
    hasArrived = LiesOn(object, *goal) && !(guest && guest->IsPlayingAnimation());
    return hasArrived;
}

SCENE_TYPE(EatingFood)
} // namespace Yumvale::DodozedAzer
