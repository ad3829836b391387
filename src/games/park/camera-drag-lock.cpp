/*
 * Keeps one shared list of which component holds which finger and how; Set replaces the caller's
 * entry, and Of answers with the first living one for that finger.
 */
#include "games/park/camera-drag-lock.h"

namespace Yumvale::Park
{
namespace
{
struct Holder
{
    Ref<Component> who;
    CAMERADRAGLOCK lock;
    int finger;
};
std::vector<Holder> holders;
} // namespace

void CameraDragLock::Set(Component& who, CAMERADRAGLOCK lock, int finger)
{
    // Even NONE clears the old entry, so a component has one at most.
    std::erase_if(holders, [&](const Holder& holder) { return !holder.who || holder.who == &who; });
    if (lock != CAMERADRAGLOCK::NONE)
        holders.push_back({who, lock, finger});
}

CAMERADRAGLOCK CameraDragLock::Of(int finger)
{
    for (const Holder& holder : holders)
        if (holder.who && holder.finger == finger)
            return holder.lock;
    return CAMERADRAGLOCK::NONE;
}
} // namespace Yumvale::Park
