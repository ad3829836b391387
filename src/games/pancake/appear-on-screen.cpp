/*
 * Slides an object to its x with the collider off, then switches that on and raises the event.
 */
#include "games/pancake/appear-on-screen.h"

#include "stage/physics.h"

namespace Yumvale::Pancake
{
void AppearOnScreen::Enabled()
{
    Ref<Collider> collider = Get<Collider>();
    collider->SwitchOff();
    object.MoveXTo(x, 1)
        .Ease(Ease::OutSine)
        .Delay(delay)
        .Then(
            [this, collider]
            {
                collider->SwitchOn();
                Raise(appearedOnScreenEvent);
            });
    // Half a second into the slide, which waits for the same delay.
    After(delay + 0.5f, [this] { PlayVaried(appearClip, 0.85f, true); });
}

SCENE_TYPE(AppearOnScreen)
} // namespace Yumvale::Pancake
