/*
 * Makes the header's three animation state behaviours known as scene types.
 */
#include "toolkit/events/state-events.h"

namespace Yumvale::Ramen
{
SCENE_TYPE(AnimatorStateCompletedEvent)
SCENE_TYPE(AnimatorStateCompleteOrExitEvent)
SCENE_TYPE(AnimatorStateEnterAndExitEvent)
} // namespace Yumvale::Ramen
