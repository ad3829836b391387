/*
 * Plays the colouring pad as a child would and checks what comes of it: texels of the paper,
 * objects in sight, photos in the album and links that were opened. A PadPlayer in each test does
 * the touching; a test that paints first chooses a page, then opens a section of the drawer and
 * takes a tool. Touches and texel reads share page units, while DragsTo and Swipes want desk
 * positions, so places on the page go through OnDesk first. The waits give the app time to move
 * panels and tools before the next touch or check.
 */
#include "album.h"
#include "games/pad/player.h"
#include "menus/grown-up.h"
#include "services/common-callbacks.h"
#include "stage/device.h"
#include "toolkit/painting/painted-picture.h"

using Pomerix::GameUtilities::CommonCallbacks;

TEST(Colouring, StaysInTheRegionItBeganIn)
{
    PadPlayer child;
    child.Chooses("Page1");
    child.Takes("Pencil6");
    child.Strokes({-1.9f, 1.2f}, {4, 1.2f}); // from the bear's forehead over all that is beside it
    EXPECT_EQ(child.At(-1.9f, 1.2f), child.ColourOf("Pencil6"));
    EXPECT_EQ(child.At(-0.6f, 1.2f), child.ColourOf("Pencil6"));
    // This place and the next lie on the stroke's own way, at its height, so white here means that
    // the region of the first touch held the paint back.
    EXPECT_EQ(child.At(0.8f, 1.2f), white);
    EXPECT_EQ(child.At(3.9f, 1.2f), white);

    // One touch is enough to fill: (-3.4, 0.9) lies off the stroke's line, so its new colour comes
    // from the spreading alone.
    child.Opens("Fill");
    child.Takes("Pencil2");
    child.TouchesPage(-1.9f, 1.2f);
    EXPECT_EQ(child.At(-3.4f, 0.9f), child.ColourOf("Pencil2")) << "where no brush has been";
    EXPECT_EQ(child.At(0.8f, 1.2f), white);

    // The eraser is taken while Fill is open. If the pencil after it went back to filling, the
    // touch would turn (-3.4, 0.9) from Pencil2 to Pencil6 as well.
    child.Takes("Eraser");
    child.Strokes({-1.9f, 1.2f}, {4, 1.2f});
    EXPECT_EQ(child.At(-1.9f, 1.2f), white);
    child.Takes("Pencil6");
    child.TouchesPage(-1.9f, 1.2f);
    EXPECT_EQ(child.At(-1.9f, 1.2f), child.ColourOf("Pencil6"));
    EXPECT_EQ(child.At(-3.4f, 0.9f), child.ColourOf("Pencil2")) << "a pencil fills nothing after the eraser";
}

TEST(Colouring, MagicTakesAnotherPaintAfterEveryStroke)
{
    PadPlayer child;
    child.Chooses("BlankPage");
    child.Takes("Magic");
    // Starting with the colour of Pencil1 gives the first stroke something to be compared with, so
    // magic must not begin with that paint, and size() - 2 is a valid index from the first pass
    // on.
    std::vector<Texel> colours{child.ColourOf("Pencil1")};
    for (int stroke = 0; stroke < 12; ++stroke)
    {
        // x runs from -3 to 2 and then starts over: stroke 6 lands on stroke 0 again. The colour
        // is read straight after the touch, so later paint over the same place spoils nothing.
        child.TouchesPage(float(stroke % 6) - 3, 0);
        colours.push_back(child.At(float(stroke % 6) - 3, 0));
        EXPECT_NE(colours.back(), colours[colours.size() - 2]) << stroke;
    }
    // Two touches are needed to show that magic has ended: if it went on, it would change its
    // paint after the first one, and the second would not have the colour of Pencil3.
    child.Takes("Pencil3");
    child.TouchesPage(0, 3);
    child.TouchesPage(2, 3);
    EXPECT_EQ(child.At(2, 3), child.ColourOf("Pencil3"));
}

