// Carries a thing with the finger, and throws it when that lets go in a swing.
#pragma once

#include "games/park/swing.h"
#include "stage/physics.h"

namespace Yumvale::Park
{
constexpr float startThreshold = 0.5f; // units; so far a finger may tremble before anything follows it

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
    float forceOnThrow = 5;  // times the finger's last way
    float yMinSetValue = 2;  // of the lower margin
    bool movement = false;   // it follows the finger; before that the finger may tremble
    bool isComingIn = false; // from the side of the view where it was taken
    Vec2 fromFinger{0, 0};   // where it was taken; its middle soon comes to the finger
    Swing<Vec2> swing;       // on the screen: the park may scroll meanwhile

    Ref<Body> rigidbody2d;

    void Created() override { rigidbody2d = Get<Body>(); }
    void Follow(Vec2 at);
    Vec2 ClampToWindow() const;

    SCENE(Drag, FIELDS(forceOnThrow, yMinSetValue))
};
} // namespace Yumvale::Park
