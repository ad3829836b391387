/*
 * Swings the lamp between the rotation it has and one random angle; ChangeRotation stops that
 * tween and starts another within new limits.
 */
#include "games/park/light-handler.h"

namespace Yumvale::Park
{
SCENE_TYPE(LightHandler)

void LightHandler::ChangeRotation(float newMinZ, float newMaxZ)
{
    if (!lightTween.IsRunning())
        return;
    lightTween.Stop();
    minZ = newMinZ;
    maxZ = newMaxZ;
    Swing();
}

void LightHandler::Swing()
{
    // The angle is drawn once per call, so the loop keeps returning to the same one.
    lightTween = object.TurnTo({0, 0, RandomFloat(minZ, maxZ)}, dynamicDuration)
                     .Ease(Ease::InOutQuint)
                     .Loop(forever, LoopType::BackAndForth);
}
} // namespace Yumvale::Park
