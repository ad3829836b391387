/*
 * Browns what lands on the grill, and makes unwanted food vanish into a bin. The grill lets its
 * base class place the thing, then sizzles until ReleaseDropItem hears from that same item. The
 * bin captures its item first, then moves and shrinks it.
 */
#include "games/park/grill-machine.h"

#include "games/park/food-controller.h"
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
    // The base call may leave the thing elsewhere; only a child of the grill is browned.
    if (droppedObject.Parent() != &object)
        return;
    currentDropedItem = droppedObject.Get<Entity>();
    SoundManager::instance->PlaySfxSound(grillAudio);
    droppedObject.ShakePosition({0.04f, 0.04f, 0}, 20);
    if (Ref<Object> picture = droppedObject.Child("Picture"))
        picture->Get<Picture>()->TintTo(browned, 1);
}

void DropOnGrillMachine::ReleaseDropItem(const Raised& raised)
{
    // Releasing an earlier item leaves the sound on, since only the last one is remembered.
    if (!currentDropedItem || !(raised.sender == currentDropedItem))
        return;
    currentDropedItem = nullptr;
    SoundManager::instance->StopSfx(grillAudio);
}

void DropOnDustbin::OnDropComplete(Object& droppedObject, bool)
{
    Ref<Entity> item = droppedObject.Get<Entity>();
    if (!item || !item->Get<AutoGenerateItemClickChecker>())
        return;
    object.GetInChildren<Animation>()->Play("tap");
    SoundManager::instance->PlaySfxSound(dropSound);
    item->Capture(object);
    item->collider2d->SwitchOff();
    droppedObject.SetPosition(Vec2(dropPosition->Position()));
    item->GoToLayer({}, 5);
    droppedObject.MoveTo(movePosition->Position(), animationTime);
    droppedObject.ScaleTo(0.5f, animationTime);
    // Waits as long as both tweens run, so the item goes just when they end.
    Destroy(droppedObject, animationTime);
}
} // namespace Yumvale::Park
