#include "toolkit/pouring/fire-wave.h"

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
    burst = 0;
    bar->Set(0);
    bar->object.Show();
    Begin();
    Hint::Tap([this] { return InReach(); });
    co_await Until([this] { return burst >= enough; });
    Hint::Off();
    End();
    After(0.6f, [this] { bar->object.Hide(); }); // once it was seen full
}

void FireWave::Begin()
{
    successes.Restart();
    wave = KeepRising();
}

void FireWave::End()
{
    wave.Stop();
    for (const Ref<Ball>& rising : object.GetAllInChildren<Ball>())
        rising->PopBubbleForcefullyWithoutNotifying();
}

Routine FireWave::KeepRising()
{
    for (;;)
    {
        if (int(object.GetAllInChildren<Ball>().size()) < most)
            LetOneRise();
        co_await Seconds(Between(pause));
    }
}

void FireWave::LetOneRise()
{
    Area view = Camera::Main()->View();
    float scale = Between(size), radius = scale * ball.Original().object.Get<CircleCollider>()->radius;
    float x = RandomFloat(view.x + left + radius, view.x + view.width - right - radius);
    Ball& rising = Create(ball, Vec3(x, view.y - radius, 0), object);
    rising.object.SetScale(scale);
    rising.speed = Between(speed);
    rising.amplitude = Between(amplitude);
    rising.frequency = Between(frequency);
    rising.Popped.Add(this, &FireWave::CountOne);
    Risen();
}

void FireWave::CountOne()
{
    successes.Climb();
    float done = std::min(float(++burst) / float(enough), 1.f);
    if (bar)
        bar->Set(done);
    Popped(done);
}

// The oldest that has come, and isn't about to leave.
Ref<Object> FireWave::InReach() const
{
    Area view = Camera::Main()->View();
    for (const Ref<Ball>& rising : object.GetAllInChildren<Ball>())
        if (float height = rising->object.Position().y - view.y;
            height > 0.1f * view.height && height < 0.8f * view.height)
            return rising->object;
    return {};
}

SCENE_TYPE(FireWave)
} // namespace Common
