// The chosen fruits fly up in the garden, with bombs among them, as long as the garden is in view. A finger cuts what
// it taps, and what it passes over quickly.
#pragma once

#include "games/smoothie/smoothie-item.h"

namespace Yumvale::Smoothie
{
class SmoothieFruitCutting : public Component
{
public:
    Event<> FruitCut; // bombs don't count

    Routine FruitsCreating(std::vector<Ref<SmoothieItem>> fruits);
    Ref<SmoothieItem> FruitInReach() const;

private:
    Template<SmoothieItem> obj, boombItem;
    Ref<::Trail> trail; // of the finger
    Vec2 lastMousePos{0, 0};
    float minSwipeSpeed = 5; // units a second
    float tapReach = 2;      // a fast fruit is that far on when a small hand comes

    void Frame() override;

    void TellCut() { FruitCut(); }
    void ShakeCamera();
    void Tap() const;
    void Swipe() const;

    SCENE(SmoothieFruitCutting, FIELDS(obj, boombItem, trail, minSwipeSpeed, tapReach))
};
} // namespace Yumvale::Smoothie
