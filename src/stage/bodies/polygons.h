// Polygons of any shape: around what a sprite shows, and cut into convex ones. Part of the stage.
#pragma once

#include "stage/assets.h"

namespace Geometry
{
using Corners = std::vector<Vec2>;

// Convex polygons of at most eight corners that together cover the whole one.
std::vector<Corners> ConvexParts(Corners polygon);
// Around each island of the sprite that is not clear, in parts of its size from the lower left corner.
const std::vector<Corners>& OutlinesOf(const Sprite& sprite);
} // namespace Geometry
