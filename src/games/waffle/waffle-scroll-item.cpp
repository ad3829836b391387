#include "games/waffle/waffle-scroll-item.h"

namespace Yumvale::Waffle
{
void WaffleScrollItem::Created()
{
    scrollRect = object.GetInParents<ScrollView>();
    autoScroll = scrollRect->Get<Pomerix::GameUtilities::AutoScroll>();
}

void WaffleScrollItem::WidgetDown(PointerEvent&)
{
    if (!IsTouchable)
        return;
    PlayCommonSound(Clip::Pressed);
    isDragging = false;
    autoScroll->ScrollPermission = false;
    longPress = After(holdTime, [this] { HandleLongPress(); });
}

void WaffleScrollItem::HandleLongPress()
{
    if (IsTouchable && !isDragging)
        ThrowRespone({img->sprite, object.Position(), imgColor, sp1, sp2, shape, colorType});
}

void WaffleScrollItem::WidgetUp(PointerEvent&)
{
    autoScroll->ScrollPermission = true;
    longPress.Cancel();
}

void WaffleScrollItem::WidgetDragBegin(PointerEvent& event)
{
    if (!IsTouchable)
        return;
    isDragging = true;
    longPress.Cancel();
    scrollRect->DragBegin(event);
}

void WaffleScrollItem::WidgetDrag(PointerEvent& event) { scrollRect->Drag(event); }

void WaffleScrollItem::WidgetDragEnd(PointerEvent& event) { scrollRect->DragEnd(event); }

SCENE_TYPE(WaffleScrollItem)
} // namespace Yumvale::Waffle
