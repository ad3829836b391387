/*
 * Keeps a carried thing within the view, and tells when a finger calls a tool to its place.
 */
#include "toolkit/fingers/dragging.h"

#include "stage/drawing.h"
#include "stage/pointer.h"

namespace Common
{
Vec3 KeepInView(Vec3 place, const Camera& camera, Insets insets)
{
    Area view = camera.View();
    float top = view.y + view.height - insets.top, right = view.x + view.width - insets.right;
    place.x = std::min(std::max(place.x, view.x + insets.left), right);
    place.y = std::min(std::max(place.y, view.y + insets.bottom), top);

    // Both are positive only within the corner square, and the shorter way out is taken: in a view
    // 10 high its side is 1.9, and 0.5 inwards against 1.2 downwards moves the thing right by 0.5.
    float button = 0.19f * view.height, inwards = view.x + button - place.x;
    float downwards = place.y - (view.y + view.height - button);
    if (std::min(inwards, downwards) > 0)
        inwards < downwards ? place.x += inwards : place.y -= downwards;
    return place;
}

bool IsCalledTo(Area place, const Collider& tool)
{
    Vec2 finger = Pointer::World();
    bool hasMissed = Pointer::Pressed() && !tool.Contains(finger);
    bool hasBegun = Pointer::HoldsNothing() && !Pointer::Current().mayBeTap;
    return (hasMissed || hasBegun) && !Pointer::IsOverWidget() && tool.IsActive() && place.Contains(finger);
}
} // namespace Common
