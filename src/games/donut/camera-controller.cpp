/*
 * Moves the camera of the donut game in two ways: tweens glide in plain sight, while JumpTo
 * changes place and size at once behind a white picture.
 */
#include "games/donut/camera-controller.h"

namespace Yumvale::DonutMaking
{
Routine CameraController::ShowDough() { return JumpTo(camera1stPosX, 3); }

Tween CameraController::ShowCutters()
{
    constexpr float shortScreen = 1.34f;
    Camera& camera = *Get<Camera>();
    // A 4:3 screen has an aspect of about 1.33 and gets the larger size, which shows more. A 16:9
    // one gets 5.
    return camera.SizeTo(camera.Aspect() < shortScreen ? 6.5f : 5, 1).Ease(Ease::InOutQuad);
}

Tween CameraController::ShowPan() { return object.MoveXTo(camera2ndPosX, 1).Ease(Ease::InOutQuad); }
Routine CameraController::ShowKiosk() { return JumpTo(0, Get<Camera>()->size); }

Routine CameraController::JumpTo(float x, float size)
{
    co_await whiteSprite->FadeTo(1, 0.3f);
    object.SetPosition(Vec2(x, 0));
    Get<Camera>()->size = size;
    // Not awaited, so whoever waits for the jump goes on while the white is still fading.
    whiteSprite->FadeTo(0, 0.2f);
}

SCENE_TYPE(CameraController)
} // namespace Yumvale::DonutMaking
