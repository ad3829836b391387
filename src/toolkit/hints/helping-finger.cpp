/*
 * Remembers a tap whose touch began while the hint hand was seen or within two seconds after, and,
 * if 0.8 seconds of rest bring no success, sends the unseen finger along what is left of the shown
 * way from there.
 */
#include "toolkit/hints/helping-finger.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/hints/patience.h"

namespace Common
{
void HelpingFinger::Mind(std::optional<Vec2> tip)
{
    constexpr float justNow = 2;
    shown.Watch(tip);
    if (tip)
        lastSeen = RealTime();
    finger.IsDown() ? finger.Frame() : MindTaps(RealTime() - lastSeen < justNow);
}

void HelpingFinger::MindTaps(bool wasHandSeen)
{
    for (const Touch& touch : Pointer::All())
    {
        if (touch.pressed)
        {
            isMeant = wasHandSeen || (isMeant && tapped);
            touchedAt = RealTime();
        }
        // Must come after isMeant has read it: a tap that follows a pending one inherits its
        // meaning.
        tapped.reset();
        if (touch.released && touch.mayBeTap && !touch.gaveWay && !Pointer::IsOverWidget(touch.screen))
            tapped = touch.screen;
    }
    constexpr float pause = 0.8f; // something may still come of it
    if (!tapped || Pointer::RestedFor() < pause)
        return;
    if (isMeant && !Patience::HasGoneWellSince(touchedAt))
        finger.Go(shown.LeftFrom(*tapped));
    tapped.reset();
}
} // namespace Common
