#include "games/ramen/noodle-pot-dragger.h"

#include "stage/drawing.h"
#include "stage/pointer.h"

namespace Yumvale::Ramen
{
void NoodlePotDragger::Frame()
{
    if (Pointer::Pressed())
        Grab();
    if (Pointer::Released())
        isDragging = false;
    else if (isDragging)
        Slide();
}

void NoodlePotDragger::Grab()
{
    lastRootPosition = root->Position();
    if (!dragCollider->IsActive() || !dragCollider->Contains(Vec2(Pointer::World())))
        return;
    grabOffset = root->Position() - Pointer::World();
    isDragging = true;
}

void NoodlePotDragger::Slide()
{
    Area view = Camera::Main()->View();
    Vec3 place = root->Position();
    place.x = std::clamp(Pointer::World().x + grabOffset.x, view.x + dragPadding, view.x + view.width - dragPadding);
    root->SetPosition(place);
    if (glm::distance(Vec2(place), lastRootPosition) <= 0.1f)
        return;
    lastRootPosition = place;
    Raise(noodlePotDragEvent);
}

SCENE_TYPE(NoodlePotDragger)
} // namespace Yumvale::Ramen
