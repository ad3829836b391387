#include "everything/restless-child.h"
#include "services/game-manager.h"
#include "stage/device/settings.h"
#include "stage/device/window.h"
#include "stage/drawing/picture-reader.h"
#include "stage/scene.h"
#include "stage/time/frame.h"

#include <benchmark/benchmark.h>
#include <chrono>
#include <epoxy/gl.h>
#include <thread>

namespace
{
using Clock = std::chrono::steady_clock;
using Milliseconds = std::chrono::duration<double, std::milli>;

// A child that comes from the village, plays as the hand shows it, and minds when the picture stands still.
class Watcher : public RestlessChild
{
public:
    using RestlessChild::RestlessChild;

    void Enters(const std::string& game)
    {
        OpenWindow("", 1920, 1080, true);
        Opens("1_Mainmenu");
        Waits(1);
        village = Goes("2_Submenu");
        Waits(1);
        firstPicture = Goes(game);
        frames.clear();
    }

    Milliseconds village{0}, firstPicture{0}; // what the first picture there takes
    std::vector<Milliseconds> frames;

private:
    Milliseconds Goes(const std::string& scene)
    {
        Pomerix::GameUtilities::GameManager::instance->LoadScene(scene, false);
        while (ActiveScene() != scene)
            Waits(1 / 60.f);
        Milliseconds loading = frames.back();
        Waits(1 / 60.f);
        return loading + frames.back();
    }

    void PassesFrame(float seconds) override
    {
        auto begin = Clock::now();
        RunFrame(seconds, OpenedWindow());
        if (OpenedWindow())
            glFinish();
        frames.emplace_back(Clock::now() - begin);
        if (PictureReader::Get().IsReading()) // has as long as on a device
            std::this_thread::sleep_until(begin + std::chrono::duration<float>(seconds));
    }
};

// The time is that of the longest frame between the first picture and the end of the round.
void Round(benchmark::State& state, const std::string& scene)
{
    SwitchLog(false);
    for (auto _ : state)
    {
        Watcher child(scene, 1, 16 / 9.f);
        child.Enters(scene);
        child.Obeys(0.001f); // minutes: coming back counts as the end of a round
        child.Obeys(4);
        state.SetIterationTime(std::ranges::max(child.frames).count() / 1000);
        state.counters["village"] = child.village.count();
        state.counters["firstPicture"] = child.firstPicture.count();
        state.counters["above33"] =
            double(std::ranges::count_if(child.frames, [](auto frame) { return frame.count() > 33; }));
    }
}

const bool gamesAreMeasured = []
{
    for (const Json& settings : AllSettings())
        for (const Json& game : settings.value("chooser", Json::array()))
        {
            auto scene = game["scene"].get<std::string>();
            if (scene == "PizzaMakingLoading") // leads there by itself
                scene = "PizzaMaking";
            benchmark::RegisterBenchmark(("Round/" + scene).c_str(), Round, scene)
                ->UseManualTime()
                ->Iterations(1)
                ->Unit(benchmark::kMillisecond);
        }
    return true;
}();
} // namespace
