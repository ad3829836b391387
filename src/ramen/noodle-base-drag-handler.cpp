/*
 * Lets a ghost picture of the chosen noodle base follow the pointer, from OnDragBegin through
 * Frame to the release, where Drop tells the target beneath it.
 */
#include "ramen/noodle-base-drag-handler.h"

#include "stage/pointer.h"
#include "toolkit/dragging.h"

namespace Yumvale::Ramen
{
void NoodleBaseDragHandler::OnDragBegin()
{
    isDraging = true;
    Vec3 place = noodleBaseUIPositionWS->value;
    // Keeps the grip: with the base at (4, 2) and the pointer at (3, 1) the offset is (1, 1), so
    // the ghost does not jump to the pointer.
    selectionOffset = Vec3(Vec2(place - Pointer::World()), 0);

    Object& ghost = ghostNoodleBaseRenderer->object;
    ghostNoodleBaseRenderer->sprite = selectedNoodleBase->value->sprite;
    ghost.SetScale(GhostScale(ghostNoodleBaseRenderer->sprite, noodleBaseUISizeWS->value));
    ghost.SetPosition(place);
    ghost.Show();
}

void NoodleBaseDragHandler::Frame()
{
    if (isDraging)
        ghostNoodleBaseRenderer->object.SetPosition(Pointer::World() + selectionOffset);
    if (!Pointer::Released())
        return;
    // Drop looks for what lies under the ghost, so it runs while the ghost is still shown.
    if (isDraging)
        Drop();
    ghostNoodleBaseRenderer->object.Hide();
    isDraging = false;
    Raise(dragEndEvent);
}

void NoodleBaseDragHandler::Drop()
{
    auto hits = HitsUnder(*ghostNoodleBaseRenderer);
    // Only the first hit is asked; if it is no IDropable, nothing is told of the drop.
    if (auto target = hits.empty() ? nullptr : On<IDropable>(hits.front()))
        target->OnDrop();
}
} // namespace Yumvale::Ramen
