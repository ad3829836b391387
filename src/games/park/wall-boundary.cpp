/*
 * Stops a Dynamic entity that touches the wall, holds it still for half a second and then pushes
 * it off with a single force. Bodies of another kind are ignored.
 */
#include "games/park/wall-boundary.h"

#include "stage/scene.h"

namespace Yumvale::Park
{
SCENE_TYPE(WallBoundary)

void WallBoundary::Touched(const Contact& contact)
{
    Ref<Entity> item = contact.object.Get<Entity>();
    if (item && item->rigidbody2d->kind == BodyKind::Dynamic)
        PushBack(item);
}

Routine WallBoundary::PushBack(Ref<Entity> item)
{
    for (float stopped = 0; stopped < 0.5f; stopped += FrameTime())
    {
        item->rigidbody2d->SetVelocity({0, 0});
        co_await NextFrame();
        if (!item || item->rigidbody2d->kind != BodyKind::Dynamic) // somebody has taken it meanwhile
            co_return;
    }
    Vec2 place(item->object.Position());
    // The sideways part of back points towards x = 0: at x = 7 it is (-12, 15), at x = -7 it is
    // (12, 15).
    Vec2 back(place.x >= 0 ? -12 : 12, 15), down = place.y >= 0 ? Vec2(12, -15) : Vec2(40, 50);
    item->rigidbody2d->Force(isUpperBound ? down : back);
}
} // namespace Yumvale::Park
