// Seeds, and what waters them: a can that pours while it is carried, and a cloud that a finger pulls along.
#pragma once

#include "games/park/base-state.h"
#include "games/park/drop.h"
#include "games/park/entity.h"
#include "games/park/saveable.h"

class Animation;
class Particles;

namespace Yumvale::Park
{
// A sapling sprouts at the first watering and bears a vegetable at the second, a flower needs only one. When that was
// taken, they begin anew, and bear by themselves if nobody waters them. Anything else grows up and stays.
class Seed : public Component, public ISaveable, public Keeper
{
public:
    void SeedGrowth(); // it is being watered
    Json CaptureState() const override { return growthIndex; }
    void RestoreState(const Json& state) override;
    void TakeBack(Entity& fruit) override;

private:
    bool isSapling = true, isFlower = false;
    std::string stateName = "fruit";   // grown up
    std::vector<Template<Entity>> veg; // any of them
    Ref<Object> fruitPos;
    float minTime = 25, maxTime = 40; // seconds from one to the next by itself
    Sound growSound;

    int growthIndex = 0;    // 1: sprouted, 2: grown up
    bool isWatered = false; // enough for now
    Ref<Entity> spawnedVeg;
    DelayedCall withering, next;

    void Frame() override;
    void GrowTo(int index);
    void Bear(Entity& fruit);

    SCENE(Seed, FIELDS(isSapling, isFlower, stateName, veg, fruitPos, minTime, maxTime, growSound))
};

// What is poured from here. Water reaches the seeds below, and rinses whoever stands there.
class WaterDrop : public Component
{
public:
    void Pour(bool pours);

private:
    bool isWater = true; // else juice or beans
    float reach = 5;
    Ref<Particles> particle;
    Sound waterSound;

    bool isPouring = false;

    void Frame() override;
    void Disabled() override;

    SCENE(WaterDrop, FIELDS(isWater, reach, particle, waterSound))
};

// The watering can: tilts and pours while a finger has it. So do packets of juice and coffee.
class FireExtinguisher : public Component
{
    Ref<Object> tappedItem;
    float tilt = 45; // degrees
    Ref<WaterDrop> waterDropPoint;

    bool isTilted = false;

    void Frame() override;

    SCENE(FireExtinguisher, FIELDS(tappedItem, tilt, waterDropPoint))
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
