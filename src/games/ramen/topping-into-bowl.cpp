#include "games/ramen/topping-into-bowl.h"

namespace Yumvale::Ramen
{
void ToppingIntoBowl::FirstFrame()
{
    currentSortingOrder = useSortingOrder && sortingOrder ? sortingOrder->value : baseSortingOrder;
}

void ToppingIntoBowl::OnDrop()
{
    Picture& topping = Create(Template(toppingPrefab), Vec3(Vec2(toppingPosition->value), 0), toppingContainer);
    topping.object.SetScale(toppingScale);
    topping.sprite = selectedTopping->value->sprite;
    topping.order = ++currentSortingOrder;
    PlayVaried(toppingAddedClip);
    Raise(toppingAddedEvent);
    if (thaughtTopping->value && thaughtTopping->value == selectedTopping->value)
        Raise(thaughtToppingMatchedEvent);
}

SCENE_TYPE(ToppingIntoBowl)
} // namespace Yumvale::Ramen
