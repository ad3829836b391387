// The mixer's knob: each press turns it on by a piece, three times in all.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/physics.h"

namespace Yumvale::Smoothie
{
class SmoothieKnob : public Component
{
public:
    Event<> TouchReceive;

    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }

private:
    Ref<Collider> coll;
    float reducerate = 60; // degrees a press
    int counter = 0;

    void FirstFrame() override;
    void Pressed() override;

    void HandTutorial();

    SCENE(SmoothieKnob, FIELDS(reducerate))
};
} // namespace Yumvale::Smoothie