TEST(Colouring, GlowsAtNightUnlessAMarkerCoversIt)
{
    PadPlayer child;
    child.Chooses("NightPage");
    // Reads the "Glow" picture instead of the paper. TexelAt is given a desk position, hence
    // OnDesk. The match is with the pencil's plain colour, so the white core of a glowing line
    // counts as not coloured.
    auto isColoured = [&](float x, float y, const char* pencil)
    {
        const Picture& glow = *child.Finds<Picture>("Glow");
        glm::ivec2 texel = Common::TexelAt(glow, child.OnDesk(x, y));
        return std::as_const(*glow.sprite.Texels2D()).At(texel.x, texel.y) == child.ColourOf(pencil);
    };
    child.Takes("Pencil4");
    child.Strokes({-4, 0}, {4, 0});
    EXPECT_FALSE(isColoured(0, 0, "Pencil4")) << "it is white in the middle";
    child.Opens("Marker");
    child.Takes("Pencil9");
    // Goes straight down through x = 0 and so crosses the glowing line at (0, 0). There the marker
    // must replace the white core; at (0, 2) it lies beside the line.
    child.Strokes({0, 3}, {0, -3});
    EXPECT_TRUE(isColoured(0, 0, "Pencil9"));
    EXPECT_TRUE(isColoured(0, 2, "Pencil9"));
    child.Opens("Colours");
    child.Strokes({2, 3}, {2, -3});
    EXPECT_FALSE(isColoured(2, 2, "Pencil1"));
}

TEST(Colouring, StickersStayWhereTheyAreUnlessTheirPanelIsOpen)
{
    PadPlayer child;
    child.Chooses("BlankPage");
    child.Opens("Stickers");
    child.Taps("StickerButton2");
    child.Waits(0.5f);
    child.DragsTo("Sticker", child.OnDesk(0, 7)); // beside the page: it must not get lost under the tools
    child.Waits(0.3f);
    Vec2 place = child.Finds<Object>("Sticker")->Position();
    // The page is 9 units high, so 4.5 is its upper rim. The sticker was let go at 7, which is 2.5
    // above it, and must have come back below the rim.
    EXPECT_LT(place.y, child.OnDesk(0, 4.5f).y);

    child.Takes("Eraser"); // any other tool: the paper answers again
    child.Takes("Pencil1");
    // Begins near the upper rim at x = 0, about where the sticker was let go. A sticker that still
    // answered would be dragged along, and the paper at (-3, 0) would stay white.
    child.Strokes({0, 3.8f}, {-3, 0});
    EXPECT_EQ(Vec2(child.Finds<Object>("Sticker")->Position()), place);
    EXPECT_EQ(child.At(-3, 0), child.ColourOf("Pencil1"));

    child.Opens("Stickers");
    child.DragsTo("Sticker", child.OnDesk(2, 0));
    child.DragsTo("StickerButton4", child.OnDesk(-3, 2));
    EXPECT_EQ(child.Count("Sticker"), 2) << "one can be pulled out as well";
    child.Taps("AllOff");
    child.Waits(0.6f);
    EXPECT_EQ(child.Count("Sticker"), 2) << "one tap is soon done";
    // Taken between the two taps, so that the comparison below covers just the tap that clears the
    // page.
    const float drawer = child.Finds<Object>("Drawer")->Position().x;
    // Comes 0.6 seconds after the first tap and must still count as its second half.
    child.Taps("AllOff");
    child.Waits(0.6f);
    EXPECT_FALSE(child.Sees("Sticker"));
    EXPECT_EQ(child.Finds<Object>("Drawer")->Position().x, drawer) << "it stays out of the way";
}

TEST(Colouring, TappedStickersDontHideEachOther)
{
    PadPlayer child;
    child.Chooses("BlankPage");
    child.Opens("Stickers");
    for (const char* button : {"StickerButton1", "StickerButton5", "StickerButton9"})
    {
        child.Taps(button);
        child.Waits(0.5f);
    }
    auto stickers = child.All("Sticker");
    // Ends the test if a sticker is lacking, since the loop reads three of them by index.
    ASSERT_EQ(stickers.size(), 3);
    // The remainder closes the ring, so the pairs are 0 and 1, 1 and 2, 2 and 0: all three
    // distances are checked.
    for (size_t i = 0; i < 3; ++i)
        EXPECT_GT(glm::distance(stickers.at(i)->Position(), stickers.at((i + 1) % 3)->Position()), 1.8f);
}

