/*
 * Plays several jigsaws in one sitting on each screen, then leaves for the chooser, and checks
 * when the child is asked for stars. Going back from a puzzle leads to the pictures first; one
 * more press from there leaves the game.
 */
#include "round.h"
#include "player.h"
#include "stage/device.h"
#include "stage/drawing.h"
#include "stage/scene.h"

TEST_P(Round, EndsWithTheNextPicture)
{
    JigsawPlayer child(screen);
    child.Waits(1);
    child.Chooses("picture-cafe", "4");
    child.Solves();
    child.WaitsFor(
        "the next picture", [&] { return child.Sees("Play"); }, 3); // nobody has to wait for the feast's end
    child.Waits(1);
    child.Taps("Play");
    child.WaitsForPieces();
    // The picture lies faintly under the loose pieces, so its name tells which puzzle has begun.
    EXPECT_EQ(child.Finds<Picture>("Faint")->sprite.Name(), "picture-diner");
    child.Solves();
    child.Waits(3);

    child.GoesBackToThePictures();
    child.Chooses("picture-party", "16");
    child.Solves();
    child.Waits(3);
    // Here the button itself is tapped, instead of going through PressesBack.
    child.TapsTwice("PicturesButton");
    // The same picture twice, to see that it can be cut again in another number of pieces.
    for (const char* difficulty : {"6", "9"})
    {
        child.Chooses("picture-farm", difficulty);
        child.Solves();
        child.Waits(3);
        child.GoesBackToThePictures();
    }
    child.PressesBack();
    child.WaitsFor("the chooser", [] { return ActiveScene() == "2_Submenu"; });
}

INSTANTIATE_TEST_SUITE_P(Jigsaw, Round, everyScreen, ScreenName);

TEST(Jigsaw, StarsAreAskedForOnceTheChildHasLeft)
{
    JigsawPlayer child({.web = {{"https://somewhere.test", ""}}});
    child.Waits(1);
    child.Chooses("picture-cafe", "4");
    child.Solves();
    child.WaitsFor("the next picture", [&] { return child.Sees("Play"); });
    // Twenty seconds after the solved puzzle the question must still be held back. It may only
    // come in the menu, where it disturbs no game.
    child.Waits(20);
    EXPECT_FALSE(child.Sees("RateUsPopUp"));
    child.GoesBackToThePictures();
    child.PressesBack();
    child.WaitsFor("the question", [&] { return child.Sees("RateUsPopUp"); });
    EXPECT_EQ(ActiveScene(), "2_Submenu");
}
