#include "toolkit/hints/hint.h"

#include "stage/physics.h"

namespace Common
{
HintPoint MiddleOf(Ref<Object> thing)
{
    auto collider = thing->GetInChildren<Collider>();
    return {thing, collider ? collider->Bounds().Centre() - Vec2(thing->Position()) : Vec2(0)};
}

void Hint::Follow(const std::vector<Vec2>& way, float seconds)
{
    std::vector<Vec3> points;
    for (Vec2 point : way)
        points.emplace_back(point, 0);
    Hand::instance->Follow(points, seconds, LoopType::Restart);
}
} // namespace Common
