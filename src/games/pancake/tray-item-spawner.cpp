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
        item.SetBoundary(middle + minTrayBoundary, middle + maxTrayBoundary);
        item.SetInteractable(false);
        item.Get<Picture>()->order = initialBaseLayerOrder + int(i);
        ingredientItemInstances.push_back(item);
    }
}

// In loose rows, so that none hides another.
Vec3 TrayItemSpawner::Place(size_t item) const
{
    size_t rows = size_t(std::max(rowCount, 2)), row = item % rows,
           inRow = (ingredients.size() - row + rows - 1) / rows;
    Vec2 part = Vec2(item / rows, row) / Vec2(std::max<size_t>(inRow - 1, 1), rows - 1);
    Vec2 loose{RandomFloat(-0.08f, 0.08f), RandomFloat(-0.15f, 0.15f)};
    return object.ToWorld(Vec3(glm::mix(minSpawnRange, maxSpawnRange, part) + loose, 0));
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
