/*
 * Slides the main camera sideways between the two end objects. In LateFrame a held finger first
 * ends the opening sweep; then either a carried thing near a rim scrolls the view or a free finger
 * drags it. Drag, scroll and sweep all go through MoveTo, so one clamp keeps them inside. seenFrom
 * trails the camera and is updated last, for WentBy to compare.
 */
#include "games/park/bound-camera.h"

#include "games/park/camera-drag-lock.h"
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/scene.h"

namespace Yumvale::Park
{
SCENE_TYPE(BoundCamera)

namespace
{
constexpr float rim = 0.15f, scrollSpeed = 10; // a part of the view's width; units a second
constexpr float tremble = 15;                  // on the screen
constexpr float lookAround = 1.5f;             // seconds before the first sweep
constexpr float reachesOut = 0.2f;             // seconds from the eye to the finger

bool IsCarrying(const Touch& touch)
{
    return touch.held && CameraDragLock::Of(touch.finger) == CAMERADRAGLOCK::PARTIAL;
}
} // namespace

void BoundCamera::Created()
{
    instance = *this;
    cam = Camera::Main();
}

void BoundCamera::FirstFrame()
{
    MoveTo(cam->object.Position().x);
    seenFrom = cam->object.Position().x;
}

float BoundCamera::KeepInside(float x, float margin) const
{
    // With ends at -20 and 20 and a margin of 8, x = 30 becomes 12. If the ends are too close for
    // both margins, the left one wins, as it is applied last.
    return std::max(std::min(x, right->Position().x - margin), left->Position().x + margin);
}

void BoundCamera::LateFrame()
{
    if (std::ranges::any_of(Pointer::All(), [](const Touch& touch) { return touch.held; }))
        sweep.Stop();
    if (std::ranges::any_of(Pointer::All(), IsCarrying))
        EdgeScrollingCamera();
    else
        PanCamera();
    MoveTo(cam->object.Position().x); // a banner changes how much is in view
    // The gap shrinks to about 37% in 0.2 seconds, whatever the frame rate.
    seenFrom = std::lerp(cam->object.Position().x, seenFrom, std::exp(-FrameTime() / reachesOut));
}

void BoundCamera::PanCamera()
{
    std::erase_if(resting, [](const FreeFinger& free) { return !Pointer::Finger(free.finger).held; });
    for (const Touch& touch : Pointer::All())
        if (touch.pressed && CameraDragLock::Of(touch.finger) == CAMERADRAGLOCK::NONE &&
            !Pointer::IsOverWidget(touch.screen))
            resting.push_back({touch.finger, touch.screen});
    for (const FreeFinger& free : resting)
        if (glm::distance(Pointer::Finger(free.finger).screen, free.screen) > tremble)
        {
            panningFinger = free.finger;
            startPos = Vec2(cam->ToWorld(free.screen));
        }
    // Once a finger pans, it leaves the list, or startPos would be taken anew each frame.
    std::erase_if(resting, [this](const FreeFinger& free) { return free.finger == panningFinger; });
    if (!panningFinger)
        return;
    Touch finger = Pointer::Finger(*panningFinger);
    if (!finger.held)
    {
        panningFinger.reset();
        return;
    }
    // The camera moves by what the finger lacks: ground grabbed at 4 and a finger now over 3 give
    // 1 unit to the right.
    float way = startPos.x - finger.World().x, most = FrameTime() * speedMultiplayer;
    MoveTo(cam->object.Position().x + std::clamp(way, -most, most));
}

int BoundCamera::SideAt(Vec2 screen)
{
    return (screen.x > Screen::Width() * (1 - rim)) - (screen.x < Screen::Width() * rim);
}

void BoundCamera::EdgeScrollingCamera()
{
    // The pan doesn't resume afterwards: that finger has left resting and must be pressed again.
    panningFinger.reset();
    int side = 0; // fingers at both sides pull against each other
    for (const Touch& touch : Pointer::All())
        if (IsCarrying(touch))
            side += SideAt(touch.screen);
    if (side != 0)
        MoveTo(cam->object.Position().x + FrameTime() * (side > 0 ? scrollSpeed : -scrollSpeed));
}

float BoundCamera::LeftToScroll(int side) const
{
    float now = cam->object.Position().x;
    return std::abs(KeepInside(side > 0 ? right->Position().x : left->Position().x, cam->size * cam->Aspect()) - now);
}

void BoundCamera::StartingCameraMovement()
{
    CameraMove(right->Position().x).Delay(lookAround).Then([this] { CameraMove(left->Position().x); });
}

float BoundCamera::WentBy() const { return sweep.IsRunning() ? seenFrom - cam->object.Position().x : 0; }

Tween BoundCamera::CameraMove(float x)
{
    // Clamped beforehand, so that the easing ends at the reachable place instead of being cut off
    // by MoveTo.
    float to = KeepInside(x, cam->size * cam->Aspect());
    return sweep = TweenValue(this, cam->object.Position().x, to, sweepTime, [this](float now) { MoveTo(now); })
                       .Ease(Ease::InOutSine);
}

void BoundCamera::MoveTo(float x)
{
    Vec3 now = cam->object.Position();
    cam->object.SetPosition(Vec3(KeepInside(x, cam->size * cam->Aspect()), now.y, now.z));
}
} // namespace Yumvale::Park
