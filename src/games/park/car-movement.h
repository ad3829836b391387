// A car that a finger drives along its road, and that rolls on for a while when it is let go.
#pragma once

#include "games/park/base-state.h"
#include "games/park/saveable.h"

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
    void Frame() override;

private:
    float minXPos = -10, maxXPos = 10; // the ends of the road
    std::vector<Ref<Object>> wheels;
    Ref<Object> particalEffect;   // while it is driven
    std::vector<Sound> carSounds; // it starts, it runs
    float carMovementSpeed = 30;  // units a second, at most
    float rollingTime = 2;        // after a push

    Ref<Speaker> soundOnTap;
    DelayedCall running;
    bool movement = false, movementStart = false;
    float offsetToMouse = 0, firstTouch = 0;
    float rolled = 0, direction = 0, delayTime = 0; // the last push, and since when it rolls
    std::array<float, 2> poses{};                   // where the finger was lately

    float FingerX() const;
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
