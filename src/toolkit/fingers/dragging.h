// Tools that stay within the view.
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
} // namespace Common
