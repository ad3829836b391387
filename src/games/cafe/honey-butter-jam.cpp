#include "games/cafe/honey-butter-jam.h"

#include "games/cafe/menu-food.h"

namespace Yumvale::DodozedAzer
{
bool HoneyButterJam::Holds(const Ref<MenuFood>& item) const
{
    return std::find(items.begin(), items.end(), item) != items.end();
}

void HoneyButterJam::Bring(const MenuFood& item, Picture& onBread)
{
    changeSprite->sprite = item.Look();
    for (const Ref<Renderer>& part : colorChangeSprite)
        part->color = item.color;
    onBread.color = item.color;
    onBread.object.SetScale(0);
    onBread.object.Show();
    onBread.object.ScaleTo(Vec3(splashScale, 1), lasts).Delay(begins);

    object.Show();
    Play(sound, soundDelay);
}

SCENE_TYPE(HoneyButterJam)
} // namespace Yumvale::DodozedAzer
