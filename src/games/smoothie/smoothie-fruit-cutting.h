// Cuts what a fast finger passes over, and shows the finger's trail.
#pragma once

#include "stage/component.h"

namespace Yumvale::Smoothie
{
// What stays of a swipe for a moment.
class Trail : public Component
{
public:
    void DestroyTrail();

private:
    void DestroyT() { Destroy(object); }

    SCENE(Trail)
};

class SmoothieFruitCutting : public Component
{
    Template<Trail> trail;
    bool generateTrail = true;
    Ref<Trail> trailInstantiated;
    Vec2 lastMousePos{0, 0};
    float minSwipeSpeed = 5; // units a second

    void Frame() override;

    void FollowWithTrail();
    void Swipe();

    SCENE(SmoothieFruitCutting, FIELDS(trail, generateTrail, minSwipeSpeed))
};
} // namespace Yumvale::Smoothie
