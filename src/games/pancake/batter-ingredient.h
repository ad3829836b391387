// An ingredient out of the list. Dropped on the bowl it pours what is in it, and the empty thing falls away.
#pragma once

#include "games/pancake/pancake-elements.h"

class Animation;

namespace Yumvale::Pancake
{
class BatterIngredient : public Held
{
public:
    const Ref<IngredientElement>& Element() const { return element; }
    void OnPourAnimationCompleted();

private:
    Ref<IngredientElement> element;
    Ref<IngredientElementVariableSO> selectedIngredient;
    Ref<IngredientElementVariableSO> selectedBottle; // only of a bottle: it flavours the pancake
    Ref<IngredientElementVariableSO> selectedEgg;    // only of an egg: its yolk falls when it breaks
    Ref<GameEvents> ingredientDroppedIntoBowlEvent, pouredEvent;
    Ref<Animation> animator;
    Vec3 pourPosition{0};
    bool fallDown = true; // when it is empty; else it is just gone
    Sound pourClip, dropClip;
    float dropSFXPlayDelay = 0;

    bool Used() override;
    void Missed() override;
    Routine Pour();

    SCENE(BatterIngredient, FROM(Held),
          FIELDS(element, selectedIngredient, selectedBottle, selectedEgg, ingredientDroppedIntoBowlEvent, pouredEvent,
                 animator, pourPosition, fallDown, pourClip, dropClip, dropSFXPlayDelay),
          CALLS(OnPourAnimationCompleted))
};
} // namespace Yumvale::Pancake
