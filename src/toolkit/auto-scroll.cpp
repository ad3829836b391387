/*
 * Moves a scroll view a little each frame and turns round at either end. At a speed of 0.01 one
 * way takes 100 seconds.
 */
#include "toolkit/auto-scroll.h"

#include "stage/scene.h"

namespace Pomerix::GameUtilities
{
void AutoScroll::Frame()
{
    if (!ScrollPermission || !scrollRect || !scrollRect->content)
        return;
    float step = speed * FrameTime();
    scrollRect->SetVerticalPlace(scrollRect->VerticalPlace() + (movingUp ? step : -step));

    float place = scrollRect->VerticalPlace();
    if (movingUp ? place >= 1 : place <= 0)
    {
        scrollRect->SetVerticalPlace(movingUp ? 1 : 0);
        movingUp = !movingUp;
    }
}

SCENE_TYPE(AutoScroll)
} // namespace Pomerix::GameUtilities
