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
// Pointer::HandTo(Create(veg, place).object). Small children tap before they pull: a tap takes it to where it is
// wanted.
#pragma once

#include "stage/physics.h"
#include "toolkit/fingers/dragging.h"
#include "toolkit/fingers/stroke.h"

class SortingGroup;
class Widget;

namespace Common
{
class Carrying : public Component
{
public:
    bool IsHeld() const { return isHeld; } // by a finger, or on its way where a tap takes it
    void SendOff();                        // as by a tap
    void PutDown(); // stays where it is, drawn and touched as before it was taken; for good: SwitchOff() as well
    void GoHome(float seconds = 0.5f, std::function<void()> then = {}); // where it was taken, and can be taken again

protected:
    Ref<Object> root;         // what goes with the finger, where that isn't its own object
    Vec2 offset{0, 0};        // from the finger: it is held where it was touched
    std::optional<Vec3> home; // below its parent: where it stood when it was taken
    Insets margins;           // that it keeps from the edges of the view
    bool touches = false;     // meets what it passes; else its own colliders are off until it is put down

    // Where a tap takes it; none: nowhere now. Unless told otherwise it is where the hint hand would carry it.
    virtual std::optional<Vec2> WantedAt() const;
    virtual Stroke StrokeThere() const { return {}; } // of a tool

    virtual void Taken() {}
    virtual void Finished() {} // held no longer; next:
    // Where it was let go: true when something has taken it. From then on it is the game's: unless that has destroyed
    // it, it lies on top of everything, out of the finger's reach, until it is put down or sent home.
    virtual bool Used() = 0;
    virtual void Missed() = 0;
    virtual void Forgotten() { Missed(); } // where no finger has let it go: a tap took it there, or the finger gave way
    virtual void Unwanted();               // tapped, and nobody wants it now

    void Pressed() override;
    void Dragged() override;
    void Released() override;
    void Disabled() override; // hidden while it is held: nothing is done with it

    Object& Whole() const { return root ? *root : object; }
    bool IsAway() const { return isAway; }     // taken, and neither put down nor home again
    bool IsFlying() const { return isFlying; } // after a tap, until it is where it is wanted
    bool IsOutOfList() const { return bool(list); }
    // Meanwhile:
    void ComeTo(const Object& place); // in each frame: a finger that comes down anywhere there brings it along
    void LetTouch();                  // a finger can take it where it is
    void DrawAsBefore();              // no longer on top of everything
    void DrawAmong(int order);        // in one piece, as behind the rim of a pot

    bool isHeld = false;

private:
    void SwitchOffTouch();
    void LieOnTop();
    Routine GoWhereItIsWanted();
    void GoBy(Vec2 place); // as under a finger that is there
    void End(bool isForgotten);
    bool LetGo(); // true when something has taken it

    bool isAway = false, isFlying = false;
    float flown = 0;        // and worked there: seconds, also before a tap caught it
    Vec2 goneTo{0, 0};      // then: where a finger would be
    bool isBrought = false; // by a finger beside it
    std::vector<Ref<Collider>> switchedOff;
    Ref<SortingGroup> onTop;
    Ref<Widget> list; // that it came out of
    Routine flight;

    SCENE(Carrying, FIELDS(root, margins, touches))
};

class Held : public Carrying
{
public:
    bool IsFalling() const { return fall.IsRunning(); } // until a finger catches it

protected:
    float fallTo = -10, fallTime = 1; // below the view; there it is gone

    void Pressed() override;
    void Missed() override;
    void Forgotten() override;
    void Unwanted() override;

private:
    Tween fall;

    SCENE(Held, FROM(Carrying), FIELDS(fallTo, fallTime))
};

class Carried : public Carrying
{
public:
    bool canBeCarried = true;

protected:
    void Pressed() override;
    void Dragged() override;
    void Missed() override;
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
