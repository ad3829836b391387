#include "toolkit/rounds/still-open.h"

#include "stage/objects/scene-file.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/looks/looks.h"

namespace Common
{
namespace
{
constexpr float calm = 2;
}

void StillOpen::Frame()
{
    constexpr float again = 3;
    pause -= FrameTime();
    if (Pointer::RestedFor() < calm)
        pause = 0;
    else if (pause <= 0)
    {
        pause = again;
        Beckon();
    }
}

// One after the other, so that they can be counted.
Routine StillOpen::Beckon()
{
    constexpr float apart = 0.15f;
    if (!places && !object.IsMoving())
        object.PunchScale({0.06f, -0.06f, 0}, 0.8f, 4);
    for (Vec2 place : places ? places() : std::vector{BoundsOf(object).Centre()})
    {
        if (Pointer::RestedFor() < calm)
            co_return;
        CopyShown(OriginalNamed("common/Glitter"), Vec3(place, 0));
        co_await Seconds(apart);
    }
}

SCENE_TYPE(StillOpen)
} // namespace Common
