/*
 * Measures whole drawn frames of the waffle scene while a scratch surface is either erased at a
 * wandering point (argument 1) or left alone (argument 0).
 */
#include "games/waffle/waffle.h"
#include "app.h"
#include "stage/time/frame.h"

#include <benchmark/benchmark.h>

using Yumvale::Waffle::WaffleScratch;

namespace
{
// A frame in which the ladle spreads jam, and one in which it rests.
void SpreadingJam(benchmark::State& state)
{
    StartApp("WaffleMaking");
    // Five seconds of game time pass first, neither drawn nor measured.
    for (int frame = 0; frame < 300; ++frame)
        RunFrame(1 / 60.f, false);
    SwitchLog(false);
    WaffleScratch& plain = *FindAny<WaffleScratch>(true);
    plain.object.SetParent({}, false);
    plain.object.Show();
    plain.object.SetPosition(Vec3(0));
    plain.object.SetScale(1.5f);
    plain.InitializeTexture();
    RunFrame(1 / 60.f, true);
    float way = 0;
    for (auto _ : state)
    {
        // Moves on in both cases, so that only the erasing differs.
        way += 0.1f;
        if (state.range(0))
            plain.EraseAtWorldPosition({2 * std::sin(way), 2 * std::cos(way * 0.7f)});
        RunFrame(1 / 60.f, true);
    }
    EndStage();
}
BENCHMARK(SpreadingJam)->ArgName("spreads")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond);
} // namespace
