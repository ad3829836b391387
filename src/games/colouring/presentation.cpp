/*
 * Guides the eye and finger in the drawing scene. The camera controller fits an area between the
 * buttons at both sides and moves there by two tweens, with events at the start and end. The hand
 * animator keeps its gesture as a function, so that it can be started again after a pause. The
 * rest shifts a distant layer with the camera and pairs eyes with pupils.
 */
#include "games/colouring/presentation.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/looks/looks.h"

namespace ColouringGame
{
using Common::Hint;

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
    // Reckoned from the start each time, so no error builds up: a camera at 10 with 0.2 shifts it
    // by 2.
    Vec3 place = object.Position();
    object.SetPosition({startPos + cam->Position().x * paralaxEffect, place.y, place.z});
}

void CameraController::FocusCamera(Area framed) { Show(framed, stepsWidth, toolsWidth); }
void CameraController::FocusFinished(Area framed) { Show(framed, stepsWidth, stepsWidth); }
Area CameraController::MakeRoomForTools() { return Show(lastFramed, stepsWidth, toolsWidth); }

Area CameraController::Show(Area framed, float leftWidth, float rightWidth)
{
    // Kept for MakeRoomForTools, which frames the same area with other margins.
    lastFramed = framed;
    // A move still under way would pull against the new one.
    moveTween.Stop();
    orthographicSizeTween.Stop();
    // What is framed has only the part of the view between the buttons.
    float aspect = mainCamera->Aspect(), free = aspect - leftWidth - rightWidth;
    // Half the height of the view. With an aspect of 1.6, sides of 0.2 and 0.4, and offSet 1, an
    // area of 6 by 4 needs max(7 / 1, 6) / 2 = 3.5.
    float size = std::max((framed.width + offSet) / free, framed.height + offSet * 2) / 2;
    // Moves the camera towards the wider side, here by 3.5 * 0.2 = 0.7, which puts the area in the
    // middle of the free part.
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
    // The view as it will be when the tweens end, not as it is now.
    return {middle.x - size * aspect, middle.y - size, size * aspect * 2, size * 2};
}

// ---- Hint hand ----

void HandAnimator::Enabled()
{
    constexpr float usual = 5;
    if (!gesture || !Hint::Hand::instance) // which the root scene brings
        return;
    Hint::Hand::instance->ScalUpdate(Vec3(Camera::Main()->size / usual)); // no larger on what is seen from near
    gesture();
}

void HandAnimator::Disabled()
{
    if (Hint::Hand::instance)
        Hint::Off();
}

void HandAnimator::SetActive(bool shown)
{
    // Forgotten before the hand goes, or the next Enabled would bring it back; Disabled alone
    // keeps it.
    if (!shown)
        gesture = {};
    shown ? Enabled() : Disabled();
}

void HandAnimator::Begin(std::function<void()> newGesture)
{
    gesture = std::move(newGesture);
    Enabled();
}

void HandAnimator::DoClickAnimation(Common::HintPoint place)
{
    Begin([place] { Hint::Tap(place); });
}

void HandAnimator::DoScribbleAnimation(Vec2 place)
{
    std::vector<Vec2> points;
    for (Vec2 offset : scribbleCurve)
        points.push_back(place + offset);
    Begin([points] { Hint::Follow([points] { return points; }, 1); });
}

void HandAnimator::DoMoveAlongPath(std::function<std::vector<Vec2>()> points)
{
    Begin([this, points] { Hint::Follow(points, animSpeed, Ease::Linear); });
}

// ---- Eyes ----

void CharacterEyeController::Created()
{
    // Both lists grow together, so an eye and its pupil share an index.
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
