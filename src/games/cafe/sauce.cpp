/*
 * Pours sauce from a bottle above a random spot near the middle of the food. Use keeps food and
 * spot in fields because the pouring clip calls CreateSplash while Use still waits for that clip
 * to end. The tick button is asked for only after the pour.
 */
#include "games/cafe/sauce.h"

#include "games/cafe/menu-food.h"
#include "games/cafe/recipe-controller.h"
#include "stage/animation.h"

namespace Yumvale::DodozedAzer
{
Routine Sauce::Use(Ref<Object> target)
{
    food = target;
    spot = food->Position() + Vec3(RandomFloat(-spread.x, spread.x), RandomFloat(-spread.y, spread.y), 0);
    co_await object.MoveTo(spot + Vec3(above, 0), 0.15f); // its clip moves it from there
    Ref<Animation> sauceAnimator = Get<Animation>();
    sauceAnimator->Play("Pour");
    co_await Seconds(sauceAnimator->Length("Pour"));
    recipe->AppearTickButton();
    fliesOff ? StandInBar() : GoBack();
}

void Sauce::CreateSplash(float seconds)
{
    Play(sauceAudio);
    // The copy hangs on the food, so it moves along with the dish.
    Object& splash = CopyShown(splashPrefab.Original(), spot, food);
    for (const Ref<Renderer>& part : splash.GetAllInChildren<Renderer>())
        part->color = item->color;
    splash.SetScale(0);
    splash.ScaleTo(splashScale, seconds);
}

SCENE_TYPE(Sauce)
} // namespace Yumvale::DodozedAzer
