// Lets fire bubbles rise from below the view.
#pragma once

#include "games/pancake/pancake-elements.h"
#include "toolkit/pouring/fire-wave.h"

namespace Yumvale::Pancake
{
class FireBubbleSpawner : public Common::FireWave
{
public:
    void StartSpawning() { Begin(); }
    void StopSpawning() { End(); } // and bursts those that still rise

private:
    bool startSpawningOnStart = false;
    bool useSpawnRate = false;
    float bubbleMinSpawnRate = 1, bubbleMaxSpawnRate = 2; // a second; else they come after pauses
    Ref<GameEvents> bubbleSpawnedEvent;

    void Created() override
    {
        Risen.Add(this, [this] { Raise(bubbleSpawnedEvent); });
    }

    void FirstFrame() override
    {
        if (startSpawningOnStart)
            StartSpawning();
    }

    float Pause() const override;

    SCENE(FireBubbleSpawner, FROM(FireWave),
          FIELDS(startSpawningOnStart, useSpawnRate, bubbleMinSpawnRate, bubbleMaxSpawnRate, bubbleSpawnedEvent),
          CALLS(StartSpawning, StopSpawning))
};
} // namespace Yumvale::Pancake
