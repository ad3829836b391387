/*
 * Dresses the spreader in the look and colour of the chosen item and shows it. Bring has to come
 * before CreateSplash, as it sets the splash that is grown there.
 */
#include "games/cafe/honey-butter-jam.h"

#include "games/cafe/menu-food.h"

namespace Yumvale::DodozedAzer
{
bool HoneyButterJam::Holds(const Ref<MenuFood>& item) const
{
    return std::find(items.begin(), items.end(), item) != items.end();
}

void HoneyButterJam::Bring(const MenuFood& item, Ref<Picture> onBread)
{
    changeSprite->sprite = item.Look();
    for (const Ref<Renderer>& part : colorChangeSprite)
        part->color = item.color;
    splash = onBread;
    splash->color = item.color;
    object.Show();
}

void HoneyButterJam::CreateSplash(float seconds)
{
    // Shrunk to nothing before it is shown, or it would flash up at its old size.
    splash->object.SetScale(0);
    splash->object.Show();
    splash->object.ScaleTo(Vec3(splashScale, 1), seconds);
}

SCENE_TYPE(HoneyButterJam)
} // namespace Yumvale::DodozedAzer
