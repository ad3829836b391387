// Asks for one kind of ingredient after the other, in any order, until the child has found them all.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
class IngredientSlotBatch;

class IngredientBatchSpawner : public Component
{
private:
    std::vector<Template<IngredientSlotBatch>> batchesPrefab;
    float firstBatchDelay = 3.95f; // when the tray is full
    Ref<Object> trayItemContainer;
    Ref<Object> trayItemPoint, slotPoint; // for the hint: what fits next, and where
    Ref<GameEvents> readyToDragAndDropTrayItemEvent, allIngredientCollectedEvent;

    std::vector<Template<IngredientSlotBatch>> availableBatches;
    Ref<IngredientSlotBatch> batch;

    void Created() override;
    void Frame() override { PointToNext(); }
    void PointToNext();
    void SpawnBatch();
    void OnAllSlotsOccupied(IngredientSlotBatch& filled);

    SCENE(IngredientBatchSpawner, FIELDS(batchesPrefab, firstBatchDelay, trayItemContainer, trayItemPoint, slotPoint,
                                         readyToDragAndDropTrayItemEvent, allIngredientCollectedEvent))
};
} // namespace Yumvale::Pancake
