/*
 * Moves an object with the finger, keeping the distance at which it was gripped, and tells derived
 * classes of start, move and end through three hooks. WaterBuckekDrag uses them to log and to tint
 * its picture.
 */
#include "games/popcorn/dragable-base-popcorn.h"

#include "stage/drawing.h"
#include "stage/pointer.h"
#include "toolkit/fingers/dragging.h"

namespace Yumvale::Popcorn
{
void DragableBasePopcorn::Pressed()
{
    isDragging = true;
    offset = object.Position() - Pointer::World();
    OnBeginDrag();
}

void DragableBasePopcorn::Dragged()
{
    if (!isDragging)
        return;
    object.SetPosition(Common::KeepInView(Pointer::World() + offset, *Camera::Main(), {}));
    OnDragging();
}

void DragableBasePopcorn::Released()
{
    // Disabled() comes here too; the exchange lets OnEndDrag() run once for each drag.
    if (std::exchange(isDragging, false))
        OnEndDrag();
}

void WaterBuckekDrag::OnBeginDrag()
{
    LogInfo("Water Bucket picked up!");
    Get<Picture>()->color = {0, 1, 1, 1};
}

void WaterBuckekDrag::OnDragging() { LogInfo("Dragging Water Bucket..."); }

void WaterBuckekDrag::OnEndDrag()
{
    LogInfo("Water Bucket dropped!");
    Get<Picture>()->color = {};
}

SCENE_TYPE(DragableBasePopcorn)
SCENE_TYPE(WaterBuckekDrag)
SCENE_TYPE(CoinDragable)
SCENE_TYPE(ScopeDragable)
} // namespace Yumvale::Popcorn
