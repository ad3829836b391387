// The shapes of colliders: convex pieces, and what lies in, on and across them. Part of the stage.
#pragma once

#include "stage/basics.h"

#include <box2d/b2_collision.h>
#include <span>

inline b2Vec2 ToB2(Vec2 point) { return {point.x, point.y}; }
inline Vec2 FromB2(b2Vec2 point) { return {point.x, point.y}; }

namespace Geometry
{
inline float Cross(Vec2 a, Vec2 b) { return a.x * b.y - a.y * b.x; }
float SignedArea(std::span<const Vec2> corners); // below 0 where they go round clockwise

// The hull of its corners, counter-clockwise. With a radius it is a disc (one corner) or a capsule (two); two corners
// without a radius are a wall.
struct Piece
{
    static constexpr size_t mostCorners = b2_maxPolygonVertices;

    std::array<b2Vec2, mostCorners> corners;
    int count = 0;
    float radius = 0;

    bool IsWall() const { return count == 2 && radius == 0; }
};
using Outline = std::vector<Piece>;

Piece Disc(Vec2 centre, float radius);
Piece Capsule(Vec2 from, Vec2 to, float radius);
// Empty where the corners enclose next to nothing; more than eight are cut off.
std::optional<Piece> Polygon(std::span<const Vec2> corners);

b2AABB BoxAround(const Outline& outline);
bool Contains(const Piece& piece, Vec2 point);
Vec2 NearestPoint(const Piece& piece, Vec2 point);
// A point that both share.
std::optional<Vec2> CommonPoint(const Piece& a, const Piece& b);
// The part of the way from one point to another at which it comes into the piece.
std::optional<float> Entry(const Piece& piece, Vec2 from, Vec2 to);
Piece SeenFrom(const Piece& piece, const b2Transform& place);
std::array<b2Vec2, 4> SidesOf(const Piece& capsule); // the box between its ends
bool Nearly(const Outline& a, const Outline& b);
} // namespace Geometry
