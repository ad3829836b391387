#include "games/ramen/cooking-ramen-manager.h"

namespace Yumvale::Ramen
{
SCENE_TYPE(CookingRamenManager)
} // namespace Yumvale::Ramen
