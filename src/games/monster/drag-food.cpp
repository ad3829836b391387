/*
 * Carries a drink to the monster, which accepts it only while no animation plays; the drink is
 * then destroyed, and otherwise it stays for another try.
 */
#include "games/monster/drag-food.h"

#include "games/monster/sound-clips.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::RadararEdiziz
{
void DragFood::Taken()
{
    Play(SoundClip::tapAudio);
    monster->StopBegging();
}

bool DragFood::Used()
{
    if (!Common::DroppedOn<MonsterController>(object) || monster->CheckAnimationIsPlaying())
        return false;
    monster->CloseMouthWithDelay(false, mouthOpensAfter);
    monster->PlayAnimation(drunkAs);
    Destroy(object);
    return true;
}

SCENE_TYPE(DragFood)
} // namespace Yumvale::RadararEdiziz
