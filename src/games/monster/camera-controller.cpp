#include "games/monster/camera-controller.h"

#include "games/monster/call-back.h"

namespace Yumvale::RadararEdiziz
{
void CameraController::Created()
{
    CallBack::RequestFollowCameraToMonster.Add(this, &CameraController::CheckMoveCamera);
    CallBack::RequestCameraLeftMove.Add(this, &CameraController::CameraMoveToLeftSide);
    CallBack::RequestCameraRightMove.Add(this, &CameraController::CameraMoveToRightSide);
}

void CameraController::CheckMoveCamera(Object& target)
{
    targetObj = target;
    object.MoveXTo(target.Position().x, 3).Ease(Ease::InOutSine).Then([] { CallBack::RequestDisableFalseObject(); });
}

void CameraController::Look(int newSide)
{
    side = std::clamp(newSide, -1, 1);
    object.MoveXTo(targetObj->Position().x + views.at(size_t(side + 1)), 1).Ease(Ease::InOutSine);
}

SCENE_TYPE(CameraController)
} // namespace Yumvale::RadararEdiziz
