/*
 * Takes an ingredient of its kind and shows it in place of the shadow, then tells its batch and
 * the scene.
 */
#include "games/pancake/ingredient-slot.h"

namespace Yumvale::Pancake
{
void IngredientSlot::SetKind(Ref<IngredientElement> kind, const Sprite& outline)
{
    baseElement = std::move(kind);
    shadow->sprite = outline;
}

bool IngredientSlot::Takes(const IngredientElement& ingredient) const
{
    // Kinds are compared, so a variant fits the slot of its parent. A filled slot refuses, as Drop
    // turns the collider off.
    return slotCollider->IsOn() && baseElement == &ingredient.Kind();
}

void IngredientSlot::Drop(Ref<IngredientElement> ingredient)
{
    SetInteraction(false);
    shadow->object.Hide();
    original->sprite = ingredient->sprite;
    original->object.Show();
    original->object.PunchScale(Vec3(0.2f, 0.2f, 0), 0.4f, 6);
    PlayVaried(itemPlacedClip, 0.75f, true);
    // The shadow must be hidden by now: the batch asks IsEmpty() in this call to see whether its
    // row is full.
    OnOccupied(*this, ingredient);
    Raise(ingredientDroppedEvent);
}

SCENE_TYPE(IngredientSlot)
} // namespace Yumvale::Pancake
