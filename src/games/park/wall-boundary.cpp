#include "games/park/wall-boundary.h"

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
    item->rigidbody2d->SetVelocity({0, 0});
    item->rigidbody2d->kind = BodyKind::Kinematic;
    co_await Seconds(0.5f);
    if (!item || item->isClick || item->dropRef || item->downConnectedItem) // somebody has taken it meanwhile
        co_return;
    Vec2 place(item->object.Position());
    Vec2 back(place.x >= 0 ? -12 : 12, 15), down = place.y >= 0 ? Vec2(12, -15) : Vec2(40, 50);
    item->rigidbody2d->kind = BodyKind::Dynamic;
    item->rigidbody2d->Force(isUpperBound ? down : back);
}
} // namespace Yumvale::Park
