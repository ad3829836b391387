#include "games/park/object-state.h"

#include "games/park/drag.h"
#include "games/park/drop.h"
#include "games/park/entity.h"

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
    entity->MouseDown();
}

void ObjectState::Drag()
{
    drag->touchPosMoveed = movedTouchPosition;
    drag->MouseDrag();
}

void ObjectState::Exit()
{
    if (drag->IsMovementStart())
        entity->tappedIn = nullptr;
    drag->MouseUp();
    if (!DropPointOnUI(*entity, endTouchPosition))
        entity->MouseUp();
}
} // namespace Yumvale::Park
