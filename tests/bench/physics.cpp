/*
 * Times the physics in two extremes: many drops that fall and collide, and many triggers that
 * mostly rest while a few are moved and looked up. Both run whole frames without drawing, and give
 * their things a Drop, so that telling a component about its contacts is part of the cost.
 */
#include "stage/physics.h"
#include "stage/time/frame.h"

#include <benchmark/benchmark.h>

namespace
{
class Drop : public Component
{
    void Touched(const Contact&) override { ++touches; }
    int touches = 0;
    LOCAL_SCENE(Drop)
};

void FillGlass()
{
    auto& glass = CreateObject("Glass").Add<PolygonCollider>();
    glass.open = true;
    glass.points = {{-2.5f, 4}, {-2, -4}, {2, -4}, {2.5f, 4}};
    for (int i = 0; i < 600; ++i)
    {
        Object& drop = CreateObject("Drop");
        // Twenty in a row, thirty rows: drop 20 starts the second at (-1.79, -3.3). At 0.19 apart,
        // drops 0.18 wide don't overlap at the start, and every other row is shifted by 0.01 so
        // that they don't stand exactly above each other.
        drop.SetPosition({float(i % 20) * 0.19f - 1.8f + 0.01f * float(i / 20 % 2), float(i / 20) * 0.2f - 3.5f, 0});
        drop.Add<CircleCollider>().radius = 0.09f;
        drop.Add<Body>();
        drop.Add<Drop>();
    }
}

// A frame of 600 drops that fall for two seconds, pile up and listen to what they touch.
void FallingDrops(benchmark::State& state)
{
    int frame = 0;
    for (auto _ : state)
    {
        // Also true for frame 0, which fills the first glass; clearing and filling stay out of the
        // time.
        if (frame++ % 120 == 0)
        {
            state.PauseTiming();
            EndStage();
            FillGlass();
            state.ResumeTiming();
        }
        RunFrame(1 / 60.f, false);
    }
    EndStage();
}
// Four whole falls of 120 frames, so that falling and piled drops have the same share in every
// run.
BENCHMARK(FallingDrops)->Unit(benchmark::kMillisecond)->Iterations(480);

// Two hundred things that a finger or a contact could meet, a few of which move.
void RestingColliders(benchmark::State& state)
{
    std::vector<Ref<Object>> things;
    for (int i = 0; i < 200; ++i)
    {
        Object& thing = CreateObject("Thing");
        thing.SetPosition({float(i % 20), float(i / 20), 0});
        thing.Add<BoxCollider>().trigger = true;
        thing.Add<Drop>();
        things.emplace_back(thing);
    }
    for (auto _ : state)
    {
        for (size_t i = 0; i < 20; ++i)
        {
            things[i]->SetPosition(things[i]->Position() + Vec3(0.001f, 0, 0));
            // Asked after each single move, not once a frame, so that a lookup has to cope with a
            // change just before it. The spot is where thing 105 rests; those that move are the
            // row at zero.
            benchmark::DoNotOptimize(HitsAt({5, 5}));
        }
        RunFrame(0.02f, false);
    }
    EndStage();
}
BENCHMARK(RestingColliders)->Unit(benchmark::kMillisecond);
} // namespace
