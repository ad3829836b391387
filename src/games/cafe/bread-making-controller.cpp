#include "games/cafe/bread-making-controller.h"

namespace Yumvale::DodozedAzer
{
Routine BreadMakingController::Cook()
{
    co_await EntryCookingTable();
    co_await Enter(toaster);

    co_await Offer(toaster); // slices
    Play(Clip::objDropAudio);
    beforeBread->sprite = chosen->Look();
    afterBread->sprite = mainBread->sprite = chosen->becomes.at(0);
    beforeBread->object.Show();
    co_await Tap(toaster);
    Play(Clip::toasterOnAudio);
    co_await Animate(toaster, "Toaster_Tap1");

    co_await OfferPlates();
    co_await Tap(toaster);
    Play(Clip::toastPourAudio, 0.3f);
    co_await Animate(toaster, "Toaster_Tap2");
    mainBread->object.Show();
    co_await Leave(toaster);

    co_await Decorate(mainBread->object); // sauces
    co_await Decorate(mainBread->object); // stickers
    co_await Serve(plate);
    co_await Eat(mainBread->object);
}

SCENE_TYPE(BreadMakingController)
} // namespace Yumvale::DodozedAzer
