/*
 * Lays a copy of toppingPrefab in the bowl for each drop, at a free place near toppingPosition and
 * one order above the last. It then tells whether this was the wished topping and whether the bowl
 * has reached plenty.
 */
#include "games/ramen/topping-into-bowl.h"

#include "toolkit/fingers/free-place.h"

namespace Yumvale::Ramen
{
void ToppingIntoBowl::FirstFrame()
{
    currentSortingOrder = useSortingOrder && sortingOrder ? sortingOrder->value : baseSortingOrder;
}

void ToppingIntoBowl::OnDrop()
{
    constexpr float apart = 0.75f;
    Vec2 place = FreePlace(toppingPosition->value, toppingContainer->Children(), apart,
                           [this](Vec2 near) { return OnSurface(near); });
    Picture& topping = Create(Template(toppingPrefab), toppingContainer);
    topping.object.SetPosition(Vec2(toppingPosition->value));
    topping.object.MoveTo(Vec3(place, 0), 0.2f);
    topping.object.SetScale(toppingScale);
    topping.sprite = selectedTopping->value->sprite;
    topping.order = ++currentSortingOrder;
    PlayVaried(toppingAddedClip);
    Raise(toppingAddedEvent);
    if (thaughtTopping->value && thaughtTopping->value == selectedTopping->value)
        Raise(thaughtToppingMatchedEvent);
    if (toppingContainer->ChildCount() == plenty)
        Raise(plentyEvent);
}

Vec2 ToppingIntoBowl::OnSurface(Vec2 place) const
{
    Vec2 fromMiddle = toppingContainer->ToLocal(Vec3(place, 0));
    // With surface {1.4, 0.35}, a local (2.8, 0) has outwards 2 and is drawn in to (1.4, 0). Below
    // 1 the divisor stays 1, so a place inside is kept.
    float outwards = glm::length(fromMiddle / surface);
    return toppingContainer->ToWorld(Vec3(fromMiddle / std::max(outwards, 1.f), 0));
}

SCENE_TYPE(ToppingIntoBowl)
} // namespace Yumvale::Ramen
