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
template <class T> Ref<T> FoundAt(Vec2 place)
{
    for (const Hit& hit : HitsAt(place))
        if (Ref<T> found = hit.Owner().Get<T>())
            return found;
    return {};
}

// With any part of it that lies there: for what is large, or easily missed.
template <class T> Ref<T> FoundIn(Area area)
{
    for (const Hit& hit : HitsInBox(area.Centre(), {area.width, area.height}))
        if (Ref<T> found = hit.Owner().Get<T>())
            return found;
    return {};
}

// Small hands don't aim: what lies under the middle of the dropped thing counts, and else what lies under the finger.
template <class T> Ref<T> DroppedOn(const Object& dropped)
{
    Ref<T> found = FoundAt<T>(dropped.Position());
    return found ? found : FoundAt<T>(Pointer::World());
}

// Nor do they see small gaps: any part of the dropped picture counts.
template <class T> Ref<T> DroppedNear(const Object& dropped)
{
    Ref<T> found = DroppedOn<T>(dropped);
    return found ? found : FoundIn<T>(dropped.GetInChildren<Renderer>()->Bounds());
}
} // namespace Common
