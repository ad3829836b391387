// Waits for an ingredient of one kind, whose shadow it shows.
#pragma once

#include "games/pancake/pancake-elements.h"
#include "stage/physics.h"

namespace Yumvale::Pancake
{
class IngredientSlot : public Component
{
public:
    Event<IngredientSlot&, Ref<IngredientElement>> OnOccupied;

    void SetKind(Ref<IngredientElement> kind, const Sprite& outline);
    bool Takes(const IngredientElement& ingredient) const;
    void Drop(Ref<IngredientElement> ingredient);
    bool IsEmpty() const { return shadow->object.IsShown(); }
    void SetInteraction(bool isInteractable) { slotCollider->SwitchOn(isInteractable); }
    Vec3 Middle() const { return object.Position(); }

private:
    Ref<IngredientElement> baseElement;
    Ref<Picture> shadow, original; // while it is empty, and afterwards
    Ref<Collider> slotCollider;
    Ref<GameEvents> ingredientDroppedEvent;
    Sound itemPlacedClip;

    SCENE(IngredientSlot, FIELDS(shadow, original, slotCollider, ingredientDroppedEvent, itemPlacedClip),
          CALLS(SetInteraction))
};
} // namespace Yumvale::Pancake
