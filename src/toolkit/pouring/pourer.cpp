#include "toolkit/pouring/pourer.h"

#include "stage/drawing.h"
#include "stage/scene.h"
#include "toolkit/hints/patience.h"
#include "toolkit/sounds/game-sounds.h"

namespace Common
{
namespace
{
constexpr float shake = 6;    // units a second, up or down
constexpr float flow = 0.36f; // seconds after each shake
} // namespace

Color Pourer::Contents() const
{
    constexpr Color white{1, 1, 1, 1};
    Ref<Picture> bottle = Get<Picture>();
    return bottle && !(bottle->color == white) ? bottle->color : stream->color;
}

void Pourer::Pressed()
{
    if (!IsAway())
        upright = Whole().Angles().z;
    Held::Pressed();
    lastHeight = Whole().Position().y;
    isFresh = true;
    if (!stream)
        stream = object.GetInChildren<Particles>();
    stream->color = Contents();
}

void Pourer::Dragged()
{
    Held::Dragged();
    if (!isHeld)
        return;
    HangDown();
    if (IsFlying()) // past other things, which get nothing
        return;
    if (isShaken)
        Shake();
    if (!isEmpty && (flows > 0 || isFresh || !isShaken))
        LetFall();
    Flow(flows > 0 && !isEmpty);
    flows -= FrameTime();
}

// Towards the middle of the view it hangs straight down; beside it, it leans outwards.
void Pourer::HangDown()
{
    float aside = (Whole().Position().x - Camera::Main()->object.Position().x) / 5;
    float angle = (180 - 30 * std::min(std::abs(aside), 1.f)) * (aside < 0 ? -1.f : 1.f);
    float now = Whole().Angles().z, soon = 1 - std::exp(-14 * FrameTime());
    Whole().SetAngle(now + std::remainder(angle - now, 360.f) * soon);
    // Its mouth comes below the finger, wherever that took it: who aims at one thing doesn't pour beside it.
    if (!Pointer::Current().mayBeTap)
        offset.x += (Whole().Position().x - stream->object.Position().x - offset.x) * soon;
}

void Pourer::Shake()
{
    float height = Whole().Position().y;
    if (std::abs(height - std::exchange(lastHeight, height)) > shake * FrameTime())
        flows = flow;
}

// What lies between its middle and the end of the stream.
void Pourer::LetFall()
{
    std::erase_if(wet, [](const Wet& one) { return one.until < GameTime(); });
    Vec2 mouth(stream->object.Position()), middle(Whole().Position());
    if (mouth.y > middle.y)
        return; // it is still turning over
    Vec2 top(mouth.x, middle.y), end(mouth.x, mouth.y - reach);
    for (const Hit& hit : HitsInBox((top + end) / 2.f, {0.5f, top.y - end.y}, 0, {.layers = {}, .except = Whole()}))
    {
        if (!hit.collider) // gone with what was poured before
            continue;
        Object& thing = hit.Owner();
        if (std::any_of(wet.begin(), wet.end(), [&](const Wet& one) { return one.thing == &thing; }))
            continue;
        if (!Poured(thing, hit.collider->NearestPoint((top + end) / 2.f)))
            continue;
        GoesWell();
        wet.push_back({thing, GameTime() + again});
        if (std::exchange(isFresh, false) || !isShaken)
            flows = std::max(flows, again + 0.1f);
    }
}

void Pourer::Flow(bool on)
{
    if (on == stream->IsPlaying())
        return;
    on ? stream->Play() : stream->Stop();
    if (on && pouring)
        PlayWithOthers(pouring, true, 0);
}

void Pourer::Finished()
{
    Flow(false);
    flows = 0;
    Whole().TurnTo({0, 0, upright}, 0.3f);
}

void Pourer::Forgotten() { isEmpty ? Missed() : Held::Forgotten(); }

void Pourer::Missed() { comesBack && !isEmpty ? GoHome() : Held::Missed(); }

SCENE_TYPE(Pourer)
} // namespace Common
