#include "games/ramen/noodle-pot-dragger.h"

#include "stage/drawing.h"
#include "stage/pointer.h"

namespace Yumvale::Ramen
{
void NoodlePotDragger::Pressed()
{
    lastRootPosition = root->Position().x;
    grabOffset = lastRootPosition - Pointer::World().x;
}

void NoodlePotDragger::Dragged()
{
    Area view = Camera::Main()->View();
    Vec3 place = root->Position();
    place.x = std::clamp(Pointer::World().x + grabOffset, view.x + dragPadding, view.x + view.width - dragPadding);
    root->SetPosition(place);
    if (std::abs(place.x - lastRootPosition) <= 0.1f)
        return;
    lastRootPosition = place.x;
    Raise(noodlePotDragEvent);
}

SCENE_TYPE(NoodlePotDragger)
} // namespace Yumvale::Ramen
