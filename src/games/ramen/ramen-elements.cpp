#include "games/ramen/ramen-elements.h"

namespace Yumvale::Ramen
{
SCENE_TYPE(NoodleBaseElement)
SCENE_TYPE(SauceElement)
SCENE_TYPE(ToppingElement)
SCENE_TYPE(BowlElement)
SCENE_TYPE(NoodleBaseElementVariableSO)
SCENE_TYPE(SauceElementVariableSO)
SCENE_TYPE(ToppingElementVariableSO)
SCENE_TYPE(BowlElementVariableSO)
} // namespace Yumvale::Ramen
