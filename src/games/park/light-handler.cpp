#include "games/park/light-handler.h"

namespace Yumvale::Park
{
SCENE_TYPE(LightHandler)

void LightHandler::FirstFrame()
{
    object.TurnTo({0, 0, RandomFloat(minZ, maxZ)}, dynamicDuration)
        .Ease(Ease::InOutQuint)
        .Loop(forever, LoopType::BackAndForth);
}
} // namespace Yumvale::Park
