/*
 * Lets a tortilla be chosen and then has oil poured into the pan. BouncyEffect lays each chosen
 * tortilla, reports the panel as used and raises Laid, and the dish keeps the colour for the
 * manager to read. FirstScene goes before EnterBurritoScene, which moves aside the dish that the
 * former brought in.
 */
#include "games/burrito/oil-scene-burrito.h"

#include "games/burrito/burrito-ui.h"
#include "games/burrito/sound-burrito.h"

namespace Yumvale::Burrito
{
void TortilaDish::BouncyEffect(Sprite roundSprite, Color doughColor)
{
    tortilla->sprite = std::move(roundSprite);
    dough = doughColor;
    Ref<Object> laid = tortilla->object;
    // Place and size are read below as the ones to come to rest at. Caught in mid-bounce at 0.9 of
    // its size, the tortilla would stay that small.
    laid->CompleteTweens();
    laid->Show();
    Vec3 place = laid->LocalPosition(), size = laid->Scale();
    laid->SetLocalPosition(place + Vec3(0, 1, 0));
    laid->SetScale(0.8f * size);
    laid->MoveLocalTo(place, 0.25f).Then([laid] { laid->PunchPosition({0, 0.2f, 0}, 0.3f, 2); });
    laid->ScaleTo(size, 0.35f).Ease(Ease::OutBack);
    PlayCommonSoundSpecific(Clip::SetSound, true, 0.25f);
    ui->Used();
    Laid();
}

Routine OilSceneBurrito::FirstScene()
{
    Enter(dish);
    co_await ui->Offer(BurritoUI::Tortillas);
    co_await ui->AwaitNext();
    co_await ui->Leave();
}

Routine OilSceneBurrito::EnterBurritoScene()
{
    dish->CompleteTweens(); // it may still wobble, and would end as large as before
    dish->MoveTo(dishAside->Position(), 0.4f);
    dish->ScaleTo(dishAside->Scale(), 0.4f);
    co_await Enter(oven);
    co_await Enter(oilJug);
    co_await Carry(oilJug, fryingPan);
    co_await oilJug->MoveTo(pourPlace->Position(), 0.2f);
    PlayCommonSoundSpecific(Clip::OilFilling, false, 0.5f);
    oilOnDish->Show();
    oilOnDish->SetScale(0);
    // Grows from 0.8 to 2.3 seconds after the start, alongside the jug's animation.
    oilOnDish->ScaleTo(1, 1.5f).Delay(0.8f);
    co_await Animate(oilJug, "Burrito_Oil_Pouring");
    co_await Leave(oilJug);
}

SCENE_TYPE(TortilaDish)
SCENE_TYPE(OilSceneBurrito)
} // namespace Yumvale::Burrito
