// On the tray: strews the ingredients over it.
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
    Vec2 minSpawnRange{0, 0}, maxSpawnRange{0, 0};   // on the tray
    Vec2 minTrayBoundary{0, 0}, maxTrayBoundary{0, 0};
    float asideOnShortScreens = 0; // where it would lie under the home button
    int rowCount = 2;
    float tilt = 45; // degrees at most, to both sides
    int initialBaseLayerOrder = 0;
    Sound itemSpawnedClip;
    std::vector<Ref<TrayItem>> ingredientItemInstances;

    void Created() override;
    void FirstFrame() override;
    Vec3 Place(size_t item) const;

    SCENE(TrayItemSpawner,
          FIELDS(itemPrefab, ingredients, minSpawnRange, maxSpawnRange, minTrayBoundary, maxTrayBoundary,
                 asideOnShortScreens, rowCount, tilt, initialBaseLayerOrder, itemSpawnedClip))
};
} // namespace Yumvale::Pancake