// Both strokes end at (-3.2, -0.1), and only their beginnings differ. From the cheek the end must
// stay white; from the tiny nostril the paint must reach it, so a region that small does not hold
// a stroke.
TEST(Colouring, StaysInASmallRegionHoweverFarTheFingerGoes)
{
    PadPlayer child;
    child.Chooses("Page10"); // a train
    child.Takes("Pencil6");
    child.Strokes({-5.13f, -0.55f}, {-3.2f, -0.1f}); // from the frog's cheek all over its face
    EXPECT_EQ(child.At(-5.13f, -0.55f), child.ColourOf("Pencil6"));
    EXPECT_EQ(child.At(-3.2f, -0.1f), white);
    child.Takes("Pencil1");
    child.Strokes({-4.14f, -0.36f}, {-3.2f, -0.1f}); // from its nostril, which nobody aims at
    EXPECT_EQ(child.At(-3.2f, -0.1f), child.ColourOf("Pencil1"));
}

TEST(Colouring, GoesOnWithItsPaintAfterAPhoto)
{
    PadPlayer child;
    child.Chooses("BlankPage");
    // Opens the photo and cancels it, so nothing is kept. The full second at the end lets the
    // tools return before the next touch.
    auto photographs = [&]
    {
        child.Taps("Bar/Camera");
        child.Waits(0.6f);
        child.Taps("CancelButton");
        child.Waits(1);
    };
    // Glitter is opened before the stickers on purpose: after the photo the drawer must show this
    // last paint again and not the sticker panel.
    child.Opens("Glitter");
    child.Opens("Stickers");
    child.Taps("StickerButton2");
    child.Waits(0.5f);
    photographs();
    EXPECT_FALSE(child.Sees("StickerPanel"));
    EXPECT_TRUE(child.Sees("Drawer/Glitter"));
    Vec2 place = child.Finds<Object>("Sticker")->Position();
    // The sticker's position is a desk position already, so just the goal needs OnDesk. With the
    // sticker panel closed, the swipe must not move it.
    child.Swipes(place, child.OnDesk(3, 2), 0.5f);
    EXPECT_EQ(Vec2(child.Finds<Object>("Sticker")->Position()), place);

    child.Opens("Colours");
    child.Takes("Magic");
    child.TouchesPage(-3, -3);
    photographs();
    child.TouchesPage(-1, -3);
    child.TouchesPage(1, -3);
    EXPECT_EQ(child.At(-1, -3), child.At(1, -3)) << "magic goes on";
}

TEST(Colouring, HastyTapsHurtNothing)
{
    PadPlayer child;
    // The second tap comes while the page is opening and may hit whatever appears under the
    // finger. The pages lie in different places, so trying all ten tests different spots of the
    // tools.
    for (int page = 1; page <= 10; ++page)
    {
        child.WaitsFor("the pages", [&] { return child.Sees("Page1"); });
        child.Waits(0.5f);
        child.TapsTwice("Page" + std::to_string(page));
        child.Waits(0.5f);
        EXPECT_FALSE(child.Sees("SavePanel") || child.Sees("Gallery/Back") || child.Sees("StickerPanel"));
        EXPECT_TRUE(child.Sees("Pencil1/Chosen")) << "page " << page;
        child.PressesBack();
        child.PressesBack();
    }
    child.Chooses("BlankPage");
    child.Opens("Fill");
    for (int taps = 2; taps <= 5; ++taps)
    {
        child.Taps("Bar/Camera");
        child.Waits(0.6f);
        // The place is remembered because the button goes away after a tap that counts. The
        // further taps then land on whatever is there, and with Fill open one that reached the
        // paper would colour it.
        Vec2 no = child.Finds<Object>("CancelButton")->Position();
        for (int tap = 0; tap < taps; ++tap)
            child.TapsAt(no);
        child.Waits(0.6f);
        EXPECT_EQ(child.At(0, 0), white) << taps << " taps";
        child.Taps("Bar/Gallery");
        child.Waits(0.6f);
        Vec2 arrow = child.Finds<Object>("Gallery/Back")->Position();
        for (int tap = 0; tap < taps; ++tap)
            child.TapsAt(arrow);
        child.Waits(0.6f);
        EXPECT_TRUE(child.Sees("Lines")) << taps << " taps";
        child.Waits(3);
    }
}

TEST(Colouring, ADoubleTapOnASlowDeviceOpensAPageOnce)
{
    // Counts requests for an advertisement, which stand here for openings of a page: a double tap
    // taken as two openings would ask twice.
    struct Ads
    {
        int asked = 0;
        void Hear() { ++asked; }
    } ads;
    // At 20 frames a second a frame lasts 50 milliseconds, so few frames lie between two quick
    // taps.
    PadPlayer child({.frameRate = 20});
    child.WaitsFor("the pages", [&] { return child.Sees("Page2"); });
    // Added once the pages are there, so that nothing asked for during the start is counted. It is
    // registered by its address and has to be removed before it goes out of scope.
    CommonCallbacks::OnInterstitialAdsRequested.Add(&ads, &Ads::Hear);
    child.TapsTwice("Page2");
    child.Waits(1);
    CommonCallbacks::OnInterstitialAdsRequested.Remove(&ads, &Ads::Hear);
    EXPECT_EQ(ads.asked, 1);
}

