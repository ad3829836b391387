/*
 * Times painting and filling in the colouring pad by sending touches to the running app. The
 * fixture opens the scene and lets it settle before each benchmark, and closes it afterwards. A
 * touch only takes effect in a frame that is run after it, so each step sets the input first and
 * then runs a frame.
 */
#include "app.h"
#include "games/pad/scene-manager-coloring-pad.h"
#include "stage/time/frame.h"
#include "stage/touch/input.h"

#include <benchmark/benchmark.h>

using namespace Yumvale::Pad;

namespace
{
// What one touch on a page costs, without the drawing.
class PadBench : public benchmark::Fixture
{
public:
    void SetUp(const benchmark::State&) override
    {
        StartApp("ColouringPad");
        Frames(60);
        SwitchLog(false);
        FindAny<ColoringActivityControllerNormal>()->SetEmptyBgImage(); // a single region: the largest that there is
        Frames(60);
    }
    void TearDown(const benchmark::State&) override { EndStage(); }

    static void Frames(int count)
    {
        for (int frame = 0; frame < count; ++frame)
            RunFrame(1 / 60.f, false);
    }
    // Needs the open scene, whose camera turns the place into screen coordinates.
    static Vec2 OnScreen(float x, float y) { return Camera::Main()->ToScreen({x, y, 0}); }
};

BENCHMARK_DEFINE_F(PadBench, Stroke)(benchmark::State& state)
{
    FindAny<PaintBox>()->ChangePaintBrusSize(64); // the largest brush, and a fast finger: five units a frame
    Input::Down(0, OnScreen(-4, -3));
    // The press is dealt with before the timing begins, so that the loop measures only the moves.
    Frames(2);
    bool isRight = false;
    for (auto _ : state)
    {
        // With 0 the finger is held still at (-4, -3); with 1 it jumps to (0, 0) and back in turn,
        // four units across and three up.
        isRight = !isRight && state.range(0);
        Input::Move(0, isRight ? OnScreen(0, 0) : OnScreen(-4, -3));
        Frames(1);
    }
    Input::Up(0);
    Frames(2);
}
BENCHMARK_REGISTER_F(PadBench, Stroke)->ArgName("moves")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond);

BENCHMARK_DEFINE_F(PadBench, Fill)(benchmark::State& state)
{
    FindAny<PaintBox>()->SelectColorSection(Section::Fill);
    for (auto _ : state)
    {
        Input::Down(0, OnScreen(0, 0));
        Frames(1);
        // Lifting the finger isn't timed, but must happen, or the next round would have no new
        // press.
        state.PauseTiming();
        Input::Up(0);
        Frames(2);
        state.ResumeTiming();
    }
}
BENCHMARK_REGISTER_F(PadBench, Fill)->Unit(benchmark::kMillisecond);
} // namespace
