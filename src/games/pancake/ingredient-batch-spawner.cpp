/*
 * Brings one batch of slots after another, dealt from a copy of batchesPrefab. The first comes
 * after a delay; later ones come when the batch before is filled, until none is left. PointToNext
 * sets one point on the next slot and the other on a tray item that fits.
 */
#include "games/pancake/ingredient-batch-spawner.h"

#include "games/pancake/ingredient-slot-batch.h"
#include "games/pancake/ingredient-slot.h"
#include "games/pancake/tray-item.h"

namespace Yumvale::Pancake
{
void IngredientBatchSpawner::Created()
{
    availableBatches = batchesPrefab;
    After(firstBatchDelay,
          [this]
          {
              SpawnBatch();
              PointToNext();
              Raise(readyToDragAndDropTrayItemEvent);
          });
}

void IngredientBatchSpawner::SpawnBatch()
{
    if (availableBatches.empty())
        return;
    batch = Create(Deal(availableBatches), object);
    batch->OnAllSlotsOccupied.Add(this, &IngredientBatchSpawner::OnAllSlotsOccupied);
}

void IngredientBatchSpawner::PointToNext()
{
    Ref<IngredientSlot> slot = batch ? batch->NextSlot() : nullptr;
    if (!slot)
        return;
    slotPoint->SetPosition(slot->Middle());
    size_t most = 0; // the one that can be seen best
    for (const auto& item : trayItemContainer->GetAllInChildren<TrayItem>())
    {
        auto grips = item->FreeGrips();
        // A tie keeps the earlier item. As most starts at 0, an item without free grips is passed
        // over, so front() has something to give.
        if (&item->SubElement().Kind() != &batch->Kind() || grips.size() <= most)
            continue;
        most = grips.size();
        trayItemPoint->SetPosition(grips.front());
    }
}

void IngredientBatchSpawner::OnAllSlotsOccupied(IngredientSlotBatch& filled)
{
    Destroy(filled.object);
    // Asked before SpawnBatch takes another one out: empty here means that the batch just filled
    // was the last.
    if (availableBatches.empty())
        Raise(allIngredientCollectedEvent);
    SpawnBatch();
}

SCENE_TYPE(IngredientBatchSpawner)
} // namespace Yumvale::Pancake
