// One half of a cut fruit. Soon after the cut the finger can split it once more.
#pragma once

#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Smoothie
{
class SmoothieFruitChildCutting : public Component
{
public:
    void Activate();

private:
    Ref<Body> rb;
    Ref<BoxCollider> coll;
    Ref<Picture> upper, lower; // the two pieces
    Sound smashSound;
    bool IsOver = false; // can be split

    void Created() override;
    void PointerOver() override;

    void DelayActive();

    SCENE(SmoothieFruitChildCutting, FIELDS(upper, lower, smashSound))
};
} // namespace Yumvale::Smoothie
