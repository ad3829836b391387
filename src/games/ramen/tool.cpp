#include "games/ramen/tool.h"

namespace Yumvale::Ramen
{
void Tool::Frame()
{
    bool hasCome = !object.IsMoving() && Camera::Main()->View().Contains(object.Position()); // else it has no place yet
    Ref<Collider> vessel = hasCome && canBeCarried && !isHeld ? NextVessel() : nullptr;
    if (vessel && IsCalledTo(vessel->Bounds(), *Get<Collider>()))
        Pointer::HandTo(object);
}

std::optional<Vec2> Tool::WantedAt() const
{
    Ref<Collider> vessel = NextVessel();
    return vessel ? std::optional(vessel->Bounds().Centre()) : std::nullopt;
}

SCENE_TYPE(Tool)
} // namespace Yumvale::Ramen
