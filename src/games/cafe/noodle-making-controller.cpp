/*
 * Runs the noodle recipe from the pot to the last bite. The sounds of boiling and of the flame
 * loop across several steps and are stopped by hand, each where its part of the cooking ends.
 * Seasoning works through a list of full shakers, and grating is a single tap.
 */
#include "games/cafe/noodle-making-controller.h"

namespace Yumvale::DodozedAzer
{
Routine NoodleMakingController::Cook()
{
    co_await EntryCookingTable(0);
    // Not awaited, so the bar can come in along with the oven.
    EntryOven(oven);
    co_await Offer(oven); // noodles
    // Pot and plate get their noodles together, because chosen will be the plate after
    // OfferPlates.
    noodleInPot->sprite = currentNoodle->sprite = chosen->Look();
    Loop(Clip::noodleOnAudio);
    co_await Animate(oven, "POT");

    co_await OfferPlates();
    co_await TapToFill(oven, plate);
    Stop(Clip::noodleOnAudio);
    co_await Animate(oven, "Pot_Pour");
    Stop(Clip::fireFlameAudio);
    co_await Leave(oven);

    co_await Season();
    co_await EnlargePlate();
    co_await Decorate(currentNoodle->object); // sauces
    co_await Decorate(currentNoodle->object); // stickers
    co_await Grate();
    co_await Serve(plate);
    // The whole plate was served, but only the noodles go to the mouth.
    co_await Eat(currentNoodle->object);
}

Routine NoodleMakingController::Season()
{
    co_await Enter(saltAndPapper);
    Routine pouring;
    // The shaker just tapped is struck off after each round, so it isn't asked for again; two
    // shakers make two rounds.
    for (std::vector<Ref<Object>> full = saltAndPapper->Children(); !full.empty(); std::erase(full, tapped))
    {
        co_await TapOneOf(full);
        pouring = Animate(tapped, "PourAnime"); // quick fingers take the other one meanwhile
    }
    // Waits for the clip started last before the tray leaves.
    co_await pouring;
    co_await Leave(saltAndPapper, Common::Edge::Below); // its shakers have flown off to the right
}

Routine NoodleMakingController::Grate()
{
    co_await Enter(cheese);
    co_await Tap(cheese);
    co_await Animate(cheese, "Cheese_Gratter_Tap");
    co_await Leave(cheese);
}

SCENE_TYPE(NoodleMakingController)
} // namespace Yumvale::DodozedAzer
