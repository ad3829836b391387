#include "games/park/drag.h"

#include "games/park/bound-camera.h"
#include "games/park/camera-drag-lock.h"
#include "games/park/drop.h"
#include "games/park/food-cooking-manager.h"
#include "stage/drawing.h"
#include "stage/scene.h"

namespace Yumvale::Park
{
SCENE_TYPE(Drag)

namespace
{
constexpr float comingToFinger = 0.06f;
constexpr float turnsBack = 15; // on the screen

Vec2 InWorld(Vec2 screen) { return Vec2(Camera::Main()->ToWorld(screen)); }
} // namespace

void Drag::MouseDown()
{
    touchPosMoveed = touchPosStart;
    swing.Begin(touchPosStart);
    rigidbody2d->SetVelocity({0, 0});
    isComingIn = true;
    CameraDragLock::Set(*this, CAMERADRAGLOCK::FULL, finger);
    FoodCookingManager::closecanvasEvent();
    if (isInstantiateFromUI)
        Follow(InWorld(touchPosStart));
}

void Drag::Follow(Vec2 at)
{
    movement = true;
    fromFinger = Vec2(object.Position()) - at;
}

void Drag::MouseDrag()
{
    Vec2 at = InWorld(touchPosMoveed);
    if (!movement && glm::distance(InWorld(touchPosStart), at) > startThreshold) // whatever the camera does meanwhile
        Follow(at);
    if (movement)
    {
        int side = BoundCamera::SideAt(touchPosMoveed);
        float outwards = float(side) * (touchPosMoveed.x - touchPosStart.x);
        isComingIn = isComingIn && side != 0 && outwards < turnsBack;
        if (!isInstantiateFromUI || side == 0) // lists stand at the sides, too
        {
            isInstantiateFromUI = false;
            // The view doesn't run away from somebody who waits for it, nor from what is only just carried into it.
            bool stays = isComingIn || (side != 0 && SomebodyWants(object));
            CameraDragLock::Set(*this, stays ? CAMERADRAGLOCK::FULL : CAMERADRAGLOCK::PARTIAL, finger);
        }
        fromFinger *= std::exp(-FrameTime() / comingToFinger);
        object.SetPosition(ClampToWindow() + fromFinger);
    }
    swing.Follow(touchPosMoveed);
}

void Drag::MouseUp()
{
    movement = false;
    CameraDragLock::Set(*this, CAMERADRAGLOCK::NONE, finger);
    rigidbody2d->SetVelocity(forceOnThrow * (InWorld(swing.to) - InWorld(swing.from)));
}

Vec2 Drag::ClampToWindow() const
{
    float side = float(int(Screen::Width()) / 100 * 10), edge = float(int(Screen::height) / 100 * 2);
    auto sideAt = [&](int end) // where the park ends, all that can be seen is in reach
    {
        float left = BoundCamera::instance->LeftToScroll(end);
        return std::min(side, left / Camera::Main()->View().width * Screen::Width());
    };
    return InWorld({std::min(std::max(touchPosMoveed.x, sideAt(-1)), Screen::Width() - sideAt(1)),
                    std::min(std::max(touchPosMoveed.y, edge * yMinSetValue), Screen::height - 1.2f * edge)});
}
} // namespace Yumvale::Park
