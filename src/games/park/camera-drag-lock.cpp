#include "games/park/camera-drag-lock.h"

namespace Yumvale::Park
{
namespace
{
struct Holder
{
    Ref<Component> who;
    CAMERADRAGLOCK lock;
};
std::vector<Holder> holders;
} // namespace

void CameraDragLock::Set(Component& who, CAMERADRAGLOCK lock)
{
    std::erase_if(holders, [&](const Holder& holder) { return !holder.who || holder.who == &who; });
    if (lock != CAMERADRAGLOCK::NONE)
        holders.push_back({who, lock});
}

CAMERADRAGLOCK CameraDragLock::Now()
{
    auto now = CAMERADRAGLOCK::NONE;
    for (const Holder& holder : holders)
        if (holder.who && now != CAMERADRAGLOCK::PARTIAL)
            now = holder.lock;
    return now;
}
} // namespace Yumvale::Park
