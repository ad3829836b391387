#include "app.h"
#include "games/juice/juice-maker-jar.h"
#include "games/juice/juice-maker-manager.h"
#include "games/juice/juice-pipes.h"
#include "games/juice/things.h"
#include "stage/objects/scene-file.h"
#include "stage/time/frame.h"
#include "stage/touch/input.h"
#include "toolkit/pouring/rolling-drops.h"

#include <benchmark/benchmark.h>

using namespace Yumvale::JuiceMaker;

namespace
{
// A frame of the game with a jar full of drops and ice below the pipes. They rest, or the child tilts the device to and
// fro, so that none ever does.
void RollingDrops(benchmark::State& state)
{
    StartApp("JuiceMaker");
    auto frames = [](int count)
    {
        while (count-- > 0)
            RunFrame(1 / 60.f, false);
    };
    frames(60);
    SwitchLog(false);
    JuiceMakerManager& game = *FindAny<JuiceMakerManager>();
    game.JarChangeOnTable(FindAll<JuiceMakerJar>(true).front());
    JuiceMakerJar& jar = *game.CurrentJar();
    Ref<JuicePipes> pipes = FindAny<JuicePipes>();
    pipes->EntryTopPipes();
    pipes->PourInto(jar);
    for (int drop = 0; drop < 250; ++drop) // more than a jar can hold
    {
        pipes->Get<Common::DropPool>()->FallingWater(jar.mouth->Position() + Vec3(RandomFloat(-0.3f, 0.3f), 0, 0), {});
        frames(1);
    }
    for (int cube = 0; cube < 3; ++cube)
        CopyShown(OriginalNamed("juice/Ice"), Vec3(0)).Get<IceCube>()->PutOn(jar);
    frames(120);
    int frame = 0;
    for (auto _ : state)
    {
        if (state.range(0))
            Input::HoldArrow({++frame / 40 % 2 ? 0.5f : -0.5f, 0});
        frames(1);
    }
    state.counters["drops"] = jar.liquid->ChildCount();
    Input::HoldArrow({0, 0});
    EndStage();
}
BENCHMARK(RollingDrops)->ArgName("tilted")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond)->Iterations(600);
} // namespace
