#include "toolkit/lists/ui-tap-and-drag-selector.h"

namespace Yumvale::Ramen
{
namespace
{
constexpr float tapReach = 5, decisionReach = 10; // pixels

// Nothing to scroll to: whatever way a finger goes, it pulls something out.
bool StandsStill(const Ref<ScrollView>& list)
{
    return list && (!list->vertical || list->content->Size().y <= list->Get<Widget>()->Size().y);
}
} // namespace

void UITapAndDragSelector::Created()
{
    canvas = object.GetInParents<Canvas>();
    scrollRect = object.GetInParents<ScrollView>();
    thisRectTransform = Get<Widget>();
}

void UITapAndDragSelector::WidgetDown(PointerEvent& event)
{
    isDragging = isDirectionDecided = hasPointerMoved = false;
    isPointerDown = true;
    startPointerPositionSS = event.screen;
    if (scrollRect)
        scrollRect->velocity = {0, 0};
}

void UITapAndDragSelector::WidgetMoved(PointerEvent& event)
{
    if (isPointerDown && glm::distance(event.screen, startPointerPositionSS) > tapReach)
        hasPointerMoved = true;
}

void UITapAndDragSelector::WidgetDrag(PointerEvent& event)
{
    if (!isDirectionDecided)
        DecideDirection(event);
    else if (!isDragging && scrollRect && IsBesideList(event))
    {
        scrollRect->DragEnd(event);
        PullOut();
    }
    else if (!isDragging && scrollRect)
        scrollRect->Drag(event);
}

bool UITapAndDragSelector::IsBesideList(const PointerEvent& event) const
{
    const Widget& list = *scrollRect->Get<Widget>();
    float x = list.PointAt(canvas->Eye()->ToWorld(event.screen)).x;
    return x < list.Rect().x || x > list.Rect().x + list.Rect().width;
}

void UITapAndDragSelector::DecideDirection(PointerEvent& event)
{
    Vec2 way = event.screen - startPointerPositionSS;
    if (glm::length(way) < decisionReach)
        return;
    isDirectionDecided = true;
    if (std::abs(way.y) > std::abs(way.x) && !StandsStill(scrollRect))
    {
        if (scrollRect)
            scrollRect->DragBegin(event);
        return;
    }
    PullOut();
}

void UITapAndDragSelector::PullOut()
{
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
    if (isPointerDown && !hasPointerMoved && !isDragging && useTapSelection)
        OnTap();
    if (isDragging && useDragAndDropSelection)
        OnDragEnd();
    isDragging = isPointerDown = hasPointerMoved = isDirectionDecided = false;
}

Vec3 UITapAndDragSelector::GetUIPositionWorldSpace(const Widget& rectangle)
{
    Vec3 centre = rectangle.WorldCentre();
    return {centre.x, centre.y, 0};
}

Vec3 UITapAndDragSelector::GetUISizeWorldSpace(Vec2 rectangleSize, const Camera& camera)
{
    float factor = 2 * camera.size / Canvas::height;
    return {rectangleSize.x * factor, rectangleSize.y * factor, 1};
}

SCENE_TYPE(UITapAndDragSelector)
} // namespace Yumvale::Ramen
