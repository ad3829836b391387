// Drops and whatever else rolls where the device is tilted to.
//
//     { "name": "Drops", "DropPool": { "waterDrop": "common/waterDrop", "waterPool": "Drops" } }
#pragma once

#include "stage/physics.h"

namespace Common
{
// Keeps drops ready: a jar takes hundreds of them.
class DropPool : public Component
{
public:
    // When the pool is empty it is filled instead.
    void FallingWater(Vec3 createPos, Color waterColor, Vec2 velocity = {0, 0});
    void SetParentForWaterDrop(Ref<Object> parent) { preparedJuice = parent; }
    void Park(Ref<Object> drop); // until it is needed again
    void PlayMobileTiltAnimation();

private:
    Template<> waterDrop;
    int waterPoolValue = 250; // that are made at once
    Ref<Object> waterPool, preparedJuice;
    Ref<Object> mobileTiltAnimator; // shows the child how to tilt
    std::vector<Ref<Object>> waterObjectPoolList;

    void Frame() override;
    void CreateWaterOnPool();

    SCENE(DropPool, FIELDS(waterDrop, waterPoolValue, waterPool, mobileTiltAnimator), CALLS(PlayMobileTiltAnimation))
};

class TiltMovement : public Component
{
public:
    Ref<DropPool> pool; // takes it back once it has fallen out of the scene; without one it is gone

protected:
    float tiltForceMultiplier = 2;
    Ref<Body> rb;

    void Created() override;
    void Frame() override;

    SCENE(TiltMovement, FIELDS(tiltForceMultiplier))
};
} // namespace Common
