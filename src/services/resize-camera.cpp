#include "services/resize-camera.h"

namespace ZibTools
{
SCENE_TYPE(ResizeCamera)
} // namespace ZibTools
