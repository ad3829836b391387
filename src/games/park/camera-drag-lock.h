// What each finger that holds something leaves of the camera. What has ended counts no more.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
enum class CAMERADRAGLOCK
{
    NONE,    // the finger can drag it
    PARTIAL, // something is carried along: it scrolls where that comes near a side
    FULL     // the finger rests on something
};

namespace CameraDragLock
{
void Set(Component& holder, CAMERADRAGLOCK lock, int finger);
CAMERADRAGLOCK Of(int finger);
} // namespace CameraDragLock
} // namespace Yumvale::Park
