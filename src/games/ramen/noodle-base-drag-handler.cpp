#include "games/ramen/noodle-base-drag-handler.h"

#include "stage/pointer.h"
#include "toolkit/dragging.h"

namespace Yumvale::Ramen
{
void NoodleBaseDragHandler::OnDragBegin()
{
    isDraging = true;
    selectionOffset = ShowGhost(*ghostNoodleBaseRenderer, selectedNoodleBase->value->sprite,
                                noodleBaseUIPositionWS->value, noodleBaseUISizeWS->value);
}

void NoodleBaseDragHandler::Frame()
{
    if (isDraging)
        ghostNoodleBaseRenderer->object.SetPosition(Pointer::World() + selectionOffset);
    if (!Pointer::Released())
        return;
    if (isDraging)
        Drop();
    ghostNoodleBaseRenderer->object.Hide();
    isDraging = false;
    Raise(dragEndEvent);
}

void NoodleBaseDragHandler::Drop()
{
    auto hits = HitsUnder(*ghostNoodleBaseRenderer);
    if (auto target = hits.empty() ? nullptr : On<IDropable>(hits.front()))
        target->OnDrop();
}

SCENE_TYPE(NoodleBaseDragHandler)
} // namespace Yumvale::Ramen
