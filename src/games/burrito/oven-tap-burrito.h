// The clay oven. Until a style is chosen only its outline is seen.
#pragma once

#include "stage/drawing.h"

class Animation;

namespace Yumvale::Burrito
{
class OvenTapBurrito : public Component
{
public:
    void MicroOvenActive(Sprite ovenBody, Sprite ovenDoor, Sprite ovenDoorClose); // looks like that
    bool IsChosen() const { return !outline->IsShown(); }
    Routine TakeIn(Ref<Object> burrito);
    void DoorColose(); // and it bakes
    void DoorOpenMicroWave();

private:
    Ref<Animation> OvenAnim;
    Ref<Picture> ovenBodyRef, ovenDoorRef, ovenDoorCloseRef;
    Ref<Object> outline, inside;

    SCENE(OvenTapBurrito, FIELDS(OvenAnim, ovenBodyRef, ovenDoorRef, ovenDoorCloseRef, outline, inside))
};
} // namespace Yumvale::Burrito
