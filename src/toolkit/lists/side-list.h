// A shelf beside the stage that offers things (template common/SideList): each in an entry of its own, or the scene
// puts other entries below "Entries". One that scrolls sideways lies at the upper or lower edge and leaves over that.
//
//     { "template": "common/SideList", "SideList": { "things": "Foods/*" } }
#pragma once

#include "toolkit/lists/list-entry.h"

namespace Common
{
class SideList : public Component
{
public:
    void SlideIn() { Slide(true, 0.3f); }
    void SlideOut() { Slide(false, 0.3f); }
    void ItemTouchController(bool isEnabled); // whether things can be taken
    // For a hint: the entry that looks like that, if it can be seen and taken. The list rolls to it at first, and again
    // when nobody has touched anything for a while.
    Ref<Object> Wished(const Sprite& look) const;
    Ref<ListEntry> Offering(const Sprite& look) const; // the entry alone, in view or not

protected:
    std::vector<Template<Held>> things;
    Template<ListEntry> entry; // for each of them, where it isn't a common/ListEntry
    bool isIn = true;          // slid into view
    float away = 300;          // how far it slides, in canvas units

    void Created() override;
    Tween Slide(bool in, float seconds);

private:
    Ref<Widget> rectTransform;
    Vec2 place{0, 0}, outside{0, 0}; // in view and beyond its edge
    Tween slide;

    SCENE(SideList, FIELDS(things, entry, isIn, away), CALLS(SlideIn, SlideOut, ItemTouchController))
};
} // namespace Common
