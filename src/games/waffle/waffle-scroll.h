// A panel: slides in from the right edge and offers what the child can take now.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "toolkit/auto-scroll.h"

namespace Yumvale::Waffle
{
class WaffleScrollItem;

class WaffleScroll : public Component
{
public:
    ENUM::Number id = ENUM::Number::One; // ingredients, bottles, shapes, fruits, stickers

    void Movement(ENUM::Direction dir, float duration); // Left: into view, Right: out of it
    void ItemTouchController(bool enabled);
    bool IsShown() const { return isShown; }

private:
    std::vector<Ref<WaffleScrollItem>> scrollItems;
    Ref<ScrollView> scrollRect;
    Ref<Pomerix::GameUtilities::AutoScroll> autoScroll;
    Ref<Widget> rectTransform;
    float xPos = 0;
    bool isShown = false; // one that leaves takes no presses

    void Created() override;
    void Enabled() override;
    void Disabled() override;

    void GetResponse(const Thrown& thrown);
    void ActiveScroll() { scrollRect->SwitchOn(); }

    SCENE(WaffleScroll, FIELDS(id, scrollItems))
};
} // namespace Yumvale::Waffle
