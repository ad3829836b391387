#include "games/waffle/waffle-jelly.h"

#include "stage/pointer.h"

namespace Yumvale::Waffle
{
void WaffleJelly::Pressed()
{
    bool isAtPot = Get<Collider>()->Contains(Pointer::World()), isGoingHome = Whole().IsMoving();
    isInPot = isAtPot && !isGoingHome;
    isCaught = isAtPot && isGoingHome;
    Carried::Pressed();
}

void WaffleJelly::Taken()
{
    if (!isInPot)
        offset = Whole().Position() - tip->Position(); // which comes to the finger
}

void WaffleJelly::Dragged()
{
    if (isCaught && Pointer::Current().mayBeTap)
        return;
    Carried::Dragged();
    if (isHeld)
        front->EraseAtWorldPosition(tip->Position());
}

void WaffleJelly::Missed()
{
    front->Rest();
    LetTouch(); // the next stroke may begin before it is home
    GoHome();
}

SCENE_TYPE(WaffleJelly)
} // namespace Yumvale::Waffle
