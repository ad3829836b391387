// A side list: slides in from the right edge and offers what the child can take now.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/widgets.h"

namespace Yumvale::Smoothie
{
class SmoothieScrollItem;

class SmoothieScroll : public Component
{
public:
    Event<ENUM::Number, Sprite, Vec2, Color> ThrowRespone; // something has left the list
    ENUM::Number id = ENUM::Number::One;

    void Move(ENUM::Direction dir, float duration); // Left: into view, Right: out of it
    void Activation(bool isActive) { object.Show(isActive); }
    void ItemTouchController(bool isEnabled);
    void OffHand();
    Vec3 ShownPos() const; // where it stands once it has slid in

private:
    std::vector<Ref<SmoothieScrollItem>> scrollItems;
    Ref<Widget> rectTransform;
    Ref<ScrollView> scrollRect;
    float defXPos = 0;
    Tween slide;

    void Created() override;
    void Enabled() override;
    void Disabled() override;

    void GetResponse(Sprite sprite, Vec2 position, Color color);
    void ActiveScroll() { scrollRect->SwitchOn(); }

    SCENE(SmoothieScroll, FIELDS(id, scrollItems), CALLS(OffHand))
};
} // namespace Yumvale::Smoothie
