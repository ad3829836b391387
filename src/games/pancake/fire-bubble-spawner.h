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
    Ref<GameEvents> bubbleSpawnedEvent;

    void Created() override
    {
        Risen.Add(this, [this] { Raise(bubbleSpawnedEvent); });
    }

    SCENE(FireBubbleSpawner, FROM(FireWave), FIELDS(bubbleSpawnedEvent), CALLS(StartSpawning, StopSpawning))
};
} // namespace Yumvale::Pancake
