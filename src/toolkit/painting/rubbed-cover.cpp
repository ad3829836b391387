#include "toolkit/painting/rubbed-cover.h"

#include "stage/pointer.h"
#include "toolkit/sounds/game-sounds.h"

namespace Common
{
namespace
{
Texel Shaded(Texel texel)
{
    auto darker = [](unsigned char part) { return (unsigned char)(part * 3 / 4); };
    return {darker(texel.r), darker(texel.g), darker(texel.b), texel.a};
}
} // namespace

void RubbedCover::FirstFrame()
{
    if (paints && !hasBegun) // nothing is seen of it yet
        Begin();
}

void RubbedCover::Begin()
{
    Picture& picture = *Get<Picture>();
    hasBegun = bool(picture.sprite); // else it waits for one
    if (!hasBegun)
        return;
    paints ? cream.Begin(picture) : cover.Begin(picture);
    picture.color.a = 1;
    isCleared = false;
    last.reset();
}

bool RubbedCover::Rub(Vec2 place)
{
    if (!hasBegun)
        Begin();
    if (!hasBegun)
        return false;
    if (std::exchange(finger, Pointer::Current().finger) != Pointer::Current().finger)
        Rest(); // two fingers rub apart from each other
    bool hasRubbed = paints ? cream.Pour(place, radius, color) : RubOff(place);
    if (hasRubbed && rubbing)
        PlayWithOthers(rubbing, false, 0);
    if (Part() >= enough && !std::exchange(isCleared, true))
    {
        if (fades && !paints)
            FadeRest();
        Cleared();
    }
    return hasRubbed;
}

bool RubbedCover::RubOff(Vec2 place)
{
    constexpr float rim = 5; // texels: what it uncovers lies deeper
    float reach = cover.InTexels(radius);
    glm::ivec2 now = cover.TexelAt(place), from = last.value_or(now);
    last = now;
    bool hasRubbed = false;
    cover.Retouch(from, now, reach + rim,
                  [&](const PaintSpot& spot)
                  {
                      if (spot.now.a > 0 && spot.distance > reach)
                          spot.now = Shaded(spot.original);
                  });
    cover.Stroke(from, now, reach,
                 [&](const PaintSpot& spot)
                 {
                     hasRubbed |= spot.now.a > 0;
                     spot.now.a = 0;
                 });
    return hasRubbed;
}

void RubbedCover::Rest()
{
    last.reset();
    cream.Stop();
}

void RubbedCover::FadeRest() { Get<Picture>()->FadeTo(0, 0.8f); }

SCENE_TYPE(RubbedCover)
} // namespace Common
