// What the games' drags have in common: the ghost of an entry that was pulled out of its list, tools that stay within
// the view, and what lies under them when the finger lets go.
#pragma once

#include "stage/physics.h"

class Camera;
class Picture;

namespace Common
{
// Shows what was pulled out of a list there, as large as the entry was; answers how far that is from the finger.
Vec3 ShowGhost(Picture& ghost, const Sprite& sprite, Vec3 place, Vec3 size);

// Where a picture lies that is not turned.
std::vector<Hit> HitsUnder(const Picture& picture);

struct Insets // from the edges of the view, in world units
{
    float top = 0, bottom = 0, left = 0, right = 0;

    RECORD(Insets, FIELDS(top, bottom, left, right))
};
Vec3 KeepInView(Vec3 place, const Camera& camera, Insets insets);

// The component on the first collider there besides those of the tool itself.
Hit FirstUnder(const Object& tip, float radius, const Object& tool);
template <class T> Ref<T> On(const Hit& hit) { return hit ? hit.collider->Get<T>() : Ref<T>(); }
} // namespace Common
