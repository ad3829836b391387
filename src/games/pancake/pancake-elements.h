// What a child can put into its batter, and how that bakes. The stations hand both on as variables of the scene data.
#pragma once

#include "toolkit/fingers/found-at.h"
#include "toolkit/lists/element-entries.h"

namespace Yumvale::Pancake
{
using namespace Common;
using namespace Yumvale::Ramen; // the toolkit of all games without a manager

class IngredientElement : public DataAsset // a kind, or a variant of one
{
public:
    Ref<IngredientElement> parent; // the kind of a variant
    Color color;
    Sprite sprite;

    const IngredientElement& Kind() const { return parent ? parent->Kind() : *this; }

    DESCRIBED(IngredientElement, FIELDS(parent, color, sprite))
};
class IngredientElementVariableSO : public VariableSO<Ref<IngredientElement>>
{
    DESCRIBED(IngredientElementVariableSO, FIELDS(value))
};
class IngredientRuntimeSet : public RuntimeSet<Ref<IngredientElement>>
{
    DESCRIBED(IngredientRuntimeSet, FIELDS(items))
};

class CookingData : public DataAsset // how a flavour bakes: the top turns golden, the side keeps its colour
{
public:
    Color nonCookedColor, cookedColor;
    Sprite spots; // fruit in the top
    DESCRIBED(CookingData, FIELDS(nonCookedColor, cookedColor, spots))
};
class CookingDataVariableSO : public VariableSO<Ref<CookingData>>
{
    DESCRIBED(CookingDataVariableSO, FIELDS(value))
};
Color Cooked(const Ref<CookingDataVariableSO>& flavour);
} // namespace Yumvale::Pancake
