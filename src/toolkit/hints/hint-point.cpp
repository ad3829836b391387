#include "toolkit/hints/hint-point.h"

#include "stage/pointer.h"
#include "toolkit/hints/patience.h"
#include "toolkit/lists/pages.h"
#include "toolkit/lists/side-list.h"

namespace Pomerix::GameUtilities
{
namespace
{
Vec2 MiddleOf(const Object& thing)
{
    auto widget = thing.Get<Widget>();
    return Vec2(widget ? widget->WorldCentre() : thing.Position());
}

bool CanBeTaken(const Object& entry)
{
    auto listEntry = entry.Get<Common::ListEntry>();
    return entry.IsVisible() && (!listEntry || listEntry->IsTouchable);
}

// Out of a list: that stands still for the hand, and rolls to what it shows.
bool StaysInView(const Object& thing)
{
    auto entry = thing.GetInParents<Common::ListEntry>();
    return !entry || entry->StaysInView();
}

// What somebody wishes for, if the list has rolled to that, or the one before, or the one nearest to the middle.
Ref<Object> EntryInView(const ScrollView& list, const Ref<Object>& before)
{
    auto shelf = list.object.GetInParents<Common::SideList>();
    if (auto pages = list.object.GetInParents<Common::Pages>(); pages && shelf)
        for (const Sprite& look : pages->wishes)
            if (shelf->Offering(look))
                if (Ref<Object> entry = shelf->Wished(look); entry || !Pointer::Held())
                    return entry; // else a thumb that rests on the glass keeps the list from rolling there
    Area view = list.Get<Widget>()->WorldRect();
    auto drifting = list.Get<Common::DriftingList>();
    Ref<Object> wished = drifting && drifting->Shown() ? Ref<Object>(drifting->Shown()->object) : nullptr;
    if (wished && list.object.IsMoving()) // it still rolls there
        return nullptr;
    for (const Ref<Object>& one : {wished, before})
        if (one && CanBeTaken(*one) && view.Contains(MiddleOf(*one)))
            return one;
    Ref<Object> nearest;
    auto distance = [&](const Object& entry) { return glm::distance(MiddleOf(entry), view.Centre()); };
    for (const Ref<Object>& entry : list.content->object.Children())
        if (entry && CanBeTaken(*entry) && (!nearest || distance(*entry) < distance(*nearest)))
            nearest = entry;
    return nearest;
}
} // namespace

std::optional<Vec2> HintPoint::Now()
{
    if (place)
    {
        std::optional<Vec2> now = place();
        return now ? std::optional(*now + aside) : now;
    }
    if (!choice)
        return aside;
    Ref<Object> thing = Chosen();
    if (auto list = thing ? thing->GetInChildren<ScrollView>() : nullptr)
        thing = entry = EntryInView(*list, entry);
    if (!thing || !thing->IsVisible() || !StaysInView(*thing) || !Camera::Main()->View().Contains(MiddleOf(*thing)))
        return {};
    return MiddleOf(*thing) + aside;
}

Ref<Object> HintPoint::Thing()
{
    if (Ref<Object> now = choice ? choice() : nullptr)
        thing = now;
    return thing;
}

// When another one is next, the last touch was a good one.
Ref<Object> HintPoint::Chosen()
{
    constexpr float moment = 1;
    Ref<Object> before = std::exchange(chosen, choice());
    if (before && !(chosen == before) && Pointer::RestedFor() < moment)
        Common::GoesWell();
    return chosen;
}
} // namespace Pomerix::GameUtilities
