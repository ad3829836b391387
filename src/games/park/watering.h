// Seeds, and what waters them: a can that pours while it is carried, and a cloud that a finger pulls along.
#pragma once

#include "games/park/base-state.h"
#include "games/park/entity.h"

class Animation;
class Particles;

namespace Yumvale::Park
{
// Sprouts at the first watering and bears a vegetable at the second. When that was taken, it begins anew.
class Seed : public Component
{
public:
    void SeedGrowth(); // it is being watered

private:
    std::vector<Template<Entity>> veg; // any of them
    Ref<Object> fruitPos;
    Sound growSound;

    int growthIndex = 0;
    bool isWatered = false; // enough for now
    Ref<Entity> spawnedVeg;

    void Frame() override;

    SCENE(Seed, FIELDS(veg, fruitPos, growSound))
};

// The water that falls from here reaches the seeds below.
class WaterDrop : public Component
{
public:
    void Pour(bool pours);

private:
    float reach = 5;
    Ref<Particles> particle;
    Sound waterSound;

    bool isPouring = false;

    void Frame() override;
    void Disabled() override;

    SCENE(WaterDrop, FIELDS(reach, particle, waterSound))
};

class WateringCan : public Component // tilts and pours while a finger carries it
{
    Ref<Object> tappedItem;
    Ref<WaterDrop> waterDropPoint;

    bool isTilted = false;

    void Frame() override;

    SCENE(WateringCan, FIELDS(tappedItem, waterDropPoint))
};

class CloudObject : public BaseState
{
public:
    void Enter() override;
    void Drag() override;
    void Exit() override;

private:
    Ref<WaterDrop> waterDropPoint;
    float leftPos = -5, rightPos = 5, upPos = 4, downPos = 2; // where it can be pulled

    SCENE(CloudObject, FROM(BaseState), FIELDS(waterDropPoint, leftPos, rightPos, upPos, downPos))
};
} // namespace Yumvale::Park
