/*
 * Fills a shelf with one entry for each of its things and slides it in and out of view. The place
 * it has in the scene is the one in view, and the one outside is reckoned from that on creation.
 * Hints find an entry by its look, among those that can be taken.
 */
#include "toolkit/lists/side-list.h"

#include "stage/objects/scene-file.h"

namespace Common
{
void SideList::Created()
{
    Ref<ScrollView> view = object.GetInChildren<ScrollView>();
    rectTransform = Get<Widget>();
    place = rectTransform->Anchored();
    int across = view->horizontal ? 1 : 0;
    outside = place;
    // It leaves across the way it scrolls, and the sign of its place tells to which side: with
    // away at 300, -60 becomes 240 and 60 becomes -240.
    outside[across] += place[across] < 0 ? away : -away;
    if (!isIn)
        Slide(false, 0);
    Ref<Object> entries = view->content->object;
    for (size_t i = 0; i < things.size(); ++i)
    {
        ListEntry& next =
            entry ? Create(entry, entries) : CopyShown(OriginalNamed("common/ListEntry"), entries).Add<ListEntry>();
        next.object.SetName("Entry" + std::to_string(i + 1));
        next.Offer(things[i]);
    }
}

Tween SideList::Slide(bool in, float seconds)
{
    isIn = in;
    slide.Stop(); // and what was to happen when it had arrived
    return slide = rectTransform->MoveTo(in ? place : outside, seconds);
}

Ref<ListEntry> SideList::Offering(const Sprite& look) const
{
    auto entries = object.GetAllInChildren<ListEntry>();
    // After ItemTouchController(false) no entry matches, so hints find nothing either.
    auto entry = std::find_if(entries.begin(), entries.end(),
                              [&](const auto& one) { return one->Shown() == look && one->IsTouchable; });
    return entry == entries.end() ? nullptr : *entry;
}

Ref<Object> SideList::Wished(const Sprite& look) const
{
    Ref<ListEntry> entry = Offering(look);
    // None as well while StaysInView says no, so a caller must expect an empty answer even for a
    // thing on the shelf.
    return entry && entry->StaysInView() ? Ref<Object>(entry->object) : nullptr;
}

void SideList::ItemTouchController(bool isEnabled)
{
    for (const Ref<ListEntry>& entry : object.GetAllInChildren<ListEntry>(true))
        entry->IsTouchable = isEnabled;
}

SCENE_TYPE(SideList)
} // namespace Common
