#include "games/ramen/topping-drag-handler.h"

#include "games/ramen/topping-into-bowl.h"
#include "stage/pointer.h"

namespace Yumvale::Ramen
{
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

SCENE_TYPE(ToppingDragHandler)
} // namespace Yumvale::Ramen
