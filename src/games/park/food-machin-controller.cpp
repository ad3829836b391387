/*
 * Cooks one food at a time in a routine: capturing it starts Cook, which waits, colours it, waits
 * again and throws it out. isWorking turns other food away until just before the throw.
 */
#include "games/park/food-machin-controller.h"

#include "games/park/food-controller.h"
#include "services/sound-manager.h"
#include "stage/animation.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(FoodMachinController)
SCENE_TYPE(TostorMachin)
SCENE_TYPE(OvenMachin)

void FoodMachinController::FirstFrame() { machineAnim = object.GetInChildren<Animation>(); }

bool FoodMachinController::Accepts(const Entity& item) const { return !isWorking && item.Get<FoodController>(); }

Routine FoodMachinController::Cook(Ref<Entity> food)
{
    isWorking = true;
    food->collider2d->SwitchOff();
    if (sound)
        SoundManager::instance->PlaySfxSound(sound);
    machineAnim->Play("start");
    co_await Seconds(changeTime);
    // The food may be destroyed during either wait, so the reference is tested after both.
    if (food)
        food->Get<FoodController>()->SanitizeStateFire();
    co_await Seconds(jumpTime);
    isWorking = false;
    // The machine is free again before the throw, so ThrowOut already finds it empty.
    currentDroppedItem = nullptr;
    if (food)
        food->ThrowOut({RandomFloat(leastThrow.x, mostThrow.x), RandomFloat(leastThrow.y, mostThrow.y)});
}

bool TostorMachin::Accepts(const Entity& item) const
{
    return FoodMachinController::Accepts(item) && item.Get<Bread>();
}

void OvenMachin::Pressed()
{
    // Whatever state isn't OvenOpen counts as shut, so a tap then opens it.
    machineAnim->Play(machineAnim->State() == "OvenOpen" ? "OvenClose" : "OvenOpen"); // baking shuts it, too
    SoundManager::instance->PlayButtonSound(0);
}
} // namespace Yumvale::Park
