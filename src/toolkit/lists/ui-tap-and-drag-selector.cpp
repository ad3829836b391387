/*
 * Tells a tap, a scroll and a pull apart on one entry of a list. The first drag event settles the
 * direction: from then on the events go to the ScrollView, or the entry is pulled out and the list
 * hears no more of them. A scroll can still become a pull, but a pull never turns back into a
 * scroll. The flags carry this from event to event and are cleared at each press and lift.
 */
#include "toolkit/lists/ui-tap-and-drag-selector.h"

namespace Yumvale::Ramen
{
namespace
{
// A list that scrolls both ways counts as horizontal, and no list at all as vertical.
int AxisOf(const Ref<ScrollView>& list) { return list && list->horizontal ? 0 : 1; } // along which it scrolls

// Nothing to scroll to: whatever way a finger goes, it pulls something out.
bool StandsStill(const Ref<ScrollView>& list)
{
    int along = AxisOf(list);
    // Content 400 high in a list 500 high has nowhere to go.
    return list && (!(list->vertical || list->horizontal) ||
                    list->content->Size()[along] <= list->Get<Widget>()->Size()[along]);
}
} // namespace

void UITapAndDragSelector::Created()
{
    canvas = object.GetInParents<Canvas>();
    scrollRect = object.GetInParents<ScrollView>();
    thisRectTransform = Get<Widget>();
}

// Hidden under a finger, it doesn't hear the end of the drag.
void UITapAndDragSelector::Disabled()
{
    PointerEvent lifted;
    // Decided but not pulled out means that the list is in the middle of a drag. No real event is
    // at hand here, so a blank one ends it.
    if (std::exchange(isDirectionDecided, false) && !isDragging && scrollRect)
        scrollRect->DragEnd(lifted);
}

void UITapAndDragSelector::WidgetDown(PointerEvent&)
{
    isDragging = isDirectionDecided = false;
    isPointerDown = true;
    // A list that still rolls stops under the finger.
    if (scrollRect)
        scrollRect->velocity = {0, 0};
}

void UITapAndDragSelector::WidgetDrag(PointerEvent& event)
{
    if (!isDirectionDecided)
        DecideDirection(event);
    else if (!isDragging && scrollRect && IsBesideList(event))
    {
        // The list's drag has to end here, for once the entry is pulled out WidgetDragEnd no
        // longer passes the end on.
        scrollRect->DragEnd(event);
        PullOut();
    }
    else if (!isDragging && scrollRect)
        scrollRect->Drag(event);
}

bool UITapAndDragSelector::IsBesideList(const PointerEvent& event) const
{
    const Widget& list = *scrollRect->Get<Widget>();
    Vec2 place = list.PointAt(canvas->Eye()->ToWorld(event.screen));
    // Set to the middle along the scrolling axis, so only leaving at the side counts. In a
    // vertical list a finger beyond the upper or lower end goes on scrolling.
    place[AxisOf(scrollRect)] = list.Rect().Centre()[AxisOf(scrollRect)];
    return !list.Rect().Contains(place);
}

void UITapAndDragSelector::DecideDirection(PointerEvent& event)
{
    Vec2 way = event.screen - event.pressedAt;
    isDirectionDecided = true;
    int along = AxisOf(scrollRect);
    // In a vertical list a way of (10, 30) scrolls and (30, 10) pulls out; so does a tie such as
    // (20, 20).
    if (std::abs(way[along]) > std::abs(way[1 - along]) && !StandsStill(scrollRect))
    {
        if (scrollRect)
            scrollRect->DragBegin(event);
        return;
    }
    PullOut();
}

void UITapAndDragSelector::PullOut()
{
    // Set even where useDragAndDropSelection is off: then nobody is told, but the list doesn't
    // scroll either.
    isDragging = true;
    uiPositionWS = GetUIPositionWorldSpace(*thisRectTransform);
    uiSizeWS = GetUISizeWorldSpace(thisRectTransform->Size(), *canvas->Eye());
    if (useDragAndDropSelection)
        OnDragBegin(uiPositionWS, uiSizeWS);
}

void UITapAndDragSelector::WidgetDragEnd(PointerEvent& event)
{
    if (!isDragging && scrollRect)
        scrollRect->DragEnd(event);
}

void UITapAndDragSelector::WidgetUp(PointerEvent&)
{
    // Any drag event has decided a direction, so a finger that has swiped doesn't tap as well.
    if (isPointerDown && !isDirectionDecided && useTapSelection)
        OnTap();
    if (isDragging && useDragAndDropSelection)
        OnDragEnd();
    isDragging = isPointerDown = isDirectionDecided = false;
}

Vec3 UITapAndDragSelector::GetUIPositionWorldSpace(const Widget& rectangle)
{
    Vec3 centre = rectangle.WorldCentre();
    return {centre.x, centre.y, 0};
}

Vec3 UITapAndDragSelector::GetUISizeWorldSpace(Vec2 rectangleSize, const Camera& camera)
{
    // Twice camera.size is spread over the canvas height: with size 5 and a height of 1000, a
    // widget 200 wide measures 2 in the world.
    float factor = 2 * camera.size / Canvas::height;
    return {rectangleSize.x * factor, rectangleSize.y * factor, 1};
}

SCENE_TYPE(UITapAndDragSelector)
} // namespace Yumvale::Ramen
