/*
 * Pushes a body towards the side the device is tilted to, frame by frame, hands drops that have
 * fallen far enough back to the pipe controller, and hangs its object under a holder it touches.
 */
#include "games/smoothie/smoothie-tilt-movement.h"

#include "games/smoothie/top-pipe-controller.h"
#include "stage/device.h"

namespace Yumvale::Smoothie
{
void SmoothieTiltMovement::Created()
{
    rb = Get<Body>();
    if (!rb)
        LogError("The body that tilt movement requires was not found on " + object.Name());
}

void SmoothieTiltMovement::Frame()
{
    if (rb)
        rb->Push(Vec2(Device::Tilt()) * tiltForceMultiplier);
    // Both must hold: other tilted things may sink below -20 without being parked.
    if (object.Position().y < -20 && object.Name().find("waterDrop") != std::string::npos)
        TopPipeController::instance->Park(object);
}

void SmoothieTiltMovement::Touched(const Contact& contact)
{
    if (contact.object.Name().find("WaterHold") != std::string::npos)
        object.SetParent(contact.object);
}

SCENE_TYPE(SmoothieTiltMovement)
} // namespace Yumvale::Smoothie
