#include "games/ramen/tool.h"

namespace Yumvale::Ramen
{
void Tool::Released()
{
    Carried::Released();
    Raise(dragEndEvent);
}

SCENE_TYPE(Tool)
} // namespace Yumvale::Ramen
