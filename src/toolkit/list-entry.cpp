/*
 * Turns the selector's tap and drag events into the calls that each game's entry overrides.
 * Created() finds what the scene has not set, Enabled() and Disabled() add and remove the same
 * three handlers, and a drag hides the picture until it ends.
 */
#include "toolkit/list-entry.h"

namespace Yumvale::Ramen
{
void ListEntry::Created()
{
    tapAndDragSelector = Get<UITapAndDragSelector>();
    if (!autoScroller)
        autoScroller = object.GetInParents<UIScrollRectAutoScroller>();
    if (!image)
        image = Get<Picture>();
}

void ListEntry::Enabled()
{
    tapAndDragSelector->OnTap.Add(this, &ListEntry::OnTap);
    tapAndDragSelector->OnDragBegin.Add(this, &ListEntry::OnDragBegin);
    tapAndDragSelector->OnDragEnd.Add(this, &ListEntry::OnDragEnd);
}

void ListEntry::Disabled()
{
    if (!tapAndDragSelector)
        return;
    tapAndDragSelector->OnTap.Remove(this, &ListEntry::OnTap);
    tapAndDragSelector->OnDragBegin.Remove(this, &ListEntry::OnDragBegin);
    tapAndDragSelector->OnDragEnd.Remove(this, &ListEntry::OnDragEnd);
    ShowImage(true); // a list may go while one of its entries is out
    LetDrift(true);
}

void ListEntry::ShowImage(bool shown)
{
    if (image)
        image->SwitchOn(shown);
}

void ListEntry::LetDrift(bool drifts)
{
    if (autoScroller)
        autoScroller->canScroll = drifts;
}

void ListEntry::OnDragBegin(Vec3 centre, Vec3 size)
{
    // The event comes last, so that whoever hears it finds the picture hidden and the work of
    // PulledOut() done.
    ShowImage(false);
    PulledOut(centre, size);
    Raise(dragBeginEvent);
}

void ListEntry::OnDragEnd()
{
    ShowImage(true);
    LetGo();
}

SCENE_TYPE(ListEntry)
} // namespace Yumvale::Ramen
