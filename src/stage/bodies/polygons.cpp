/*
 * Splits polygons into convex parts and finds outlines around what a sprite shows. ConvexParts
 * cuts a polygon into triangles and joins them again as far as they stay convex. For sprites, Grid
 * sums up the alpha in coarse cells and Loops follows the edge between cells that show and cells
 * that don't. OutlinesOf simplifies these loops and remembers them, while PointsAround takes the
 * largest loop as it is and spreads points along it.
 */
#include "stage/bodies/polygons.h"

#include "stage/bodies/outline.h"
#include "stage/drawing/sprite-data.h"
#include "stage/physics.h"

#include <map>

namespace Geometry
{
namespace
{
// Geometry::Polygon cuts off what goes beyond eight corners, so larger parts would lose some of
// their area.
constexpr size_t mostCorners = 8;

float Turn(Vec2 a, Vec2 b, Vec2 c) { return Cross(b - a, c - b); } // above 0: to the left

bool IsInTriangle(Vec2 point, Vec2 a, Vec2 b, Vec2 c)
{
    // For counter-clockwise triangles; the edges count as inside.
    return Cross(b - a, point - a) >= 0 && Cross(c - b, point - b) >= 0 && Cross(a - c, point - c) >= 0;
}

bool IsEar(const Corners& left, size_t at)
{
    Vec2 before = left[(at + left.size() - 1) % left.size()], tip = left[at], after = left[(at + 1) % left.size()];
    // An ear turns left and has no other corner in its triangle, so cutting it off takes away
    // nothing but inside. Corners are compared by value, so a second corner in the same place as
    // one of the three doesn't get in the way.
    return Turn(before, tip, after) > 0 && std::none_of(left.begin(), left.end(),
                                                        [&](Vec2 other) {
                                                            return other != before && other != tip && other != after &&
                                                                   IsInTriangle(other, before, tip, after);
                                                        });
}

std::vector<Corners> Triangles(Corners left)
{
    std::vector<Corners> triangles;
    // Each round removes one corner, so this ends: five corners take three rounds.
    while (left.size() >= 3)
    {
        size_t at = 0;
        while (at < left.size() && !IsEar(left, at))
            ++at;
        // Without an ear the index wraps to 0 and that corner is cut off regardless, which keeps
        // the loop going forward.
        at %= left.size(); // a polygon that crosses itself may have none
        Corners triangle{left[(at + left.size() - 1) % left.size()], left[at], left[(at + 1) % left.size()]};
        // Such a forced cut can give a flat or clockwise triangle, which is left out.
        if (SignedArea(triangle) > 0)
            triangles.push_back(std::move(triangle));
        left.erase(left.begin() + std::ptrdiff_t(at));
    }
    return triangles;
}

bool IsConvex(const Corners& corners)
{
    // Expects counter-clockwise corners; straight ones are allowed.
    for (size_t i = 0; i < corners.size(); ++i)
        if (Turn(corners[i], corners[(i + 1) % corners.size()], corners[(i + 2) % corners.size()]) < 0)
            return false;
    return true;
}

// The two as one, where they share a side and the whole is still convex.
std::optional<Corners> Joined(const Corners& a, const Corners& b)
{
    // The two corners of the shared side are counted once: two triangles make 3 + 3 - 2 = 4.
    if (a.size() + b.size() - 2 > mostCorners)
        return std::nullopt;
    for (size_t i = 0; i < a.size(); ++i)
        for (size_t j = 0; j < b.size(); ++j)
        {
            // Both run counter-clockwise, so they pass a shared side in opposite directions.
            // Comparing exactly works because the corners are copies from one polygon.
            if (a[i] != b[(j + 1) % b.size()] || a[(i + 1) % a.size()] != b[j])
                continue;
            // All of a, from the end of the shared side round to its start, then the corners of b
            // that aren't on that side.
            Corners joined;
            for (size_t k = 1; k <= a.size(); ++k)
                joined.push_back(a[(i + k) % a.size()]);
            for (size_t k = 2; k < b.size(); ++k)
                joined.push_back(b[(j + k) % b.size()]);
            if (IsConvex(joined))
                return joined;
        }
    return std::nullopt;
}

// ---- Outlines ----

// How much of the sprite shows, in a coarse grid with an empty rim.
struct Grid
{
    static constexpr int mostCells = 96;

