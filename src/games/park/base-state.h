// Whatever a finger can take hold of in the park.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class BaseState : public Component
{
public:
    int finger = 0;                   // that holds it
    bool isInstantiateFromUI = false; // and has just pulled it out of a list
    // On the screen, written before each call.
    Vec2 startTouchPosition{0, 0}, movedTouchPosition{0, 0}, endTouchPosition{0, 0};

    virtual void Enter() {}
    virtual void Drag() {} // every frame until the finger is lifted
    virtual void Exit() {}

protected:
    void Pressed() override {} // keeps the touch from what lies behind

    SCENE(BaseState)
};
} // namespace Yumvale::Park
