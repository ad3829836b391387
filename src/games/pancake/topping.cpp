#include "games/pancake/topping.h"

namespace Yumvale::Pancake
{
void ToppingCollector::Lay(ToppingDragger& topping)
{
    topping.object.SetParent(toppingContainer);
    topping.Get<Picture>()->order = lastSortingOrder++;
    PlayVaried(spawningClip, 0.8f, true);
    if (isFinished)
        topping.Get<Collider>()->SwitchOff();
    else
        Raise(toppingAddedEvent);
}

void ToppingCollector::DisableAllToppingsInteraction()
{
    isFinished = true;
    for (const auto& topping : toppingContainer->GetAllInChildren<Collider>())
        topping->SwitchOff();
}

void ToppingDragger::Taken()
{
    object.SetParent({}); // else the pancake would keep it among its own
    object.ScaleTo(heldScale, 0.2f).Ease(Ease::OutSine);
}

bool ToppingDragger::Used()
{
    Vec2 middle = object.Position(), reach{0.3f, 0.3f}; // it may hang over the edge a little
    auto pancake = FoundIn<ToppingCollector>({middle.x - reach.x, middle.y - reach.y, 2 * reach.x, 2 * reach.y});
    if (!pancake)
        return false;
    PutDown();
    pancake->Lay(*this);
    object.ScaleTo(1, 0.4f).Ease(Ease::OutBack);
    return true;
}

void ToppingDragger::Missed()
{
    PlayVaried(disappearClip, 0.85f, true);
    object.ScaleTo(0, 0.3f).Ease(Ease::InBack).Then([this] { Destroy(object); });
}

SCENE_TYPE(ToppingCollector)
SCENE_TYPE(ToppingDragger)
} // namespace Yumvale::Pancake
