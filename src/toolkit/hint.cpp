/*
 * Gives the middle of a thing's collider as an offset from its position.
 */
#include "toolkit/hint.h"

#include "stage/physics.h"

namespace Common
{
HintPoint MiddleOf(Ref<Object> thing)
{
    return {thing, thing->GetInChildren<Collider>()->Bounds().Centre() - Vec2(thing->Position())};
}
} // namespace Common
