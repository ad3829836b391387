/*
 * The first frame starts a delay of 3, after which the object is destroyed.
 */
#include "toolkit/looks/detroy-game-object.h"

namespace Common
{
SCENE_TYPE(DetroyGameObject)
} // namespace Common
