/*
 * Opens the guest's mouth while the food is held over it, and lets it arrive only when dropped
 * there. A guest in the middle of an animation refuses the drop, and the food glides home. A goal
 * without a Character needs just the overlap.
 */
#include "games/cafe/eating-food.h"

#include "games/cafe/character.h"
#include "games/cafe/steps.h"

namespace Yumvale::DodozedAzer
{
void EatingFood::Taken() { Play(Clip::menuTapAudio); }

void EatingFood::Dragged()
{
    Carried::Dragged();
    if (auto guest = goal->Get<Character>())
        guest->OpenMouth(isHeld && LiesOn(object, *goal));
}

bool EatingFood::Used()
{
    auto guest = goal->Get<Character>();
    hasArrived = LiesOn(object, *goal) && !(guest && guest->IsPlayingAnimation());
    if (guest && !hasArrived)
        guest->OpenMouth(false);
    return hasArrived;
}

SCENE_TYPE(EatingFood)
} // namespace Yumvale::DodozedAzer
