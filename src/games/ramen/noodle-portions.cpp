/*
 * Hands out noodles in portions. The pot counts what is taken and the bowl what is dropped, each
 * up to its own limit, and both show the step and raise an event for it.
 */
#include "games/ramen/noodle-portions.h"

#include "stage/animation.h"

namespace Yumvale::Ramen
{
bool NoodleBoilerPot::TryPickNoodle()
{
    if (pickedCount >= maxPickCount)
        return false;
    // With three portions the heap shrinks to about 0.83 and 0.67; the third pick plays the empty
    // pot instead.
    if (++pickedCount == maxPickCount)
        animator->Play("Noodle_Pot_Boil"); // without noodles
    else
        noodlesLeft->ScaleTo(1 - 0.5f * float(pickedCount) / float(maxPickCount), 0.5f).Ease(Ease::OutSine);
    PlayVaried(noodlePickClip);
    Raise(noodlePickedEvent);
    return true;
}

void NoodleCollectorBowl::DropNoodle()
{
    if (!CanDropMoreNoddles())
        return;
    Tint(*hangingNoodles, selectedNoodleBase);
    Tint(*bowlNoodles, selectedNoodleBase);
    animator->Play(noodlePourAnimNames.at(size_t(droppedCount)));
    ++droppedCount;
    PlayVaried(noodleDropClip);
    Raise(noodleDropIntoBowlEvent);
    // Asked again after counting, so the last portion raises both events.
    if (!CanDropMoreNoddles())
        Raise(noodleCollectedIntoBowlEvent);
}

SCENE_TYPE(NoodleBoilerPot)
SCENE_TYPE(NoodleCollectorBowl)
} // namespace Yumvale::Ramen
