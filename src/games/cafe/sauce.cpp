#include "games/cafe/sauce.h"

#include "games/cafe/menu-food.h"
#include "games/cafe/recipe-controller.h"
#include "stage/animation.h"

namespace Yumvale::DodozedAzer
{
Routine Sauce::Use(Ref<Object> food)
{
    Vec3 spot = food->Position() + Vec3(RandomFloat(-spread.x, spread.x), RandomFloat(-spread.y, spread.y), 0);
    object.MoveTo(spot + Vec3(above, 0), 0.15f);
    Ref<Animation> sauceAnimator = Get<Animation>();
    sauceAnimator->Play("Pour");
    Play(sauceAudio, 0.4f);
    co_await Seconds(0.5f);
    CreateSplash(*food, spot);
    co_await Seconds(sauceAnimator->Length("Pour") - 0.5f);
    recipe->AppearTickButton();
    GoBack();
}

void Sauce::CreateSplash(Object& food, Vec3 spot)
{
    Object& splash = CopyShown(splashPrefab.Original(), spot, food);
    for (const Ref<Renderer>& part : splash.GetAllInChildren<Renderer>())
        part->color = item->color;
    splash.SetScale(0);
    splash.ScaleTo(splashScale, 1);
}

SCENE_TYPE(Sauce)
} // namespace Yumvale::DodozedAzer
