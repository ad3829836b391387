#include "app.h"
#include "stage/device/window.h"
#include "stage/drawing.h"
#include "stage/objects/scene-file.h"
#include "stage/physics.h"
#include "stage/scene.h"
#include "stage/time/frame.h"

#include <benchmark/benchmark.h>
#include <epoxy/gl.h>

namespace
{
// A busy moment of a game: sprites, two hundred of which can be touched, and three hundred that move.
void BusyFrame(benchmark::State& state)
{
    bool draw = state.range(0);
    for (int i = 0; i < 1000; ++i)
    {
        Object& thing = CreateObject("Thing");
        thing.SetPosition({float(i % 40) * 0.4f - 8, float(i / 40) * 0.35f - 4, 0});
        thing.Add<Picture>().sprite = Sprite::Named("pantry/strawberry");
        if (i % 5 == 0)
            thing.Add<CircleCollider>();
        if (i % 3 == 0 && i < 900)
            thing.MoveBy({1, 1, 0}, 1).Loop(forever, LoopType::BackAndForth);
    }
    CreateObject("Eye").Add<Camera>();
    auto frame = [draw]
    {
        RunFrame(1 / 60.f, draw);
        if (draw)
            glFinish(); // else the driver puts off the work
    };
    frame();
    for (auto _ : state)
        frame();
    EndStage();
}
BENCHMARK(BusyFrame)->ArgName("drawn")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond);

void CopyingFiftyObjects(benchmark::State& state)
{
    Object& original = CreateObject("Original");
    for (int i = 0; i < 49; ++i)
        CreateObject("Part", original).Add<Picture>().sprite = Sprite::Named("pantry/apple");
    for (auto _ : state)
    {
        Object& copy = Copy(original);
        state.PauseTiming();
        Destroy(Ref<Object>(copy));
        RunFrame(0, false);
        state.ResumeTiming();
    }
    EndStage();
}
BENCHMARK(CopyingFiftyObjects)->Unit(benchmark::kMicrosecond);

// Again and again, as when a child plays round after round: from the file to the end of the first drawn frame.
void OpeningAScene(benchmark::State& state, const std::string& scene)
{
    SwitchLog(false);
    StartApp(scene);
    for (int frame = 0; frame < 5; ++frame)
        RunFrame(1 / 60.f, true);
    glFinish();
    for (auto _ : state)
    {
        LoadScene(scene);
        RunFrame(1 / 60.f, false);
        RunFrame(1 / 60.f, true);
        glFinish();
    }
    EndStage();
}

// What a frame costs while the child only looks: processor time of all cores, with the software driver also for
// drawing.
void LookingAtAScene(benchmark::State& state, const std::string& scene)
{
    SwitchLog(false);
    StartApp(scene);
    auto frame = []
    {
        RunFrame(1 / 60.f, true);
        glFinish();
    };
    for (int i = 0; i < 600; ++i)
        RunFrame(1 / 60.f, false);
    frame();
    for (auto _ : state)
        frame();
    EndStage();
}

const bool scenesAreMeasured = []
{
    for (const std::string& name : AllNamed("scenes", ".json"))
    {
        std::string scene = name.substr(name.find('/') + 1);
        benchmark::RegisterBenchmark(("OpeningAScene/" + name).c_str(), OpeningAScene, scene)
            ->Unit(benchmark::kMillisecond);
        benchmark::RegisterBenchmark(("LookingAtAScene/" + name).c_str(), LookingAtAScene, scene)
            ->MeasureProcessCPUTime()
            ->Unit(benchmark::kMillisecond);
    }
    return true;
}();
} // namespace
