/*
 * Gives the baked colour of the selected flavour; the variable and its value must both be set, as
 * both are dereferenced.
 */
#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
Color Cooked(const Ref<CookingDataVariableSO>& flavour) { return flavour->value->cookedColor; }

SCENE_TYPE(IngredientElement)
SCENE_TYPE(IngredientElementVariableSO)
SCENE_TYPE(IngredientRuntimeSet)
SCENE_TYPE(CookingData)
SCENE_TYPE(CookingDataVariableSO)
} // namespace Yumvale::Pancake
