/*
 * Reports an entry as taken, with all its data: a tap throws it with isHeld false, a pull with
 * true.
 */
#include "games/waffle/waffle-scroll-item.h"

namespace Yumvale::Waffle
{
void WaffleScrollItem::Tapped()
{
    if (IsTouchable)
        Throw(object.Position(), false);
}

void WaffleScrollItem::Throw(Vec2 place, bool isHeld)
{
    ThrowRespone({image->sprite, place, imgColor, sp1, sp2, shape, colorType, isHeld});
}

SCENE_TYPE(WaffleScrollItem)
} // namespace Yumvale::Waffle
