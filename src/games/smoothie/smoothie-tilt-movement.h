// Rolls where the device is tilted to. A drop that has fallen out of the scene is used again.
#pragma once

#include "stage/physics.h"

namespace Yumvale::Smoothie
{
class SmoothieTiltMovement : public Component
{
    float tiltForceMultiplier = 2;
    Ref<Body> rb;

    void Created() override;
    void Frame() override;
    void Touched(const Contact& contact) override;

    SCENE(SmoothieTiltMovement, FIELDS(tiltForceMultiplier))
};
} // namespace Yumvale::Smoothie
