#include "album.h"
#include "games/pad/player.h"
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
    EXPECT_EQ(child.At(0.8f, 1.2f), white);
    EXPECT_EQ(child.At(3.9f, 1.2f), white);

    child.Opens("Fill");
    child.Takes("Pencil2");
    child.TouchesPage(-1.9f, 1.2f);
    EXPECT_EQ(child.At(-3.4f, 0.9f), child.ColourOf("Pencil2")) << "where no brush has been";
    EXPECT_EQ(child.At(0.8f, 1.2f), white);

    child.Takes("Eraser");
    child.Strokes({-1.9f, 1.2f}, {4, 1.2f});
    EXPECT_EQ(child.At(-1.9f, 1.2f), white);
    EXPECT_EQ(child.At(-3.4f, 0.9f), child.ColourOf("Pencil2"));
}

TEST(Colouring, MagicTakesAnotherPaintAfterEveryStroke)
{
    PadPlayer child;
    child.Chooses("BlankPage");
    child.Takes("Magic");
    std::vector<Texel> colours{child.ColourOf("Pencil1")};
    for (int stroke = 0; stroke < 12; ++stroke)
    {
        child.TouchesPage(float(stroke % 6) - 3, 0);
        colours.push_back(child.At(float(stroke % 6) - 3, 0));
        EXPECT_NE(colours.back(), colours[colours.size() - 2]) << stroke;
    }
    child.Takes("Pencil3");
    child.TouchesPage(0, 3);
    child.TouchesPage(2, 3);
    EXPECT_EQ(child.At(2, 3), child.ColourOf("Pencil3"));
}

TEST(Colouring, GlowsAtNightUnlessAMarkerCoversIt)
{
    PadPlayer child;
    child.Chooses("NightPage");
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
    EXPECT_LT(place.y, child.OnDesk(0, 4.5f).y);

    child.Takes("Eraser"); // any other tool: the paper answers again
    child.Takes("Pencil1");
    child.Strokes({0, 3.8f}, {-3, 0});
    EXPECT_EQ(Vec2(child.Finds<Object>("Sticker")->Position()), place);
    EXPECT_EQ(child.At(-3, 0), child.ColourOf("Pencil1"));

    child.Opens("Stickers");
    child.DragsTo("Sticker", child.OnDesk(2, 0));
    child.Taps("AllOff");
    child.Waits(0.6f);
    EXPECT_FALSE(child.Sees("Sticker"));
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
    child.Chooses("Page5");
    EXPECT_EQ(child.At(-4.8f, -4), white);
    child.PressesBack();
    child.Chooses("BlankPage");
    EXPECT_FALSE(child.Finds<Picture>("Lines")->sprite) << "the lines of the last picture lie on a blank page";
}

TEST(Colouring, TakesPagesThatCameFromTheServer)
{
    // Its line is black and a part of the left region; the right one is free.
    Texture lines(120, 90, white), mask(600, 450, {200, 0, 0, 255});
    lines.SetBlock(0, 0, 40, 90, std::vector<Texel>(40 * 90, {0, 0, 0, 255}));
    mask.SetBlock(300, 0, 300, 450, std::vector<Texel>(300 * 450, {0, 0, 200, 255}));
    auto asText = [](const std::vector<unsigned char>& file) { return std::string(file.begin(), file.end()); };
    const std::string server = "https://pages.test", folder = server + "/wp-content/uploads/Lumaro/ColoringBook/";
    Device::SetSetting("colouringPagesServer", server);
    PadPlayer child({.web = {{folder + "0.txt", "11"},
                             {folder + "11.jpg", asText(lines.AsJpg())},
                             {folder + "Mask_11.png", asText(mask.AsPng())}}});
    Device::SetSetting("colouringPagesServer", {});
    child.WaitsFor("the new page", [&] { return child.Count("Page11") == 1; });
    child.Swipes({0, -2}, {0, 3}, 0.3f); // it lies below the others
    child.Waits(1);
    child.Chooses("Page11");
    child.Strokes({-5, 0}, {5, 0}); // a finger that begins on a line colours nothing
    EXPECT_EQ(child.At(-5, 0), white);
    EXPECT_EQ(child.At(4, 0), white);
    child.Opens("Fill");
    child.TouchesPage(4, 0);
    EXPECT_EQ(child.At(0.05f, 4.4f), child.ColourOf("Pencil1"));
    EXPECT_EQ(child.At(-0.05f, 4.4f), white);
}

TEST(Album, KeepsWhatWasTakenAtTheSameTime) // as after the clock was set back
{
    PadPlayer child;
    for (bool isGlowing : {false, false, true, true})
        FindAny<Common::GalleryNormal>(true)->Keep(Texture(4, 3), isGlowing);
    EXPECT_EQ(PhotosInAlbum(), 4);
}

TEST(Album, AsksBeforeItShares)
{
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
    EXPECT_TRUE(Texture::FromFile(shares.path)) << shares.path;
    child.PressesBack(); // was meant for the share sheet
    EXPECT_TRUE(child.Sees("LargePicture"));
    child.Waits(2);
    child.PressesBack();
    EXPECT_FALSE(child.Sees("LargePicture"));
    CommonCallbacks::OnImageShareRequested.Remove(&shares, &Shares::Hear);
}
