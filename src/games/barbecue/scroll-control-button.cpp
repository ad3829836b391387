/*
 * Passes the wish to scroll or to stop on to its list; without a list nothing happens.
 */
#include "games/barbecue/scroll-control-button.h"

namespace Pomerix::GameUtilities
{
void ScrollControlButton::Permit(bool scrolls)
{
    if (autoScrollTarget)
        autoScrollTarget->ScrollPermission = scrolls;
}

SCENE_TYPE(ScrollControlButton)
} // namespace Pomerix::GameUtilities
