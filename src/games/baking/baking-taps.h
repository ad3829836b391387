// What is tapped on the table between the panels: the bowl, which pours its batter into the cup, the cup, which goes
// into the oven, and the oven, first to bake and then to give the cake. The plate is an AwaitedTap without work of its
// own.
#pragma once

#include "toolkit/baking/baking-step.h"

namespace Yumvale::Baking
{
class AwaitedTap : public HandWork
{
public:
    void Await() override; // a hand points at it
    bool IsAwaited() const { return isAwaited; }

protected:
    virtual void Answer() {}
    void Pressed() override;

private:
    Vec2 hintAside{0, 0};
    bool isAwaited = false;

    void Begin();

    SCENE(AwaitedTap, FROM(HandWork), FIELDS(hintAside))
};

class BowlTap : public AwaitedTap
{
public:
    void MakeRoom(); // for the cup

private:
    Ref<Animation> bowlAnimator;
    Vec2 besideCup{0, 0}, overCup{0, 0};
    Ref<Object> mouldCupMain;
    Vec2 cupWaitsAt{0, 0}; // while the ovens are offered

    void Answer() override { Pour(); }
    Routine Pour();

    SCENE(BowlTap, FROM(AwaitedTap), FIELDS(bowlAnimator, besideCup, overCup, mouldCupMain, cupWaitsAt),
          CALLS(MakeRoom))
};

class OvenTap : public AwaitedTap
{
public:
    Ref<Object> inside; // where things stand in it
    void Close();

private:
    Ref<Animation> OvenAnim;
    Ref<Object> mouldCupMain, cakeMain, bgPlate;
    float besidePlate = -3.2f;
    Vec2 plateAt{3.2f, -4}; // where the cake is laid on it
    float cakeSize = 1;     // on the plate
    float decorated = 0;    // where both slide then
    Responses onGiven;
    bool firstTap = false;

    void Answer() override;
    Routine Bake();
    Routine GiveCake();

    SCENE(OvenTap, FROM(AwaitedTap),
          FIELDS(inside, OvenAnim, mouldCupMain, cakeMain, bgPlate, besidePlate, plateAt, cakeSize, decorated, onGiven))
};

class MouldcupTap : public AwaitedTap
{
private:
    Ref<OvenTap> ovenMain;
    float inOven = 0.7f; // its scale there

    void Answer() override { GoIntoOven(); }
    Routine GoIntoOven();

    SCENE(MouldcupTap, FROM(AwaitedTap), FIELDS(ovenMain, inOven))
};
} // namespace Yumvale::Baking
