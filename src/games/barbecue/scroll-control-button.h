// Stops a list that goes up and down by itself, and lets it go on. It hears its list's frame.
#pragma once

#include "toolkit/lists/auto-scroll.h"

namespace Pomerix::GameUtilities
{
class ScrollControlButton : public Component
{
    Ref<AutoScroll> autoScrollTarget;

    void StopAutoScroll() { Permit(false); }
    void ResumeAutoScroll() { Permit(true); }
    void ToggleScroll() { Permit(autoScrollTarget && !autoScrollTarget->ScrollPermission); }
    void Permit(bool scrolls);

    SCENE(ScrollControlButton, FIELDS(autoScrollTarget), CALLS(StopAutoScroll, ResumeAutoScroll, ToggleScroll))
};
} // namespace Pomerix::GameUtilities
