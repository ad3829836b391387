/*
 * Registers two components that mark an item by their presence.
 */
#include "games/park/auto-generate-item-click-checker.h"

namespace Yumvale::Park
{
SCENE_TYPE(AutoGenerateItemClickChecker)
SCENE_TYPE(Food)
} // namespace Yumvale::Park
