/*
 * Splits half a fruit into two pieces when the finger passes over it, at the earliest half a
 * second after Activate.
 */
#include "games/smoothie/smoothie-fruit-child-cutting.h"

#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Smoothie
{
void SmoothieFruitChildCutting::Created()
{
    rb = Get<Body>();
    coll = Get<BoxCollider>();
    rb->kind = BodyKind::Kinematic;
    coll->SwitchOff();
    coll->trigger = true;
}

void SmoothieFruitChildCutting::Activate()
{
    After(0.5f, [this] { DelayActive(); });
}

void SmoothieFruitChildCutting::DelayActive()
{
    IsOver = true;
    coll->SwitchOn();
}

void SmoothieFruitChildCutting::PointerOver()
{
    // The flag is read and cleared in one go, so passing over the pieces again does nothing.
    if (!std::exchange(IsOver, false))
        return;
    SoundManager::instance->PlaySfxSound(smashSound);
    Get<Picture>()->SwitchOff();
    upper->SwitchOn();
    lower->SwitchOn();
    rb->kind = BodyKind::Dynamic;
    bool isFast = RandomInt(1, 3) == 1;
    // The upper piece ends at local x 2 after 1 second, or at -3 after 3; the lower one mirrors
    // it.
    float apart = isFast ? 2 : -3, seconds = isFast ? 1 : 3;
    upper->object.MoveLocalXTo(apart, seconds);
    lower->object.MoveLocalXTo(-apart, seconds);
}

SCENE_TYPE(SmoothieFruitChildCutting)
} // namespace Yumvale::Smoothie
