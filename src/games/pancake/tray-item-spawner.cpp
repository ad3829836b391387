/*
 * Lays out one tray item for each ingredient, in shuffled order, then lets them pop up. Created
 * makes and places them all at full size, but out of reach of fingers. FirstFrame shrinks them to
 * nothing and grows them back one after another, and each can be taken only when it has grown.
 */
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
        constexpr float apart = 1.6f; // as long as there is room
        TrayItem& item = Create(itemPrefab, object);
        item.Show(ingredients[i], RandomFloat(-tilt, tilt));
        // Show and SetBoundary must come before LieNear, which uses the sprite's size, the tilt
        // and the boundary to keep the item on the tray.
        item.SetBoundary(middle + minTrayBoundary, middle + maxTrayBoundary);
        item.LieNear(
            middle + Vec2(RandomFloat(minSpawnRange.x, maxSpawnRange.x), RandomFloat(minSpawnRange.y, maxSpawnRange.y)),
            apart);
        item.SetInteractable(false);
        item.Get<Picture>()->order = initialBaseLayerOrder + int(i);
        ingredientItemInstances.push_back(item);
    }
}

// They pop up in pairs.
void TrayItemSpawner::FirstFrame()
{
    float delay = 0.5f;
    for (size_t i = 0; i < ingredientItemInstances.size(); ++i)
    {
        Ref<TrayItem> item = ingredientItemInstances[i];
        // Read before it is set to 0, or it would have nothing to grow to.
        Vec3 scale = item->object.Scale();
        item->object.SetScale(0);
        item->object.ScaleTo(scale, 0.4f)
            .Ease(Ease::OutBack)
            .Delay(i % 2 ? delay + 0.16f : delay)
            .OnStart([this] { PlayVaried(itemSpawnedClip, 0.75f, true); })
            .Then([item] { item->SetInteractable(true); });
        // The starts are 0.5 and 0.66, then 0.9 and 1.06, and so on.
        if (i % 2)
            delay += 0.4f;
    }
}

SCENE_TYPE(TrayItemSpawner)
} // namespace Yumvale::Pancake
