// Something on offer in the top menu bar. A press hangs a copy of its `thing` on the finger; its place in the bar stays
// empty until that has been used or has gone back. Tapped while another one is in use, it comes after that. It is off
// until the bar has arrived.
//
//     { "template": "cafe/MenuFood", "sprite": "pantry/mango",
//       "MenuFood": { "color": "#ffb52e", "becomes": ["pantry/mango-half", "pantry/mango-slice"] } }
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class DragFood;

class MenuFood : public Component
{
public:
    Color color;                 // of its sauce, its juice, its batter
    std::vector<Sprite> becomes; // toasted, cut once, cut twice ...

    const Sprite& Look() const { return Get<Picture>()->sprite; }
    bool IsOffered() const; // can be taken now
    void ComeBack();

private:
    Template<DragFood> thing;
    Ref<Object> dragged;

    DragFood& Take();
    void Frame() override;
    void WidgetDown(PointerEvent&) override;
    void WidgetDrag(PointerEvent&) override {} // can be pulled: a finger that waits where it arrives takes it

    SCENE(MenuFood, FIELDS(color, becomes, thing))
};
} // namespace Yumvale::DodozedAzer
