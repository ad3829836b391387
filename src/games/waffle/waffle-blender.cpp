/*
 * Slides the blender into view, lets it be tapped and then tells WaffleManager that this step is
 * over. Movement goes back to the place that FirstFrame stored, so it has to come after it.
 */
#include "games/waffle/waffle-blender.h"

#include "games/waffle/waffle-manager.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Waffle
{
void WaffleBlender::FirstFrame()
{
    defPos = object.LocalPosition();
    // Waits 15 units to the right of its place in the scene.
    object.SetLocalPosition(defPos + Vec3(15, 0, 0));
    IsCollider(false);
}

void WaffleBlender::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleBlender::Movement()
{
    PlayCommonSound(Clip::Slide);
    object.MoveLocalXTo(defPos.x, 0.5f)
        .Then(
            [this]
            {
                if (anim)
                    anim->Play("Tap");
                Hint::Tap(object);
                IsCollider(true);
            });
}

void WaffleBlender::Pressed()
{
    PlayCommonSound(Clip::Pressed);
    Hint::Off();
    // Off before the manager is told, so that a second tap does not end the step twice.
    IsCollider(false);
    WaffleManager::Instance->BlenderActivityEnd();
}

SCENE_TYPE(WaffleBlender)
} // namespace Yumvale::Waffle
