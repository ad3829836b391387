/*
 * Fills the list on the first frame and opens it one batch at a time. The batches are stored in
 * reverse, so the one that is due is at the back and can be popped when it is used up.
 * OnBatterDroppedIntoBowl removes the used entry and locks what is due next; EnableInteraction has
 * to follow, to open it or to raise the final event when nothing is left.
 */
#include "games/pancake/batter-ui-item-spawner.h"

#include "games/pancake/batter-ingredient.h"

namespace Yumvale::Pancake
{
namespace
{
void SetInteractable(const Ref<ListEntry>& entry, bool isInteractable)
{
    entry->IsTouchable = isInteractable;
    entry->Get<Fade>()->alpha = isInteractable ? 1 : 0.5f;
}
} // namespace

void BatterUIItemSpawner::FirstFrame()
{
    for (const auto& set : orderedIngredientsSet)
    {
        std::vector<Entry> batch;
        for (const auto& ingredient : set->items)
        {
            Template<Held> thing = ingredient ? Thing(*ingredient) : Template<Held>();
            // An empty place in the set, or an ingredient without a template, gets no entry.
            if (!thing)
                continue;
            ListEntry& entry = Create(entryPrefab, content);
            entry.Offer(thing);
            SetInteractable(entry, false);
            batch.push_back({ingredient, entry});
        }
        // An empty batch would hold up the list: it offers nothing to drop, and batches are popped
        // after a drop.
        if (!batch.empty())
            availableBatterBatches.push_back(std::move(batch));
    }
    std::reverse(availableBatterBatches.begin(), availableBatterBatches.end());
    EnableInteraction();
}

Template<Held> BatterUIItemSpawner::Thing(const IngredientElement& ingredient) const
{
    for (const auto& thing : templates)
        if (thing.Original().Element() == &ingredient)
            return Ref<Held>(thing.Original());
    return {};
}

void BatterUIItemSpawner::OnBatterDroppedIntoBowl()
{
    if (availableBatterBatches.empty())
        return;
    auto& batch = availableBatterBatches.back();
    auto used = std::find_if(batch.begin(), batch.end(),
                             [this](const Entry& entry) { return entry.ingredient == selectedIngredient->value; });
    if (used != batch.end())
    {
        // If the same ingredient was collected twice, both entries match but just the first goes;
        // the other stays for a later drop.
        Destroy(used->shown->object);
        batch.erase(used);
    }
    if (batch.empty())
        availableBatterBatches.pop_back();
    // The final event isn't raised here but in EnableInteraction, once the bowl is ready.
    if (availableBatterBatches.empty())
        return;
    for (const Entry& entry : availableBatterBatches.back())
    {
        SetInteractable(entry.shown, true); // it is bright already
        // SetInteractable has allowed touching along with the brightness, so this must come after
        // it.
        entry.shown->IsTouchable = false;
    }
}

void BatterUIItemSpawner::EnableInteraction()
{
    if (availableBatterBatches.empty())
        return Raise(allBatterIngredientsAddedEvent);
    for (const Entry& entry : availableBatterBatches.back())
        SetInteractable(entry.shown, true);
}

SCENE_TYPE(BatterUIItemSpawner)
} // namespace Yumvale::Pancake
