// The gestures that a hint hand can show. Each repeats until it is stopped; a hand made from common/HintHand gives way
// to fingers meanwhile. Points may be things, also entries of a list or the list itself, as for Hint.
#pragma once

#include "toolkit/hints/hand-tutorial-manager.h"
#include "toolkit/hints/tutorial.h"

namespace Yumvale::Ramen
{
// A hand that goes its way over and over; what way is told by the gesture.
class HandInstruction : public TutorialInstructionBase
{
public:
    void Play() override;
    void Replay() override { PlayInstruction(); }
    void Stop() override;

protected:
    using HintPoint = Pomerix::GameUtilities::HintPoint;

    Ref<Object> handGesture;
    Tween tweenSequence;
    std::vector<HintPoint> way; // through the points; of a list it keeps to the entry that it has shown

    virtual std::vector<Ref<Object>> Points() const = 0; // the hand starts at the first
    virtual Sequence Gesture(const std::vector<Vec3>& points) = 0;
    virtual const char* Complaint() const { return "Hand Gesture or points are not assigned!"; }

    void Created() override;

private:
    void PlayInstruction();
    std::vector<Vec3> Places(); // fewer than points while one can't be seen
    DelayedCall nextLook;

    SCENE(HandInstruction, FROM(TutorialInstructionBase), FIELDS(handGesture))
};

class DragAndDropInstruction : public HandInstruction
{
private:
    float aToBDuration = 1;
    bool isDurationTreatedAsSpeed = false; // units a second
    Ease aToBEase = Ease::InOutSine;
    float interval = 0.2f;
    Ref<Object> pointA, pointB;

    std::vector<Ref<Object>> Points() const override { return {pointA, pointB}; }
    Sequence Gesture(const std::vector<Vec3>& points) override;

    SCENE(DragAndDropInstruction, FROM(HandInstruction),
          FIELDS(aToBDuration, isDurationTreatedAsSpeed, aToBEase, interval, pointA, pointB))
};

class DragAndShakeBottleInstruction : public HandInstruction
{
private:
    Ref<Object> pointA, pointB, pointC, pointD;

    std::vector<Ref<Object>> Points() const override { return {pointA, pointB, pointC, pointD}; }
    Sequence Gesture(const std::vector<Vec3>& points) override;

    SCENE(DragAndShakeBottleInstruction, FROM(HandInstruction), FIELDS(pointA, pointB, pointC, pointD))
};

class PotDragAndSlideInstruction : public HandInstruction
{
private:
    Ref<Object> pointA, pointB, pointC;

    std::vector<Ref<Object>> Points() const override { return {pointA, pointB, pointC}; }
    Sequence Gesture(const std::vector<Vec3>& points) override;

    SCENE(PotDragAndSlideInstruction, FROM(HandInstruction), FIELDS(pointA, pointB, pointC))
};

class ScrollUIInstruction : public HandInstruction
{
private:
    float aToBDuration = 1, bToADuration = 1, interval = 0.2f;
    Ease aToBEase = Ease::OutBack, bToAEase = Ease::OutBack;
    Ref<Object> pointA, pointB;

    std::vector<Ref<Object>> Points() const override { return {pointA, pointB}; }
    Sequence Gesture(const std::vector<Vec3>& points) override;

    SCENE(ScrollUIInstruction, FROM(HandInstruction),
          FIELDS(aToBDuration, aToBEase, bToADuration, bToAEase, interval, pointA, pointB))
};

class TapInstruction : public HandInstruction
{
public:
    void Stop() override;

private:
    float scale = 0.6f; // of the pressing hand
    float duration = 0.5f;
    Ease ease = Ease::InCubic;
    float interval = 0.2f;
    bool ignoreTimeScale = false; // taps also while the game stands still
    Ref<Object> tapPoint;
    std::optional<Vec3> startedScale;

    std::vector<Ref<Object>> Points() const override { return {tapPoint}; }
    Sequence Gesture(const std::vector<Vec3>& points) override;
    const char* Complaint() const override { return "Hand Gesture or tap point are not assigned!"; }

    SCENE(TapInstruction, FROM(HandInstruction), FIELDS(scale, duration, ease, interval, ignoreTimeScale, tapPoint))
};

// The gesture brings its own clip.
class RotateNoodleMachineHandleInstruction : public TutorialInstructionBase
{
public:
    void Play() override;
    void Replay() override { Play(); }
    void Stop() override;

private:
    Ref<Object> rotateGesture;

    SCENE(RotateNoodleMachineHandleInstruction, FROM(TutorialInstructionBase), FIELDS(rotateGesture))
};
} // namespace Yumvale::Ramen
