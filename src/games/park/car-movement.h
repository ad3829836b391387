// A car that a finger drives along its road, and that rolls on for a while when it is let go.
#pragma once

#include "games/park/base-state.h"
#include "games/park/saveable.h"
#include "games/park/swing.h"

class Animation;
class Particles;
class Speaker;

namespace Yumvale::Park
{
class CarMovement : public BaseState, public ISaveable
{
public:
    Json CaptureState() const override { return object.Position().x; }
    void RestoreState(const Json& state) override;
    void Enter() override;
    void Drag() override;
    void Exit() override;

protected:
    virtual void MouseDown();
    virtual void MouseUp();
    void FirstFrame() override;

private:
    float minXPos = -10, maxXPos = 10; // the ends of the road
    std::vector<Ref<Object>> wheels;
    Ref<Object> particalEffect;   // while it is driven
    std::vector<Sound> carSounds; // it starts, it runs
    float carMovementSpeed = 30;  // units a second, at most
    float rollingTime = 2;        // after a push

    Ref<Speaker> soundOnTap;
    DelayedCall running;
    float firstTouch = 0;    // of the finger
    float offsetToMouse = 0; // from there
    bool movement = false;   // it follows the finger; before that the finger may tremble
    Swing<float> push;
    Routine rolling;

    float FingerX() const;
    Routine RollOn();
    void MoveTo(float x);
    void TurnWheels(float degreesBackwards);

    SCENE(CarMovement, FROM(BaseState),
          FIELDS(minXPos, maxXPos, wheels, particalEffect, carSounds, carMovementSpeed, rollingTime))
};

// The same with a hose that sucks while it is driven.
class VaccumCleanerDrag : public CarMovement
{
private:
    Ref<Particles> particle;
    std::string animState; // while it works

    void MouseDown() override;
    void MouseUp() override;

    SCENE(VaccumCleanerDrag, FROM(CarMovement), FIELDS(particle, animState))
};
} // namespace Yumvale::Park
