#include "toolkit/hints/hand-drag.h"

namespace Common
{
void HandDrag::Take(Vec2 from, Vec2 to)
{
    startPos = Vec3(from, startPos.z);
    endPos = Vec3(to, endPos.z);
    if (IsActive())
        Enabled();
}

void HandDrag::Enabled()
{
    object.StopTweens();
    ShowWay();
}

// A hand that waits for its time is switched off, but goes its way.
void HandDrag::Frame()
{
    if (trail)
        trail->SwitchOn(Get<Picture>()->IsOn());
}

void HandDrag::ShowWay()
{
    if (trail)
        trail->Clear();
    if (isLocalmove)
        object.SetLocalPosition(startPos);
    else
        object.SetPosition(startPos);
    Tween way = isLocalmove ? object.MoveLocalTo(endPos, animationTime) : object.MoveTo(endPos, animationTime);
    way.Delay(animationDelay).Then([this] { ShowWay(); });
}

SCENE_TYPE(HandDrag)
} // namespace Common
