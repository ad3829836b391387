// Offers the collected ingredients in the list, kind by kind: what isn't due yet is pale.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
class BatterIngredient;

class BatterUIItemSpawner : public Component
{
public:
    void OnBatterDroppedIntoBowl(); // the next one waits
    void EnableInteraction();       // until the bowl is ready for it

private:
    struct Entry
    {
        Ref<IngredientElement> ingredient;
        Ref<ListEntry> shown;
    };

    Ref<Object> content;
    Template<ListEntry> entryPrefab;
    std::vector<Template<BatterIngredient>> templates;            // for each ingredient what comes out of the list
    std::vector<Ref<IngredientRuntimeSet>> orderedIngredientsSet; // in the order of use
    Ref<IngredientElementVariableSO> selectedIngredient;
    Ref<GameEvents> allBatterIngredientsAddedEvent;
    std::vector<std::vector<Entry>> availableBatterBatches; // the last one is due

    void FirstFrame() override;
    Template<Held> Thing(const IngredientElement& ingredient) const;

    SCENE(BatterUIItemSpawner,
          FIELDS(content, entryPrefab, templates, orderedIngredientsSet, selectedIngredient,
                 allBatterIngredientsAddedEvent),
          CALLS(OnBatterDroppedIntoBowl, EnableInteraction))
};
} // namespace Yumvale::Pancake
