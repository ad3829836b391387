/*
 * Passes press, move and release to Drag at once, but to Entity only when the thing is really
 * taken. isTaken carries that decision from Enter through Drag to Exit.
 */
#include "games/park/object-state.h"

#include "games/park/drag.h"
#include "games/park/drop.h"
#include "games/park/entity.h"
#include "games/park/food-cooking-manager.h"

namespace Yumvale::Park
{
SCENE_TYPE(ObjectState)

void ObjectState::Enter()
{
    drag = Get<Park::Drag>();
    entity = Get<Entity>();
    drag->finger = finger;
    drag->touchPosStart = startTouchPosition;
    drag->isInstantiateFromUI = isInstantiateFromUI;
    drag->MouseDown();
    // What lies in no holder is taken at once; what is held waits for a movement.
    isTaken = !entity->dropRef || !entity->dropRef->GetInParents<CookingDropObject>();
    if (isTaken)
        entity->MouseDown();
    object.PunchScale({0.1f, 0.1f, 0}, 0.25f, 2);
    FoodCookingManager::instance->PlayTapSound();
}

void ObjectState::Drag()
{
    if (!isTaken && !entity->collider2d->IsActive()) // a door has shut
        return;
    drag->touchPosMoveed = movedTouchPosition;
    drag->MouseDrag();
    // The exchange lets Entity have its MouseDown once, however many moves follow.
    if (drag->IsMovementStart() && !std::exchange(isTaken, true))
        entity->MouseDown();
}

void ObjectState::Exit()
{
    drag->MouseUp();
    // Entity never heard of this press, so it gets no MouseUp either. Otherwise the interface is
    // offered the drop first.
    if (!isTaken)
        entity->rigidbody2d->SetVelocity({0, 0});
    else if (!DropPointOnUI(*entity, endTouchPosition))
        entity->MouseUp();
}
} // namespace Yumvale::Park
