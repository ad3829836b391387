#include "toolkit/fingers/carrying.h"

#include "stage/drawing.h"
#include "stage/pointer.h"
#include "toolkit/hints/patient-hand.h"
#include "toolkit/looks/looks.h"

namespace Common
{
void Carrying::Pressed()
{
    Object& whole = Whole();
    Vec3 touched = whole.Position();
    whole.CompleteTweens(); // one that is still on its way home, or into the scene, belongs where that ends
    if (!IsAway())
        home = whole.LocalPosition();
    whole.SetPosition(touched);
    offset = touched - Pointer::World();
    isHeld = true;
    if (!touches)
        for (const Ref<Collider>& collider : (object.IsWithin(whole) ? whole : object).GetAllInChildren<Collider>())
            if (collider->IsOn())
            {
                collider->SwitchOff();
                switchedOff.push_back(collider);
            }
    if (!onTop)
        onTop = whole.Add<SortingGroup>();
    onTop->sortingLayer = SortingLayer("TopLayer");
    onTop->order = 800;
    Taken();
}

void Carrying::Dragged()
{
    if (isHeld)
        Whole().SetPosition(Vec2(KeepInView(Pointer::World() + Vec3(offset, 0), *Camera::Main(), margins)));
}

void Carrying::Released()
{
    if (std::exchange(isHeld, false))
        LandHere();
}

void Carrying::LandHere() { Used() ? GoesWell() : Missed(); }

void Carrying::PutDown()
{
    isHeld = false;
    for (const Ref<Collider>& collider : std::exchange(switchedOff, {}))
        if (collider)
            collider->SwitchOn();
    Destroy(Ref<Component>(std::exchange(onTop, nullptr)));
}

void Carrying::Disabled()
{
    if (isHeld)
        PutDown();
}

void Carrying::GoHome(float seconds, std::function<void()> then)
{
    isHeld = false;
    Whole()
        .MoveLocalTo(home.value_or(Whole().LocalPosition()), seconds)
        .Then(
            [this, then = std::move(then)]
            {
                PutDown();
                if (then)
                    then();
            });
}

// ---- Out of a list ----

void Held::Pressed()
{
    if (Pointer::Held())
        Carrying::Pressed();
    else
        AwaitFinger();
}

// The next touch takes it, wherever that is, but on a button.
Routine Held::AwaitFinger()
{
    isAwaiting = true;
    co_await Until([] { return Pointer::Pressed() && !Pointer::IsOverWidget(); });
    isAwaiting = false;
    if (!BoundsOf(Whole()).Contains(Pointer::World())) // it is wanted there
        Whole().SetPosition(Pointer::World());
    Pointer::HandTo(object);
}

void Held::Missed()
{
    Whole().MoveYTo(fallTo, fallTime).Ease(Ease::InQuad).Then([this] { Destroy(Whole()); });
}

// ---- With a place of its own ----

void Carried::Pressed()
{
    if (canBeCarried)
        Carrying::Pressed();
}

void Carried::Disabled()
{
    if (isHeld)
        Whole().SetLocalPosition(*home);
    Carrying::Disabled();
}

SCENE_TYPE(Carrying)
SCENE_TYPE(Held)
SCENE_TYPE(Carried)
} // namespace Common
