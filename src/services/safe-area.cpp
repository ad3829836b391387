#include "services/safe-area.h"

namespace Common
{
SCENE_TYPE(SafeArea)
} // namespace Common
