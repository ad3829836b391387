// The handles of the pot: a finger slides it to the left and to the right.
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "toolkit/events/handler-helpers.h"

namespace Yumvale::Ramen
{
class NoodlePotDragger : public Component
{
private:
    float dragPadding = 1; // from the sides of the view
    Ref<Object> root;      // what slides
    Ref<GameEvents> noodlePotDragEvent;
    float grabOffset = 0;
    float lastRootPosition = 0; // when the event was raised last

    void Pressed() override;
    void Dragged() override;

    LOCAL_SCENE(NoodlePotDragger, FIELDS(dragPadding, root, noodlePotDragEvent))
};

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
} // namespace Yumvale::Ramen
