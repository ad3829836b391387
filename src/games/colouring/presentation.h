// Around the colouring itself: what leads the child's eye and finger in the drawing scene.
#pragma once

#include "games/colouring/callbacks.h"
#include "toolkit/hints/hint.h"
#include "toolkit/looks/eyes.h"

namespace ColouringGame
{
// Frames what the child shall look at now.
class CameraController : public Component
{
public:
    Event<> OnCameraFocusEnded;
    Ref<Camera> mainCamera;

    void FocusCamera(Area framed);   // between the steps and the tools
    void FocusFinished(Area framed); // larger, as the tools are away
    Area MakeRoomForTools();         // beside it; gives what will be seen then

private:
    static constexpr float CAMERA_MOVE_SPEED = 1; // seconds

    float offSet = 0;     // what is seen above and below it
    float toolsWidth = 0; // what the tools at the right take of the view, in heights of it
    float stepsWidth = 0; // and the buttons at the left
    Ref<Object> desk;     // the paper and all around it
    Color glowColor;      // of it, and of what is seen beside it, for a character that glows
    Area lastFramed;
    Tween moveTween, orthographicSizeTween;

    Area Show(Area framed, float leftWidth, float rightWidth);
    void DarkenCameraBackgroundColor();

    void Created() override;

    SCENE(CameraController, FIELDS(mainCamera, offSet, toolsWidth, stepsWidth, desk, glowColor))
};

// Lies further away than the paper: it follows the camera a part of its way.
class CameraScroll : public Component
{
    Ref<Object> cam;
    float paralaxEffect = 0.2f;
    float startPos = 0;

    void FirstFrame() override { startPos = object.Position().x; }
    void LateFrame() override;

    SCENE(CameraScroll, FIELDS(cam, paralaxEffect))
};

// Shows where to draw, scribble or tap, with the hint hand of all games.
class HandAnimator : public Component
{
public:
    void SetActive(bool shown);
    bool IsActive() const { return bool(gesture); } // also while it gives way to a finger
    void DoClickAnimation(Common::HintPoint place);
    void DoScribbleAnimation(Vec2 place);
    void DoMoveAlongPath(std::function<std::vector<Vec2>()> points);

private:
    float animSpeed = 3;             // seconds for a path
    std::vector<Vec3> scribbleCurve; // places from where it begins
    std::function<void()> gesture;   // goes on when this was hidden for a while

    void Begin(std::function<void()> newGesture);

    void Enabled() override;
    void Disabled() override;

    SCENE(HandAnimator, FIELDS(animSpeed, scribbleCurve))
};

class Eye : public Component
{
public:
    Ref<Object> pupil;

    SCENE(Eye, FIELDS(pupil))
};

// A figure looks where the finger is. It begins when the figure is coloured.
class CharacterEyeController : public Common::Eyes
{
private:
    void Created() override;

    SCENE(CharacterEyeController, FROM(Eyes))
};
} // namespace ColouringGame
