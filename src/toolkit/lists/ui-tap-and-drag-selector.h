// An entry of a scrolling list: a tap chooses it, a swipe along the list scrolls, a swipe across pulls it out. So does
// one that scrolls first and then leaves the list at its side: small hands go to their goal in a bow.
#pragma once

#include "stage/widgets.h"

namespace Yumvale::Ramen
{
class UITapAndDragSelector : public Component
{
public:
    bool useTapSelection = true, useDragAndDropSelection = true;

    Event<> OnTap;
    Event<Vec3, Vec3> OnDragBegin; // the entry's centre and size in the world
    Event<> OnDragEnd;

    static Vec3 GetUIPositionWorldSpace(const Widget& rectangle);
    static Vec3 GetUISizeWorldSpace(Vec2 rectangleSize, const Camera& camera);

private:
    Ref<Canvas> canvas;
    Ref<ScrollView> scrollRect;
    Ref<Widget> thisRectTransform;
    Vec3 uiSizeWS{0}, uiPositionWS{0};
    bool isDragging = false, isPointerDown = false, isDirectionDecided = false;

    void Created() override;
    void Disabled() override;
    void WidgetDown(PointerEvent& event) override;
    void WidgetUp(PointerEvent& event) override;
    void WidgetDrag(PointerEvent& event) override;
    void WidgetDragEnd(PointerEvent& event) override;

    void DecideDirection(PointerEvent& event);
    bool IsBesideList(const PointerEvent& event) const;
    void PullOut();

    SCENE(UITapAndDragSelector, FIELDS(useTapSelection, useDragAndDropSelection))
};
} // namespace Yumvale::Ramen
