// Toppings out of the list, onto the pancake. There they can be taken again, moved and thrown off.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
class ToppingDragger;

class ToppingCollector : public Component // on the pancake's surface
{
public:
    void Lay(ToppingDragger& topping);    // above all others
    void DisableAllToppingsInteraction(); // also of those that still come
    bool IsFinished() const { return isFinished; }

private:
    Vec2 PlaceFor(Vec2 wanted) const;

    Ref<Object> toppingContainer, face;
    int lastSortingOrder = 100;
    bool isFinished = false;
    Sound spawningClip;
    Ref<GameEvents> toppingAddedEvent;

    SCENE(ToppingCollector, FIELDS(toppingContainer, face, lastSortingOrder, spawningClip, toppingAddedEvent),
          CALLS(DisableAllToppingsInteraction))
};

class ToppingDragger : public Held
{
private:
    Sound disappearClip;
    float heldScale = 1.2f; // until it is over the pancake
    float scaleOverPancake = 1;
    bool isOverPancake = false;

    std::optional<Vec2> WantedAt() const override;
    void Taken() override;
    void Dragged() override;
    bool Used() override;
    void Missed() override;
    Ref<ToppingCollector> PancakeBelow() const;
    void Grow(Ref<ToppingCollector> on);

    SCENE(ToppingDragger, FROM(Held), FIELDS(disappearClip, heldScale, scaleOverPancake))
};
} // namespace Yumvale::Pancake
