#include "games/park/tools.h"

namespace Yumvale::Park
{
SCENE_TYPE(Tools)
} // namespace Yumvale::Park