TEST(Colouring, TheHandShowsOnlyWhatCanBeDone)
{
    PadPlayer child;
    // Sees comes first and guards the lookup behind it. An object in sight may still have its
    // picture switched off, hence IsOn.
    auto shows = [&](const std::string& hint) { return child.Sees(hint) && child.Finds<Picture>(hint)->IsOn(); };
    child.Chooses("Page3");
    EXPECT_FALSE(shows("StrokeHint")) << "quick fingers know it";
    child.WaitsFor("the stroke to be shown", [&] { return shows("StrokeHint"); });
    child.Opens("Gallery");
    // Long enough for a hint that is due to come; a check straight away would pass even if the
    // hint were on its way.
    child.Waits(10);
    EXPECT_FALSE(shows("StrokeHint")) << "in an empty album";
    child.PressesBack();
    child.Waits(0.6f);
    child.Opens("Stickers");
    child.WaitsFor("a sticker to be shown", [&] { return shows("StickerHint"); });
    EXPECT_FALSE(shows("StrokeHint"));
    child.DragsTo("StickerButton1", child.OnDesk(0, 0));
    child.Waits(10);
    EXPECT_FALSE(shows("StickerHint")) << "the child knows it";
    // No stroke has been made yet, so this hint comes back although the one for stickers is done
    // with.
    child.Opens("Colours");
    child.WaitsFor("the stroke to be shown again", [&] { return shows("StrokeHint"); });
    child.TouchesPage(0, 3);
    child.Waits(10);
    EXPECT_FALSE(shows("StrokeHint"));
}

TEST(Colouring, BeginsAnewWithEveryPage)
{
    PadPlayer child;
    child.Chooses("Page5");
    child.Opens("Fill");
    child.TouchesPage(-4.8f, -4);
    child.Taps("PagesButton"); // the first tap only wakes it: no child loses its picture by accident
    child.Waits(0.5f);
    EXPECT_TRUE(child.Sees("Lines"));
    child.Taps("PagesButton");
    child.Waits(0.5f);
    // Answers the question whether to keep the picture, which comes up because the fill was
    // something new.
    child.Taps("CancelButton");
    child.Chooses("Page5");
    EXPECT_EQ(child.At(-4.8f, -4), white);
    child.PressesBack();
    EXPECT_TRUE(child.Sees("Lines")) << "the phone's key asks for a second press, too";
    child.PressesBack();
    child.Chooses("BlankPage");
    EXPECT_FALSE(child.Finds<Picture>("Lines")->sprite) << "the lines of the last picture lie on a blank page";
}

TEST(Colouring, AButtonThatWasHiddenAsksForTwoTapsAgain)
{
    PadPlayer child;
    child.Chooses("Page2");
    // This first tap wakes the button. The camera then hides it, and the tap after the return must
    // count as a first one again, so the page stays.
    child.Taps("PagesButton");
    child.Taps("Bar/Camera");
    child.Waits(0.6f);
    child.Taps("CancelButton");
    child.Waits(0.6f);
    child.Taps("PagesButton");
    child.Waits(0.5f);
    EXPECT_TRUE(child.Sees("Lines"));
}

