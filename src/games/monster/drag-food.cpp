#include "games/monster/drag-food.h"

#include "games/monster/monster-controller.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::RadararEdiziz
{
void DragFood::Taken()
{
    Play(SoundClip::tapAudio);
    CallBack::RequestStopBegging();
}

bool DragFood::Used()
{
    if (!Common::DroppedOn<MonsterController>(object) || CallBack::RequestIsPlayingMonsterAnime())
        return false;
    CallBack::RequestCloseMouth(false, mouthOpensAfter);
    CallBack::RequestMonsterAnimationPlay(drunkAs);
    Destroy(object);
    return true;
}

SCENE_TYPE(DragFood)
} // namespace Yumvale::RadararEdiziz
