#include "toolkit/looks/looks.h"

namespace Common
{
namespace
{
template <class Call> void ForOrdered(Object& tree, Call&& call)
{
    bool isGroup = false;
    for (const Ref<SortingGroup>& group : tree.GetAll<SortingGroup>())
    {
        call(group->sortingLayer, group->order);
        isGroup |= group->IsOn();
    }
    if (isGroup)
        return;
    for (const Ref<Renderer>& renderer : tree.GetAll<Renderer>())
        call(renderer->sortingLayer, renderer->order);
    for (const Ref<Mask>& mask : tree.GetAll<Mask>())
    {
        call(mask->fromLayer, mask->fromOrder);
        call(mask->toLayer, mask->toOrder);
    }
    for (const Ref<Object>& child : tree.Children())
        ForOrdered(*child, call);
}
} // namespace

void ShiftOrders(Object& tree, int by)
{
    ForOrdered(tree, [by](SortingLayer&, int& order) { order += by; });
}

void PutOnLayer(Object& tree, SortingLayer layer)
{
    ForOrdered(tree, [layer](SortingLayer& present, int&) { present = layer; });
}

void MaskAll(Object& tree, Masking masking)
{
    for (const Ref<Renderer>& renderer : tree.GetAllInChildren<Renderer>(true))
        renderer->masking = masking;
}

void TintAll(Object& tree, Color color)
{
    for (const Ref<Renderer>& renderer : tree.GetAllInChildren<Renderer>(true))
        renderer->color = color;
}

Area BoundsOf(const Object& tree)
{
    std::optional<Area> all;
    for (const Ref<Renderer>& renderer : tree.GetAllInChildren<Renderer>())
    {
        Area one = renderer->Bounds();
        if (!renderer->IsOn() || (one.width == 0 && one.height == 0))
            continue;
        Area known = all.value_or(one);
        float left = std::min(known.x, one.x), right = std::max(known.x + known.width, one.x + one.width);
        float low = std::min(known.y, one.y), high = std::max(known.y + known.height, one.y + one.height);
        all = {left, low, right - left, high - low};
    }
    return all.value_or(Area{tree.Position().x, tree.Position().y, 0, 0});
}
} // namespace Common
