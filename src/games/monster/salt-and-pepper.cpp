#include "games/monster/salt-and-pepper.h"

#include "games/monster/call-back.h"
#include "games/monster/seasoning.h"
#include "games/monster/sound-clips.h"
#include "games/monster/utensil.h"
#include "stage/scene.h"
#include "stage/widgets.h"
#include "toolkit/hints/patient-hand.h"

namespace Yumvale::RadararEdiziz
{
void SaltAndPepper::Taken()
{
    Play(SoundClip::tapAudio);
    Loop(SoundClip::saltAudio);
    object.TurnTo({0, 0, 130}, 0.15f);
    particle->Play();
    CallBack::RequestLidOfMixer(true);
    sprinkled = 0;
}

void SaltAndPepper::Dragged()
{
    constexpr float pause = 0.6f, fall = 3;
    Carried::Dragged();
    if (!isHeld || sprinkled == mostSprinkled || GameTime() < again)
        return;
    for (const Hit& hit : HitsInBox(Vec2(object.Position()) - Vec2(0, fall / 2), {1, fall}))
        if (Ref<Object> food = FoodOn(hit.Owner()))
        {
            Object& grains = LeaveOn(*food, saltOnTopping);
            grains.Get<Picture>()->color = particle->color;
            if (auto utensil = hit.Owner().Get<Utensil>())
                utensil->Season(grains, {});
            ++sprinkled;
            again = GameTime() + pause;
            Common::GoesWell();
            return;
        }
}

bool SaltAndPepper::Used()
{
    particle->Stop();
    Stop(SoundClip::saltAudio);
    object.TurnTo({0, 0, 0}, 0.3f);
    CallBack::RequestLidOfMixer(false);
    return false; // back to its place
}

void SaltPepperPanelController::Move(float x, float y, float seconds)
{
    saltPanel->object.StopTweens();
    saltPanel->AnchorsTo({x, y}, {1 + x, y}, seconds);
}

SCENE_TYPE(SaltAndPepper)
SCENE_TYPE(SaltPepperPanelController)
} // namespace Yumvale::RadararEdiziz
