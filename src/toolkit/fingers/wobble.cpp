#include "toolkit/fingers/wobble.h"

#include "toolkit/events/handler-helpers.h"

namespace Common
{
void Wobble::Pressed()
{
    Object& touched = thing ? *thing : object;
    PlayVaried(clip, 0.8f);
    if (!touched.IsMoving())
        touched.PunchScale({strength, -strength, 0}, 0.5f, 6);
}

SCENE_TYPE(Wobble)
} // namespace Common
