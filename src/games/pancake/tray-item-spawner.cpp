#include "games/pancake/tray-item-spawner.h"

#include "games/pancake/tray-item.h"
#include "toolkit/by-screen.h"

namespace Yumvale::Pancake
{
void TrayItemSpawner::Created()
{
    Vec2 middle = object.Position() + Vec3(ByScreen(asideOnShortScreens, 0.f, 0.f), 0, 0);
    object.SetPosition(middle);
    Shuffle(ingredients);
    for (const auto& ingredient : ingredients)
    {
        TrayItem& item = Create(itemPrefab, FreePlace(), object);
        item.Show(ingredient);
        item.object.SetAngle(RandomFloat(-45, 45));
        item.SetBoundary(middle + minTrayBoundary, middle + maxTrayBoundary);
        item.SetInteractable(false);
        item.Get<Picture>()->order = initialBaseLayerOrder + int(ingredientItemInstances.size());
        ingredientItemInstances.push_back(item);
    }
}

// Of some places the one that is furthest from all others, so that each item can be seen.
Vec3 TrayItemSpawner::FreePlace() const
{
    Vec3 best{0};
    float mostSpace = -1;
    for (int i = 0; i < 30; ++i)
    {
        Vec3 place = object.ToWorld(
            {RandomFloat(minSpawnRange.x, maxSpawnRange.x), RandomFloat(minSpawnRange.y, maxSpawnRange.y), 0});
        float space = 100;
        for (const auto& item : ingredientItemInstances)
            space = std::min(space, glm::distance(place, item->object.Position()));
        if (space > mostSpace)
            mostSpace = space, best = place;
    }
    return best;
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
