/*
 * Plays one long visit on each of the screens: a page is painted with many tools, decorated,
 * photographed and deleted from the album, then a night page is kept on leaving. The steps build
 * on each other, since the same child goes on throughout, and the album's count goes from 1 to 0
 * and back to 1.
 */
#include "round.h"
#include "album.h"
#include "games/pad/player.h"

TEST_P(Round, EndsInTheAlbum)
{
    PadPlayer child(screen);
    child.Waits(1);
    child.Chooses("Page3"); // a frog with a pizza

    child.Takes("Pencil4");
    child.Strokes({-5, 3.6f}, {5, 3.6f});
    child.Opens("Fill");
    child.Takes("Pencil2");
    child.TouchesPage(2.2f, -2.7f);
    child.Takes("Pencil4");
    child.TouchesPage(-0.4f, 0.3f);
    child.Takes("Pencil1");
    child.TouchesPage(3.3f, 0.4f);
    child.Opens("Glitter");
    child.Takes("Tube3");
    child.Strokes({-4.5f, 1}, {-4, -1});
    child.Opens("Patterns");
    child.Takes("Tube5");
    child.Takes("Size4");
    child.Strokes({-5, -2.5f}, {-3, -4});
    child.Takes("Magic");
    child.Strokes({4, 2.5f}, {5, 3});
    child.Strokes({4, 2}, {5, 1});
    child.Takes("Eraser");
    child.Strokes({-1, 3.6f}, {1, 3.6f});

    child.Opens("Stickers");
    child.Taps("StickerButton5");
    child.Waits(0.5f);
    // Moved into a corner, away from where the next tapped sticker will appear.
    child.DragsTo("Sticker", child.OnDesk(4, -3));
    child.Taps("StickerButton1");
    child.Waits(0.5f);
    child.Drags("Sticker", "Bin");
    child.WaitsFor("a single sticker", [&] { return child.Count("Sticker") == 1; });

    child.Taps("Bar/Camera");
    child.Waits(1);
    child.Taps("SaveButton");
    child.WaitsFor("the tools", [&] { return child.Sees("Bar"); });
    EXPECT_EQ(PhotosInAlbum(), 1);
    child.Waits(0.6f);
    child.Taps("Bar/Gallery");
    child.WaitsFor("the photo", [&] { return child.Sees("GalleryPhoto"); });
    child.Waits(1);
    child.Taps("GalleryPhoto");
    child.Waits(1);
    child.Taps("Dustbin");
    child.Waits(0.5f);
    child.Taps("Confirmation/Panel/Yes");
    child.WaitsFor("an empty album", [&] { return child.Sees("Empty"); });
    EXPECT_EQ(PhotosInAlbum(), 0);
    // The first press closes the gallery, the other two leave the page. The picture was
    // photographed after its last change, so no question comes up.
    child.PressesBack();
    child.PressesBack();
    child.PressesBack();
    child.Waits(0.6f);

    child.Chooses("NightPage");
    child.Strokes({-4, -2}, {-1, 2});
    child.Takes("Pencil6");
    child.Strokes({-1, 2}, {2, -2});
    child.Takes("Pencil9");
    child.Strokes({2, -2}, {5, 2});
    child.Opens("Marker");
    child.Takes("Pencil3");
    child.Strokes({-4, 3}, {4, 3});
    child.Waits(1);
    // The night page has new strokes, so leaving it brings up the save panel, and saving there
    // leads on to the pages.
    child.PressesBack();
    child.PressesBack();
    child.Waits(0.6f);
    child.Taps("SaveButton");
    child.WaitsFor("the pages", [&] { return child.Sees("NightPage"); });
    EXPECT_EQ(PhotosInAlbum(), 1);
    child.PressesBack();
    child.WaitsFor("the chooser", [&] { return ActiveScene() == "2_Submenu"; });
}

INSTANTIATE_TEST_SUITE_P(Pad, Round, everyScreen, ScreenName);
