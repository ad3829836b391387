// The handles of the pot: a finger slides it to the left and to the right. One that comes down beside it calls it
// there.
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/scene.h"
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
    std::optional<float> called;

    void Frame() override;
    void Pressed() override;
    void Dragged() override { SlideTo(Pointer::World().x + grabOffset); }
    void SlideTo(float x);

    LOCAL_SCENE(NoodlePotDragger, FIELDS(dragPadding, root, noodlePotDragEvent))
};

void NoodlePotDragger::Frame()
{
    constexpr float speed = 12;
    if (Pointer::HoldsNothing() && !Pointer::IsOverWidget())
        called = Pointer::World().x;
    if (!called)
        return;
    float x = root->Position().x, step = speed * FrameTime(), left = *called - x;
    SlideTo(x + std::clamp(left, -step, step));
    if (std::abs(left) < step)
        called.reset();
}

void NoodlePotDragger::Pressed()
{
    called.reset();
    lastRootPosition = root->Position().x;
    grabOffset = lastRootPosition - Pointer::World().x;
}

void NoodlePotDragger::SlideTo(float x)
{
    Area view = Camera::Main()->View();
    Vec3 place = root->Position();
    place.x = std::clamp(x, view.x + dragPadding, view.x + view.width - dragPadding);
    root->SetPosition(place);
    if (std::abs(place.x - lastRootPosition) <= 0.1f)
        return;
    lastRootPosition = place.x;
    Raise(noodlePotDragEvent);
}
} // namespace Yumvale::Ramen
