/*
 * Shows a fruit and, when it is smashed, squeezes it flat, splashes its juice and takes it off the
 * manager's count.
 */
#include "games/waffle/waffle-fruit.h"

#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-smash-machine.h"

namespace Yumvale::Waffle
{
void WaffleFruit::StoreData(Sprite sprite)
{
    Get<Picture>()->sprite = sprite;
    object.Add<PolygonCollider>(); // fits itself to the sprite
}

void WaffleFruit::SmatchEffect()
{
    Vec3 flat = object.Scale() * Vec3(1, 0.7f, 1);
    object.ScaleTo(flat, 0.1f).Then([this] { Burst(); });
    Splash(particle1);
    Splash(particle2);
}

void WaffleFruit::Splash(const Template<Particles>& particles)
{
    if (!particles)
        return;
    // The splash hangs on the rails and not on the fruit, because the fruit is gone after 0.1
    // seconds and the splash lasts 1.5.
    Particles& splash = Create(particles, object.Position(), WaffleManager::Instance->smashMachine->Rails());
    splash.object.SetScale(0.5f);
    splash.color = FruitSmatchColor;
    Destroy(splash.object, 1.5f);
}

void WaffleFruit::Burst()
{
    --WaffleManager::Instance->fruitCount;
    Destroy(object);
}

SCENE_TYPE(WaffleFruit)
} // namespace Yumvale::Waffle
