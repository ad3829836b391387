// Tools that stay within the view, and come to the finger that means them.
#pragma once

#include "stage/physics.h"

class Camera;

namespace Common
{
struct Insets // from the edges of the view, in world units
{
    float top = 0, bottom = 0, left = 0, right = 0;

    RECORD(Insets, FIELDS(top, bottom, left, right))
};
// And clear of the home button, in the upper left corner: a tool that is let go behind that is lost.
Vec3 KeepInView(Vec3 place, const Camera& camera, Insets insets);

// A finger has just come down there and means the tool that works there, though it has missed that, or it has rubbed
// there since before the tool came: the tool hands it to itself in its `Frame` and comes along.
bool IsCalledTo(Area place, const Collider& tool);
} // namespace Common
