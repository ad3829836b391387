/*
 * Mixes two juices, serves the drink and waits through the feast for the next customer, once on
 * each screen. The manager is remembered during the feast, because the last wait must see that
 * round end before it accepts a customer as the next.
 */
#include "round.h"
#include "games/juice/player.h"
#include "stage/scene.h"
#include "toolkit/customers/feast.h"

#include <gtest/gtest.h>

TEST_P(Round, EndsWithTheNextCustomer)
{
    JuicePlayer child(screen);
    child.Chooses("JarList", 2);
    // This chooses jar 1 after jar 2, so the child also changes its mind.
    child.ComesToThePipes();
    child.Holds("Pipe2", 2.5f);
    child.Taps("Pipe1"); // another juice
    child.Waits(1.2f);
    child.Holds("Pipe1", 1.5f);
    child.Chooses("IceList", 1);
    child.Chooses("IceList", 2);
    child.Decorates();
    child.Drags("Sticker", "Cap");
    child.Chooses("StickerList", 2);
    child.GoesOn();
    child.Serves();
    child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
    Ref<JuiceMakerManager> round = FindAny<JuiceMakerManager>();
    child.WaitsFor(
        "the next customer", [&] { return !round && FindAny<JuiceMakerCharacter>(); }, 20);
}

INSTANTIATE_TEST_SUITE_P(Juice, Round, everyScreen, ScreenName);
