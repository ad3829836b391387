/*
 * Turns spawn rates into random pauses: 1 to 2 a second give 1 to 0.5 seconds.
 */
#include "games/pancake/fire-bubble-spawner.h"

namespace Yumvale::Pancake
{
float FireBubbleSpawner::Pause() const
{
    return useSpawnRate ? RandomFloat(1 / bubbleMaxSpawnRate, 1 / bubbleMinSpawnRate) : FireWave::Pause();
}

SCENE_TYPE(FireBubbleSpawner)
} // namespace Yumvale::Pancake
