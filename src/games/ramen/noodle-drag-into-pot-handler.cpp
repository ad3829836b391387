#include "games/ramen/noodle-drag-into-pot-handler.h"

#include "games/ramen/noodle-pot.h"
#include "stage/pointer.h"
#include "toolkit/fingers/dragging.h"

namespace Yumvale::Ramen
{
void NoodleDragIntoPotHandler::Pressed()
{
    dragOffset = object.Position() - Pointer::World();
    Raise(dragBeginEvent);
}

void NoodleDragIntoPotHandler::Dragged() { object.SetPosition(Vec3(Vec2(Pointer::World()) + dragOffset, 0)); }

void NoodleDragIntoPotHandler::Released()
{
    auto hits = HitsWith(*Get<BoxCollider>());
    if (Ref<NoodlePot> pot = hits.empty() ? nullptr : On<NoodlePot>(hits.front()))
    {
        pot->OnNoodleDropped();
        object.Hide();
        object.Parent()->SetLocalPosition(Vec2(0, object.Parent()->LocalPosition().y));
    }
    else
        object.SetPosition(initialPosition);
    Raise(dragEndEvent);
}

SCENE_TYPE(NoodleDragIntoPotHandler)
} // namespace Yumvale::Ramen
