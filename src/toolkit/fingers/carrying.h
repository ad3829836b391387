// Things that a finger carries. What is `Held` came out of a list and falls away when nothing takes it; what is
// `Carried` has its place in the scene and goes back there. A `HandTool` works while it is carried, and stays where it
// is let go.
//
//     class VegFoodDrag : public Common::Held
//     {
//         bool Used() override
//         {
//             auto pan = Common::DroppedOn<TopViewFryingPan>(object);
//             return pan && pan->Add(*this);
//         }
//         SCENE(VegFoodDrag, FROM(Held))
//     };
//
// A press takes it up. The entries of side lists hang a copy on the finger by themselves; others do it with
// Pointer::HandTo(Create(veg, place).object). Small children tap before they drag: what a tap has brought out of a list
// waits beside that, and the next touch takes it to where it is wanted.
#pragma once

#include "stage/physics.h"
#include "toolkit/fingers/dragging.h"

class SortingGroup;
class Widget;

namespace Common
{
class Carrying : public Component
{
public:
    bool IsHeld() const { return isHeld; }
    bool IsWaiting() const { return errand == Errand::Waits; }                           // for the next touch
    static bool IsAnyCalled() { return waiting && waiting->errand == Errand::IsCalled; } // by the touch that goes on
    void LandHere(); // as if a finger had let it go where it is
    void PutDown();  // stays where it is, drawn and touched again as before it was taken up
    void GoHome(float seconds = 0.5f, std::function<void()> then = {}); // where it was taken, and can be taken again

protected:
    Ref<Object> root;         // what goes with the finger, where that isn't its own object
    Vec2 offset{0, 0};        // from the finger: it is held where it was touched
    std::optional<Vec3> home; // below its parent: where it stood when it was taken
    Insets margins;           // that it keeps from the edges of the view
    bool touches = false;     // meets what it passes; else its own colliders are off until it is put down

    virtual bool CanBeTaken() const { return true; }
    virtual void Taken() {}
    // Where it was let go: true when something has taken it. From then on it is the game's: unless that has destroyed
    // it, it lies on top of everything, out of the finger's reach, until it is put down or sent home.
    virtual bool Used() = 0;
    virtual void Missed() = 0;
    virtual void Forgotten() { Missed(); }        // only tapped, or taken by a finger that gave way to the next one
    virtual Vec2 WorkingStroke(float part) const; // away from its place, when that part of `worksFor` is over

    void Pressed() override;
    void Dragged() override;
    void Released() override;
    void Disabled() override; // hidden while it is held: nothing is done with it

    Object& Whole() const { return root ? *root : object; }
    bool IsAway() const { return isAway; } // taken, and neither put down nor home again
    // Meanwhile:
    void ComeTo(const Object& place); // in each frame: a finger that comes down anywhere there brings it along
    void LetTouch();                  // a finger can take it where it is
    void DrawAsBefore();              // no longer on top of everything
    void DrawAmong(int order);        // in one piece, as behind the rim of a pot

    bool WorksAlone(); // begins with that when the finger lifts; then it isn't let go yet

    float worksFor = 0;      // seconds: a tool that needs time goes on by itself where a tap has called it
    Vec2 worksFrom{0, 1.2f}; // there, from the place that was tapped
    bool isHeld = false;

private:
    Routine Work();
    bool MakesWay();
    void LieOnTop();
    void Wait();
    Routine WaitBesideList();
    Routine WaitInPlace();
    void GiveUp(); // waiting
    bool StopWaiting();
    Vec3 PlaceBesideList() const;

    bool isAway = false;
    bool isBrought = false; // by a finger beside it
    std::vector<Ref<Collider>> switchedOff;
    Ref<SortingGroup> onTop;
    Ref<Widget> list; // that it came out of
    enum class Errand // of what was only tapped
    {
        None,
        Waits,
        IsCalled, // a touch has called it to where that is
        Works,    // there, without a finger
        HasWorked
    } errand = Errand::None;
    static inline Ref<Carrying> waiting; // one at a time, of all lists

    SCENE(Carrying, FIELDS(root, margins, touches, worksFor, worksFrom))
};

class Held : public Carrying
{
public:
    bool IsFalling() const { return fall.IsRunning(); } // until a finger catches it

protected:
    float fallTo = -10, fallTime = 1; // below the view; there it is gone

    void Pressed() override;
    void Missed() override;

private:
    Tween fall;

    SCENE(Held, FROM(Carrying), FIELDS(fallTo, fallTime))
};

class Carried : public Carrying
{
public:
    bool canBeCarried = true;

protected:
    bool CanBeTaken() const override { return canBeCarried; }
    void Pressed() override;
    void Dragged() override;
    void Missed() override { GoHome(); }
    void Disabled() override;

private:
    bool isWanted = false; // by a finger that has come too early, and rests on it

    SCENE(Carried, FROM(Carrying), FIELDS(canBeCarried))
};

class HandTool : public Carrying
{
protected:
    virtual void Rests() {} // let go, tapped, or left by a finger that gave way: it can be taken again

private:
    bool Used() final;
    void Missed() final { Used(); }

    SCENE(HandTool, FROM(Carrying))
};
} // namespace Common
