// An entry of a panel. Held for a moment it throws what it shows; a drag that begins earlier scrolls the panel.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "toolkit/auto-scroll.h"

namespace Yumvale::Waffle
{
class WaffleScrollItem : public Component
{
public:
    Event<const Thrown&> ThrowRespone;
    bool IsTouchable = true;

private:
    Ref<Picture> img;
    Color imgColor;
    Sprite sp1, sp2; // the parts of a bottle, or the shaped batter and the maker's lower plate
    ENUM::Shape shape = ENUM::Shape::None;
    ENUM::Color colorType = ENUM::Color::None;

    Ref<ScrollView> scrollRect;
    Ref<Pomerix::GameUtilities::AutoScroll> autoScroll;
    bool isDragging = false;
    DelayedCall longPress;
    float holdTime = 0.01f;

    void Created() override;
    void WidgetDown(PointerEvent& event) override;
    void WidgetUp(PointerEvent& event) override;
    void WidgetDragBegin(PointerEvent& event) override;
    void WidgetDrag(PointerEvent& event) override;
    void WidgetDragEnd(PointerEvent& event) override;
    void HandleLongPress();

    SCENE(WaffleScrollItem, FIELDS(img, imgColor, sp1, sp2, shape, colorType, holdTime))
};
} // namespace Yumvale::Waffle
