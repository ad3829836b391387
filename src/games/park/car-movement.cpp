/*
 * Drives an object along x by finger. Enter leads to MouseDown, which keeps the finger's distance
 * to the car; Drag closes in on the finger at limited speed and feeds push; Exit leads to MouseUp,
 * which starts RollOn with that push. Their movement ends in MoveTo, which clamps to the road. The
 * derived class hangs particles and an animation on the same two virtual steps.
 */
#include "games/park/car-movement.h"

#include "games/park/camera-drag-lock.h"
#include "games/park/drag.h"
#include "games/park/layers.h"
#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "stage/scene.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(CarMovement)
SCENE_TYPE(VaccumCleanerDrag)

namespace
{
constexpr float rollingSpeed = 6; // a second, for each unit of the last push

// Degrees in a sixtieth of a second: the more, the further the car is behind the finger.
float TurnFor(float behind)
{
    // A car 0.7 to the right of where it should be gets 15, as 0.7 is over 0.5 but not over 1; to
    // the left it gets -15.
    float way = std::abs(behind);
    float turn = way > 3 ? 25.f : way > 1 ? 20.f : way > 0.5f ? 15.f : way > 0.001f ? 3.f : 0.f;
    return behind > 0 ? turn : -turn;
}
} // namespace

void CarMovement::FirstFrame()
{
    Vec3 place = object.Position();
    object.SetPosition(Vec3(Vec2(place), Constant::Map(place.y)));
    soundOnTap = Get<Speaker>();
    if (particalEffect)
        particalEffect->Hide();
}

void CarMovement::RestoreState(const Json& state)
{
    // Anything but a number leaves the car where it is. Clamping as double comes before the cast,
    // so a huge number can't overflow float.
    if (state.is_number())
        MoveTo(float(std::clamp(state.get<double>(), double(minXPos), double(maxXPos))));
}

void CarMovement::Enter() { MouseDown(); }

void CarMovement::MouseDown()
{
    firstTouch = FingerX();
    push.Begin(firstTouch);
    // Keeps the car from jumping to the finger: car at 5 and finger at 2 give 3, so a finger at 4
    // wants 7.
    offsetToMouse = object.Position().x - firstTouch;
    rolling.Stop();
    CameraDragLock::Set(*this, CAMERADRAGLOCK::FULL, finger);
    if (particalEffect)
        particalEffect->Show();
    if (!soundOnTap)
        return;
    if (carSounds.size() >= 2)
    {
        soundOnTap->sound = carSounds[0];
        // MouseUp cancels this call, so a press shorter than a second doesn't reach the second
        // sound.
        running = After(1,
                        [this]
                        {
                            soundOnTap->sound = carSounds[1];
                            SoundManager::instance->PlaySFX(soundOnTap);
                        });
    }
    SoundManager::instance->PlaySFX(soundOnTap);
}

void CarMovement::Drag()
{
    if (!movement && std::abs(FingerX() - firstTouch) > startThreshold)
    {
        movement = true;
        CameraDragLock::Set(*this, CAMERADRAGLOCK::PARTIAL, finger);
    }
    float wanted = FingerX() + offsetToMouse, now = object.Position().x, most = carMovementSpeed * FrameTime();
    TurnWheels(TurnFor(now - wanted));
    MoveTo(now + std::clamp(wanted - now, -most, most));
    push.Follow(FingerX());
}

void CarMovement::Exit() { MouseUp(); }

void CarMovement::MouseUp()
{
    if (soundOnTap)
        soundOnTap->Stop();
    running.Cancel();
    if (particalEffect)
        particalEffect->Hide();
    CameraDragLock::Set(*this, CAMERADRAGLOCK::NONE, finger);
    movement = false;
    rolling = RollOn();
}

// Slower and slower.
Routine CarMovement::RollOn()
{
    float way = push.to - push.from;
    if (way == 0)
        co_return;
    for (float seconds = 0; seconds < rollingTime;)
    {
        co_await NextFrame();
        seconds += FrameTime();
        // With a push of 1 and 2 seconds to roll, speed is 0.5 after one second, which makes 3
        // units a second.
        float speed = std::max(1 - seconds / rollingTime, 0.f);
        TurnWheels(speed * (way > 0 ? -10 : 10));
        MoveTo(object.Position().x + speed * way * rollingSpeed * FrameTime());
    }
}

float CarMovement::FingerX() const { return Camera::Main()->ToWorld(movedTouchPosition).x; }

void CarMovement::MoveTo(float x)
{
    Vec3 place = object.Position();
    object.SetPosition(Vec3(std::clamp(x, minXPos, maxXPos), place.y, place.z));
}

void CarMovement::TurnWheels(float degreesBackwards)
{
    // Times 60 turns degrees for a sixtieth into degrees a second; a negative x scale, as of a
    // mirrored car, reverses the turn.
    for (const Ref<Object>& wheel : wheels)
        wheel->SetAngle(wheel->Angles().z + degreesBackwards * object.Scale().x * FrameTime() * 60);
}

void VaccumCleanerDrag::MouseDown()
{
    CarMovement::MouseDown();
    if (!particle)
        return;
    particle->Play();
    object.GetInChildren<Animation>()->Play(animState);
}

void VaccumCleanerDrag::MouseUp()
{
    CarMovement::MouseUp();
    if (!particle)
        return;
    particle->Stop();
    object.GetInChildren<Animation>()->Play("Empty");
}
} // namespace Yumvale::Park
