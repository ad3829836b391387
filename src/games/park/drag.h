// Carries a thing with the finger, and throws it when that lets go in a swing.
#pragma once

#include "stage/physics.h"

namespace Yumvale::Park
{
constexpr float startThreshold = 0.5f; // units; so far a finger may tremble before anything follows it
constexpr float sampleTime = 0.025f;   // of the finger's way

class Drag : public Component
{
public:
    int finger = 0;
    bool isInstantiateFromUI = false;               // it hangs on the finger at once
    Vec2 touchPosStart{0, 0}, touchPosMoveed{0, 0}; // on the screen

    void MouseDown();
    void MouseDrag();
    void MouseUp();
    bool IsMovementStart() const { return movement; }

private:
    float forceOnThrow = 5; // times the finger's last way
    float yMinSetValue = 2; // of the lower margin
    bool movement = false;  // it follows the finger; before that the finger may tremble
    Vec2 fromFinger{0, 0};  // where it was taken; its middle soon comes to the finger
    float delayTime = 0;    // since the last sample
    std::array<Vec2, 2>
        poses{}; // the last two samples of the finger's way, on the screen: the park may scroll meanwhile

    Ref<Body> rigidbody2d;

    void Created() override { rigidbody2d = Get<Body>(); }
    void Follow(Vec2 at);
    Vec2 ClampToWindow() const;

    SCENE(Drag, FIELDS(forceOnThrow, yMinSetValue))
};
} // namespace Yumvale::Park
