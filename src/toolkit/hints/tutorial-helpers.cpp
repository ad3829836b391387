/*
 * Holds tutorials back until the scene is ready for them: by counting frames, by a timer, by
 * placing the points that the hand goes to, or by stopping time at a bubble. For the bubble,
 * OnBubbleSpawned() finds it, Frame() stops time and plays the tutorial, and OnBubblePopped() lets
 * time go on.
 */
#include "toolkit/hints/tutorial-helpers.h"

#include "stage/scene.h"
#include "stage/widgets.h"
#include "toolkit/hints/tutorial.h"

namespace Yumvale::Ramen
{
void FirstFramer::Frame()
{
    // With nthFrame 4, three frames return here and the fourth goes on; once completed, the count
    // stands still.
    if (isFirstFrameCompleted || ++frameCount != nthFrame)
        return;
    isFirstFrameCompleted = true;
    if (disableComponentOnCompleted)
        SwitchOff();
    if (disableGameObjectOnCompleted)
        object.Hide();
    onFirstFrameCompleted();
}

void WaitForDuration::StartTimer()
{
    // A timer that is already waiting keeps its end; RestartTimer() cancels it first to get the
    // full duration again.
    if (delayedCallTween.IsWaiting())
        return;
    auto complete = [this] { onCompleted(); };
    delayedCallTween = ignoreTimeScale ? AfterReal(duration, complete) : After(duration, complete);
}

void WaitForDuration::RestartTimer()
{
    StopTimer();
    StartTimer();
}

void PointPositionTutorialInitializer::Enabled() { point->SetPosition(Vec2(source->Position()) + offset); }

void UIPointPositionTutorialInitializer::PlacePoint() { point->SetPosition(Vec2(source->WorldCentre())); }

void FireBubblePoppingTutorialInitializer::FirstFrame() { worldCamera = Camera::Main(); }

void FireBubblePoppingTutorialInitializer::OnBubbleSpawned()
{
    // Only the first bubble counts; later ones leave the reference as it is.
    if (std::exchange(isBubbledSpawned, true))
        return;
    bubble = bubbleContainer->Child(0);
}

void FireBubblePoppingTutorialInitializer::Frame()
{
    if (isInitialized || !bubble || bubble->Position().y <= worldCamera->object.Position().y)
        return;
    hasStoppedTime = true;
    SetTimeScale(0);
    tapPoint->SetPosition(Vec3(Vec2(bubble->Position()), 0));
    if (tutorial)
        tutorial->Play();
    else
        LogError(object.Name() + ": Tutorial is not assigned!");
    isInitialized = true;
}

void FireBubblePoppingTutorialInitializer::OnBubblePopped()
{
    if (!isInitialized)
    {
        // Popped before time was stopped: the listener is triggered ahead of Play(), so that a
        // LinearTutorial with this listener finds the step done and shows no hand.
        tapListener->hasTriggered = true;
        tutorial->Play();
        isInitialized = true;
    }
    LetTimeGoOn();
    SwitchOff();
}

// A child who leaves while the hint is shown would otherwise wait at the loading screen for ever.
void FireBubblePoppingTutorialInitializer::Disabled() { LetTimeGoOn(); }

void FireBubblePoppingTutorialInitializer::LetTimeGoOn()
{
    // Sets the time scale back only if this component has stopped it, so a second call changes
    // nothing.
    if (std::exchange(hasStoppedTime, false))
        SetTimeScale(1);
}

SCENE_TYPE(FirstFramer)
SCENE_TYPE(WaitForDuration)
SCENE_TYPE(PointPositionTutorialInitializer)
SCENE_TYPE(UIPointPositionTutorialInitializer)
SCENE_TYPE(FireBubblePoppingTutorialInitializer)
} // namespace Yumvale::Ramen
