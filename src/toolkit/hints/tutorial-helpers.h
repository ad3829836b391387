// Around the tutorials: waits, and points that follow what the hand shall show.
#pragma once

#include "stage/component.h"

class Camera;
class Widget;

namespace Yumvale::Ramen
{
class TutorialBase;
class TriggerActionListener;

// Answers on its fourth frame, unless told another: then everything in the scene has found its place.
class FirstFramer : public Component
{
private:
    int nthFrame = 4;
    bool disableComponentOnCompleted = false, disableGameObjectOnCompleted = false;
    Responses onFirstFrameCompleted;
    bool isFirstFrameCompleted = false;
    int frameCount = 0;

    void Frame() override;

    SCENE(FirstFramer,
          FIELDS(nthFrame, disableComponentOnCompleted, disableGameObjectOnCompleted, onFirstFrameCompleted))
};

// Answers some seconds after it was started.
class WaitForDuration : public Component
{
public:
    void StartTimer(); // unless it runs
    void RestartTimer();
    void StopTimer() { delayedCallTween.Cancel(); }

private:
    float duration = 1;
    bool ignoreTimeScale = true;
    Responses onCompleted;
    DelayedCall delayedCallTween;

    SCENE(WaitForDuration, FIELDS(duration, ignoreTimeScale, onCompleted), CALLS(StartTimer, RestartTimer, StopTimer))
};

// Puts a point that the hand shall show beside its thing, each time that it becomes active.
class PointPositionTutorialInitializer : public Component
{
private:
    Ref<Object> source, point;
    Vec2 offset{0, 0};

    void Enabled() override;

    SCENE(PointPositionTutorialInitializer, FIELDS(source, point, offset))
};

// The same for a widget: onto its middle, once canvas and lists have placed that.
class UIPointPositionTutorialInitializer : public Component
{
public:
    void PlacePoint();

private:
    Ref<Widget> source;
    Ref<Object> point;

    void Created() override { PlacePoint(); }
    void Enabled() override { PlacePoint(); }
    void FirstFrame() override { PlacePoint(); }

    SCENE(UIPointPositionTutorialInitializer, FIELDS(source, point), CALLS(PlacePoint))
};

// Stops the game's time when the first fire bubble has risen past the middle, until the child has popped it.
class FireBubblePoppingTutorialInitializer : public Component
{
public:
    void OnBubbleSpawned();
    void OnBubblePopped();

private:
    Ref<TutorialBase> tutorial;
    Ref<Object> tapPoint, bubbleContainer;
    Ref<TriggerActionListener> tapListener;
    Ref<Object> bubble;
    Ref<Camera> worldCamera;
    bool isInitialized = false, isBubbledSpawned = false;
    bool hasStoppedTime = false;

    void FirstFrame() override;
    void Frame() override;
    void Disabled() override;
    void LetTimeGoOn();

    SCENE(FireBubblePoppingTutorialInitializer, FIELDS(tutorial, tapPoint, bubbleContainer, tapListener),
          CALLS(OnBubbleSpawned, OnBubblePopped))
};
} // namespace Yumvale::Ramen
