/*
 * Decides in each frame whether a tool that nobody holds sets out for the vessel that isFull makes
 * its next one. Touches that come too early are kept in isWanted until it is ready. Used then
 * fills or empties it, and after a tap sets isWanted again for the way on.
 */
#include "games/ramen/tool.h"

#include "toolkit/fingers/free-place.h"
#include "toolkit/looks/looks.h"

namespace Yumvale::Ramen
{
void Tool::Frame()
{
    Ref<Collider> vessel = canBeCarried && !isHeld ? NextVessel() : nullptr;
    if (!vessel)
        return;
    if (!IsReady())
        isWanted |= IsTouched(vessel->Bounds()) || IsTouched(BoundsOf(object));
    else if (std::exchange(isWanted, false) || IsCalledToGoal())
        SendOff();
    else if (IsCalledTo(vessel->Bounds(), *Get<Collider>()))
        Pointer::HandTo(object);
}

bool Tool::IsTouched(Area place)
{
    return Pointer::Pressed() && !Pointer::IsOverWidget() && place.Contains(Pointer::World());
}

bool Tool::IsReady() const
{
    return Get<Collider>()->IsActive() && !object.IsMoving() && Camera::Main()->View().Contains(object.Position());
}

bool Tool::IsCalledToGoal() const
{
    // For a full tool the goal is the next vessel, which Frame covers already. Where the tool
    // itself lies under the finger, the touch doesn't count as one on the goal.
    Ref<Collider> goal = isFull ? nullptr : Goal();
    return goal && IsTouched(goal->Bounds()) && !Get<Collider>()->Contains(Pointer::World());
}

bool Tool::Used()
{
    if (isFull)
        return Empty();
    bool isFilling = Fill();
    isWanted = isFilling && IsSentByTap();
    return isFilling;
}

// Where it will stand, not its tip: else it would dip down in front of the vessel first.
std::optional<Vec2> Tool::WantedAt() const
{
    return NextVessel() ? std::optional(Vec2(isFull ? emptyingPlace : fillingPlace) - offset) : std::nullopt;
}

SCENE_TYPE(Tool)
} // namespace Yumvale::Ramen
