#include "games/park/tap-props.h"

#include "games/park/holder-machine.h"
#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/pointer.h"

namespace Yumvale::Park
{
SCENE_TYPE(BaseTapFunction)
SCENE_TYPE(TapToggleAnimation)
SCENE_TYPE(TapSparkle)
SCENE_TYPE(GenerateItemOnTap)

void BaseTapFunction::FirstFrame()
{
    if (!objAnimation)
        objAnimation = object.GetInChildren<Animation>();
}

void BaseTapFunction::Pressed() { mouseDownPosition = Vec2(Pointer::World()); }

void BaseTapFunction::Released()
{
    if (isBusy || glm::distance(mouseDownPosition, Vec2(Pointer::World())) > 1) // the camera was dragged
        return;
    isBusy = true;
    After(animationTime, [this] { isBusy = false; });
    if (tapSound)
        Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(tapSound);
    TapFunctionCall();
    onTapped();
}

void TapToggleAnimation::TapFunctionCall()
{
    objAnimation->Play(states.at(next));
    next = (next + 1) % states.size();
}

void TapSparkle::TapFunctionCall() { CopyShown(effect.Original(), Vec3(Vec2(Pointer::World()), 0)); }

// What lies in front under a finger when it comes down is taken by it, also when it has only just been made.
void GenerateItemOnTap::Pressed()
{
    BaseTapFunction::Pressed();
    if (canIntantDraged)
        Create(AnyObject(), Pointer::World())
            .object.SetPosition(Vec3(Vec2(Pointer::World()), object.Position().z - 0.1f));
}

void GenerateItemOnTap::TapFunctionCall()
{
    objAnimation->Play(tapClip);
    if (!canIntantDraged)
        After(animationTime, [this] { Spawn(AnyObject(), *spawnPoint).PushOut(); });
}
} // namespace Yumvale::Park
