#include "services/update-material.h"

namespace Yumvale
{
SCENE_TYPE(UpdateMaterial)
} // namespace Yumvale
