// Small hands let everything go in the same place, where one thing would hide the others.
//
//     Vec2 free = FreePlace(place, toppings, 1, [this](Vec2 near) { return NearestWithin(near, middle, 2); });
#pragma once

#include "stage/object.h"

namespace Common
{
Vec2 NearestWithin(Vec2 place, Vec2 middle, float radius);

// The nearest place that is so far apart from all those things, or else the one with the most room.
Vec2 FreePlace(Vec2 wanted, const std::vector<Ref<Object>>& things, float apart,
               const std::function<Vec2(Vec2)>& nearestAllowed);
} // namespace Common
