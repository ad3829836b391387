/*
 * Turns a cut pizza into slices that can be taken one by one. Next tells where a mask is left, and
 * Take uses up the mask nearest to the finger, so the list shrinks until Next has nothing to give.
 * Take needs at least one mask, so Next is asked before it.
 */
#include "games/pizza/pizza-slices.h"

#include "stage/drawing.h"

namespace Yumvale::PizzaMaking
{
void PizzaSlices::FirstFrame()
{
    for (const Ref<Object>& mask : allMaskForEating)
        CutThrough(*mask);
}

void PizzaSlices::CutThrough(Object& mask)
{
    constexpr float thickness = 0.06f;
    // Follows the size of the parent: at a world scale of 1.25 the lower part lies 0.075 below.
    mask.Child("Below")->SetPosition(mask.Position() - Vec3(0, thickness * mask.Parent()->WorldScale().y, 0));
}

Object& PizzaSlices::Take(Vec2 finger)
{
    auto nearer = [finger](const Ref<Object>& one, const Ref<Object>& other)
    { return glm::distance(Vec2(one->Position()), finger) < glm::distance(Vec2(other->Position()), finger); };
    auto nearest = std::min_element(allMaskForEating.begin(), allMaskForEating.end(), nearer);
    Ref<Object> mask = *nearest;
    allMaskForEating.erase(nearest);

    constexpr float cut = 0.14f; // its tip lies so far from the middle, else it would have the wheel's part, too
    Object& slice = CreateObject("Slice");
    slice.SetPosition(mask->Position());
    slice.SetScale(object.WorldScale());
    slice.Add<SortingGroup>();
    CopyShown(*mask, Ref<Object>(slice)).SetLocalPosition(cut * glm::normalize(Vec2(mask->LocalPosition())));
    // Undoes the mask's offset: for a mask at (1, 0) the food is set to (-1, 0), so the right
    // piece lies at the slice's own origin.
    Copy(*food, Ref<Object>(slice)).SetLocalPosition(-mask->LocalPosition());
    for (const Ref<Renderer>& part : slice.GetAllInChildren<Renderer>(true))
        part->masking = Masking::Inside;
    mask->Show();
    return slice;
}

std::optional<Vec2> PizzaSlices::Next() const
{
    return allMaskForEating.empty() ? std::nullopt : std::optional<Vec2>(allMaskForEating.back()->Position());
}

SCENE_TYPE(PizzaSlices)
} // namespace Yumvale::PizzaMaking
