// Scatters the ingredients over the tray.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
class TrayItem;

class TrayItemSpawner : public Component
{
private:
    Template<TrayItem> itemPrefab;
    std::vector<Ref<IngredientElement>> ingredients; // one item for each
    Vec2 minSpawnRange{0, 0}, maxSpawnRange{0, 0};   // where they lie, from its middle
    Vec2 minTrayBoundary{0, 0}, maxTrayBoundary{0, 0};
    float asideOnShortScreens = 0; // where it would lie under the home button
    float tilt = 45;               // degrees at most, to both sides
    int initialBaseLayerOrder = 0;
    Sound itemSpawnedClip;
    std::vector<Ref<TrayItem>> ingredientItemInstances;

    void Created() override;
    void FirstFrame() override;

    SCENE(TrayItemSpawner, FIELDS(itemPrefab, ingredients, minSpawnRange, maxSpawnRange, minTrayBoundary,
                                  maxTrayBoundary, asideOnShortScreens, tilt, initialBaseLayerOrder, itemSpawnedClip))
};
} // namespace Yumvale::Pancake
