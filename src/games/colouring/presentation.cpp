#include "games/colouring/presentation.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/looks/looks.h"

namespace ColouringGame
{
// ---- Camera ----

void CameraController::Created()
{
    CommonCallbacks::OnGlowAmbienceRequested.Add(this, &CameraController::DarkenCameraBackgroundColor);
}

void CameraController::DarkenCameraBackgroundColor()
{
    mainCamera->background = glowColor;
    Common::TintAll(*desk, glowColor);
}

void CameraScroll::LateFrame()
{
    Vec3 place = object.Position();
    object.SetPosition({startPos + cam->Position().x * paralaxEffect, place.y, place.z});
}

void CameraController::FocusCamera(Area framed) { Show(framed, stepsWidth, toolsWidth); }
void CameraController::FocusFinished(Area framed) { Show(framed, stepsWidth, stepsWidth); }
Area CameraController::MakeRoomForTools() { return Show(lastFramed, stepsWidth, toolsWidth); }

Area CameraController::Show(Area framed, float leftWidth, float rightWidth)
{
    lastFramed = framed;
    moveTween.Stop();
    orthographicSizeTween.Stop();
    // What is framed has only the part of the view between the buttons.
    float aspect = mainCamera->Aspect(), free = aspect - leftWidth - rightWidth;
    float size = std::max((framed.width + offSet) / free, framed.height + offSet * 2) / 2;
    Vec2 middle = framed.Centre() + Vec2(size * (rightWidth - leftWidth), 0);
    moveTween = mainCamera->object.MoveTo(Vec3(middle, mainCamera->object.Position().z), CAMERA_MOVE_SPEED);
    moveTween.Then(
        [this]
        {
            OnCameraFocusEnded();
            CommonCallbacks::OnDrawingCameraFocusEnded();
        });
    CommonCallbacks::OnDrawingCameraFocusStarted();
    orthographicSizeTween = mainCamera->SizeTo(size, CAMERA_MOVE_SPEED);
    return {middle.x - size * aspect, middle.y - size, size * aspect * 2, size * 2};
}

// ---- Hint hand ----

void HandAnimator::Created()
{
    hand = Get<Picture>();
    SetActive(false);
}

void HandAnimator::SetActive(bool shown)
{
    object.StopTweens();
    hand->SwitchOn(shown);
}

void HandAnimator::Begin(Vec2 place, float angle)
{
    SetActive(true);
    object.SetPosition(place);
    object.SetAngle(angle);
    constexpr float usual = 5;
    object.SetScale(Camera::Main()->size / usual); // no larger on a small part, which is seen from near
}

void HandAnimator::DoClickAnimation(Vec2 place)
{
    Begin(place, 30);
    object.ScaleTo(object.Scale() * 1.2f, 0.4f).Loop(forever, LoopType::BackAndForth);
}

void HandAnimator::DoScribbleAnimation(Vec2 place)
{
    Begin(place, 0);
    std::vector<Vec3> points;
    for (Vec3 offset : scribbleCurve)
        points.push_back(Vec3(place, 0) + offset);
    object.FollowPath(points, 1).Loop(forever);
}

void HandAnimator::DoMoveAlongPath(std::vector<Vec2> points)
{
    if (points.empty())
        return;
    Begin(points.front(), 0);
    std::vector<Vec3> path;
    for (Vec2 point : points)
        path.emplace_back(point, 0);
    object.FollowPath(path, animSpeed, false).Ease(Ease::Linear).Then([this] { SetActive(false); });
}

void HandAnimator::DoMoveBetweenPoints(Vec2 from, Vec2 to, float seconds)
{
    Begin(from, 0);
    object.MoveTo(Vec3(to, 0), seconds).Loop(forever);
}

// ---- Eyes ----

void CharacterEyeController::Created()
{
    for (const Ref<Eye>& eye : object.GetAllInChildren<Eye>(true))
    {
        eyes.push_back(eye->Get<Picture>());
        pupils.push_back(eye->pupil);
    }
}

SCENE_TYPE(CameraController)
SCENE_TYPE(CameraScroll)
SCENE_TYPE(HandAnimator)
SCENE_TYPE(Eye)
SCENE_TYPE(CharacterEyeController)
} // namespace ColouringGame
