#include "games/ramen/topping-into-bowl.h"

namespace Yumvale::Ramen
{
void ToppingIntoBowl::FirstFrame()
{
    currentSortingOrder = useSortingOrder && sortingOrder ? sortingOrder->value : baseSortingOrder;
}

void ToppingIntoBowl::OnDrop()
{
    Picture& topping = Create(Template(toppingPrefab), toppingContainer);
    topping.object.SetLocalPosition(OnSurface(toppingContainer->ToLocal(toppingPosition->value)));
    topping.object.SetScale(toppingScale);
    topping.sprite = selectedTopping->value->sprite;
    topping.order = ++currentSortingOrder;
    PlayVaried(toppingAddedClip);
    Raise(toppingAddedEvent);
    if (thaughtTopping->value && thaughtTopping->value == selectedTopping->value)
        Raise(thaughtToppingMatchedEvent);
}

Vec3 ToppingIntoBowl::OnSurface(Vec2 place) const
{
    float outwards = glm::length(place / surface);
    return Vec3(place / std::max(outwards, 1.f), 0);
}

SCENE_TYPE(ToppingIntoBowl)
} // namespace Yumvale::Ramen
