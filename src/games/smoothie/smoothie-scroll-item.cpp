/*
 * A drag starts as scrolling of the list; once it is throwThresholdX or more sideways from
 * dragStartPos, the entry is taken out instead.
 */
#include "games/smoothie/smoothie-scroll-item.h"

namespace Yumvale::Smoothie
{
void SmoothieScrollItem::WidgetDragBegin(PointerEvent& event)
{
    dragStartPos = event.screen;
    scrollRect->DragBegin(event);
}

void SmoothieScrollItem::WidgetDrag(PointerEvent& event)
{
    if (!IsTouchable || isOut)
        return;
    if (std::abs(event.screen.x - dragStartPos.x) >= throwThresholdX)
        TakeOut();
    else
        scrollRect->Drag(event);
}

SCENE_TYPE(SmoothieScrollItem)
} // namespace Yumvale::Smoothie