TEST(Colouring, WhatIsNewIsPhotographedBeforeThePageIsLeft)
{
    PadPlayer child;
    // Presses twice because the first press only asks. If it returns true, the save panel is still
    // open and the caller has to answer it before another page can be chosen.
    auto leaves = [&]
    {
        child.PressesBack();
        child.PressesBack();
        child.Waits(0.6f);
        return child.Sees("SavePanel");
    };
    struct Change
    {
        const char *page, *section, *tool;
        bool isNew;
    };
    // The eraser on an untouched page changes nothing, so nobody is asked. In the last case the
    // tap on the sticker button is itself the change.
    for (const Change& change : {Change{"Page2", "Colours", "Eraser", false},
                                 {"Page2", "Colours", "Pencil4", true},
                                 {"Page4", "Fill", "Pencil4", true},
                                 {"NightPage", "Marker", "Pencil4", true},
                                 {"Page2", "Stickers", "StickerButton2", true}})
    {
        child.Chooses(change.page);
        child.Opens(change.section);
        child.Taps(change.tool);
        child.Waits(0.5f);
        child.TouchesPage(3, 3);
        EXPECT_EQ(leaves(), change.isNew) << change.page << ' ' << change.section << ' ' << change.tool;
        if (change.isNew)
            child.Taps("CancelButton");
    }
    EXPECT_EQ(PhotosInAlbum(), 0);

    child.WaitsFor("the pages", [&] { return child.Sees("Page2"); });
    // Taps without the second that Chooses would wait, so that the presses come while the page is
    // still on its way.
    child.Taps("Page2");
    EXPECT_FALSE(leaves()) << "before the page lay there";
    child.Chooses("Page2");
    child.TouchesPage(3, 3);
    child.Taps("Bar/Camera");
    child.Waits(0.6f);
    child.Taps("SaveButton");
    child.Waits(2);
    EXPECT_FALSE(leaves()) << "it is kept already";
    child.Chooses("Page2");
    child.TouchesPage(3, 3);
    EXPECT_TRUE(leaves());
    child.PressesBack(); // is no answer: nothing is lost
    child.Chooses("Page2");
    // One photo comes from the SaveButton and one from the panel that the back key closed.
    EXPECT_EQ(PhotosInAlbum(), 2);
}

TEST(Colouring, LeadsParentsToPagesToPrintAndWhatToDoWithPictures)
{
    PadPlayer child;
    child.Taps("PrintButton");
    child.Waits(0.5f);
    EXPECT_TRUE(child.links.empty());
    PassesTheGate(child);
    // Stops the test here if no link was opened, because the next line reads the first one.
    ASSERT_EQ(child.links.size(), 1u);
    EXPECT_TRUE(child.links[0].ends_with("/site/print.html"));

    // This way has two locks: the gate for parents, then a pop-up. The count of links stays at 1
    // until "Yes" is tapped.
    child.Taps("FeatureButton");
    child.Waits(0.5f);
    PassesTheGate(child);
    child.Waits(0.5f);
    EXPECT_EQ(child.links.size(), 1u) << "it asks first";
    child.Taps("FeaturePopUp/Panel/Yes");
    ASSERT_EQ(child.links.size(), 2u);
    EXPECT_TRUE(child.links[1].ends_with("/site/finished.html"));
    EXPECT_FALSE(child.Sees("FeaturePopUp"));
}

TEST(Colouring, TakesPagesThatCameFromTheServer)
{
    // Its line is black and a part of the left region; the right one is free.
    Texture lines(120, 90, white), mask(600, 450, {200, 0, 0, 255});
    // The page is 12 by 9 units, so these lines have 10 texels to a unit and the mask has 50. The
    // black block covers x from -6 to -2, and the mask changes regions at 300 / 50 - 6 = 0.
    lines.SetBlock(0, 0, 40, 90, std::vector<Texel>(40 * 90, {0, 0, 0, 255}));
    mask.SetBlock(300, 0, 300, 450, std::vector<Texel>(300 * 450, {0, 0, 200, 255}));
    auto asText = [](const std::vector<unsigned char>& file) { return std::string(file.begin(), file.end()); };
    const std::string server = "https://pages.test", folder = server + "/wp-content/uploads/Lumaro/ColoringBook/";
    Device::SetSetting("colouringPagesServer", server);
    PadPlayer child({.web = {{folder + "0.txt", "11"},
                             {folder + "11.jpg", asText(lines.AsJpg())},
                             {folder + "Mask_11.png", asText(mask.AsPng())}}});
    // The setting outlives this test's child, so it is cleared as soon as the start is over.
    Device::SetSetting("colouringPagesServer", {});
    child.WaitsFor("the new page", [&] { return child.Count("Page11") == 1; });
    child.Swipes({0, -2}, {0, 3}, 0.3f); // it lies below the others
    child.Waits(1);
    child.Chooses("Page11");
    child.Strokes({-5, 0}, {5, 0}); // from the middle of the line
    EXPECT_EQ(child.At(-5, 0), white);
    EXPECT_EQ(child.At(-1, 0), child.ColourOf("Pencil1")) << "it begins where there is paper";
    EXPECT_EQ(child.At(4, 0), white);
    child.Opens("Fill");
    child.TouchesPage(4, 0);
    // Both checks lie about five texels of the paper from the border at x = 0, so a mask enlarged
    // inexactly would show.
    EXPECT_EQ(child.At(0.05f, 4.4f), child.ColourOf("Pencil1"));
    EXPECT_EQ(child.At(-0.05f, 4.4f), white);
}

