#include "games/ramen/tool.h"

namespace Yumvale::Ramen
{
void Tool::Frame()
{
    Ref<Collider> vessel = canBeCarried && !isHeld ? NextVessel() : nullptr;
    if (vessel && IsCalledTo(vessel->Bounds(), *Get<Collider>()))
        Pointer::HandTo(object);
}

void Tool::Released()
{
    Carried::Released();
    Raise(dragEndEvent);
}

SCENE_TYPE(Tool)
} // namespace Yumvale::Ramen
