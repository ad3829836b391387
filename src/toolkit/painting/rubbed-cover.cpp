/*
 * Rub draws a stroke from the last place to the new one in one of three ways: RubOff empties
 * texels of the cover, PaintOn fills them with tinted originals, and otherwise cream is poured.
 * Begin prepares either cover or cream, and Part and Left must ask that same one. Once Part
 * reaches enough, what is left may follow and Cleared is raised, once for each Begin. Rest ends
 * the stroke, so that the next doesn't start with a line from the old place.
 */
#include "toolkit/painting/rubbed-cover.h"

#include "stage/pointer.h"
#include "toolkit/hints/patience.h"
#include "toolkit/looks/looks.h"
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

Texel Tinted(Texel texel, Color color)
{
    // The colour's parts must lie within 0 and 1, or the product may not fit a byte: 200 by 0.5
    // gives 100. Alpha stays, and with it the drawn outline.
    auto in = [](unsigned char part, float by) { return (unsigned char)(float(part) * by); };
    return {in(texel.r, color.r), in(texel.g, color.g), in(texel.b, color.b), texel.a};
}
// From 0 to 1, different everywhere: no spoon leaves straight edges.
float Wave(glm::ivec2 at)
{
    // Depends on the texel alone, so overlapping strokes agree on where the ragged edge runs.
    Vec2 place = Vec2(at) * 0.045f;
    return 0.5f +
           0.5f * std::sin(place.x + 1.7f * std::sin(place.y * 0.8f)) * std::cos(place.y + std::sin(place.x * 0.7f));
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
    // Without a sprite it stays unbegun, and each Rub tries again.
    hasBegun = bool(picture.sprite); // else it waits for one
    if (!hasBegun)
        return;
    paints && !asDrawn ? cream.Begin(picture) : cover.Begin(picture, paints);
    // FadeRest may have taken the alpha to 0 the last time.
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
    bool hasRubbed = !paints ? RubOff(place) : asDrawn ? PaintOn(place) : cream.Pour(place, radius, color);
    if (hasRubbed)
        GoesWell();
    if (hasRubbed && rubbing)
        PlayWithOthers(rubbing, false, 0);
    // The exchange is reached only when there is enough, and sets the flag before Cleared is
    // raised: a listener may call Begin, and its reset then holds.
    if (Part() >= enough && !std::exchange(isCleared, true))
    {
        if (fades && !paints)
            FadeRest();
        if (fades && paints && asDrawn)
            PaintRest();
        Cleared();
    }
    return hasRubbed;
}

bool RubbedCover::RubOff(Vec2 place)
{
    constexpr float ragged = 0.3f;
    // With a reach of 20 the stroke clears and counts a round core of 20 texels. Retouch then goes
    // out to 31: it clears up to a ragged edge between 20 and 26 and darkens the 5 texels beyond,
    // none of which counts for Part.
    float reach = cover.InTexels(radius);
    glm::ivec2 now = cover.TexelAt(place), from = last.value_or(now);
    last = now;
    bool hasRubbed = false;
    cover.Stroke(from, now, reach,
                 [&](const PaintSpot& spot)
                 {
                     hasRubbed |= spot.now.a > 0;
                     spot.now.a = 0;
                 });
    cover.Retouch(from, now, reach * (1 + ragged) + rim,
                  [&](const PaintSpot& spot)
                  {
                      float edge = reach * (1 + ragged * Wave(spot.at));
                      if (spot.distance < edge)
                          spot.now.a = 0;
                      else if (spot.now.a > 0 && spot.distance < edge + rim)
                          spot.now = Shaded(spot.original);
                  });
    return hasRubbed;
}

bool RubbedCover::PaintOn(Vec2 place)
{
    glm::ivec2 now = cover.TexelAt(place), from = last.value_or(now);
    last = now;
    bool hasPainted = false;
    cover.Stroke(from, now, cover.InTexels(radius),
                 [&](const PaintSpot& spot)
                 {
                     Texel cream = Tinted(spot.original, color);
                     // Compared with the wanted colour, not with empty, so painting over in
                     // another colour counts as something done too.
                     hasPainted |= spot.now != cream;
                     spot.now = cream;
                 });
    return hasPainted;
}

// Outwards from where the tool is.
void RubbedCover::PaintRest()
{
    // PaintOn has just set last. Place and colour are copied, because the tool may be lifted,
    // which resets last, or the colour changed while this still spreads.
    auto spread = [this, from = *last, color = color](float radius)
    {
        cover.Stroke(from, from, radius,
                     [color](const PaintSpot& spot)
                     {
                         // Leaves alone what was painted by hand.
                         if (spot.now.a == 0)
                             spot.now = Tinted(spot.original, color);
                     });
    };
    const Texture& whole = *cover.Texels();
    // Width plus height exceeds the diagonal, so the circle reaches every corner from anywhere
    // within: 700 against 500 for 300 by 400 texels.
    TweenValue(this, cover.InTexels(radius), float(whole.Width() + whole.Height()), 0.7f, spread);
}

void RubbedCover::Rest()
{
    last.reset();
    cream.Stop();
}

std::optional<Vec2> RubbedCover::Left() const
{
    // Neither cover nor cream has texels yet, so the middle of what is drawn has to do.
    if (!hasBegun)
        return BoundsOf(object).Centre();
    return paints && !asDrawn ? cream.Left() : cover.Left();
}

void RubbedCover::FadeRest() { Get<Picture>()->FadeTo(0, 0.8f); }

SCENE_TYPE(RubbedCover)
} // namespace Common
