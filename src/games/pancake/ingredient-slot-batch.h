// A row of slots for ingredients of one kind. What fills them is kept for the bowl.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
class IngredientSlot;

class IngredientSlotBatch : public Component
{
public:
    Event<IngredientSlotBatch&> OnAllSlotsOccupied; // and gone
    Ref<IngredientSlot> NextSlot() const;           // that waits to be filled; none in the end
    const IngredientElement& Kind() const { return *baseElement; }

private:
    Ref<IngredientElement> baseElement;
    Sprite shadow; // of that kind
    Template<IngredientSlot> slotPrefab;
    int minSlotCount = 1, maxSlotCount = 3;
    float spacing = 2;
    Vec2 initialOffset{0, 0}; // of the middle of the row
    Ref<IngredientRuntimeSet> ingredientSet;
    Sound appearClip, disappearClip;
    std::vector<Ref<IngredientSlot>> spawnedSlots;

    void Created() override;
    void PopIn(IngredientSlot& slot, float delay);
    void OnOccupied(IngredientSlot& slot, Ref<IngredientElement> ingredient);
    void Complete();

    SCENE(IngredientSlotBatch, FIELDS(baseElement, shadow, slotPrefab, minSlotCount, maxSlotCount, spacing,
                                      initialOffset, ingredientSet, appearClip, disappearClip))
};
} // namespace Yumvale::Pancake
