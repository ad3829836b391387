#include "toolkit/lists/side-list.h"

#include "stage/objects/scene-file.h"

namespace Common
{
void SideList::Created()
{
    rectTransform = Get<Widget>();
    xPos = rectTransform->Anchored().x;
    if (!isIn)
        Slide(false, 0);
    Ref<Object> entries = object.GetInChildren<ScrollView>()->content->object;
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
    return slide = rectTransform->MoveXTo(in ? xPos : xPos + (xPos < 0 ? away : -away), seconds);
}

Vec3 SideList::ShownPos() const
{
    Vec3 place = object.LocalPosition();
    place.x += xPos - rectTransform->Anchored().x;
    return object.Parent()->ToWorld(place);
}

void SideList::ItemTouchController(bool isEnabled)
{
    for (const Ref<ListEntry>& entry : object.GetAllInChildren<ListEntry>(true))
        entry->IsTouchable = isEnabled;
}

SCENE_TYPE(SideList)
} // namespace Common
