/*
 * Drops a kernel from the cob and lets it hop again later. After the first fall hasDropped makes
 * touches do nothing, while kernalDrop still jumps but no longer changes parent, collider or
 * order.
 */
#include "games/popcorn/tap-kernal-single.h"

#include "games/popcorn/clip.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "toolkit/hints/patience.h"

namespace Yumvale::Popcorn
{
void TapKernalSingle::Pressed()
{
    if (hasDropped)
        return;
    PlayCommonSoundSpecific(Clip::KernelTapped, true);
    Common::GoesWell();
    object.Parent()->ShakePosition({0.2f, 0.1f, 0}, 0.3f, 20);
    kernalDrop();
}

void TapKernalSingle::PointerOver()
{
    if (Pointer::Held())
        Pressed();
}

void TapKernalSingle::kernalDrop()
{
    if (!std::exchange(hasDropped, true))
    {
        Get<Collider>()->SwitchOff();
        object.SetParent(object.Parent()->Parent()); // the cob still shakes
        Get<Picture>()->order += 17;
    }
    Vec3 place = object.Position();
    // Draws it towards the middle: from x 2 it lands between 1 and 2.2.
    place.x = 0.8f * place.x + RandomFloat(-0.6f, 0.6f);
    place.y = bowlHeight + RandomFloat(-0.4f, 0.4f);
    object.JumpTo(place, RandomFloat(1, 2), RandomFloat(1.3f, 2.9f)).Ease(Ease::OutBounce);
}

SCENE_TYPE(TapKernalSingle)
} // namespace Yumvale::Popcorn
