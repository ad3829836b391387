// On the tray, which has shelves: puts the ingredients on them.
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
    Vec2 minSpawnRange{0, 0}, maxSpawnRange{0, 0};   // from the lowest shelf to the highest
    Vec2 minTrayBoundary{0, 0}, maxTrayBoundary{0, 0};
    float asideOnShortScreens = 0; // where it would lie under the home button
    int rowCount = 2;              // shelves
    float tilt = 45;               // degrees at most, to both sides
    int initialBaseLayerOrder = 0;
    Sound itemSpawnedClip;
    std::vector<Ref<TrayItem>> ingredientItemInstances;

    void Created() override;
    void FirstFrame() override;
    std::vector<float> Shelves() const; // how high they are in the world, from below
    Vec3 Place(size_t item) const;

    SCENE(TrayItemSpawner,
          FIELDS(itemPrefab, ingredients, minSpawnRange, maxSpawnRange, minTrayBoundary, maxTrayBoundary,
                 asideOnShortScreens, rowCount, tilt, initialBaseLayerOrder, itemSpawnedClip))
};
} // namespace Yumvale::Pancake
