#include "games/waffle/waffle-scroll.h"

#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-scroll-item.h"

namespace Yumvale::Waffle
{
void WaffleScroll::Created()
{
    scrollRect = object.GetInChildren<ScrollView>();
    autoScroll = scrollRect->Get<Pomerix::GameUtilities::AutoScroll>();
    rectTransform = Get<Widget>();
    xPos = rectTransform->Anchored().x;
    Movement(ENUM::Direction::Right, 0);
}

void WaffleScroll::Enabled()
{
    for (auto& item : scrollItems)
        item->ThrowRespone.Add(this, &WaffleScroll::GetResponse);
}

void WaffleScroll::Disabled()
{
    for (auto& item : scrollItems)
        if (item)
            item->ThrowRespone.Remove(this, &WaffleScroll::GetResponse);
}

void WaffleScroll::Movement(ENUM::Direction dir, float duration)
{
    constexpr float outOfView = 500;
    if (dir != ENUM::Direction::Left && dir != ENUM::Direction::Right)
        return;
    isShown = dir == ENUM::Direction::Left;
    ItemTouchController(isShown);
    if (isShown)
        rectTransform->MoveXTo(xPos, duration).Then([this] { autoScroll->ScrollPermission = true; });
    else
    {
        autoScroll->ScrollPermission = false;
        rectTransform->MoveXTo(xPos + outOfView, duration);
    }
}

void WaffleScroll::ItemTouchController(bool enabled)
{
    for (auto& item : scrollItems)
        item->IsTouchable = enabled && isShown;
}

void WaffleScroll::GetResponse(const Thrown& thrown)
{
    scrollRect->SwitchOff();
    WaffleManager::Instance->GetResponse(id, thrown);
    After(1, [this] { ActiveScroll(); });
}

SCENE_TYPE(WaffleScroll)
} // namespace Yumvale::Waffle
