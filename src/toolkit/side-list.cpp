/*
 * Fills a scroll view with one entry for each of the things and slides the whole list in or out
 * sideways.
 */
#include "toolkit/side-list.h"

#include "stage/objects/scene-file.h"

namespace Common
{
void SideList::Created()
{
    rectTransform = Get<Widget>();
    scrollRect = object.GetInChildren<ScrollView>();
    // Read before the first Slide, which reckons both of its ends from here.
    xPos = rectTransform->Anchored().x;
    if (!isIn)
        Slide(false, 0);
    for (size_t i = 0; i < things.size(); ++i)
    {
        Object& entry = CopyShown(OriginalNamed("common/ListEntry"), scrollRect->content->object);
        entry.SetName("Entry" + std::to_string(i + 1));
        entry.Add<ListEntry>().Offer(things[i]);
    }
}

Tween SideList::Slide(bool in, float seconds)
{
    isIn = in;
    // Out is towards zero and beyond: with away at 300, a list at -100 goes to 200, and one at 100
    // to -200.
    return rectTransform->MoveXTo(in ? xPos : xPos + (xPos < 0 ? away : -away), seconds);
}

void SideList::ItemTouchController(bool isEnabled)
{
    for (const Ref<ListEntry>& entry : object.GetAllInChildren<ListEntry>(true))
        entry->IsTouchable = isEnabled;
}

SCENE_TYPE(SideList)
} // namespace Common
