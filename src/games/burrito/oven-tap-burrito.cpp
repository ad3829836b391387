/*
 * Shows the oven in a chosen style, takes the burrito in, and works the door together with the
 * baking sound. The hidden outline is all that records that a style was chosen. DoorColose starts
 * a loop that DoorOpenMicroWave stops, so the one has to be followed by the other.
 */
#include "games/burrito/oven-tap-burrito.h"

#include "games/burrito/sound-burrito.h"
#include "stage/animation.h"

namespace Yumvale::Burrito
{
void OvenTapBurrito::MicroOvenActive(Sprite ovenBody, Sprite ovenDoor, Sprite ovenDoorClose)
{
    ovenBodyRef->sprite = std::move(ovenBody);
    ovenDoorRef->sprite = std::move(ovenDoor);
    ovenDoorCloseRef->sprite = std::move(ovenDoorClose);
    outline->Hide();
    OvenAnim->object.Show();
    object.PunchScale({0.08f, 0.08f, 0}, 0.4f, 4);
    PlayCommonSoundSpecific(Clip::SetSound);
}

Routine OvenTapBurrito::TakeIn(Ref<Object> burrito)
{
    // Goes first, as the scale and the place below are relative to the new parent.
    burrito->SetParent(inside);
    burrito->ScaleTo(1, 0.3f);
    co_await burrito->MoveLocalTo(Vec3(0), 0.3f);
}

void OvenTapBurrito::DoorColose()
{
    PlayCommonSoundSpecific(Clip::DoorOpen);
    OvenAnim->Play("Baking");
    LoopCommonSound(Clip::OvenPlay);
}

void OvenTapBurrito::DoorOpenMicroWave()
{
    StopCommonSound(Clip::OvenPlay);
    PlayCommonSoundSpecific(Clip::DoorOpen);
    OvenAnim->Play("Open");
}

SCENE_TYPE(OvenTapBurrito)
} // namespace Yumvale::Burrito
