// Carries a topping from the list to the bowl.
#pragma once

#include "games/ramen/ramen-elements.h"

namespace Yumvale::Ramen
{
class ToppingDragHandler : public Component
{
public:
    void OnDragBegin();

private:
    Ref<ToppingElementVariableSO> selectedTopping;
    Ref<Vector3VariableSO> toppingUIPositionWS, toppingUISizeWS;
    Ref<Picture> ghostToppingRenderer;
    Ref<Vector3VariableSO> toppingPosition; // where the bowl lays it
    Ref<GameEvents> toppingDragBeginEvent, toppingDragEndEvent;

    Vec3 selectionOffset{0}, originalSelectionOffset{0}; // from the finger; away from the bowl
    Vec3 originalScale{1};
    bool isDraging = false, overBowl = false;
    Tween scaleTween, offsetTween;

    void FirstFrame() override { ghostToppingRenderer->object.Hide(); }
    void Frame() override;
    void FollowFinger();
    void Fit(Vec3 offset, Vec3 scale);
    void Drop();
    void LetGo();

    SCENE(ToppingDragHandler,
          FIELDS(selectedTopping, toppingUIPositionWS, toppingUISizeWS, ghostToppingRenderer, toppingPosition,
                 toppingDragBeginEvent, toppingDragEndEvent),
          CALLS(OnDragBegin))
};
} // namespace Yumvale::Ramen
