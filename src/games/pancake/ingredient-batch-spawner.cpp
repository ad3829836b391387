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
    for (const auto& item : trayItemContainer->GetAllInChildren<TrayItem>())
        if (&item->SubElement().Kind() == &batch->Kind())
            if (auto grip = item->FreeGrip())
                trayItemPoint->SetPosition(*grip);
}

void IngredientBatchSpawner::OnAllSlotsOccupied(IngredientSlotBatch& filled)
{
    Destroy(filled.object);
    if (availableBatches.empty())
        Raise(allIngredientCollectedEvent);
    SpawnBatch();
}

SCENE_TYPE(IngredientBatchSpawner)
} // namespace Yumvale::Pancake
