/*
 * Helps with what follows a finger: it shows a ghost, finds what lies under a picture or a tip,
 * and keeps places in view.
 */
#include "toolkit/dragging.h"

#include "stage/drawing.h"
#include "stage/pointer.h"

namespace Common
{
Vec3 ShowGhost(Picture& ghost, const Sprite& sprite, Vec3 place, Vec3 size)
{
    Vec2 sides = sprite.Size();
    // A sprite of 4 by 2 gets 0.25, so at size 1 it is seen as 1 by 0.5.
    float part = 1 / std::max(sides.x, sides.y);
    ghost.sprite = sprite;
    ghost.object.SetScale({size.x * part, size.y * part, size.z});
    ghost.object.SetPosition(place);
    ghost.object.Show();
    // The way from the finger to the ghost: added to the pointer's place, it keeps the ghost from
    // jumping.
    return Vec3(Vec2(place - Pointer::World()), 0);
}

std::vector<Hit> HitsUnder(const Picture& picture)
{
    Vec2 size = picture.sprite.Size() * Vec2(picture.object.WorldScale());
    return HitsInBox(Vec2(picture.object.Position()), size);
}

Vec3 KeepInView(Vec3 place, const Camera& camera, Insets insets)
{
    Area view = camera.View();
    float top = view.y + view.height - insets.top, right = view.x + view.width - insets.right;
    // Should the insets leave no room, the right and top limits win.
    return {std::min(std::max(place.x, view.x + insets.left), right),
            std::min(std::max(place.y, view.y + insets.bottom), top), place.z};
}

Hit FirstUnder(const Object& tip, float radius, const Object& tool)
{
    auto hits = HitsInCircle(Vec2(tip.Position()), radius, {.layers = {}, .except = const_cast<Object&>(tool)});
    return hits.empty() ? Hit() : hits.front();
}
} // namespace Common
