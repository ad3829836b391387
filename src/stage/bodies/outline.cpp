/*
 * Answers questions about convex pieces: whether they hold a point, share one with another piece,
 * or where a line comes into them. Hulls are tested by which side of each edge a point lies on,
 * which works only for corners that run counter-clockwise, as Polygon and SidesOf give them. Discs
 * and capsules are handled as a point or a line with a radius around it. The Entry functions
 * return a part of the way from 0 to 1, or nothing for a miss.
 */
#include "stage/bodies/outline.h"

#include <box2d/b2_distance.h>

namespace Geometry
{
namespace
{
constexpr float thinnest = 1e-4f; // what is thinner than that counts as nothing

b2DistanceOutput Distance(const Piece& a, const Piece& b)
{
    b2DistanceInput input;
    input.proxyA.Set(a.corners.data(), a.count, a.radius);
    input.proxyB.Set(b.corners.data(), b.count, b.radius);
    // Both pieces are given in the same space, so neither needs to be moved.
    input.transformA.SetIdentity();
    input.transformB.SetIdentity();
    input.useRadii = true;
    b2SimplexCache cache;
    // Tells Box2D that there is no earlier result to start from; the cache is otherwise
    // uninitialised.
    cache.count = 0;
    b2DistanceOutput output;
    b2Distance(&output, &cache, &input);
    return output;
}

std::optional<float> EntryIntoDisc(Vec2 centre, float radius, Vec2 from, Vec2 way)
{
    Vec2 apart = from - centre;
    // Solves a*t*t + 2*b*t + c = 0 for the part t of the way. From (-3, 0) by (4, 0) into a disc
    // of radius 1 at the origin, a = 16, b = -12 and c = 8, which gives 0.5, the point (-1, 0).
    float a = glm::dot(way, way), b = glm::dot(apart, way), c = glm::dot(apart, apart) - radius * radius;
    // The start is already inside.
    if (c <= 0)
        return 0.f;
    float under = b * b - a * c;
    // The line misses, has no length, or leads away from the disc.
    if (under < 0 || a <= 0 || b > 0)
        return std::nullopt;
    float at = (-b - std::sqrt(under)) / a;
    return at <= 1 ? std::optional(at) : std::nullopt;
}

std::optional<float> EntryIntoHull(std::span<const b2Vec2> corners, Vec2 from, Vec2 way)
{
    // The stretch of the way that is inside all sides so far; each side can only shorten it.
    // Through a unit square from (-1, 0.5) by (4, 0) it ends up as 0.25 to 0.5. A start inside
    // leaves enters at 0.
    float enters = 0, leaves = 1;
    for (size_t i = 0; i < corners.size(); ++i)
    {
        Vec2 corner = FromB2(corners[i]), side = FromB2(corners[(i + 1) % corners.size()]) - corner;
        float outside = Cross(from - corner, side), goingOut = Cross(way, side);
        // Runs along this side: outside of it the line can't hit at all, otherwise the side sets
        // no limit.
        if (goingOut == 0)
        {
            if (outside > 0)
                return std::nullopt;
            continue;
        }
        float at = -outside / goingOut;
        goingOut < 0 ? enters = std::max(enters, at) : leaves = std::min(leaves, at);
    }
    return enters <= leaves ? std::optional(enters) : std::nullopt;
}

std::optional<float> EntryIntoWall(Vec2 start, Vec2 end, Vec2 from, Vec2 way)
{
    Vec2 wall = end - start;
    float turned = Cross(way, wall);
    // Parallel lines count as a miss, even if one lies on the other.
    if (turned == 0)
        return std::nullopt;
    // Where the two lines cross, as a part of the way and as a part of the wall; both must lie
    // within 0 to 1.
    float at = Cross(start - from, wall) / turned, along = Cross(start - from, way) / turned;
    return at >= 0 && at <= 1 && along >= 0 && along <= 1 ? std::optional(at) : std::nullopt;
}
} // namespace

float SignedArea(std::span<const Vec2> corners)
{
    float area = 0;
    // Adds up triangles that fan out from the first corner. Measuring from there keeps the
    // products small for shapes far from the origin.
    for (size_t i = 0; i < corners.size(); ++i)
        area += Cross(corners[i] - corners[0], corners[(i + 1) % corners.size()] - corners[0]) / 2;
    return area;
}

Piece Disc(Vec2 centre, float radius) { return {{ToB2(centre)}, 1, radius}; }

Piece Capsule(Vec2 from, Vec2 to, float radius) { return {{ToB2(from), ToB2(to)}, 2, radius}; }

// Convexity isn't checked, so the corners have to be convex already.
std::optional<Piece> Polygon(std::span<const Vec2> corners)
{
    corners = corners.first(std::min(corners.size(), Piece::mostCorners));
    if (corners.size() < 3)
        return std::nullopt;
    float longest = 0, area = SignedArea(corners);
    for (Vec2 corner : corners)
        longest = std::max(longest, glm::distance(corner, corners[0]));
    // Area against length makes this a limit on width: a triangle 2 long and 0.0001 high has an
    // area of 0.0001, below the 0.0002 needed. Written with a not, it turns away NaN as well.
    if (!(std::abs(area) > thinnest * longest))
        return std::nullopt;
    Piece piece;
    piece.count = int(corners.size());
    for (size_t i = 0; i < corners.size(); ++i)
        piece.corners[i] = ToB2(corners[area > 0 ? i : corners.size() - 1 - i]);
    return piece;
}

b2AABB BoxAround(const Outline& outline)
{
    // An empty outline gives this empty box at the origin; otherwise the first corner replaces it,
    // so the origin doesn't stretch the result.
    b2AABB box{{0, 0}, {0, 0}};
    bool isFirst = true;
    for (const Piece& piece : outline)
        for (int i = 0; i < piece.count; ++i)
        {
            b2Vec2 corner = piece.corners[size_t(i)], reach{piece.radius, piece.radius};
            box.lowerBound = isFirst ? corner - reach : b2Min(box.lowerBound, corner - reach);
            box.upperBound = isFirst ? corner + reach : b2Max(box.upperBound, corner + reach);
            isFirst = false;
        }
    return box;
}

bool Contains(const Piece& piece, Vec2 point)
{
    if (piece.IsWall())
        return false;
    // The first and the last corner are the same one for a disc and the two ends for a capsule.
    if (piece.radius > 0)
        return glm::distance(
                   NearestOnLine(FromB2(piece.corners[0]), FromB2(piece.corners[size_t(piece.count - 1)]), point),
                   point) <= piece.radius;
    for (size_t i = 0; i < size_t(piece.count); ++i)
    {
        Vec2 corner = FromB2(piece.corners[i]), next = FromB2(piece.corners[(i + 1) % size_t(piece.count)]);
        // A point on an edge gives 0 and counts as inside.
        if (Cross(next - corner, point - corner) < 0)
            return false;
    }
    return true;
}

Vec2 NearestPoint(const Piece& piece, Vec2 point)
{
    if (Contains(piece, point))
        return point;
    Vec2 nearest = FromB2(piece.corners[0]);
    for (size_t i = 0; i < size_t(piece.count); ++i)
    {
        Vec2 on = NearestOnLine(FromB2(piece.corners[i]), FromB2(piece.corners[(i + 1) % size_t(piece.count)]), point);
        if (glm::distance(on, point) < glm::distance(nearest, point))
            nearest = on;
    }
    // The point is outside here, so it is farther than the radius from `nearest` and the direction
    // has a length.
    return piece.radius > 0 ? nearest + glm::normalize(point - nearest) * piece.radius : nearest;
}

std::optional<Vec2> CommonPoint(const Piece& a, const Piece& b)
{
    if (a.count == 1 && b.count == 1)
    {
        Vec2 from = FromB2(a.corners[0]), way = FromB2(b.corners[0]) - from;
        float reach = a.radius + b.radius;
        // Divides the way between the centres by the radii: with 1 and 3 the point lies a quarter
        // of the way from a, within both discs.
        return glm::dot(way, way) <= reach * reach ? std::optional(from + way * (a.radius / reach)) : std::nullopt;
    }
    b2DistanceOutput output = Distance(a, b);
    // With radii in use, Box2D reports a distance of 0 for pieces that overlap; the small margin
    // allows for rounding.
    return output.distance < 10 * b2_epsilon ? std::optional(FromB2(0.5f * (output.pointA + output.pointB)))
                                             : std::nullopt;
}

std::optional<float> Entry(const Piece& piece, Vec2 from, Vec2 to)
{
    Vec2 way = to - from;
    std::span<const b2Vec2> corners(piece.corners.data(), size_t(piece.count));
    if (piece.IsWall())
        return EntryIntoWall(FromB2(corners[0]), FromB2(corners[1]), from, way);
    if (piece.radius == 0)
        return EntryIntoHull(corners, from, way);
    std::optional<float> first;
    auto take = [&](std::optional<float> at)
    {
        if (at && (!first || *at < *first))
            first = at;
    };
    // A capsule is two discs and the box between them, and the earliest entry into any of these is
    // the entry into the whole.
    for (b2Vec2 centre : corners)
        take(EntryIntoDisc(FromB2(centre), piece.radius, from, way));
    // With both ends in one place there is no direction to build the box from, and the discs are
    // enough.
    if (corners.size() == 2 && corners[0] != corners[1])
        take(EntryIntoHull(SidesOf(piece), from, way));
    return first;
}

Piece SeenFrom(const Piece& piece, const b2Transform& place)
{
    Piece seen = piece;
    // The inverse transform: from the space around `place` into its own. The radius stays, as
    // nothing is scaled.
    for (size_t i = 0; i < size_t(piece.count); ++i)
        seen.corners[i] = b2MulT(place, piece.corners[i]);
    return seen;
}

std::array<b2Vec2, 4> SidesOf(const Piece& capsule)
{
    b2Vec2 from = capsule.corners[0], to = capsule.corners[1], along = to - from;
    along.Normalize();
    // To the right of the way, so the corners run counter-clockwise: (0, 0) to (4, 0) with radius
    // 1 gives (0, -1), (4, -1), (4, 1), (0, 1).
    b2Vec2 side = capsule.radius * b2Vec2(along.y, -along.x);
    return {from + side, to + side, to - side, from - side};
}

bool Nearly(const Outline& a, const Outline& b)
{
    constexpr float slack = 1e-3f;
    // Also fails for different numbers of pieces. Pieces and corners have to come in the same
    // order to match.
    return std::equal(a.begin(), a.end(), b.begin(), b.end(),
                      [](const Piece& one, const Piece& other)
                      {
                          if (one.count != other.count || std::abs(one.radius - other.radius) > slack)
                              return false;
                          for (size_t i = 0; i < size_t(one.count); ++i)
                              if (b2DistanceSquared(one.corners[i], other.corners[i]) > slack * slack)
                                  return false;
                          return true;
                      });
}
} // namespace Geometry