    explicit Grid(const Sprite& sprite)
    {
        std::shared_ptr<Texture> texture = sprite.Texels2D();
        const std::vector<Texel>& texels = std::as_const(*texture).Texels();
        Area part = sprite.Texels();
        // The sprite's part is cut to the texture, so no texel outside it is read.
        int left = std::max(int(part.x), 0), right = std::min(int(part.x + part.width), texture->Width());
        int bottom = std::max(int(part.y), 0), top = std::min(int(part.y + part.height), texture->Height());
        // At least 1, as Crossing divides by it.
        size = {float(std::max(right - left, 1)), float(std::max(top - bottom, 1))};
        // For 200 by 100 texels, 200 / 96 is rounded up to steps of 3, which makes a grid of 69 by
        // 36 nodes.
        step = std::max(1, int(std::ceil(std::max(size.x, size.y) / mostCells)));
        // The extra nodes leave an empty one on both sides, so loops close before they reach the
        // edge of the grid.
        width = int(size.x) / step + 3;
        height = int(size.y) / step + 3;
        shown.resize(size_t(width * height));
        for (int y = bottom; y < top; ++y)
            for (int x = left; x < right; ++x)
                At((x - left) / step + 1, (y - bottom) / step + 1) += texels[size_t(y * texture->Width() + x)].a;
        // Also what is half clear all over has an outline.
        edge = *std::max_element(shown.begin(), shown.end()) * 0.3f;
    }

    float& At(int x, int y) { return shown[size_t(y * width + x)]; }
    // Without the first test a wholly clear sprite would show everywhere, since 0 >= 0.
    bool Shows(int x, int y) { return edge > 0 && At(x, y) >= edge; }
    // Where the edge crosses the line from one node to the next, in parts of the sprite.
    Vec2 Crossing(int x, int y, bool upwards)
    {
        float from = At(x, y), to = upwards ? At(x, y + 1) : At(x + 1, y);
        // Between a node of 0 and one of 10, an edge of 3 is crossed at 0.3. One of the two nodes
        // shows and the other doesn't, so they differ and the division holds.
        float along = (edge - from) / (to - from);
        Vec2 node = Vec2(float(x), float(y)) + (upwards ? Vec2(0, along) : Vec2(along, 0));
        // Node 1 stands for the middle of the first cell, half a step into the sprite. Crossings
        // towards the rim can fall outside and are clamped.
        return glm::clamp((node - 0.5f) * float(step) / size, 0.f, 1.f);
    }

