// Where a thing that comes down can be seen and taken again: before furniture, people and piles, and beside what it
// would cover.
#pragma once

#include "stage/basics.h"

namespace Yumvale::Park
{
class Entity;

Vec2 LandingPlace(const Entity& item, Vec2 place); // there, or as near as it can be
} // namespace Yumvale::Park