TEST(Album, KeepsWhatWasTakenAtTheSameTime) // as after the clock was set back
{
    PadPlayer child;
    // Two photos of each kind without a frame between them, so names made from the time alone
    // would overwrite each other.
    for (bool isGlowing : {false, false, true, true})
        FindAny<Common::GalleryNormal>(true)->Keep(Texture(4, 3), isGlowing);
    EXPECT_EQ(PhotosInAlbum(), 4);
}

TEST(Album, LeavesAPhotoInSightThatItCantKeep)
{
    PadPlayer child;
    child.Chooses("Page2");
    std::filesystem::path album = FindAny<Common::GalleryNormal>(true)->Folder();
    // A file now has the name of the album's folder, so the folder can't be made and keeping the
    // photo fails.
    ASSERT_TRUE(Device::WriteFile(album, "in the way"));
    child.Expects("can't be written");
    child.Taps("Bar/Camera");
    child.Waits(0.6f);
    child.Taps("SaveButton");
    child.Waits(1);
    EXPECT_TRUE(child.Sees("SavePanel"));
    // With the file gone, the panel that stayed open takes a second try, and the same photo is
    // kept once.
    std::filesystem::remove(album);
    child.Taps("SaveButton");
    child.Waits(1);
    EXPECT_FALSE(child.Sees("SavePanel"));
    EXPECT_EQ(PhotosInAlbum(), 1);
}

TEST(Album, ClosesTheGapOfADeletedPhoto)
{
    PadPlayer child;
    child.Chooses("Page2");
    for (int photo = 0; photo < 24; ++photo)
        FindAny<Common::GalleryNormal>(true)->Keep(Texture(8, 6), false);
    child.Taps("Bar/Gallery");
    child.WaitsFor("all photos", [&] { return child.Count("GalleryPhoto") == 24 && !child.Sees("Loading"); });
    child.Swipes({0, -3}, {0, 3}, 0.3f);
    child.Waits(2);
    Ref<Widget> list = child.Finds<Widget>("Photos");
    float place = list->Anchored().y;
    // Proves that the list was really scrolled; at its top, the comparison at the end would mean
    // little.
    EXPECT_GT(place, 100);
    child.Taps("GalleryPhoto");
    child.Waits(0.5f);
    child.Taps("Dustbin");
    child.Waits(0.5f);
    child.Taps("Confirmation/Panel/Yes");
    // Kept this short so that a list which loads all its photos anew would be caught with gaps.
    child.Waits(0.1f);
    EXPECT_EQ(child.Count("GalleryPhoto"), 23) << "the others are there at once";
    EXPECT_EQ(PhotosInAlbum(), 23);
    EXPECT_NEAR(list->Anchored().y, place, 1);
}

TEST(Album, AsksBeforeItShares)
{
    // The path stays empty until a share is asked for, so it shows that neither the button nor
    // "Yes" is enough without the gate.
    struct Shares
    {
        std::string path;
        void Hear(const std::string& shared) { path = shared; }
    } shares;
    CommonCallbacks::OnImageShareRequested.Add(&shares, &Shares::Hear);
    PadPlayer child;
    child.Chooses("Page2");
    child.Taps("Bar/Camera");
    child.Waits(0.5f);
    child.Taps("SaveButton");
    child.Waits(1);
    child.Taps("Bar/Gallery");
    child.Waits(1);
    child.Taps("GalleryPhoto");
    child.Waits(0.5f);
    child.Taps("ShareButton");
    child.Waits(0.5f);
    EXPECT_EQ(shares.path, "");
    child.Taps("Sharing/Panel/Yes");
    child.Waits(0.5f);
    EXPECT_EQ(shares.path, "");
    PassesTheGate(child);
    EXPECT_TRUE(Texture::FromFile(shares.path)) << shares.path;
    child.PressesBack(); // was meant for the share sheet
    EXPECT_TRUE(child.Sees("LargePicture"));
    child.Waits(2);
    child.PressesBack();
    EXPECT_FALSE(child.Sees("LargePicture"));
    CommonCallbacks::OnImageShareRequested.Remove(&shares, &Shares::Hear);
}
