// Where something was dropped: the frontmost thing of that kind there, or none.
//
//     if (Ref<WaffleBowl> bowl = FoundAt<WaffleBowl>(object.Position()))
#pragma once

#include "stage/physics.h"

namespace Common
{
template <class T> Ref<T> FoundAt(Vec2 place)
{
    for (const Hit& hit : HitsAt(place))
        if (Ref<T> found = hit.Owner().Get<T>())
            return found;
    return {};
}
} // namespace Common
