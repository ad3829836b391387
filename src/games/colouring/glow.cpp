#include "games/colouring/glow.h"

namespace ColouringGame
{
namespace
{
constexpr int cell = 16; // texels of the picture that share one of the light's
constexpr int rim = 8;   // of the light around the picture
constexpr int passes = 3;

// Each light spreads over its neighbours in a row, or in a column.
void Spread(std::vector<Vec3>& lights, int count, int step, int lines, int lineStep, int radius)
{
    std::vector<Vec3> before(size_t(count) + 1);
    for (int line = 0; line < lines; ++line)
    {
        auto at = [&](int i) -> Vec3& { return lights[size_t(line * lineStep + i * step)]; };
        for (int i = 0; i < count; ++i)
            before[size_t(i) + 1] = before[size_t(i)] + at(i);
        for (int i = 0; i < count; ++i)
        {
            int from = std::max(i - radius, 0), to = std::min(i + radius + 1, count);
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
    return std::exchange(seen, now) != now;
}

void Glow::Shine()
{
    if (!object.IsVisible())
        return;
    const Sprite lamp = object.Parent()->Get<Picture>()->sprite;
    const std::shared_ptr<const Texture> painted = lamp.Texels2D();
    if (!HasChanged(*painted))
        return;
    const int width = painted->Width() / cell + 1 + 2 * rim, height = painted->Height() / cell + 1 + 2 * rim;

    std::vector<Vec3> lights(size_t(width * height));
    constexpr int step = 4; // every fourth texel tells enough
    for (int y = 0; y < painted->Height(); y += step)
        for (int x = 0; x < painted->Width(); x += step)
        {
            Color color = ToColor(painted->At(x, y));
            float brightness = std::clamp((std::max({color.r, color.g, color.b}) - darkness) * 4, 0.f, 1.f) * color.a;
            lights[size_t((y / cell + rim) * width + x / cell + rim)] +=
                brightness * Vec3(color.r * color.r, color.g * color.g, color.b * color.b); // deeper
        }
    const int radius = std::clamp(int(reach) / cell / passes, 1, rim / passes);
    for (int pass = 0; pass < passes; ++pass)
    {
        Spread(lights, width, 1, height, width, radius);
        Spread(lights, height, width, width, 1, radius);
    }

    if (!light)
    {
        light = std::make_shared<Texture>(width, height);
        Get<Picture>()->sprite =
            Sprite::From(light, {0, 0, float(width), float(height)}, Vec2(rim) / Vec2(width, height));
        object.SetLocalPosition(-lamp.Pivot());
        object.SetScale(lamp.Size().x / float(painted->Width()) * float(cell) * 100);
    }
    const float whole = strength * step * step / (cell * cell);
    std::vector<Texel>& texels = light->Texels();
    for (size_t i = 0; i < texels.size(); ++i)
        texels[i] = ToTexel({lights[i].x * whole, lights[i].y * whole, lights[i].z * whole, 1});
}

SCENE_TYPE(Glow)
} // namespace ColouringGame
