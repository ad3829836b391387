#include "games/monster/new-drag-salt.h"

#include "games/monster/call-back.h"
#include "games/monster/seasoning.h"
#include "games/monster/sound-clips.h"
#include "games/monster/utensil.h"

namespace Yumvale::RadararEdiziz
{
void NewDragSalt::Taken()
{
    Play(SoundClip::tapAudio);
    CallBack::RequestLidOfMixer(true);
    totalDrop = 0;
}

void NewDragSalt::Missed()
{
    CallBack::RequestLidOfMixer(false);
    Pourer::Missed();
}

bool NewDragSalt::Poured(Object& onto, Vec2)
{
    Ref<Object> food = FoodOn(onto);
    if (!food || totalDrop == mostDrops)
        return false;
    ++totalDrop;
    Object& splash = LeaveOn(*food, souceOnTopping);
    if (auto utensil = onto.Get<Utensil>())
        utensil->Season(splash, Contents());
    return true;
}

SCENE_TYPE(NewDragSalt)
} // namespace Yumvale::RadararEdiziz