    int width, height, step;
    Vec2 size;
    std::vector<float> shown;
    float edge;
};

// Marching squares. What shows lies to the left of the way, so islands run counter-clockwise and holes clockwise.
std::vector<Corners> Loops(Grid& grid)
{
    enum Side
    {
        Bottom,
        Right,
        Top,
        Left
    };
    // By which of the corners show (lower left 1, lower right 2, upper right 4, upper left 8): from side, to side.
    static const std::vector<std::pair<Side, Side>> ways[16] = {{},
                                                                {{Bottom, Left}},
                                                                {{Right, Bottom}},
                                                                {{Right, Left}},
                                                                {{Top, Right}},
                                                                {{Bottom, Left}, {Top, Right}},
                                                                {{Top, Bottom}},
                                                                {{Top, Left}},
                                                                {{Left, Top}},
                                                                {{Bottom, Top}},
                                                                {{Right, Bottom}, {Left, Top}},
                                                                {{Right, Top}},
                                                                {{Left, Right}},
                                                                {{Bottom, Right}},
                                                                {{Left, Bottom}},
                                                                {}};
    using Line = std::tuple<int, int, bool>; // between two nodes: x, y, upwards
    // Names a side by the node it starts from, so neighbours agree: the right side of cell (x, y)
    // and the left side of (x + 1, y) are the same Line.
    auto line = [](int x, int y, Side side) {
        return Line{x + (side == Right), y + (side == Top), side == Left || side == Right};
    };
    // Leads from each crossing to the one after it. With what shows on the left, the way enters
    // just one cell through a given line, so no entry overwrites another.
    std::map<Line, Line> next;
    for (int y = 0; y + 1 < grid.height; ++y)
        for (int x = 0; x + 1 < grid.width; ++x)
        {
            // Where the lower two nodes show, this is 1 + 2 = 3, and the way runs from right to
            // left above them.
            int corners =
                grid.Shows(x, y) + 2 * grid.Shows(x + 1, y) + 4 * grid.Shows(x + 1, y + 1) + 8 * grid.Shows(x, y + 1);
            for (auto [from, to] : ways[corners])
                next[line(x, y, from)] = line(x, y, to);
        }
    std::vector<Corners> loops;
    while (!next.empty())
    {
        Corners& loop = loops.emplace_back();
        // Crossings are erased as they are passed, so the loop ends when it is back at its first
        // one. What remains belongs to other loops.
        for (auto at = next.begin(); at != next.end();)
        {
            auto [x, y, upwards] = at->first;
            loop.push_back(grid.Crossing(x, y, upwards));
            // A copy, since erasing destroys the entry.
            Line to = at->second;
            next.erase(at);
            at = next.find(to);
        }
    }
    return loops;
}

// Around what the sprite shows, in parts of its size from the lower left corner.
std::vector<Corners> LoopsAround(const Sprite& sprite)
{
    // Has to be asked before the Grid is built, as that can load the texture. The Grid keeps its
    // own sums and doesn't need the texture afterwards.
    bool isLoaded = sprite.Shared()->texture != nullptr;
    Grid grid(sprite);
    if (!isLoaded)
        sprite.Shared()->texture = nullptr; // read only for this
    return Loops(grid);
}

// Leaves out the corners between two that lie nearly on the line from one to the other.
void Simplify(const Corners& corners, size_t from, size_t to, float slack, Corners& kept)
{
    Vec2 start = corners[from % corners.size()], way = corners[to % corners.size()] - start;
    // Starts at the slack, so only corners farther off than that are noticed.
    float length = glm::length(way), farthest = slack;
    // 0 means none, as the indices looked at are above `from`.
    size_t at = 0;
    for (size_t i = from + 1; i < to; ++i)
    {
        Vec2 apart = corners[i % corners.size()] - start;
        // When from and to are the same corner there is no line, and the plain distance counts.
        float distance = length > 0 ? std::abs(Cross(way, apart)) / length : glm::length(apart);
        if (distance > farthest)
        {
            farthest = distance;
            at = i;
        }
    }
    if (at > 0)
    {
        // The farthest corner stays and splits the stretch in two. Each call adds its start but
        // not its end, which the next stretch adds, so no corner comes twice.
        Simplify(corners, from, at, slack, kept);
        Simplify(corners, at, to, slack, kept);
    }
    else
        kept.push_back(start);
}

Corners Simplified(const Corners& loop)
{
    // A loop has no ends to draw a line between, so it is split at its first corner and the one
    // farthest from it.
    size_t opposite = 0;
    for (size_t i = 0; i < loop.size(); ++i)
        if (glm::distance(loop[i], loop[0]) > glm::distance(loop[opposite], loop[0]))
            opposite = i;
    Corners kept;
    constexpr float slack = 0.01f; // of the sprite's size
    Simplify(loop, 0, opposite, slack, kept);
    // The index loop.size() wraps round to the first corner and closes the loop.
    Simplify(loop, opposite, loop.size(), slack, kept);
    return kept;
}
} // namespace

std::vector<Corners> ConvexParts(Corners polygon)
{
    // Ears are recognised by left turns, so the corners must run counter-clockwise.
    if (SignedArea(polygon) < 0)
        std::reverse(polygon.begin(), polygon.end());
    std::vector<Corners> parts = Triangles(std::move(polygon));
    for (size_t i = 0; i < parts.size(); ++i)
        for (size_t j = i + 1; j < parts.size();)
        {
            std::optional<Corners> joined = Joined(parts[i], parts[j]);
            if (!joined)
            {
                ++j;
                continue;
            }
            parts[i] = std::move(*joined);
            parts.erase(parts.begin() + std::ptrdiff_t(j));
            j = i + 1; // the larger one may touch others
        }
    return parts;
}

// The reference stays good while the sprite's data lives; later calls may drop or refill the entry
// after that.
const std::vector<Corners>& OutlinesOf(const Sprite& sprite)
{
    struct Known
    {
        std::weak_ptr<Sprite::Data> sprite;
        std::vector<Corners> outlines;
    };
    static std::map<const Sprite::Data*, Known> known;
    Known& one = known[sprite.Shared().get()];
    // A new sprite's data can get the address of an old one. The weak pointer tells them apart,
    // where the key alone would return the wrong outlines.
    if (!sprite || one.sprite.lock() == sprite.Shared())
        return one.outlines;
    // Clears out entries whose sprites are gone, except the one in use here, which may itself have
    // expired. Erasing others from a map leaves the reference to it intact.
    std::erase_if(known, [&](auto& other) { return &other.second != &one && other.second.sprite.expired(); });
    one = {sprite.Shared(), {}};
    for (const Corners& loop : LoopsAround(sprite))
    {
        constexpr float speck = 0.003f; // of the sprite's area
        // Holes run clockwise and have an area below 0, so this drops them along with the specks.
        if (SignedArea(loop) > speck)
            one.outlines.push_back(Simplified(loop));
    }
    return one.outlines;
}

Corners EvenSteps(const Corners& loop, float apart)
{
    float length = 0;
    for (size_t i = 0; i < loop.size(); ++i)
        length += glm::distance(loop[i], loop[(i + 1) % loop.size()]);
    // The number of steps is rounded so that they fill the loop evenly: a length of 10 with 3
    // apart gives 3 steps of about 3.33.
    float count = std::max(std::round(length / apart), 1.f), step = length / count, next = 0, at = 0;
    Corners points;
    for (size_t i = 0; i < loop.size(); ++i)
    {
        Vec2 from = loop[i], to = loop[(i + 1) % loop.size()];
        float side = glm::distance(from, to);
        // A side without length is skipped, so nothing is divided by 0. The limit on the number
        // keeps rounding from adding a last point on top of the first.
        for (; next < at + side && float(points.size()) < count; next += step)
            points.push_back(from + (to - from) * ((next - at) / side));
        at += side;
    }
    return points;
}
} // namespace Geometry

std::vector<Vec2> PointsAround(const Sprite& sprite, float apart)
{
    if (!sprite)
        return {};
    std::vector<Geometry::Corners> loops = Geometry::LoopsAround(sprite);
    // Holes have negative areas, so they lose against any island.
    auto largest = std::ranges::max_element(loops, {}, &Geometry::SignedArea);
    if (largest == loops.end())
        return {};
    for (Vec2& point : *largest)
        point = point * sprite.Size() - sprite.Pivot();
    // Makes the rightmost point the first one.
    std::ranges::rotate(*largest, std::ranges::max_element(*largest, {}, &Vec2::x));
    // The lower limit keeps EvenSteps from dividing by 0 or making a huge number of points.
    return Geometry::EvenSteps(*largest, std::max(apart, 0.01f));
}
