// Carries a topping from the list to the bowl.
#include "games/ramen/ramen-elements.h"
#include "games/ramen/topping-into-bowl.h"
#include "stage/pointer.h"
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

    LOCAL_SCENE(ToppingDragHandler, FROM(Ghost),
                FIELDS(selectedTopping, toppingUIPositionWS, toppingUISizeWS, ghostToppingRenderer, toppingPosition,
                       toppingDragBeginEvent, toppingDragEndEvent),
                CALLS(OnDragBegin))
};

void ToppingDragHandler::OnDragBegin()
{
    TakeOut(*ghostToppingRenderer, selectedTopping->value->sprite, toppingUIPositionWS->value, toppingUISizeWS->value);
    Raise(toppingDragBeginEvent);
}

void ToppingDragHandler::Taken()
{
    overBowl = false;
    originalScale = root->Scale();
    TweenValue(this, Vec3(offset, 0), Vec3(0), 0.5f, [this](Vec3 now) { offset = now; }); // it comes under the finger
}

void ToppingDragHandler::Dragged()
{
    Ghost::Dragged();
    toppingPosition->value = Vec3(Vec2(root->Position()), 0);
    auto bowl = On<ToppingIntoBowl>(FirstHitAt(Pointer::World()));
    if (bool(bowl) == overBowl)
        return;
    overBowl = bool(bowl);
    scaleTween.Stop();
    scaleTween = root->ScaleTo(bowl ? bowl->object.WorldScale() * 0.9f : originalScale, 0.2f);
}

bool ToppingDragHandler::Used()
{
    Ref<IDropable> target = overBowl ? On<IDropable>(FirstUnder()) : nullptr;
    if (target)
        target->OnDrop();
    return bool(target);
}

void ToppingDragHandler::Frame()
{
    if (Pointer::Released())
        Raise(toppingDragEndEvent);
}
} // namespace Yumvale::Ramen
