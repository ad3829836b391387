#include "round.h"
#include "player.h"
#include "services/common-callbacks.h"
#include "stage/drawing.h"
#include "stage/scene.h"
#include "toolkit/customers/feast.h"

using Pomerix::GameUtilities::CommonCallbacks;

TEST_P(Round, EndsWithTheNextPicture)
{
    JigsawPlayer child(screen);
    child.Waits(1);
    child.Chooses("picture-cafe", "4");
    child.Solves();
    child.WaitsFor("the next picture", [&] { return child.Sees("Play"); });
    child.Waits(3);
    child.Taps("Play");
    child.WaitsForPieces();
    EXPECT_EQ(child.Finds<Picture>("Faint")->sprite.Name(), "picture-diner");
    child.Solves();
    child.Waits(3);

    child.PressesBack();
    child.Chooses("picture-party", "16");
    child.Solves();
    child.Waits(3);
    child.TapsTwice("PicturesButton");
    for (const char* difficulty : {"6", "9"})
    {
        child.Chooses("picture-farm", difficulty);
        child.Solves();
        child.Waits(3);
        child.PressesBack();
    }
    child.PressesBack();
    child.WaitsFor("the chooser", [] { return ActiveScene() == "2_Submenu"; });
}

INSTANTIATE_TEST_SUITE_P(Jigsaw, Round, everyScreen, ScreenName);

TEST(Jigsaw, FiveStarsForASolvedPictureLeadToTheReviewOnce)
{
    JigsawPlayer child({.web = {{"https://somewhere.test", ""}}});
    int reviews = 0;
    struct Listener : Thing
    {
    } listener;
    CommonCallbacks::OnIngameReviewRequested.Add(&listener, [&] { ++reviews; });
    child.Waits(1);
    child.Chooses("picture-cafe", "4");
    child.Solves();
    child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
    child.WaitsFor(
        "the stars", [&] { return child.Sees("RateUsPopUp"); }, 20);
    EXPECT_FALSE(FindAny<Common::FeastShow>()) << "nobody interrupts a feast";
    child.Waits(0.5f);
    child.Taps("Star5");
    child.Taps("Send");
    EXPECT_EQ(reviews, 1);

    child.WaitsFor("the next picture", [&] { return child.Sees("Play"); });
    child.Waits(3);
    child.Taps("Play");
    child.WaitsForPieces();
    child.Solves();
    child.Waits(3);
    EXPECT_FALSE(child.Sees("RateUsPopUp"));
}
