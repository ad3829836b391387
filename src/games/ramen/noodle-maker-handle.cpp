/*
 * Turns the noodle crank by drag or by tap and scrubs the noodle animation along with it. A drag
 * runs through TakeGrip, Dragged and Counts to TurnOn; a tap adds to toTurn, which Frame works off
 * through the same TurnOn. Nothing can be gripped until OnNoodleBaseChanged has brought a dough,
 * and Complete locks the crank again until the next one.
 */
#include "games/ramen/noodle-maker-handle.h"

#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/hints/patience.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Ramen
{
namespace
{
constexpr float gripReach = 5; // degrees: how near the finger must come to take up the crank again

// Brings an angle into the range from 0 up to 360: -90 becomes 270.
float FullCircle(float angle) { return angle - 360 * std::floor(angle / 360); }
} // namespace

void NoodleMakerHandle::FirstFrame()
{
    canGrabHandle = false;
    for (const auto& strand : noodles)
    {
        strand->lifetime = -1; // for ever
        strand->Clear();
    }
}

void NoodleMakerHandle::OnNoodleBaseChanged(Ref<NoodleBaseElement> dough)
{
    canGrabHandle = true;
    isProgressCompleted = false;
    progress = totalRotation = toTurn = 0;
    for (const auto& strand : noodles)
    {
        strand->Clear();
        strand->color = strand->endColor = dough->color;
    }
    plateNoodles->color = dough->color.WithAlpha(plateNoodles->color.a);
}

void NoodleMakerHandle::Frame()
{
    if (toTurn <= 0)
        return;
    // The more is queued, the faster it goes: 720 degrees start at 1170 a second. The minimum
    // keeps the last step from overshooting.
    float speed = 450 + toTurn, step = std::min(speed * FrameTime(), toTurn); // quick hands needn't wait
    // Read before TurnOn, because Complete lets go of the crank in there. Without a finger on it
    // no release will follow, so the event is raised below.
    bool isHeld = hasGrabbedHandle;
    toTurn -= step;
    TurnOn(pivot->WorldAngle() - step, -step);
    if (isProgressCompleted && !isHeld)
        OnTouchReleased();
}

void NoodleMakerHandle::Pressed()
{
    if (!canGrabHandle)
        return Wobble();
    // Ends a wobble first, or TakeGrip would measure from a tilted crank.
    pivot->CompleteTweens();
    TakeGrip();
    hasGrabbedHandle = true;
    animator->speed = 0; // from now on the crank alone moves it
    ShowProgress();
    OnGrabBegin();
}

void NoodleMakerHandle::TakeGrip()
{
    Vec3 finger = Pointer::World();
    previousRotation = pivot->WorldAngle();
    // With the pivot at 0 and the finger at 60 the offset is -30. Dragged then gets 60 + 30 - 90 =
    // 0, so the crank doesn't jump.
    angleOffset = AngleBetween(previousRotation + 90, AngleOf(finger - pivot->Position()));
    initialGrabPosition = pivot->ToLocal(finger);
    isRotationCounterClockwise = false;
}

void NoodleMakerHandle::Dragged()
{
    if (!hasGrabbedHandle)
        return;
    if (!canGrabHandle)
    {
        LetGo();
        return;
    }
    // Until it is surely a drag, the grip follows the finger and nothing turns.
    if (Pointer::Current().mayBeTap)
        return TakeGrip();
    // A drag drops the turns still queued from taps, or Frame would turn the crank as well.
    toTurn = 0;
    float rotation = FullCircle(AngleOf(Pointer::World() - pivot->Position()) - angleOffset - 90);
    float step = AngleBetween(previousRotation, rotation);
    // Kept even if the step doesn't count, so that a way back isn't added to the next step.
    previousRotation = rotation;
    if (Counts(step))
        TurnOn(rotation, step);
}

// After a turn backwards nothing counts until the finger is back at the grip.
bool NoodleMakerHandle::Counts(float step)
{
    if (step > 0)
        isRotationCounterClockwise = true;
    if (step < 0 && isRotationCounterClockwise)
    {
        // The pivot stands still meanwhile, so the grip stays put: a gap of 7 degrees keeps the
        // lock, one of 4 lifts it.
        Vec3 grip = pivot->ToWorld(Vec3(initialGrabPosition, 0)), centre = pivot->Position();
        float gap = AngleBetween(AngleOf(grip - centre), AngleOf(Pointer::World() - centre));
        isRotationCounterClockwise = std::abs(gap) > gripReach;
    }
    return step < 0 && !isRotationCounterClockwise;
}

void NoodleMakerHandle::TurnOn(float rotation, float step)
{
    pivot->SetWorldAngle(rotation);
    totalRotation += std::abs(step) / degrees;
    // With four turns 1440 degrees are the whole way, and a tap adds 0.25.
    progress = totalRotation * degrees / (360 * float(turnCount));
    ShowProgress();
    if (SoundManager::instance)
        SoundManager::instance->PlaySfxSound(handleRotateClip, false, false, 0, 1);
    if (progress >= 1)
        Complete();
}

void NoodleMakerHandle::Wobble()
{
    if (!pivot->IsMoving())
        pivot->PunchAngles({0, 0, -15}, 0.4f, 4);
}

void NoodleMakerHandle::ShowProgress() { animator->Play("Noodles_Making", std::clamp(progress, 0.f, 1.f)); }

void NoodleMakerHandle::Complete()
{
    progress = 1;
    // One dough completes once, however many steps still arrive.
    if (std::exchange(isProgressCompleted, true))
        return;
    LetGo();
    canGrabHandle = false;
    toTurn = 0;
    animator->speed = 1;
    animator->Play("None");
    OnProgressCompleted();
}

void NoodleMakerHandle::Released()
{
    OnTouchReleased();
    const Touch& touch = Pointer::Current();
    // Must be read before LetGo clears the grab.
    bool isTap = hasGrabbedHandle && touch.mayBeTap && !touch.gaveWay;
    LetGo();
    if (!isTap)
        return;
    toTurn += 360;
    Common::GoesWell();
}

void NoodleMakerHandle::LetGo()
{
    if (!std::exchange(hasGrabbedHandle, false))
        return;
    OnGrabEnd();
    if (isRotationCounterClockwise)
        Wobble();
}

SCENE_TYPE(NoodleMakerHandle)
} // namespace Yumvale::Ramen
