/*
 * Draws lines and trails as bands with round ends. Both turn their points into knots in world
 * places, and DrawThrough makes these into cuts across the line, which the brush joins to one
 * band. A trail gathers its points in LateFrame and works out their age when it is drawn, whereas
 * a line has fixed points. Bounds widens the box around the same points by half the width.
 */
#include "stage/drawing/brush.h"
#include "stage/scene.h"

namespace
{
struct Knot
{
    Vec2 at;
    float half; // of the width
    Color color;
};

// The direction turned a quarter to the left: (1, 0) gives (0, 1). Points that nearly coincide
// have no direction and get (0, 1), which avoids a division by zero.
Vec2 Leftwards(Vec2 from, Vec2 to)
{
    Vec2 along = to - from;
    float length = glm::length(along);
    return length > 1e-6f ? Vec2(-along.y, along.x) / length : Vec2(0, 1);
}

// Half a disc as a run of cuts, so that a line ends round.
void AddCap(std::vector<Brush::Cut>& cuts, const Knot& end, Vec2 left, bool atStart)
{
    constexpr int steps = 6;
    Vec2 outwards = atStart ? Vec2(-left.y, left.x) : Vec2(left.y, -left.x);
    for (int i = 0; i < steps; ++i)
    {
        // The start runs from 90 down to 15 degrees, the end from 15 up to 90, so the cuts stay in
        // order along the line. The full width at 0 degrees is the knot's own cut, which
        // DrawThrough adds.
        float angle = float(atStart ? steps - i : i + 1) / steps * 90 / degrees;
        cuts.push_back({end.at + outwards * (end.half * std::sin(angle)), left, end.half * std::cos(angle), end.color});
    }
}

// Needs at least one knot, or last would wrap around; Line::Draw checks for that, and Trail::Draw
// always adds the object's position.
void DrawThrough(Brush& brush, std::vector<Knot> knots, bool closed)
{
    auto same = [](const Knot& a, const Knot& b) { return glm::distance(a.at, b.at) < 1e-4f; };
    knots.erase(std::unique(knots.begin(), knots.end(), same), knots.end());
    if (closed && knots.size() > 2 && !same(knots.front(), knots.back()))
        knots.push_back(knots.front());
    // A second knot close by gives the dot a direction, and the two caps make it round.
    if (knots.size() == 1) // a dot
        knots.push_back({knots[0].at + Vec2(1e-3f, 0), knots[0].half, knots[0].color});
    size_t last = knots.size() - 1;
    std::vector<Brush::Cut> cuts;
    for (size_t i = 0; i <= last && last > 0; ++i)
    {
        // In a closed line the last knot repeats the first. For a triangle last is 3: knot 0 looks
        // back to knot 2, and knot 3 ahead to knot 1, so both get the same cut and the seam shuts.
        size_t before = i > 0 ? i - 1 : closed ? last - 1 : 0, after = i < last ? i + 1 : closed ? 1 : last;
        Vec2 in = before == i ? Leftwards(knots[i].at, knots[after].at) : Leftwards(knots[before].at, knots[i].at);
        Vec2 out = after == i ? in : Leftwards(knots[i].at, knots[after].at);
        // Where the line turns straight back, the two directions cancel out and can't be
        // normalized, so the outgoing one is taken.
        Vec2 left = glm::length(in + out) > 1e-3f ? glm::normalize(in + out) : out;
        // At a right angle the dot product is 0.71 and the cut 1.41 times as wide. The limit of
        // 0.5 stops sharp bends at twice the width.
        float corner = 1 / std::max(glm::dot(left, out), 0.5f); // keeps the width around a bend
        if (i == 0 && !closed)
            AddCap(cuts, knots[i], left, true);
        cuts.push_back({knots[i].at, left, knots[i].half * corner, knots[i].color});
        if (i == last && !closed)
            AddCap(cuts, knots[i], left, false);
    }
    brush.UseWorldPlaces();
    brush.Band(cuts);
}

Area Around(const std::vector<Vec2>& points, float margin)
{
    if (points.empty())
        return {};
    Vec2 min = points[0], max = points[0];
    for (Vec2 point : points)
    {
        min = glm::min(min, point);
        max = glm::max(max, point);
    }
    return {min.x - margin, min.y - margin, max.x - min.x + 2 * margin, max.y - min.y + 2 * margin};
}

// The length of the object's upward axis in the world; its sideways scale has no say in a line's
// width.
float ScaleOf(const Object& object) { return glm::length(Vec2(object.ToWorld()[1])); }
} // namespace

// ---- Line ----

void Line::Draw(Brush& brush) const
{
    std::vector<Knot> knots;
    float half = width / 2 * (inWorld ? 1 : ScaleOf(object));
    for (Vec3 point : points)
        knots.push_back({inWorld ? point : object.ToWorld(point), half, color});
    if (!knots.empty())
        DrawThrough(brush, std::move(knots), closed);
}

Area Line::Bounds() const
{
    std::vector<Vec2> places;
    for (Vec3 point : points)
        places.emplace_back(inWorld ? point : object.ToWorld(point));
    return Around(places, width / 2 * (inWorld ? 1 : ScaleOf(object)));
}

// ---- Trail ----

void Trail::LateFrame()
{
    constexpr float step = 0.04f; // shorter ones would show as corners, longer ones would lag
    Vec3 here = object.Position();
    // A lifetime below zero keeps all points for good.
    if (lifetime >= 0)
        std::erase_if(passed, [&](const Passed& one) { return GameTime() - one.time > lifetime; });
    if (passed.empty() || glm::distance(passed.back().place, here) >= step)
        passed.push_back({here, GameTime()});
}

void Trail::Draw(Brush& brush) const
{
    std::vector<Knot> knots;
    auto add = [&](Vec3 place, double time)
    {
        // Half a second after passing, with a lifetime of 2, age is 0.25: a quarter of the way to
        // endWidth and endColor. Without a lifetime above zero the trail keeps its first width and
        // colour.
        float age = lifetime > 0 ? std::clamp(float(GameTime() - time) / lifetime, 0.f, 1.f) : 0;
        knots.push_back({place, Lerp(width, endWidth, age) / 2, Lerp(color, endColor, age)});
    };
    for (const Passed& one : passed)
        add(one.place, one.time);
    // Joins the trail to the object, which can be up to a step away from the last point kept.
    add(object.Position(), GameTime());
    // An object that hasn't moved draws nothing here, where DrawThrough would make a dot.
    if (glm::distance(knots.front().at, knots.back().at) > 1e-4f || knots.size() > 2)
        DrawThrough(brush, std::move(knots), false);
}

Area Trail::Bounds() const
{
    std::vector<Vec2> places{Vec2(object.Position())};
    for (const Passed& one : passed)
        places.emplace_back(one.place);
    // The wider of both ends covers each width in between, whatever the age.
    return Around(places, std::max(width, endWidth) / 2);
}

SCENE_TYPE(Trail)
SCENE_TYPE(Line)
