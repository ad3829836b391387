#include "games/smoothie/smoothie-scroll-item.h"

namespace Yumvale::Smoothie
{
void SmoothieScrollItem::Created()
{
    scrollRect = object.GetInParents<ScrollView>();
    autoScroll = scrollRect->Get<Pomerix::GameUtilities::AutoScroll>();
}

void SmoothieScrollItem::WidgetDown(PointerEvent&)
{
    autoScroll->ScrollPermission = false;
    isDragging = isThrown = false;
}

void SmoothieScrollItem::WidgetUp(PointerEvent&) { autoScroll->ScrollPermission = true; }

void SmoothieScrollItem::WidgetDragBegin(PointerEvent& event)
{
    isDragging = true;
    dragStartPos = event.screen;
    scrollRect->DragBegin(event);
}

void SmoothieScrollItem::WidgetDrag(PointerEvent& event)
{
    if (!IsTouchable || isThrown)
        return;
    if (std::abs(event.screen.x - dragStartPos.x) >= throwThresholdX)
    {
        isThrown = true;
        ThrowRespone(img->sprite, object.Position(), imgColor);
    }
    scrollRect->Drag(event);
}

void SmoothieScrollItem::WidgetDragEnd(PointerEvent& event) { scrollRect->DragEnd(event); }

SCENE_TYPE(SmoothieScrollItem)
} // namespace Yumvale::Smoothie
