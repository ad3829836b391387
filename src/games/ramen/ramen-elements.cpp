/*
 * Holds the SCENE_TYPE entries for doughs, toppings and their variables.
 */
#include "games/ramen/ramen-elements.h"

namespace Yumvale::Ramen
{
SCENE_TYPE(NoodleBaseElement)
SCENE_TYPE(ToppingElement)
SCENE_TYPE(NoodleBaseElementVariableSO)
SCENE_TYPE(ToppingElementVariableSO)
} // namespace Yumvale::Ramen
