/*
 * Builds a centred row of slots, lets them pop in one by one, and keeps each dropped ingredient at
 * the index of its slot in the shared ingredient set. A drop comes back from the slot through
 * OnOccupied, which closes the row once NextSlot finds no empty one. The slots then shrink in
 * turn, and the batch's own event goes out after the last of them.
 */
#include "games/pancake/ingredient-slot-batch.h"

#include "games/pancake/ingredient-slot.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::Pancake
{
void IngredientSlotBatch::Created()
{
    int count = RandomInt(minSlotCount, maxSlotCount + 1);
    // Sized before a slot can report, since OnOccupied writes with at(), which throws beyond the
    // end. It also drops whatever the set held before.
    ingredientSet->items.assign(size_t(count), nullptr);
    for (int i = 0; i < count; ++i)
    {
        IngredientSlot& slot = Create(slotPrefab, object);
        slot.object.SetName("Slot " + std::to_string(i + 1));
        // Centred on initialOffset: with a spacing of 2, three slots lie at -2, 0 and 2, two at -1
        // and 1.
        slot.object.SetLocalPosition(Vec2((float(i) - float(count - 1) * 0.5f) * spacing, 0) + initialOffset);
        slot.SetKind(baseElement, shadow);
        slot.OnOccupied.Add(this, &IngredientSlotBatch::OnOccupied);
        spawnedSlots.push_back(slot);
        PopIn(slot, 0.25f + 0.2f * float(i));
    }
}

void IngredientSlotBatch::PopIn(IngredientSlot& slot, float delay)
{
    // Until it has grown, its collider is off and Takes() refuses everything.
    slot.SetInteraction(false);
    Vec3 scale = slot.object.Scale();
    slot.object.SetScale(0);
    slot.object.ScaleTo(scale, 0.3f)
        .Ease(Ease::OutBack)
        .Delay(delay)
        .OnStart([this] { PlayVaried(appearClip, 0.85f, true); })
        .Then([slot = Ref(slot)] { slot->SetInteraction(true); });
}

Ref<IngredientSlot> IngredientSlotBatch::NextSlot() const { return MeantOf(spawnedSlots, &IngredientSlot::IsEmpty); }

void IngredientSlotBatch::OnOccupied(IngredientSlot& slot, Ref<IngredientElement> ingredient)
{
    auto place = std::find(spawnedSlots.begin(), spawnedSlots.end(), &slot) - spawnedSlots.begin();
    ingredientSet->items.at(size_t(place)) = std::move(ingredient);
    if (!NextSlot())
        Complete();
}

void IngredientSlotBatch::Complete()
{
    Tween last;
    for (size_t i = 0; i < spawnedSlots.size(); ++i)
        last = spawnedSlots[i]
                   ->object.ScaleTo(0, 0.3f)
                   .Ease(Ease::InBack)
                   .Delay(0.3f * float(i))
                   .OnStart([this] { PlayVaried(disappearClip, 0.85f, true); });
    // The last slot starts latest, so its end is the end of the row: three slots start at 0, 0.3
    // and 0.6 seconds.
    last.Then([this] { OnAllSlotsOccupied(*this); });
}

SCENE_TYPE(IngredientSlotBatch)
} // namespace Yumvale::Pancake
