/*
 * Passes whatever its entries throw to the manager, together with the list's id, which tells the
 * lists apart.
 */
#include "games/waffle/waffle-scroll.h"

#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-scroll-item.h"

namespace Yumvale::Waffle
{
void WaffleScroll::Created()
{
    SideList::Created();
    // The entries are gathered once, at creation; one that is added later is not connected here.
    for (const auto& item : object.GetAllInChildren<WaffleScrollItem>())
        item->ThrowRespone.Add(this, &WaffleScroll::GetResponse);
}

void WaffleScroll::Movement(ENUM::Direction dir, float duration)
{
    Slide(dir == ENUM::Direction::Left, duration);
    ItemTouchController(isIn);
}

void WaffleScroll::GetResponse(const Thrown& thrown) { WaffleManager::Instance->GetResponse(id, thrown); }

SCENE_TYPE(WaffleScroll)
} // namespace Yumvale::Waffle
