/*
 * Both functions walk the renderers of a whole tree: one gives them all the same colour, the other
 * joins the bounds of those that are on into one box.
 */
#include "toolkit/looks/looks.h"

namespace Common
{
void TintAll(Object& tree, Color color)
{
    for (const Ref<Renderer>& renderer : tree.GetAllInChildren<Renderer>(true))
        renderer->color = color;
}

Area BoundsOf(const Object& tree)
{
    // Starts out empty, not as a box of zeros, which would pull the world's origin into the
    // result.
    std::optional<Area> all;
    for (const Ref<Renderer>& renderer : tree.GetAllInChildren<Renderer>())
    {
        Area one = renderer->Bounds();
        if (!renderer->IsOn() || (one.width == 0 && one.height == 0))
            continue;
        Area known = all.value_or(one);
        // Boxes from 2 to 3 and from 5 to 7 give left 2 and right 7, so a width of 5.
        float left = std::min(known.x, one.x), right = std::max(known.x + known.width, one.x + one.width);
        float low = std::min(known.y, one.y), high = std::max(known.y + known.height, one.y + one.height);
        all = {left, low, right - left, high - low};
    }
    return all.value_or(Area{tree.Position().x, tree.Position().y, 0, 0});
}
} // namespace Common
