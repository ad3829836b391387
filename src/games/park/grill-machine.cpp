#include "games/park/grill-machine.h"

#include "games/park/auto-generate-item-click-checker.h"
#include "services/sound-manager.h"
#include "stage/animation.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(DropOnGrillMachine)
SCENE_TYPE(DropOnDustbin)

void DropOnGrillMachine::OnDropComplete(Object& droppedObject, bool isPlayedSound)
{
    DropOnObjects::OnDropComplete(droppedObject, isPlayedSound);
    if (!(droppedObject.Parent() == &object))
        return;
    SoundManager::instance->PlaySfxSound(grillAudio);
    droppedObject.ShakePosition({0.04f, 0.04f, 0}, 20);
    if (Ref<Object> picture = droppedObject.Child("Picture"))
        picture->Get<Picture>()->TintTo({0.65f, 0.65f, 0.65f, 1}, 1);
}

void DropOnDustbin::OnDropComplete(Object& droppedObject, bool)
{
    Ref<Entity> item = droppedObject.Get<Entity>();
    if (!item || !item->Get<AutoGenerateItemClickChecker>())
        return;
    object.GetInChildren<Animation>()->Play("tap");
    SoundManager::instance->PlaySfxSound(dropSound);
    item->Capture();
    item->collider2d->SwitchOff();
    droppedObject.SetParent(object);
    droppedObject.SetPosition(dropPosition->Position());
    item->GoToLayer({}, 5);
    droppedObject.MoveTo(movePosition->Position(), animationTime);
    droppedObject.ScaleTo(0.5f, animationTime);
    Destroy(droppedObject, animationTime);
}
} // namespace Yumvale::Park
