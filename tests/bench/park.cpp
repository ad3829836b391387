/*
 * Times a frame of the park while fingers carry things about. The scene is opened and filled up,
 * things are placed under the fingers and pressed, and some frames are carried before the timing
 * begins. With no fingers the same frames run without a touch, to compare with.
 */
#include "app.h"
#include "games/park/character.h"
#include "games/park/drag.h"
#include "stage/drawing.h"
#include "stage/objects/scene-file.h"
#include "stage/time/frame.h"
#include "stage/touch/input.h"

#include <benchmark/benchmark.h>

using namespace Yumvale::Park;

namespace
{
bool IsCarried(const Ref<Drag>& item) { return item->IsMovementStart(); }

// The whole park with sixty things in it, while so many fingers carry some of them about.
void CarryingInThePark(benchmark::State& state)
{
    StartApp("FoodPark");
    for (int frame = 0; frame < 300; ++frame)
        RunFrame(1 / 60.f, false);
    SwitchLog(false);
    // SkipWithError doesn't leave the function: the timed loop then runs no round, but the stage
    // is still closed at the end.
    if (FindAll<Character>().size() != 6)
        state.SkipWithError("this isn't the park");
    while (FindAll<Inanimate>().size() < 60)
        Copy(OriginalNamed("park/Food"), Vec3(RandomFloat(-9, 59), RandomFloat(-4, 0), 0));
    RunFrame(1 / 60.f, false);
    std::vector<Ref<Inanimate>> items = FindAll<Inanimate>();
    std::vector<Vec2> starts;
    for (int finger = 0; finger < int(state.range(0)); ++finger)
    {
        // Five fingers stand at -5, -2.5, 0, 2.5 and 5, so that each presses a thing of its own.
        Vec2 place(float(finger) * 2.5f - 5, -3);
        items.at(size_t(finger))->object.SetPosition(place);
        starts.push_back(Camera::Main()->ToScreen(Vec3(place, 0)));
        Input::Down(finger, starts.back());
    }
    RunFrame(1 / 60.f, false); // pressed there, before they move on
    float way = 0;
    auto carryOn = [&]
    {
        way += 0.05f;
        // A circle with a radius of 150 that passes through the start, where the offset is zero,
        // so no finger jumps at first. A step of 0.05 moves it by about 7.5, and once around takes
        // about 126 frames.
        for (size_t finger = 0; finger < starts.size(); ++finger)
            Input::Move(int(finger), starts[finger] + 150.f * Vec2(std::sin(way), 1 - std::cos(way)));
        RunFrame(1 / 60.f, false);
    };
    for (int frame = 0; frame < 30; ++frame)
        carryOn();
    // Otherwise a press that missed its thing would go unnoticed and make the result look faster.
    if (std::ranges::count_if(FindAll<Drag>(), &IsCarried) != state.range(0))
        state.SkipWithError("not every finger carries something");
    for (auto _ : state)
        carryOn();
    Input::LoseFocus(); // or the next run's fingers would be down already
    RunFrame(1 / 60.f, false);
    EndStage();
}
BENCHMARK(CarryingInThePark)->ArgName("fingers")->Arg(0)->Arg(5)->Unit(benchmark::kMillisecond);
} // namespace
