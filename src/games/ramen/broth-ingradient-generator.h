// Vegetables fall from above, one kind after the other.
#pragma once

#include "stage/physics.h"

namespace Yumvale::Ramen
{
class FallingIngradient : public Component
{
public:
    float speed = 1; // units a second
    Sprite slice;    // of it: what floats in the broth

private:
    Ref<Body> body;

    void Created() override { body = Get<Body>(); }
    void PhysicsStep() override { body->SetVelocity({0, -speed}); }
    void Frame() override;

    SCENE(FallingIngradient, FIELDS(speed, slice))
};

class BrothIngradientGenerator : public Component
{
public:
    void StopSpawn();

private:
    Ref<Object> container;
    std::vector<Template<FallingIngradient>> ingradientPrefabs;
    float veggieMinFallingSpeed = 0.75f, veggieMaxFallingSpeed = 1.5f;
    std::vector<Template<FallingIngradient>> availableIngradients;
    bool canSpawn = true;

    void FirstFrame() override { SpawnVegetables(); }
    Routine SpawnVegetables();
    void SpawnVegetable();

    SCENE(BrothIngradientGenerator, FIELDS(container, ingradientPrefabs, veggieMinFallingSpeed, veggieMaxFallingSpeed),
          CALLS(StopSpawn))
};
} // namespace Yumvale::Ramen
