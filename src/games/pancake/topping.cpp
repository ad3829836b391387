#include "games/pancake/topping.h"

#include "toolkit/fingers/free-place.h"

namespace Yumvale::Pancake
{
void ToppingCollector::Lay(ToppingDragger& topping)
{
    constexpr float apart = 0.6f, rim = 1.8f;
    Vec2 place = topping.object.Position(), middle = object.Position();
    auto within = [middle, most = std::max(rim, glm::distance(place, middle))](Vec2 near)
    { return NearestWithin(near, middle, most); };
    topping.object.SetPosition(Vec3(FreePlace(place, toppingContainer->Children(), apart, within), 0));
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
    isOverPancake = false;
    object.ScaleTo(heldScale, 0.2f).Ease(Ease::OutSine);
}

void ToppingDragger::Dragged()
{
    Held::Dragged();
    bool isOver = bool(PancakeBelow());
    if (std::exchange(isOverPancake, isOver) != isOver)
        object.ScaleTo(isOver ? scaleOverPancake : heldScale, 0.2f).Ease(Ease::OutSine);
}

Ref<ToppingCollector> ToppingDragger::PancakeBelow() const
{
    Vec2 middle = object.Position(), reach{0.3f, 0.3f}; // it may hang over the edge a little
    return FoundIn<ToppingCollector>({middle.x - reach.x, middle.y - reach.y, 2 * reach.x, 2 * reach.y});
}

bool ToppingDragger::Used()
{
    Ref<ToppingCollector> pancake = PancakeBelow();
    if (!pancake)
        return false;
    PutDown();
    pancake->Lay(*this);
    object.SetScale(customSpawnScale);
    object.ScaleTo(scaleOverPancake, 0.4f).Ease(Ease::OutBack);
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
