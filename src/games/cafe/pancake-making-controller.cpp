/*
 * Runs the pancake recipe, with the baking clip going on while the child chooses a plate. The
 * plate is what is served, the cake on it what is decorated and eaten.
 */
#include "games/cafe/pancake-making-controller.h"

namespace Yumvale::DodozedAzer
{
Routine PancakeMakingController::Cook()
{
    co_await EntryCookingTable();
    EntryOven(panWithOven);
    co_await Offer(panWithOven); // batters
    batterBowl->Pour(*chosen);
    Routine baking = Animate(panWithOven, "PAN_Batter_Spread");
    // The batter has two seconds to itself before the plates come in.
    co_await Seconds(2);

    co_await OfferPlates();
    // However quick the choice of a plate was, the pan can't be tapped before its clip has ended.
    co_await baking;
    co_await TapToFill(panWithOven, plate);
    co_await Animate(panWithOven, "PAN_Cake_Serve");
    Stop(Clip::fireFlameAudio);
    co_await Leave(panWithOven);
    co_await EnlargePlate();

    co_await Decorate(currentCake); // sauces and toppings
    co_await Decorate(currentCake); // stickers
    co_await Serve(plate);
    co_await Eat(currentCake);
}

SCENE_TYPE(PancakeMakingController)
} // namespace Yumvale::DodozedAzer
