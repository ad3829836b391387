#include "games/ramen/topping-drag-handler.h"

#include "games/ramen/topping-into-bowl.h"
#include "stage/pointer.h"

namespace Yumvale::Ramen
{
void ToppingDragHandler::OnDragBegin()
{
    isDraging = true;
    selectionOffset = originalSelectionOffset = ShowGhost(*ghostToppingRenderer, selectedTopping->value->sprite,
                                                          toppingUIPositionWS->value, toppingUISizeWS->value);
    originalScale = ghostToppingRenderer->object.Scale();
    offsetTween = TweenValue(this, selectionOffset, Vec3(0), 0.5f,
                             [this](Vec3 now) { selectionOffset = originalSelectionOffset = now; });
    Raise(toppingDragBeginEvent);
}

void ToppingDragHandler::Frame()
{
    if (Pointer::Released())
    {
        if (isDraging)
            Drop();
        LetGo();
    }
    if (isDraging)
        FollowFinger();
}

void ToppingDragHandler::FollowFinger()
{
    Vec3 place(Vec2(Pointer::World() + selectionOffset), 0);
    ghostToppingRenderer->object.SetPosition(place);
    toppingPosition->value = place;
    auto bowl = On<ToppingIntoBowl>(FirstHitAt(Vec2(Pointer::World())));
    if (bool(bowl) == overBowl)
        return;
    overBowl = bool(bowl);
    if (bowl)
        Fit(Vec3(0), bowl->object.WorldScale() * 0.9f);
    else
        Fit(originalSelectionOffset, originalScale);
}

void ToppingDragHandler::Fit(Vec3 offset, Vec3 scale)
{
    offsetTween.Complete();
    scaleTween.Complete();
    offsetTween = TweenValue(this, selectionOffset, offset, 0.2f, [this](Vec3 now) { selectionOffset = now; });
    scaleTween = ghostToppingRenderer->object.ScaleTo(scale, 0.2f);
}

void ToppingDragHandler::Drop()
{
    auto hits = HitsUnder(*ghostToppingRenderer);
    if (auto target = hits.empty() ? nullptr : On<IDropable>(hits.front()); target && overBowl)
        target->OnDrop();
}

void ToppingDragHandler::LetGo()
{
    isDraging = overBowl = false;
    ghostToppingRenderer->object.Hide();
    offsetTween.Stop();
    scaleTween.Stop();
    Raise(toppingDragEndEvent);
}

SCENE_TYPE(ToppingDragHandler)
} // namespace Yumvale::Ramen
