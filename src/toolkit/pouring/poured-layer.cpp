/*
 * Heaps sauce up texel by texel and paints it with gloss and shadow into a picture. Each texel
 * keeps the newest ribbon apart from what lies below, so a stroke runs into itself while a later
 * one lies on top. Pour and Wipe change this heap first and then have Light repaint the
 * surroundings from its heights. Begin has to come before them, as it makes the rows that they
 * index.
 */
#include "toolkit/pouring/poured-layer.h"

namespace Common
{
void PouredLayer::Begin(Picture& shown)
{
    layer.Begin(shown, true);
    rows.assign(size_t(layer.Texels()->Height()), {});
    Stop();
}

void PouredLayer::Stop()
{
    last.reset();
    // The next pour counts as a new ribbon in Heap. Begin comes through here too, so the number is
    // already 1 at the first pour and differs from the 0 of an untouched spot.
    ++ribbons;
}

bool PouredLayer::Pour(Vec2 place, float halfWidth, Color color)
{
    glm::ivec2 now = layer.TexelAt(place), from = last.value_or(now);
    float radius = layer.InTexels(halfWidth), stride = layer.brush ? layer.brush->Stride() * radius : 0;
    // Too short a way leaves last as it is, so slow movement adds up: with a radius of 10 and a
    // Stride of 0.5 it waits for 5 texels.
    if (last == now || (last && glm::distance(Vec2(from), Vec2(now)) < stride))
        return false;
    last = now;
    layer.Stroke(from, now, radius, [&](const PaintSpot& spot) { Heap(spot, radius, color); });
    Light(from, now, radius);
    return layer.Shows(now);
}

bool PouredLayer::Wipe(Vec2 place, float halfWidth)
{
    // Pour uses the same last. Without a Stop in between, wiping would start from where the
    // pouring ended.
    glm::ivec2 now = layer.TexelAt(place), from = last.value_or(now);
    last = now;
    float radius = layer.InTexels(halfWidth);
    bool hasWiped = false;
    layer.Retouch(from, now, radius,
                  [&](const PaintSpot& spot) { hasWiped |= std::exchange(At(spot.at), {}).Whole().opacity > 0; });
    Light(from, now, radius);
    return hasWiped;
}

void PouredLayer::Light(glm::ivec2 from, glm::ivec2 to, float radius)
{
    constexpr float shadow = 5; // texels around it that it darkens
    // Lit looks at heights up to two columns and three rows away, about 3.6 texels, so spots
    // outside the stroke change their look as well.
    layer.Retouch(from, to, radius + shadow, [this](const PaintSpot& spot) { spot.now = Lit(spot); });
}

// ---- How it lies ----

PouredLayer::Spot& PouredLayer::At(glm::ivec2 place)
{
    std::vector<Spot>& row = rows[size_t(place.y)];
    if (row.empty())
        row.resize(size_t(layer.Texels()->Width()));
    return row[size_t(place.x)];
}

PouredLayer::Sauce PouredLayer::Spot::Whole() const
{
    float through = below.opacity * (1 - ribbon.opacity), opacity = ribbon.opacity + through;
    if (opacity <= 0)
        return {};
    constexpr float settled = 0.5f; // what lies below a ribbon is pressed down by it
    // A ribbon of 3 on a heap of 4 makes max(4, 3 + 2) = 5. Its thin rim of 1 would make only 3,
    // so the heap stays at 4 there.
    float height = std::max(below.height, ribbon.height + below.height * settled);
    return {height, opacity, (ribbon.color * ribbon.opacity + below.color * through) / opacity};
}

// A ribbon is round across, and where it meets itself both run together.
void PouredLayer::Heap(const PaintSpot& spot, float radius, Color color)
{
    constexpr float bulge = 0.26f; // of its half width
    Spot& here = At(spot.at);
    if (std::exchange(here.number, ribbons) != ribbons)
    {
        // The old ribbon must be merged into below before it is overwritten, or it would vanish
        // under the new one.
        here.below = here.Whole();
        here.ribbon = {0, 0, {color.r, color.g, color.b}};
    }
    float across = spot.distance / radius;
    // With a radius of 10 it is 2.6 high in the middle, 1.95 halfway out and 0 at the rim. Taking
    // the larger value keeps overlapping dabs of one ribbon from piling up.
    here.ribbon.height = std::max(here.ribbon.height, bulge * radius * (1 - across * across));
    here.ribbon.opacity = std::max(here.ribbon.opacity, std::min(radius - spot.distance, 1.f));
}

// ---- How it looks ----

float PouredLayer::HeightAt(int x, int y)
{
    const Texture& texels = *layer.Texels();
    return At({std::clamp(x, 0, texels.Width() - 1), std::clamp(y, 0, texels.Height() - 1)}).Whole().height;
}

// The light comes from the upper left, so it throws its shadow to the lower right.
Texel PouredLayer::Lit(const PaintSpot& spot)
{
    static const Vec3 light = glm::normalize(Vec3(-0.45f, 0.8f, 0.9f)), shine = glm::normalize(light + Vec3(0, 0, 1));
    auto [x, y] = std::pair(spot.at.x, spot.at.y);
    Sauce sauce = At(spot.at).Whole();
    // The neighbours are two texels apart, hence the 2: a difference of 2 in height tilts the
    // surface by 45 degrees.
    Vec3 slope{HeightAt(x - 1, y) - HeightAt(x + 1, y), HeightAt(x, y - 1) - HeightAt(x, y + 1), 2};
    Vec3 up = glm::normalize(slope);
    float lit = 0.62f + 0.5f * std::max(glm::dot(up, light), 0.f);
    float gloss = 0.85f * std::pow(std::max(glm::dot(up, shine), 0.f), 90.f);
    Vec3 color = glm::mix(sauce.color * lit, Vec3(1), gloss);

    // A height of 2 darkens by 0.25, and from 2.8 on it stays at 0.35. Where sauce covers the spot
    // fully, no shadow shows.
    float shade = std::min(HeightAt(x - 2, y + 3) / 8, 0.35f) * (1 - sauce.opacity);
    float opacity = sauce.opacity + shade;
    if (opacity <= 0)
        return {};
    color *= sauce.opacity / opacity; // the shadow is dark
    // The picture's own alpha limits the result, so nothing appears where the picture is
    // transparent.
    return ToTexel({color.x, color.y, color.z, opacity * float(spot.original.a) / 255});
}
} // namespace Common
