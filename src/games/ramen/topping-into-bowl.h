// The bowl as it takes the toppings, each above the one before.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/dragging.h"

namespace Yumvale::Ramen
{
class ToppingIntoBowl : public Component, public IDropable
{
public:
    void OnDrop() override;

private:
    int baseSortingOrder = 50;
    Ref<ToppingElementVariableSO> selectedTopping, thaughtTopping; // laid, and wished for
    Ref<Vector3VariableSO> toppingPosition;
    Ref<Picture> toppingPrefab;
    Ref<Object> toppingContainer;
    Vec3 toppingScale{0.9f};
    Vec2 surface{1.4f, 0.35f}; // half the width and height on which toppings can lie: those beside it are drawn in
    Ref<IntVariableSO> sortingOrder; // of the sauce below
    bool useSortingOrder = true;
    Ref<GameEvents> toppingAddedEvent, thaughtToppingMatchedEvent, plentyEvent;
    int plenty = 6; // toppings: who needs a hand is shown the way on by then
    Sound toppingAddedClip;
    int currentSortingOrder = 0;

    void FirstFrame() override;
    Vec2 OnSurface(Vec2 place) const; // the nearest place there

    SCENE(ToppingIntoBowl, FIELDS(baseSortingOrder, selectedTopping, thaughtTopping, toppingPosition, toppingPrefab,
                                  toppingContainer, toppingScale, surface, sortingOrder, useSortingOrder,
                                  toppingAddedEvent, thaughtToppingMatchedEvent, toppingAddedClip, plentyEvent, plenty))
};
} // namespace Yumvale::Ramen
