#include "games/cafe/bread-making-controller.h"

namespace Yumvale::DodozedAzer
{
Routine BreadMakingController::Cook()
{
    co_await EntryCookingTable();
    co_await Enter(toaster);
    co_await Offer(toaster); // a slice
    ChangeToasterBreadSprite();
    co_await Tap(toaster);
    Play(Clip::toasterOnAudio);
    co_await Animate(toaster, "Toaster_Tap1");

    co_await OfferPlates();
    co_await Tap(toaster);
    Play(Clip::toastPourAudio, 0.3f);
    co_await Animate(toaster, "Toaster_Tap2");
    mainBread->object.Show();
    co_await Leave(toaster);
    co_await PlateToMiddle();

    co_await Offer(mainBread->object); // butter, jam or honey
    co_await AppearJam();
    co_await Decorate(mainBread->object); // with sauces
    co_await Decorate(mainBread->object); // with stickers
    co_await Serve(plate);
    co_await Eat(mainBread->object);
}

void BreadMakingController::ChangeToasterBreadSprite()
{
    Play(Clip::objDropAudio);
    beforeBread->sprite = chosen->Look();
    beforeBread->object.Show();
    afterBread->sprite = mainBread->sprite = chosen->becomes.at(0);
}

Routine BreadMakingController::AppearJam()
{
    dab->color = spread->color = chosen->color;
    spread->object.SetScale(0);
    spread->object.Show();
    spread->object.ScaleTo(1, 1.5f).Delay(0.4f);
    Play(Clip::jamAudio, 0.4f);
    knife->Show();
    co_await Animate(knife, "Spread");
    knife->Hide();
}

SCENE_TYPE(BreadMakingController)
} // namespace Yumvale::DodozedAzer
