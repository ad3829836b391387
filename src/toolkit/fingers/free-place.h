// Where a thing lies among others, so that none hides another by itself.
//
//     Vec2 free = FreePlace(place, toppings, 1, [this](Vec2 near) { return NearestWithin(near, middle, 2); });
#pragma once

#include "stage/object.h"

class Picture;

namespace Common
{
Vec2 NearestWithin(Vec2 place, Vec2 middle, float radius);

bool IsSentByTap(); // what arrives now

// What a finger lets go lies there, on top of others if the child likes that. What a tap has sent lies where there is
// most room.
Vec2 FreePlace(Vec2 wanted, const std::vector<Ref<Object>>& things, float apart,
               const std::function<Vec2(Vec2)>& nearestAllowed, const Ref<Picture>& food = {});

// The nearest place that is so far apart from all those things, or else the one with the most room.
Vec2 NearestFreePlace(Vec2 wanted, const std::vector<Ref<Object>>& things, float apart,
                      const std::function<Vec2(Vec2)>& nearestAllowed);

// Where a careful child would lay the next one: in the middle of the largest piece that is still bare. One after the
// other they spread over all that is allowed around `middle`, but for the holes of the food.
Vec2 RoomiestPlace(Vec2 middle, const std::vector<Ref<Object>>& things, float apart,
                   const std::function<Vec2(Vec2)>& nearestAllowed, const Ref<Picture>& food = {});
} // namespace Common
