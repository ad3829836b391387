// Where a thing that comes down can be seen and taken again: before furniture, people and piles, and beside what it
// would cover.
#pragma once

#include "stage/basics.h"

namespace Yumvale::Park
{
class Entity;

Vec2 LandingPlace(const Entity& item, Vec2 place); // there, or as near as it can be

// What a machine on a worktop throws out lands before that, and not on the strip of floor behind: how high its foot may
// be then. None where there is no such machine.
std::optional<float> BeforeWorktopAt(Vec2 place);
} // namespace Yumvale::Park
