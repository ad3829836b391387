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
constexpr float besideTheEdge = 300, scrollSpeed = 10; // on the screen; units a second
}

void BoundCamera::Created()
{
    instance = *this;
    cam = Camera::Main();
}

float BoundCamera::KeepInside(float x, float margin) const
{
    return std::max(std::min(x, right->Position().x - margin), left->Position().x + margin);
}

void BoundCamera::LateFrame()
{
    CAMERADRAGLOCK lock = CameraDragLock::Now();
    if (lock != CAMERADRAGLOCK::NONE)
        panningFinger.reset();
    if (lock == CAMERADRAGLOCK::NONE)
        PanCamera();
    else if (lock == CAMERADRAGLOCK::PARTIAL)
        EdgeScrollingCamera();
}

void BoundCamera::PanCamera()
{
    for (const Touch& touch : Pointer::All())
        if (touch.pressed && !panningFinger && !Pointer::IsOverWidget(touch.screen))
        {
            panningFinger = touch.finger;
            startPos = Vec2(touch.World());
        }
    if (!panningFinger)
        return;
    Touch finger = Pointer::Finger(*panningFinger);
    if (!finger.held)
    {
        panningFinger.reset();
        return;
    }
    float way = startPos.x - finger.World().x, most = FrameTime() * speedMultiplayer;
    MoveTo(cam->object.Position().x + std::clamp(way, -most, most));
}

void BoundCamera::EdgeScrollingCamera()
{
    int side = 0; // fingers at both sides pull against each other
    for (const Touch& touch : Pointer::All())
        if (touch.held)
            side += (touch.screen.x > Screen::Width() - besideTheEdge) - (touch.screen.x < besideTheEdge);
    if (side != 0)
        MoveTo(cam->object.Position().x + FrameTime() * (side > 0 ? scrollSpeed : -scrollSpeed));
}

void BoundCamera::MoveTo(float x)
{
    Vec3 now = cam->object.Position();
    cam->object.SetPosition(Vec3(KeepInside(x, cam->size * cam->Aspect()), now.y, now.z));
}
} // namespace Yumvale::Park
