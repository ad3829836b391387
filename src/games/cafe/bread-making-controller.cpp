/*
 * Leads through the making of a toast, one awaited step after the other, from the slice to the
 * last bite. The slice and later the spread are both read from the same choice, so the looks of
 * the slice are copied before the spread is offered.
 */
#include "games/cafe/bread-making-controller.h"

#include "games/cafe/honey-butter-jam.h"

namespace Yumvale::DodozedAzer
{
Routine BreadMakingController::Cook()
{
    co_await EntryCookingTable();
    Enter(toaster);
    co_await Offer(toaster); // a slice
    ChangeToasterBreadSprite();
    co_await Tap(toaster);
    Play(Clip::toasterOnAudio);
    co_await Animate(toaster, "Toaster_Tap1");

    co_await OfferPlates();
    co_await TapToFill(toaster, plate);
    co_await Animate(toaster, "Toaster_Tap2");
    mainBread->object.Show();
    co_await Leave(toaster);
    co_await EnlargePlate();

    co_await Offer(mainBread->object); // butter, jam or honey
    co_await AppearHoneyButter();
    co_await Decorate(mainBread->object); // with sauces
    co_await Decorate(mainBread->object); // with stickers
    co_await Serve(plate);
    co_await Eat(mainBread->object);
}

void BreadMakingController::ChangeToasterBreadSprite()
{
    beforeBread->sprite = chosen->Look();
    beforeBread->object.Show();
    // The first look is the toasted slice, and there has to be one. A second entry only tells that
    // the face belongs on top. The slice on the plate is dressed here too, but shown later.
    afterBread->sprite = mainBread->sprite = chosen->becomes.at(0);
    face->Show(chosen->becomes.size() > 1);
}

Routine BreadMakingController::AppearHoneyButter()
{
    // Pots that hold the choice take their turns one after the other; without any, the recipe
    // simply goes on.
    for (const Ref<HoneyButterJam>& pot : pots)
        if (pot->Holds(chosen))
        {
            pot->Bring(*chosen, spread);
            co_await Animate(pot->object, "Spread");
            pot->object.Hide();
        }
}

SCENE_TYPE(BreadMakingController)
} // namespace Yumvale::DodozedAzer
