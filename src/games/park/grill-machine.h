// Whatever lies on the grill gets brown and sizzles.
#pragma once

#include "games/park/drop-on-objects.h"

namespace Yumvale::Park
{
class DropOnGrillMachine : public DropOnObjects
{
public:
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;
    void ReleaseDropItem(const Raised& raised); // an item, which may be the one that sizzles

private:
    Sound grillAudio;

    Ref<Entity> currentDropedItem; // the last one

    SCENE(DropOnGrillMachine, FROM(DropOnObjects), FIELDS(grillAudio), CALLS(ReleaseDropItem))
};

// Swallows foods that nobody wants any more.
class DropOnDustbin : public Component, public CookingDropObject
{
public:
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;

private:
    Ref<Object> dropPosition, movePosition; // from above it into it
    float animationTime = 1;
    Sound dropSound;

    SCENE(DropOnDustbin, FIELDS(dropPosition, movePosition, animationTime, dropSound))
};
} // namespace Yumvale::Park
