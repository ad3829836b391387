#include "games/pancake/fire-bubble-spawner.h"

namespace Yumvale::Pancake
{
SCENE_TYPE(FireBubbleSpawner)
} // namespace Yumvale::Pancake
