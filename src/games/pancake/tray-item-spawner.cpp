#include "games/pancake/tray-item-spawner.h"

#include "games/pancake/tray-item.h"
#include "toolkit/looks/by-screen.h"

namespace Yumvale::Pancake
{
void TrayItemSpawner::Created()
{
    Vec2 middle = object.Position() + Vec3(ByScreen(asideOnShortScreens, 0.f, 0.f), 0, 0);
    object.SetPosition(middle);
    Shuffle(ingredients);
    for (size_t i = 0; i < ingredients.size(); ++i)
    {
        TrayItem& item = Create(itemPrefab, Place(i), object);
        item.Show(ingredients[i]);
        item.object.SetAngle(RandomFloat(-tilt, tilt));
        item.SetBoundary(middle + minTrayBoundary, middle + maxTrayBoundary, Shelves());
        item.SetInteractable(false);
        item.Get<Picture>()->order = initialBaseLayerOrder + int(i);
        ingredientItemInstances.push_back(item);
    }
}

std::vector<float> TrayItemSpawner::Shelves() const
{
    std::vector<float> heights;
    for (int row = 0; row < rowCount; ++row)
        heights.push_back(object.Position().y +
                          Lerp(minSpawnRange.y, maxSpawnRange.y, float(row) / float(std::max(rowCount - 1, 1))));
    return heights;
}

// Side by side, so that none hides another.
Vec3 TrayItemSpawner::Place(size_t item) const
{
    std::vector<float> shelves = Shelves();
    size_t rows = shelves.size(), row = item % rows, inRow = (ingredients.size() - row + rows - 1) / rows;
    float part = (float(item / rows) + 0.5f) / float(inRow);
    float loose = RandomFloat(-0.06f, 0.06f);
    return {object.Position().x + Lerp(minSpawnRange.x, maxSpawnRange.x, part) + loose, shelves.at(row), 0};
}

// They pop up in pairs.
void TrayItemSpawner::FirstFrame()
{
    float delay = 0.5f;
    for (size_t i = 0; i < ingredientItemInstances.size(); ++i)
    {
        Ref<TrayItem> item = ingredientItemInstances[i];
        Vec3 scale = item->object.Scale();
        item->object.SetScale(0);
        item->object.ScaleTo(scale, 0.4f)
            .Ease(Ease::OutBack)
            .Delay(i % 2 ? delay + 0.16f : delay)
            .OnStart([this] { PlayVaried(itemSpawnedClip, 0.75f, true); })
            .Then([item] { item->SetInteractable(true); });
        if (i % 2)
            delay += 0.4f;
    }
}

SCENE_TYPE(TrayItemSpawner)
} // namespace Yumvale::Pancake
