/*
 * Measures how long work has gone on from the times of the calls that report it.
 */
#include "toolkit/lists/way-on.h"

#include "stage/scene.h"

namespace Common
{
bool WayOn::IsOpen(bool isAtWork)
{
    constexpr double longest = 5, pause = 2; // seconds
    if (!isAtWork)
        return true;
    double now = GameTime();
    // Gaps of up to two seconds don't start the count anew.
    if (now - worked > pause)
        begun = now;
    worked = now;
    return now - begun > longest;
}
} // namespace Common
