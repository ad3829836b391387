/*
 * Leads through the waffle from choosing an iron to the last bite. Each Offer replaces chosen, so
 * what depends on a choice is done before the next page opens.
 */
#include "games/cafe/waffle-making-controller.h"

namespace Yumvale::DodozedAzer
{
Routine WaffleMakingController::Cook()
{
    co_await EntryCookingTable();
    // Not awaited: the holder still slides in while the page is being offered.
    Enter(waffleHolder);
    co_await Offer(waffleHolder); // irons
    TakeShape();
    waffleMaker->Show();

    co_await Offer(waffleMaker); // batters
    co_await batterBowl->Pour(*chosen);

    co_await OfferPlates();
    co_await TapToFill(waffleMaker, plate);
    Play(Clip::waffleCloseAudio);
    co_await Animate(waffleMaker, "Maker_Close");
    co_await MoveWaffleOnPlate();
    co_await Leave(waffleHolder);
    co_await EnlargePlate();

    co_await Decorate(currentWaffle); // sauces and toppings
    co_await Decorate(currentWaffle); // stickers
    co_await Serve(plate);
    co_await Eat(currentWaffle);
}

// Must run while chosen is still the iron, whose becomes needs an entry for each of shaped.
void WaffleMakingController::TakeShape()
{
    for (size_t i = 0; i < shaped.size(); ++i)
        shaped[i]->sprite = chosen->becomes.at(i);
}

Routine WaffleMakingController::MoveWaffleOnPlate()
{
    Play(Clip::waffleJumpAudio);
    // Its place on the plate is read before the waffle is moved to the iron, as the jump has to
    // end there.
    Vec3 onPlate = currentWaffle->LocalPosition();
    currentWaffle->SetPosition(waffleMaker->Position());
    currentWaffle->Show();
    currentWaffle->TurnBy({0, 0, -360}, 1);
    co_await currentWaffle->JumpLocalTo(onPlate, 4, 1);
    Play(Clip::objDropAudio);
}

SCENE_TYPE(WaffleMakingController)
} // namespace Yumvale::DodozedAzer
