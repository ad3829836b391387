/*
 * Shows a thing in a list and hands it to the finger that pulls it out. A press stops the drifting
 * and stores the grip, TakeOut() hides the picture and calls PulledOut(), and lifting the finger
 * puts the picture back. Created() must run before the rest, as it finds the picture and the
 * selector.
 */
#include "toolkit/lists/list-entry.h"

#include "stage/pointer.h"
#include "stage/touch/fingers.h"

namespace Common
{
void ListEntry::Created()
{
    if (!image)
        image = object.Child("Thing")->Get<Picture>();
    ShowLook();
    scrollRect = object.GetInParents<ScrollView>();
    if (!autoScroller)
        autoScroller = object.GetInParents<DriftingList>();
    tapAndDragSelector = Get<Selector>();
}

void ListEntry::Offer(Template<Held> newThing)
{
    thing = std::move(newThing);
    ShowLook();
}

void ListEntry::ShowLook()
{
    if (Sprite shown = Look())
        image->sprite = shown;
    // The thing's colour is taken only along with its own sprite; another look keeps the colour it
    // has.
    if (Ref<Picture> own = OwnPicture(); own && own->sprite == image->sprite)
        image->color = own->color;
}

Sprite ListEntry::Look() const
{
    Ref<Picture> own = OwnPicture();
    return own && !sprite ? own->sprite : sprite;
}

Ref<Picture> ListEntry::OwnPicture() const
{
    return thing ? thing.Original().object.GetInChildren<Picture>(true) : Ref<Picture>();
}

void ListEntry::Show()
{
    if (autoScroller)
        autoScroller->Show(Get<Widget>());
}

bool ListEntry::StaysInView() { return !autoScroller || autoScroller->KeepsInView(Get<Widget>()); }

// ---- Under the finger ----

void ListEntry::Enabled()
{
    tapAndDragSelector->OnTap.Add(this, &ListEntry::OnTap);
    tapAndDragSelector->OnDragBegin.Add(this, &ListEntry::OnDragBegin);
}

void ListEntry::Disabled()
{
    if (!tapAndDragSelector)
        return;
    tapAndDragSelector->OnTap.Remove(this, &ListEntry::OnTap);
    tapAndDragSelector->OnDragBegin.Remove(this, &ListEntry::OnDragBegin);
    PutBack(); // a list may go while one of its entries is out
}

void ListEntry::WidgetDown(PointerEvent&)
{
    if (autoScroller)
        autoScroller->LetDrift(false);
    // The way from finger to picture, added again in TakeOut() so that the thing does not jump:
    // picture at 5 and finger at 4.8 give 0.2, and with the finger at 6 the thing appears at 6.2.
    grip = Selector::GetUIPositionWorldSpace(*image->Get<Widget>()) - Pointer::World();
    image->object.PunchScale(Vec3(0.12f, 0.12f, 0), 0.3f, 8);
}

void ListEntry::WidgetUp(PointerEvent&)
{
    // Has to be read first, since PutBack() clears it; LetGo() is only for an entry that was out.
    bool wasOut = isOut;
    PutBack();
    if (wasOut)
        LetGo();
}

void ListEntry::WidgetClicked(PointerEvent&) { image->object.PunchAngles({0, 0, 14}, 0.5f, 6); }

void ListEntry::TakeOut()
{
    if (!IsTouchable || !Fingers::Reach(object)) // its list may leave while a finger is on it
        return;
    // With no finger down the picture stays visible, and the entry does not count as out.
    isOut = Pointer::Held();
    image->object.Show(!isOut);
    const Widget& shown = *image->Get<Widget>();
    PulledOut(Pointer::World() + grip, Selector::GetUISizeWorldSpace(shown.Size(), *shown.OnCanvas()->Eye()));
}

void ListEntry::PulledOut(Vec3 centre, Vec3)
{
    if (thing)
        Pointer::HandTo(MakeThing(Vec3(Vec2(centre), 0)).object);
    else
        onChosen();
}

void ListEntry::PutBack()
{
    // Clearing the flag here lets both WidgetUp() and Disabled() call this, in whatever order they
    // come.
    if (std::exchange(isOut, false))
        image->object.Show();
    if (autoScroller)
        autoScroller->LetDrift(true);
}

SCENE_TYPE(ListEntry)
} // namespace Common
