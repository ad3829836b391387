/*
 * Lets balls rise in a routine and counts those that a finger bursts. Rise runs a whole wave with
 * its bar, through Begin and End, which a game may also call itself. Each ball reports to CountOne
 * through its Popped event, and whether the routine still runs decides if it counts.
 */
#include "toolkit/pouring/fire-wave.h"

#include "stage/drawing.h"
#include "stage/widgets.h"
#include "toolkit/hints/hint.h"
#include "toolkit/pouring/fire-bubble.h"

namespace Common
{
namespace
{
float Between(Vec2 range) { return RandomFloat(range.x, range.y); }
} // namespace

Routine FireWave::Rise()
{
    bar->Set(0);
    bar->object.Show();
    // Before Begin, which then lets the hand show a ball at once; without Rise that waits for the
    // first burst.
    isKnown = true;
    Begin();
    co_await Until([this] { return burst >= enough; });
    End();
    After(0.6f, [this] { bar->object.Hide(); }); // once it was seen full
}

void FireWave::Begin()
{
    burst = 0;
    successes.Restart();
    wave = KeepRising();
    if (isKnown)
        ShowOne();
}

void FireWave::End()
{
    // First, so that no new ball comes after the rest has burst. Those bursts don't raise Popped
    // and add nothing to the count.
    wave.Stop();
    Hint::Off();
    for (const Ref<Ball>& rising : object.GetAllInChildren<Ball>())
        if (restBursts)
            rising->PopBubbleForcefullyWithoutNotifying();
}

Routine FireWave::KeepRising()
{
    for (;;)
    {
        for (int balls = RandomInt(1, together + 1); balls > 0; --balls)
            if (int(object.GetAllInChildren<Ball>().size()) < most)
                LetOneRise();
        co_await Seconds(Pause());
    }
}

float FireWave::Pause() const { return Between(pause); }

// From its lower left corner to its right side, never where the last one has come from.
Vec2 FireWave::PlaceInSource()
{
    constexpr int spots = 10;
    // A step of at least 3 and less than 10 can't lead back to the same spot: from 8, a step of 5
    // goes to 3.
    spot = (spot + RandomInt(3, spots - 2)) % spots;
    Area bounds = source->Bounds();
    return Vec2(bounds.x, bounds.y) + (float(spot) + 0.5f) / spots * Vec2(bounds.width, bounds.height / 2);
}

Vec2 FireWave::PlaceBelowView(float radius) const
{
    Area view = Camera::Main()->View();
    float from = view.x + left + radius, to = view.x + view.width - right - radius;
    float gap = view.Centre().x - beside; // where what they leave free begins
    float x = RandomFloat(from, std::max(from, to - 2 * beside));
    // The range was shortened by the gap, and what lies past the gap's start is moved over it:
    // with the middle at 0 and beside at 1, -2 stays and 0 becomes 2.
    return {x < gap ? x : x + 2 * beside, view.y - radius};
}

void FireWave::LetOneRise()
{
    float scale = Between(size), radius = scale * ball.Original().Get<Picture>()->Bounds().height / 2;
    Ball& rising = Create(ball, Vec3(source ? PlaceInSource() : PlaceBelowView(radius), 0), object);
    rising.object.SetScale(source ? 0.2f * scale : scale);
    rising.object.ScaleTo(scale, 0.3f);
    rising.speed = Between(speed);
    rising.amplitude = Between(amplitude);
    rising.frequency = Between(frequency);
    rising.Popped.Add(this, &FireWave::CountOne);
    Risen();
}

void FireWave::CountOne()
{
    if (!wave.IsRunning()) // it rose on after the last one that counts
        return;
    successes.Climb(0.1f); // after the bang, which would cover it
    if (!std::exchange(isKnown, true))
        ShowOne();
    float done = std::min(float(++burst) / float(enough), 1.f);
    if (bar)
        bar->Set(done);
    Popped(done);
}

void FireWave::ShowOne()
{
    Hint::Tap(
        [this]
        {
            auto balls = object.GetAllInChildren<Ball>();
            auto one =
                std::find_if(balls.begin(), balls.end(), [](const auto& each) { return IsInReach(each->object); });
            return one == balls.end() ? Ref<Ball>() : *one;
        });
}

SCENE_TYPE(FireWave)
} // namespace Common
