#include "games/pancake/fire-bubble-spawner.h"

#include "toolkit/pouring/fire-bubble.h"

namespace Yumvale::Pancake
{
namespace
{
float Between(Vec2 range) { return RandomFloat(range.x, range.y); }
} // namespace

void FireBubbleSpawner::StartSpawning()
{
    bubbleSpawnRoutine.Stop();
    bubbleSpawnRoutine = SpawnBubbles();
}

Routine FireBubbleSpawner::SpawnBubbles()
{
    for (;;)
    {
        SpawnBubble();
        co_await Seconds(1 / Between(spawnRate));
    }
}

void FireBubbleSpawner::SpawnBubble()
{
    Area view = Camera::Main()->View();
    float size = Between(scale), radius = size * bubblePrefab.Original().object.Get<CircleCollider>()->radius;
    float x = RandomFloat(view.x + leftPadding + radius, view.x + view.width - rightPadding - radius);
    FireBubble& bubble = Create(bubblePrefab, Vec3(x, view.y - radius, 0), bubbleContainer);
    bubble.object.SetScale(size);
    bubble.speed = Between(speed);
    bubble.amplitude = Between(amplitude);
    bubble.frequency = Between(frequency);
    Raise(bubbleSpawnedEvent);
}

void FireBubbleSpawner::StopSpawning()
{
    bubbleSpawnRoutine.Stop();
    for (const auto& bubble : bubbleContainer->GetAllInChildren<FireBubble>())
        bubble->PopBubbleForcefullyWithoutNotifying();
}

SCENE_TYPE(FireBubbleSpawner)
} // namespace Yumvale::Pancake
