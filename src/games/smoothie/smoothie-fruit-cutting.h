// Cuts what a finger taps, and what a fast one passes over; shows the finger's trail.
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
    float tapReach = 2;      // a fast fruit is that far on when a small hand comes

    void Frame() override;

    void FollowWithTrail();
    void Tap() const;
    void Swipe() const;

    SCENE(SmoothieFruitCutting, FIELDS(trail, generateTrail, minSwipeSpeed, tapReach))
};
} // namespace Yumvale::Smoothie
