#include "games/waffle/waffle-jelly.h"

#include "stage/pointer.h"

namespace Yumvale::Waffle
{
void WaffleJelly::Pressed()
{
    isInPot = Get<Collider>()->Contains(Pointer::World()) && !Whole().IsMoving();
    Carried::Pressed();
}

void WaffleJelly::Taken()
{
    if (!isInPot)
        offset = Whole().Position() - tip->Position(); // which comes to the finger
}

std::optional<Vec2> WaffleJelly::WantedAt() const { return isInPot ? Carried::WantedAt() : front->Left(); }

void WaffleJelly::Dragged()
{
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
