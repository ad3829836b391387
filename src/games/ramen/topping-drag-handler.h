// Carries a topping from the list to the bowl.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/ghost.h"

namespace Yumvale::Ramen
{
class ToppingDragHandler : public Ghost
{
public:
    void OnDragBegin();

private:
    Ref<ToppingElementVariableSO> selectedTopping;
    Ref<Vector3VariableSO> toppingUIPositionWS, toppingUISizeWS;
    Ref<Picture> ghostToppingRenderer;
    Ref<Vector3VariableSO> toppingPosition; // where the bowl lays it
    Ref<GameEvents> toppingDragBeginEvent, toppingDragEndEvent;

    Vec3 originalScale{1}; // away from the bowl
    bool overBowl = false;
    Tween scaleTween;

    void Frame() override;
    void Taken() override;
    void Dragged() override;
    bool Used() override;

    SCENE(ToppingDragHandler, FROM(Ghost),
          FIELDS(selectedTopping, toppingUIPositionWS, toppingUISizeWS, ghostToppingRenderer, toppingPosition,
                 toppingDragBeginEvent, toppingDragEndEvent),
          CALLS(OnDragBegin))
};
} // namespace Yumvale::Ramen
