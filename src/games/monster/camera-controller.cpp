/*
 * Slides the view along x to a target plus one of three offsets, chosen by side; CheckMoveCamera
 * has to come before Look, since View reads targetObj.
 */
#include "games/monster/camera-controller.h"

#include "toolkit/looks/by-screen.h"

namespace Yumvale::RadararEdiziz
{
void CameraController::Created() { views[1] = Common::ByScreen(shortView, views[1], views[1]); }

void CameraController::CheckMoveCamera(Object& target)
{
    targetObj = target;
    object.MoveXTo(View(), 3).Ease(Ease::InOutSine).Then([this] { onArrived(); });
}

void CameraController::Look(int newSide)
{
    side = std::clamp(newSide, -1, 1);
    object.MoveXTo(View(), 1).Ease(Ease::InOutSine);
}

// Side -1 picks index 0: a target at 10 gives 10 - 4 = 6.
float CameraController::View() const { return targetObj->Position().x + views.at(size_t(side + 1)); }

SCENE_TYPE(CameraController)
} // namespace Yumvale::RadararEdiziz
