// What the fingers that hold something leave of the camera. Every holder tells its own part; what has ended counts no
// more.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
enum class CAMERADRAGLOCK
{
    NONE,    // it can be dragged
    PARTIAL, // something is carried along: it scrolls where that comes near a side
    FULL     // a finger rests on something
};

namespace CameraDragLock
{
void Set(Component& holder, CAMERADRAGLOCK lock);
CAMERADRAGLOCK Now(); // carrying counts more than resting
} // namespace CameraDragLock
} // namespace Yumvale::Park
