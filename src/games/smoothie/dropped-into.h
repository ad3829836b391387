// What is let go above the mixer or the glass falls in, too.
#pragma once

#include "toolkit/fingers/found-at.h"

namespace Yumvale::Smoothie
{
template <class Target> Ref<Target> DroppedInto(const Object& thing)
{
    constexpr float above = 1.5f;
    Area area = thing.GetInChildren<Renderer>()->Bounds();
    return Common::FoundIn<Target>({area.x, area.y - above, area.width, area.height + above});
}
} // namespace Yumvale::Smoothie
