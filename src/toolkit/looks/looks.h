// What changes or measures all that is drawn of an object: itself and everything below it, hidden things too.
#pragma once

#include "stage/drawing.h"

namespace Common
{
void TintAll(Object& tree, Color color);
Area BoundsOf(const Object& tree); // in the world, around what is seen of it now; its place alone where that is nothing
} // namespace Common
