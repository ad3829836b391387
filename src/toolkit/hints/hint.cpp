#include "toolkit/hints/hint.h"

#include "stage/physics.h"

namespace Common
{
HintPoint MiddleOf(Ref<Object> thing)
{
    auto collider = thing->GetInChildren<Collider>();
    return {thing, collider ? collider->Bounds().Centre() - Vec2(thing->Position()) : Vec2(0)};
}
} // namespace Common
