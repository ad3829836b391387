#include "toolkit/painting/brushes.h"

namespace Common
{
static float Cross(Vec2 a, Vec2 b) { return a.x * b.y - a.y * b.x; }

float CircularBrushStrategy::Distance(Vec2 texel, Vec2 from, Vec2 to, float) const
{
    return glm::distance(texel, NearestOnLine(from, to, texel));
}

float SquareBrushStrategy::Distance(Vec2 texel, Vec2 from, Vec2 to, float) const
{
    Vec2 away = glm::abs(texel - NearestOnLine(from, to, texel));
    return std::max(away.x, away.y);
}

// Its base is where the brush was, as wide as that, and its tip where it is now.
float TriangleBrushStrategy::Distance(Vec2 texel, Vec2 from, Vec2 to, float size) const
{
    Vec2 way = to - from;
    float length = glm::length(way);
    if (length < 0.001f)
        return std::numeric_limits<float>::max();
    Vec2 aside = Vec2(-way.y, way.x) / length * size;
    std::array<Vec2, 3> corners{from + aside, from - aside, to};
    float whole = Cross(corners[1] - corners[0], corners[2] - corners[0]), least = 1;
    for (size_t i = 0; i < 3; ++i)
    {
        Vec2 corner = corners[i], next = corners[(i + 1) % 3];
        least = std::min(least, Cross(next - corner, texel - corner) / whole);
    }
    return size * (1 - 3 * least); // a third in the middle, nothing at the edge
}

SCENE_TYPE(BrushStrategyBase)
SCENE_TYPE(CircularBrushStrategy)
SCENE_TYPE(SquareBrushStrategy)
SCENE_TYPE(TriangleBrushStrategy)
} // namespace Common
