// An entry of a side list. Drawn sideways it leaves the list and becomes a thing that the finger holds.
#pragma once

#include "stage/widgets.h"
#include "toolkit/auto-scroll.h"

namespace Yumvale::Smoothie
{
class SmoothieScrollItem : public Component
{
public:
    Event<Sprite, Vec2, Color> ThrowRespone; // what leaves the list, and where
    bool IsTouchable = true;

private:
    Ref<Picture> img;
    Color imgColor; // of its juice, or of its scoop
    Ref<ScrollView> scrollRect;
    Ref<Pomerix::GameUtilities::AutoScroll> autoScroll;
    bool isDragging = false, isThrown = false;
    Vec2 dragStartPos{0, 0};
    float throwThresholdX = 0.5f;

    void Created() override;
    void WidgetDown(PointerEvent& event) override;
    void WidgetUp(PointerEvent& event) override;
    void WidgetDragBegin(PointerEvent& event) override;
    void WidgetDrag(PointerEvent& event) override;
    void WidgetDragEnd(PointerEvent& event) override;

    SCENE(SmoothieScrollItem, FIELDS(img, imgColor, throwThresholdX))
};
} // namespace Yumvale::Smoothie
