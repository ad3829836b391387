/*
 * Frame decides when to beckon and Beckon how. Both ask how long the pointer has rested, so a
 * touch also ends a row of glitters that is still under way.
 */
#include "toolkit/rounds/still-open.h"

#include "stage/objects/scene-file.h"
#include "stage/pointer.h"
#include "stage/scene.h"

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
    // At zero the first beckoning comes as soon as the rest reaches two seconds; the next ones
    // follow three seconds apart.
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
    if (!places)
    {
        if (!object.IsMoving())
            object.PunchScale({0.08f, -0.08f, 0}, 0.8f, 4);
        co_return;
    }
    for (Vec2 place : places())
    {
        if (Pointer::RestedFor() < calm)
            co_return;
        CopyShown(OriginalNamed("common/Glitter"), Vec3(place, 0));
        co_await Seconds(apart);
    }
}

SCENE_TYPE(StillOpen)
} // namespace Common
