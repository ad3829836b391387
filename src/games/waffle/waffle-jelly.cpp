#include "games/waffle/waffle-jelly.h"

#include "games/waffle/waffle.h"

namespace Yumvale::Waffle
{
void WaffleJelly::Dragged()
{
    Carried::Dragged();
    if (isHeld)
        front->EraseAtWorldPosition(tip->Position());
}

void WaffleJelly::Missed()
{
    front->Rest();
    GoHome();
}

SCENE_TYPE(WaffleJelly)
} // namespace Yumvale::Waffle
