// Where something was dropped: the frontmost thing of that kind there, or none.
//
//     if (Ref<WaffleBowl> bowl = FoundAt<WaffleBowl>(object.Position()))
//     if (Ref<SandwichBowl> bowl = DroppedOn<SandwichBowl>(object))
#pragma once

#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/pointer.h"

namespace Common
{
std::optional<Vec2> MiddleInView(const Object& thing); // of its collider; none while it can't be seen

template <class T> using Fitting = bool (T::*)() const; // only those that answer so

template <class T> Ref<T> FirstOfHits(const std::vector<Hit>& hits, Fitting<T> fits)
{
    for (const Hit& hit : hits)
        if (Ref<T> found = hit.Owner().Get<T>(); found && (!fits || ((*found).*fits)()))
            return found;
    return {};
}

template <class T> Ref<T> FoundAt(Vec2 place, Fitting<T> fits = nullptr) { return FirstOfHits<T>(HitsAt(place), fits); }

// With any part of it that lies there: for what is large, or easily missed.
template <class T> Ref<T> FoundIn(Area area, Fitting<T> fits = nullptr)
{
    return FirstOfHits<T>(HitsInBox(area.Centre(), {area.width, area.height}), fits);
}

// Small hands don't aim: what lies under the middle of the dropped thing counts, and else what lies under the finger.
template <class T> Ref<T> DroppedOn(const Object& dropped, Fitting<T> fits = nullptr)
{
    Ref<T> found = FoundAt<T>(dropped.Position(), fits);
    return found ? found : FoundAt<T>(Pointer::World(), fits);
}

// Nor do they see small gaps: any part of the dropped picture counts.
template <class T> Ref<T> DroppedNear(const Object& dropped, Fitting<T> fits = nullptr)
{
    Ref<T> found = DroppedOn<T>(dropped, fits);
    return found ? found : FoundIn<T>(dropped.GetInChildren<Renderer>()->Bounds(), fits);
}

// And what is let go above a bowl or a glass falls in.
template <class T> Ref<T> DroppedInto(const Object& dropped)
{
    constexpr float above = 1.5f;
    Area area = dropped.GetInChildren<Renderer>()->Bounds();
    return FoundIn<T>({area.x, area.y - above, area.width, area.height + above});
}

// Of these objects or components; none when there are none.
template <class T> Ref<T> NearestOf(const std::vector<Ref<T>>& things, Vec2 place)
{
    auto distance = [place](const Ref<T>& thing)
    {
        if constexpr (std::is_same_v<T, Object>)
            return glm::distance(Vec2(thing->Position()), place);
        else
            return glm::distance(Vec2(thing->object.Position()), place);
    };
    auto nearest = std::ranges::min_element(things, {}, distance);
    return nearest == things.end() ? Ref<T>() : *nearest;
}

// Where a tap takes something that belongs on one of these.
template <class T> std::optional<Vec2> PlaceOfNearest(Vec2 from, Fitting<T> fits = nullptr)
{
    auto things = FindAll<T>();
    std::erase_if(things, [&](const Ref<T>& one) { return fits && !((*one).*fits)(); });
    Ref<T> nearest = NearestOf(things, from);
    return nearest ? MiddleInView(nearest->object) : std::nullopt;
}
} // namespace Common
