#include "games/ramen/noodle-base-drag-handler.h"

#include "stage/pointer.h"

namespace Yumvale::Ramen
{
void NoodleBaseDragHandler::OnDragBegin()
{
    TakeOut(*ghostNoodleBaseRenderer, selectedNoodleBase->value->sprite, noodleBaseUIPositionWS->value,
            noodleBaseUISizeWS->value);
}

bool NoodleBaseDragHandler::Used()
{
    Ref<IDropable> target = On<IDropable>(FirstUnder());
    if (target)
        target->OnDrop();
    return bool(target);
}

void NoodleBaseDragHandler::Frame()
{
    if (Pointer::Released())
        Raise(dragEndEvent);
}

SCENE_TYPE(NoodleBaseDragHandler)
} // namespace Yumvale::Ramen
