/*
 * Strings random paths together: each finished path starts the next, and enabling or a touch
 * replaces the one under way.
 */
#include "games/park/firefly.h"

namespace Yumvale::Park
{
SCENE_TYPE(Firefly)

void Firefly::Fly()
{
    if (!canMove)
        return;
    object.StopTweens();
    Vec3 from = object.LocalPosition(), to(RandomFloat(xMin, xMax), RandomFloat(yMin, yMax), from.z);
    std::vector<Vec3> way;
    for (int i = 0; i < 10; ++i)
    {
        // Nought at both ends and 8/9 at steps 4 and 5, so the path meets its end points exactly
        // and strays most in the middle.
        float part = float(i) / 9, bulge = 1 - 2 * std::abs(0.5f - part);
        way.push_back(Lerp(from, to, part) + bulge * Vec3(RandomFloat(-0.5f, 0.5f), RandomFloat(-0.5f, 0.5f), 0));
    }
    object.FollowLocalPath(way, movementDuration).Ease(Ease::Linear).Then([this] { Fly(); });
}
} // namespace Yumvale::Park
