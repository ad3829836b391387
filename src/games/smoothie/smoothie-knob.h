// The mixer's knob: each press turns it on by a piece.
#pragma once

#include "games/smoothie/clip.h"
#include "stage/physics.h"

namespace Yumvale::Smoothie
{
class SmoothieKnob : public Component
{
public:
    Event<> TouchReceive;

private:
    Ref<Collider> coll;
    float reducerate = 60; // degrees a press

    void FirstFrame() override { coll = Get<Collider>(); }
    void Pressed() override;

    SCENE(SmoothieKnob, FIELDS(reducerate))
};
} // namespace Yumvale::Smoothie
