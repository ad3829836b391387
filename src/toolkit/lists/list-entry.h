// An entry of a side list (template common/ListEntry). It shows the picture of what it stands for, pops and wiggles
// under a finger, and its list stands still meanwhile. Pulled out sideways, it leaves its place empty until the finger
// lifts, and a copy of its thing hangs on the finger. Where things drop out, a tap lets one wait beside the list, and
// the next touch takes that.
//
//     { "template": "common/ListEntry", "ListEntry": { "thing": "Tomato" } }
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
    bool dropsOut = false;   // its thing, when it is tapped
    void Offer(Template<Held> newThing);
    const Sprite& Shown() const { return image->sprite; }
    void Show(); // the list rolls to it, and rests there until a finger has been on it

protected:
    Template<Held> thing;
    Sprite sprite;      // where it isn't the thing's own picture
    Ref<Picture> image; // shows it: its child "Thing" unless set
    Ref<ScrollView> scrollRect;
    Ref<DriftingList> autoScroller;

    virtual Sprite Look() const; // what it shows: none leaves the picture as it is in the scene
    virtual void Tapped() {}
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
    // For what a tap has made: it hops out to the left of the list, and waits there for the next touch.
    static void HopOut(Object& made);

    bool isOut = false;

private:
    using Selector = Yumvale::Ramen::UITapAndDragSelector;

    void ShowLook();
    Ref<Picture> OwnPicture() const; // of the thing
    void OnTap() { Tapped(); }
    Object& BringOut(Vec3 place);
    static void ForgetWaiting();
    void OnDragBegin(Vec3, Vec3) { TakeOut(); }
    void PutBack();

    Ref<Selector> tapAndDragSelector;
    static inline Ref<Held> waiting; // one at a time, of all lists
    Vec3 grip{0};                    // from the finger to the middle of the picture

    SCENE(ListEntry, FIELDS(IsTouchable, dropsOut, thing, sprite, image, autoScroller), CALLS(Show))
};
} // namespace Common
