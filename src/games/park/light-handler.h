// A lamp that swings to and fro.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class LightHandler : public Component
{
public:
    void ChangeRotation(float newMinZ, float newMaxZ); // another swing

private:
    float minZ = -20, maxZ = 20; // degrees: somewhere between them it turns back
    float dynamicDuration = 1;   // of one swing

    Tween lightTween;

    void FirstFrame() override { Swing(); }
    void Swing();

    SCENE(LightHandler, FIELDS(minZ, maxZ, dynamicDuration))
};
} // namespace Yumvale::Park
