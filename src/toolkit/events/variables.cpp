/*
 * Makes the shared number, vector and set assets scene types.
 */
#include "toolkit/events/variables.h"

namespace Yumvale::Ramen
{
SCENE_TYPE(IntVariableSO)
SCENE_TYPE(Vector3VariableSO)
SCENE_TYPE(IntSet)
} // namespace Yumvale::Ramen
