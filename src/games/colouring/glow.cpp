/*
 * Lets a painted picture shine by laying a small, blurred texture of its bright colours around it.
 * A timer calls Shine, which first compares a few texels with the last look and does the costly
 * part only after a change. LightsOf then gathers the colours in coarse cells and spreads them,
 * and the result is written into the one texture that LieBelow made.
 */
#include "games/colouring/glow.h"

namespace ColouringGame
{
namespace
{
constexpr int cell = 16; // texels of the picture that share one of the light's
constexpr int rim = 8;   // of the light around the picture
// Several plain averages in a row come close to a soft bell curve.
constexpr int passes = 3;

// Each light spreads over its neighbours in a row, or in a column.
void Spread(std::vector<Vec3>& lights, int count, int step, int lines, int lineStep, int radius)
{
    // Running sums: each window is one subtraction, however wide it is. They are complete before
    // the line is overwritten, so no light is counted after it was already spread.
    std::vector<Vec3> before(size_t(count) + 1);
    for (int line = 0; line < lines; ++line)
    {
        auto at = [&](int i) -> Vec3& { return lights[size_t(line * lineStep + i * step)]; };
        for (int i = 0; i < count; ++i)
            before[size_t(i) + 1] = before[size_t(i)] + at(i);
        for (int i = 0; i < count; ++i)
        {
            int from = std::max(i - radius, 0), to = std::min(i + radius + 1, count);
            // Divides by the full width even where the edge cuts the window, so light fades there:
            // with radius 2 the first cell adds three values but divides by five.
            at(i) = (before[size_t(to)] - before[size_t(from)]) / float(2 * radius + 1);
        }
    }
}
} // namespace

void Glow::FirstFrame()
{
    constexpr float often = 0.08f; // light may lag a little behind the brush
    Every(0, often, [this] { Shine(); });
}

// No brush is so fine that it would pass between these texels.
bool Glow::HasChanged(const Texture& painted)
{
    std::vector<Texel> now;
    for (int y = cell / 2; y < painted.Height(); y += cell)
        for (int x = cell / 2; x < painted.Width(); x += cell)
            now.push_back(painted.At(x, y));
    // The first look is compared with an empty list and so counts as a change.
    return std::exchange(seen, now) != now;
}

void Glow::Shine()
{
    // Returns before seen is renewed, so what was painted meanwhile is noticed later.
    if (!object.IsVisible())
        return;
    const Sprite lamp = object.Parent()->Get<Picture>()->sprite;
    const std::shared_ptr<const Texture> painted = lamp.Texels2D();
    if (!HasChanged(*painted))
        return;
    // A picture 512 texels wide gives 32 + 1 + 16 = 49; the extra one takes the rest of a division
    // that doesn't come out even.
    const glm::ivec2 size = glm::ivec2(painted->Width(), painted->Height()) / cell + 1 + 2 * rim;
    if (!light)
        LieBelow(lamp, size);
    const std::vector<Vec3> lights = LightsOf(*painted, size);
    std::vector<Texel>& texels = light->Texels();
    for (size_t i = 0; i < texels.size(); ++i)
        texels[i] = ToTexel({lights[i].x, lights[i].y, lights[i].z, 1});
}

void Glow::LieBelow(const Sprite& lamp, glm::ivec2 size)
{
    light = std::make_shared<Texture>(size.x, size.y);
    // The pivot lies where the picture begins inside the rim, so the rim sticks out around it.
    Get<Picture>()->sprite = Sprite::From(light, {0, 0, float(size.x), float(size.y)}, Vec2(rim) / Vec2(size));
    object.SetLocalPosition(-lamp.Pivot());
    object.SetScale(lamp.Size().x / float(lamp.Texels2D()->Width()) * float(cell) * 100);
}

std::vector<Vec3> Glow::LightsOf(const Texture& painted, glm::ivec2 size) const
{
    std::vector<Vec3> lights(size_t(size.x * size.y));
    constexpr int step = 4; // every fourth texel tells enough
    for (int y = 0; y < painted.Height(); y += step)
        for (int x = 0; x < painted.Width(); x += step)
        {
            Color color = ToColor(painted.At(x, y));
            // Full brightness is reached 0.25 above darkness; 0.1 above it gives 0.4. Transparent
            // texels add nothing.
            float brightness = std::clamp((std::max({color.r, color.g, color.b}) - darkness) * 4, 0.f, 1.f) * color.a;
            // Column 40 falls into cell 40 / 16 + 8 = 10. Squaring leaves 1 as it is but turns 0.5
            // into 0.25.
            lights[size_t((y / cell + rim) * size.x + x / cell + rim)] +=
                brightness * Vec3(color.r * color.r, color.g * color.g, color.b * color.b); // deeper
        }
    // A reach of 96 gives 96 / 16 / 3 = 2, which is also the most allowed: three passes then
    // spread 6 cells and stay within the rim of 8.
    const int radius = std::clamp(int(reach) / cell / passes, 1, rim / passes);
    for (int pass = 0; pass < passes; ++pass)
    {
        Spread(lights, size.x, 1, size.y, size.x, radius);
        Spread(lights, size.y, size.x, size.x, 1, radius);
    }
    for (Vec3& one : lights)
        one *= strength * step * step / (cell * cell);
    return lights;
}

SCENE_TYPE(Glow)
} // namespace ColouringGame
