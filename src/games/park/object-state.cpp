#include "games/park/object-state.h"

#include "games/park/drag.h"
#include "games/park/entity.h"
#include "stage/pointer.h"

namespace Yumvale::Park
{
SCENE_TYPE(ObjectState)

void ObjectState::Enter()
{
    isPointerOnUI = Pointer::IsOverWidget(startTouchPosition);
    if (isPointerOnUI)
        return;
    drag = Get<Park::Drag>();
    entity = Get<Entity>();
    drag->finger = finger;
    drag->touchPosStart = startTouchPosition;
    drag->MouseDown();
    entity->MouseDown();
}

void ObjectState::Drag()
{
    if (isPointerOnUI)
        return;
    drag->touchPosMoveed = movedTouchPosition;
    drag->MouseDrag();
}

void ObjectState::Exit()
{
    if (isPointerOnUI)
        return;
    drag->MouseUp();
    entity->MouseUp();
}
} // namespace Yumvale::Park
