/*
 * Moves the camera between stations at 0, 20 and 50 along x; FirstFrame fetches it, so Move must
 * come later.
 */
#include "games/sandwich/camera-controller.h"

namespace Yumvale::Sandwich
{
namespace
{
constexpr float breads = 0, board = 20, fridge = 50, depth = -10;
}

void CameraController::FirstFrame()
{
    cam = Get<Camera>();
    cam->object.SetPosition(Vec3(breads, 0, depth));
}

void CameraController::Move(ENUM::Sequence seq, float delay)
{
    // delay is the length of the glide for First and Second, the wait before the jump for Third,
    // and unused for Fourth.
    switch (seq)
    {
    case ENUM::Sequence::First: cam->object.MoveXTo(breads, delay).Ease(Ease::Linear); break;
    case ENUM::Sequence::Second: cam->object.MoveXTo(board, delay).Ease(Ease::Linear); break;
    case ENUM::Sequence::Third: cam->object.MoveTo({fridge, 0, depth}, 0).Delay(delay); break;
    case ENUM::Sequence::Fourth: cam->object.SetPosition(Vec3(board, 0, depth)); break;
    default: break;
    }
}

SCENE_TYPE(CameraController)
} // namespace Yumvale::Sandwich
