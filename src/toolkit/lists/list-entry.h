// An entry of a side list (template common/ListEntry). It shows the picture of what it stands for, pops and wiggles
// under a finger, and its list stands still meanwhile. Pulled out sideways, it leaves its place empty until the finger
// lifts, and a copy of its thing hangs on the finger. A tap sends one where it is wanted. Without a thing it is only
// chosen, however it is touched.
//
//     { "template": "common/ListEntry", "ListEntry": { "thing": "Tomato" } }
//     { "template": "common/ListEntry", "ListEntry": { "sprite": "pizza/sachet", "onChosen": ["Game.Open(Sachet)"] } }
#pragma once

#include "toolkit/fingers/carrying.h"
#include "toolkit/lists/auto-scroll.h"
#include "toolkit/lists/ui-tap-and-drag-selector.h"

namespace Common
{
class ListEntry : public Component
{
public:
    bool IsTouchable = true; // else nothing leaves it
    void Offer(Template<Held> newThing);
    const Sprite& Shown() const { return image->sprite; }
    const Ref<Picture>& Image() const { return image; }
    void Show();        // the list rolls to it, and rests there until a finger has been on it
    bool StaysInView(); // for a hint: its list keeps it there, or rolls to it at first and when the hands rest

protected:
    Template<Held> thing;
    Responses onChosen; // where there is none
    Sprite sprite;      // where it isn't the thing's own picture
    Ref<Picture> image; // shows it: its child "Thing" unless set
    Ref<ScrollView> scrollRect;
    Ref<DriftingList> autoScroller;

    virtual Sprite Look() const;                    // what it shows: none leaves the picture as it is in the scene
    virtual void Tapped() { TakeOut(); }            // unless a tap means something else
    virtual void PulledOut(Vec3 centre, Vec3 size); // in the world
    virtual void LetGo() {}
    virtual Held& MakeThing(Vec3 place) { return Create(thing, place); } // what comes out

    void Created() override;
    void Enabled() override;
    void Disabled() override;
    void WidgetDown(PointerEvent&) override;
    void WidgetUp(PointerEvent&) override;
    void WidgetClicked(PointerEvent&) override;
    void TakeOut(); // now, where a game has a gesture of its own for it

    bool isOut = false;

private:
    using Selector = Yumvale::Ramen::UITapAndDragSelector;

    void ShowLook();
    Ref<Picture> OwnPicture() const; // of the thing
    void OnTap() { Tapped(); }
    void OnDragBegin(Vec3, Vec3) { TakeOut(); }
    void PutBack();

    Ref<Selector> tapAndDragSelector;
    Vec3 grip{0}; // from the finger to the middle of the picture

    SCENE(ListEntry, FIELDS(IsTouchable, thing, onChosen, sprite, image, autoScroller), CALLS(Show))
};
} // namespace Common
