#include "games/monster/camera-controller.h"

namespace Yumvale::RadararEdiziz
{
void CameraController::CheckMoveCamera(Object& target)
{
    targetObj = target;
    object.MoveXTo(target.Position().x, 3).Ease(Ease::InOutSine).Then([this] { onArrived(); });
}

void CameraController::Look(int newSide)
{
    side = std::clamp(newSide, -1, 1);
    object.MoveXTo(targetObj->Position().x + views.at(size_t(side + 1)), 1).Ease(Ease::InOutSine);
}

SCENE_TYPE(CameraController)
} // namespace Yumvale::RadararEdiziz
