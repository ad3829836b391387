/*
 * Scales the batter by the distance the ladle reports, and raises its event once when that
 * suffices and the finger is up.
 */
#include "games/pancake/pancake-batter.h"

#include "stage/pointer.h"

namespace Yumvale::Pancake
{
void PancakeBatter::Spread(float distance)
{
    if (IsSpread())
        return;
    currentMoveDistance += distance;
    // Halfway at 2.5 of 5; the cap keeps a long last step from overshooting targetScale.
    batter->SetScale(Lerp(initialScale, targetScale, std::min(1.f, currentMoveDistance / totalMoveDistance)));
}

void PancakeBatter::Frame()
{
    // The exchange stands last, so the flag is set only when the event is really raised.
    if (IsSpread() && !Pointer::Held() && !std::exchange(isReported, true))
        Raise(batterSpreadingCompletedEvent);
}

SCENE_TYPE(PancakeBatter)
} // namespace Yumvale::Pancake
