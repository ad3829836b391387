/*
 * Gives the middle of a thing's collider, or its position without one, while that point is in
 * view.
 */
#include "toolkit/fingers/found-at.h"

namespace Common
{
std::optional<Vec2> MiddleInView(const Object& thing)
{
    Ref<Collider> collider = thing.GetInChildren<Collider>();
    Vec2 middle = collider ? collider->Bounds().Centre() : Vec2(thing.Position());
    return thing.IsVisible() && Camera::Main()->View().Contains(middle) ? std::optional(middle) : std::nullopt;
}
} // namespace Common
