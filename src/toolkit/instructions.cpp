/*
 * Shows the child what to do with a hand that moves in an endless loop. HandInstruction checks the
 * points, puts the hand on the first and loops the Gesture() that each kind of instruction builds;
 * Stop() hides the hand and ends the loop. PatientInstruction wraps another instruction and plays
 * it only after the fingers have rested long enough.
 */
#include "toolkit/instructions.h"

#include "stage/pointer.h"
#include "stage/scene.h"

namespace Yumvale::Ramen
{
void PatientInstruction::Play()
{
    // Playing again while it runs does not start the waiting time anew.
    if (!std::exchange(isPlaying, true))
        idleTime = 0;
}

void PatientInstruction::Replay()
{
    Stop();
    Play();
}

void PatientInstruction::Stop()
{
    isPlaying = false;
    instruction->Stop();
}

void PatientInstruction::Frame()
{
    if (!isPlaying)
        return;
    if (Pointer::Held())
    {
        idleTime = 0;
        instruction->Stop();
        return;
    }
    // Acts only in the frame that crosses the limit: with a patience of 3 and frames of 0.5, that
    // is the step from 2.5 to 3, and not the one from 3 to 3.5. A touch sets the time to zero, so
    // it can be crossed again.
    float before = std::exchange(idleTime, idleTime + RealFrameTime());
    if (before < patience && idleTime >= patience)
    {
        beforePlay();
        instruction->Play();
    }
}

void HandInstruction::Play()
{
    if (!tweenSequence.IsRunning())
        PlayInstruction();
}

void HandInstruction::PlayInstruction()
{
    auto points = Points();
    // One missing point is enough to show nothing, as the gestures use their points without asking
    // again.
    if (!handGesture || std::any_of(points.begin(), points.end(), [](const auto& point) { return !point; }))
    {
        LogError(object.Name() + ": " + Complaint());
        return;
    }
    tweenSequence.Stop();
    handGesture->SetPosition(points.front()->Position());
    handGesture->Show();
    tweenSequence = Gesture().Loop(forever);
}

void HandInstruction::Stop()
{
    if (handGesture)
        handGesture->Hide();
    tweenSequence.Stop();
    tweenSequence = {};
}

Sequence DragAndDropInstruction::Gesture()
{
    handGesture->StopTweens();
    float duration = std::max(aToBDuration, 0.f);
    // Here the field is a speed: a distance of 6 at speed 3 takes 2 seconds, so the hand is
    // equally fast on short and long ways.
    if (isDurationTreatedAsSpeed)
        duration = glm::distance(Vec2(pointA->Position()), Vec2(pointB->Position())) / aToBDuration;
    Sequence sequence(handGesture);
    sequence.Add(handGesture->MoveTo(pointB->Position(), duration).Ease(aToBEase));
    return sequence.Wait(std::max(interval, 0.f));
}

Sequence DragAndShakeBottleInstruction::Gesture()
{
    Sequence sequence(handGesture);
    sequence.Add(handGesture->MoveTo(pointB->Position(), 1).Ease(Ease::InOutSine));
    sequence.Add(handGesture->MoveTo(pointC->Position(), 0.0625f).Ease(Ease::Linear));
    sequence.Add(handGesture->MoveTo(pointD->Position(), 0.125f).Ease(Ease::Linear).Loop(5, LoopType::BackAndForth));
    return sequence.Wait(0.2f);
}

Sequence PotDragAndSlideInstruction::Gesture()
{
    Sequence sequence(handGesture);
    // The hand comes back to the first point after each side, so that the second slide starts
    // there and the loop closes without a jump.
    for (const Ref<Object>& side : {pointB, pointC})
    {
        sequence.Add(handGesture->MoveTo(side->Position(), 2).Ease(Ease::InOutSine));
        sequence.Add(handGesture->MoveTo(pointA->Position(), 2).Ease(Ease::InOutSine));
        sequence.Wait(0.2f);
    }
    return sequence;
}

Sequence ScrollUIInstruction::Gesture()
{
    float pause = std::max(interval, 0.f);
    Sequence sequence(handGesture);
    sequence.Add(handGesture->MoveTo(pointB->Position(), std::max(aToBDuration, 0.f)).Ease(aToBEase)).Wait(pause);
    sequence.Add(handGesture->MoveTo(pointA->Position(), std::max(bToADuration, 0.f)).Ease(bToAEase)).Wait(pause);
    return sequence;
}

Sequence TapInstruction::Gesture()
{
    // Puts back the scale of an earlier run before reading it; else a run broken off while the
    // hand was enlarged would make that its normal size.
    if (startedScale)
        handGesture->SetScale(*startedScale);
    startedScale = handGesture->Scale();
    Sequence sequence(handGesture);
    sequence.Add(handGesture->ScaleTo(scale, std::max(duration, 0.f)).Ease(ease)).Wait(std::max(interval, 0.f));
    if (ignoreTimeScale)
        sequence.RealTime();
    return sequence;
}

void TapInstruction::Stop()
{
    // The loop must end first, or it could go on changing the scale that is put back here.
    HandInstruction::Stop();
    if (startedScale && handGesture)
        handGesture->SetScale(*startedScale);
    startedScale.reset();
}

void RotateNoodleMachineHandleInstruction::Play()
{
    if (rotateGesture)
        rotateGesture->Show();
    else
        LogError(object.Name() + ": Rotate Gesture is not assigned!");
}

void RotateNoodleMachineHandleInstruction::Stop()
{
    if (rotateGesture)
        rotateGesture->Hide();
}

SCENE_TYPE(PatientInstruction)
SCENE_TYPE(HandInstruction)
SCENE_TYPE(DragAndDropInstruction)
SCENE_TYPE(DragAndShakeBottleInstruction)
SCENE_TYPE(PotDragAndSlideInstruction)
SCENE_TYPE(ScrollUIInstruction)
SCENE_TYPE(TapInstruction)
SCENE_TYPE(RotateNoodleMachineHandleInstruction)
} // namespace Yumvale::Ramen
