// An entry of a side list. Drawn sideways, however little, it leaves the list and becomes a thing that the finger
// holds.
#pragma once

#include "toolkit/lists/list-entry.h"

namespace Yumvale::Smoothie
{
class SmoothieScrollItem : public Common::ListEntry
{
public:
    Event<Sprite, Vec2, Color> ThrowRespone; // what leaves the list, and where

private:
    Color imgColor; // of its juice, or of its scoop
    Vec2 dragStartPos{0, 0};
    float throwThresholdX = 0.5f;

    void WidgetDragBegin(PointerEvent& event) override;
    void WidgetDrag(PointerEvent& event) override;
    void WidgetDragEnd(PointerEvent& event) override { scrollRect->DragEnd(event); }
    void PulledOut(Vec3 centre, Vec3) override { ThrowRespone(image->sprite, centre, imgColor); }

    SCENE(SmoothieScrollItem, FROM(ListEntry), FIELDS(imgColor, throwThresholdX))
};
} // namespace Yumvale::Smoothie
