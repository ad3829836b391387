// Lets fire bubbles rise from below the view.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Ramen
{
class FireBubble;
}

namespace Yumvale::Pancake
{
class FireBubbleSpawner : public Component
{
public:
    void StartSpawning();
    void StopSpawning(); // and bursts those that still rise

private:
    Vec2 speed{1, 2}, amplitude{1, 2}, frequency{1, 2}, scale{1, 1.5f}; // from, to
    Vec2 spawnRate{1, 2};                                               // bubbles a second
    float leftPadding = 2, rightPadding = 2;
    Template<FireBubble> bubblePrefab;
    Ref<Object> bubbleContainer;
    Ref<GameEvents> bubbleSpawnedEvent;
    Routine bubbleSpawnRoutine;

    Routine SpawnBubbles();
    void SpawnBubble();

    SCENE(FireBubbleSpawner,
          FIELDS(speed, amplitude, frequency, scale, spawnRate, leftPadding, rightPadding, bubblePrefab,
                 bubbleContainer, bubbleSpawnedEvent),
          CALLS(StartSpawning, StopSpawning))
};
} // namespace Yumvale::Pancake
