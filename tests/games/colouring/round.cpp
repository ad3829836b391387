/*
 * Plays the colouring game from start to end and checks what a child would see: which part is
 * next, how much paper is still white, and what is kept when the game is left. Most tests make a
 * ColouringPlayer, enter the drawing scene, act, and then look at objects by name or at the texels
 * of a part. Two tests use SpriteDatabase without a child, to decide exactly when files are
 * written. The waits are part of what is tested, as several rules depend on how long the hands
 * have rested. Where only the drawing matters, a UICallback is raised directly instead of going
 * through the menu.
 */
#include "round.h"
#include "games/colouring/player.h"
#include "stage/device.h"
#include "stage/touch/input.h"
#include "toolkit/album/gallery.h"

#include <fcntl.h>
#include <fstream>
#include <sys/stat.h>
#include <unistd.h>

namespace
{
int Photos()
{
    // With an error code the iterator does not throw but equals the end, so a folder that does not
    // exist yet counts as 0 photos.
    std::error_code none;
    std::filesystem::path folder = FindAny<Common::GalleryNormal>(true)->Folder();
    return int(std::distance(std::filesystem::directory_iterator(folder, none), {}));
}

// Gives the white share of the opaque texels, from 0 to 1; what is transparent around the part
// does not count. A texel is white if its darkest channel is above 200, so (255, 255, 100) is
// already colour. With 2 white texels among 100 opaque ones it is 0.02.
float White(const Picture& part) // of its paper
{
    const std::vector<Texel>& all = std::as_const(*part.sprite.Texels2D()).Texels();
    auto isPaper = [](Texel texel) { return texel.a == 255; };
    auto isWhite = [](Texel texel) { return texel.a == 255 && std::min({texel.r, texel.g, texel.b}) > 200; };
    return float(std::ranges::count_if(all, isWhite)) / float(std::ranges::count_if(all, isPaper));
}

// Who reads it waits until this ends.
struct FileThatTakesLong
{
    // Makes a named pipe: opening it for reading blocks until someone opens it for writing. The
    // parameter has been moved from by then, hence this->path.
    explicit FileThatTakesLong(std::filesystem::path path) : path(std::move(path)) { mkfifo(this->path.c_str(), 0600); }
    // Opening for writing blocks in turn until a reader is there. Closing at once, with nothing
    // written, gives that reader the end of the file and lets it go on.
    ~FileThatTakesLong() { close(open(path.c_str(), O_WRONLY)); } // once there is a reader
    std::filesystem::path path;
};
} // namespace

TEST_P(Round, EndsWithALivingCharacter)
{
    ColouringPlayer child(screen);
    child.TurnsWheel();
    child.ColoursCharacter("Owl");
    child.Taps("DrawableCharacter");
    child.Waits(2);
    child.Taps("EnableGroupButton"); // free scribbling around it
    child.Waits(1);
    child.Taps("PatternBrushBtn");
    child.Swipes(child.BesideCharacter(), child.BesideCharacter() + Vec2(1.5f, 1.5f), 0.5f);
    child.Taps("CameraBtn");
    child.Waits(0.5f);
    // The second tap falls where the button was, and there must still be just one photo
    // afterwards.
    child.TapsHastily("SaveButton");
    child.WaitsFor("the tools", [&] { return child.Sees("GalleryBtn"); });
    EXPECT_EQ(Photos(), 1);
    child.Taps("GalleryBtn");
    child.WaitsFor("the photo", [&] { return child.Sees("GalleryPhoto"); });
    child.Waits(0.5f);
    child.Taps("GalleryPhoto");
    child.Waits(0.5f);
    child.Taps("Dustbin");
    child.Waits(0.5f);
    child.Taps("Confirmation/Panel/Yes");
    child.WaitsFor("an empty album", [&] { return child.Sees("Empty"); });
    EXPECT_EQ(Photos(), 0);
    child.PressesBack();
    child.Waits(0.5f);

    // Two taps must lead back one step, to the menu, and not on out of it.
    child.TapsHastily("BackButton");
    child.WaitsForScene("MainMenu");
    EXPECT_TRUE(child.IsColoured("Owl"));
    // The Cat was never touched, which shows that IsColoured does not hold for every figure.
    EXPECT_FALSE(child.IsColoured("Cat"));
    child.Taps("Owl");
    child.WaitsFor("the choice", [&] { return child.Sees("DrawButton"); });
}

INSTANTIATE_TEST_SUITE_P(Colouring, Round, everyScreen, ScreenName);

TEST(Colouring, AFinishedPictureSurvivesABegunOneAKillAndASlowStart)
{
    std::filesystem::path yesterday = std::filesystem::temp_directory_path() / "colouring-yesterday";
    std::filesystem::remove_all(yesterday);
    std::vector<Texel> finished;
    {
        ColouringPlayer child;
        child.ColoursCharacter("Cupcake");
        child.PressesBack();
        child.WaitsForScene("MainMenu");
        // Taken from the menu once the whole figure is done; both later comparisons are made
        // against these texels.
        finished = ColouringPlayer::PictureOf(child, "Cupcake");
        child.BeginsAnew("Cupcake");
        child.ColoursPart();
        child.Waits(2.5f);
        // The copy is made while the second drawing has just one part, so it holds the files as a
        // kill at this moment would leave them.
        std::filesystem::copy(SpriteDatabase::Folder(), yesterday, std::filesystem::copy_options::recursive);
        child.PressesBack();
        child.WaitsForScene("MainMenu");
        // One new part must not replace the same part of the finished figure: the menu shows the
        // old picture until the new one is whole.
        EXPECT_TRUE(ColouringPlayer::PictureOf(child, "Cupcake") == finished) << "it is a mixture";
    }
    // The app was killed while it wrote, and other files were damaged.
    std::filesystem::copy(yesterday / "Cupcake_cupcake-body", yesterday / "Icecream_icecream-body.7.part");
    // The text breaks off in the middle of the data, as after a write that was cut short.
    Device::WriteFile(yesterday / "Strawberry_strawberry-body",
                      R"({ "name": "Strawberry_strawberry-body", "data": [13)");
    // A million opening brackets: a reader that called itself for each one would run out of stack.
    Device::WriteFile(yesterday / "Strawberry.figure", std::string(1000000, '['));
    Device::WriteFile(yesterday / "Cupcake_cupcake-top", "{");

    // A second start, in another scene, so that the damaged folder can be put in place before the
    // colouring game opens and reads it.
    Child child("1_Mainmenu");
    std::filesystem::create_directories(SpriteDatabase::Folder().parent_path());
    std::filesystem::rename(yesterday, SpriteDatabase::Folder());
    // It must lie in the folder before the game opens. It is optional so that reset can end the
    // wait at a chosen moment.
    std::optional<FileThatTakesLong> slow(SpriteDatabase::Folder() / "Slow.figure");
    child.Opens("CharacterColouring");
    child.Waits(9);
    // After 9 seconds the reader still hangs on the pipe, so the curtain has to stay closed over
    // pictures that are not loaded yet.
    EXPECT_TRUE(child.Finds<Animation>("Curtain")->IsPlaying("Splash")) << "nobody shall see them white";
    slow.reset();
    child.WaitsFor("the menu", [&] { return child.Finds<Animation>("Curtain")->IsPlaying("Open"); });
    EXPECT_TRUE(ColouringPlayer::PictureOf(child, "Cupcake") == finished);
    // The only file for this figure was a leftover with the ending .part, which must not be taken
    // for a picture.
    EXPECT_FALSE(ColouringPlayer::IsColoured(child, "Icecream"));
    child.Waits(4);
    child.Taps("Cupcake");
    child.WaitsFor("the choice that whole figures give", [&] { return child.Sees("DrawButton"); });
}

TEST(Colouring, AKillBetweenTwoFilesLeavesOnePictureWhole)
{
    FreshFolder folder;
    SpriteDatabase store;
    const std::vector<std::string> parts{"Owl_owl-body", "Owl_owl-left", "Owl_owl-top"};
    auto paint = [&](Texel color, bool cachedOnly)
    {
        // With cachedOnly the colour waits in the store, and the files keep the old one until
        // KeepCachedTexture is called for the part.
        for (const std::string& part : parts)
            store.SaveTexture(part, Texture(2, 2, color), cachedOnly);
    };
    auto expectNextStartToFind = [&](Texel color)
    {
        // Reads the folder afresh, as a new start would, and not from the store's memory. The
        // count is checked too, since the loop below would find nothing wrong in an empty result.
        auto found = SpriteDatabase::FetchTextureDataFromStorage(SpriteDatabase::Folder());
        EXPECT_EQ(found.size(), parts.size());
        for (const auto& [name, part] : found)
            EXPECT_EQ(Texture::Decoded(part.data)->At(0, 0), color) << name;
    };
    const Texel red{255, 0, 0, 255}, blue{0, 0, 255, 255};
    paint(red, false);
    store.WriteAllFiles();
    // Blue is only cached, so writing all files must still leave red on the disk.
    paint(blue, true);
    store.WriteAllFiles();
    expectNextStartToFind(red);
    for (const std::string& part : parts)
        store.KeepCachedTexture(part);
    // Keeping the parts does not write them yet; the disk changes with the first WriteNextFile.
    expectNextStartToFind(red);
    // Three parts take four rounds, one more than there are parts. Already after the first one all
    // three must be read as blue: a kill between any two writes may not leave a figure of red and
    // blue.
    for (size_t file = 0; file < 1 + parts.size(); ++file)
    {
        store.WriteNextFile();
        expectNextStartToFind(blue);
    }
    std::filesystem::path whole = SpriteDatabase::Folder() / "Owl.figure";
    // With the file of the whole figure cut in half, the files of the single parts must be enough
    // to give the same picture.
    std::filesystem::resize_file(whole, std::filesystem::file_size(whole) / 2);
    expectNextStartToFind(blue);
}

TEST(Colouring, WhatADiskRefusedIsWrittenLater)
{
    FreshFolder folder;
    SpriteDatabase store;
    std::filesystem::create_directories(SpriteDatabase::Folder().parent_path());
    // A plain file now has the name the folder needs, so the first WriteAllFiles cannot store
    // anything.
    std::ofstream(SpriteDatabase::Folder()) << "in the way";
    store.SaveTexture("Owl_owl-body", Texture(2, 2, {255, 0, 0, 255}), false);
    store.WriteAllFiles();
    std::filesystem::remove(SpriteDatabase::Folder());
    // Nothing is saved again before this call, so the store must have remembered what it could not
    // write.
    store.WriteAllFiles();
    EXPECT_TRUE(SpriteDatabase::FetchTextureDataFromStorage(SpriteDatabase::Folder()).contains("Owl_owl-body"));
}

TEST(Colouring, ACharacterLeftBeforeItComesAliveIsKept)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.ColoursPart();
    child.Waits(2.5f);
    child.ColoursPart();
    child.Waits(2.5f);
    // Back is pressed straight after the last stroke, without the pause the other parts had, so
    // nothing may depend on what would follow that pause.
    child.ColoursPart();
    child.PressesBack();
    child.WaitsForScene("MainMenu");
    EXPECT_TRUE(child.IsColoured("Cupcake"));
}

TEST(Colouring, APartIsKeptWhenTheGameIsLeftAtOnce)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.ColoursPart();
    // Another scene is opened at once, without the back button, and the part's file must be there
    // all the same.
    child.Opens("1_Mainmenu");
    EXPECT_TRUE(std::filesystem::exists(SpriteDatabase::Folder() / "Cupcake_cupcake-body"));
}

TEST(Colouring, GoesOnWhereItWasLeft)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.ColoursPart();
    child.Waits(2.5f);
    child.PressesBack();
    child.WaitsForScene("MainMenu");
    EXPECT_TRUE(child.IsColoured("Cupcake"));
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    EXPECT_TRUE(child.Sees("Body")) << "the first part is there";
    // Dots lie on the part that is to be coloured, so the parent of the first one tells which part
    // that is.
    EXPECT_EQ(child.All("Dot").at(0)->Parent()->Name(), "Top") << "and the next one wants to be coloured";
    child.ColoursAllParts();
    child.PressesBack();
    child.WaitsForScene("MainMenu");
    child.BeginsAnew("Cupcake");
    EXPECT_EQ(child.All("Dot").at(0)->Parent()->Name(), "Body") << "what was finished is drawn anew";
    // From here on all is painted red. Whatever is still clearly bluer than red at the end must
    // come from the first drawing.
    UICallback::OnColorSelected({1, 0, 0, 1});
    child.ColoursAllParts();
    child.PressesBack();
    child.WaitsForScene("MainMenu");
    EXPECT_TRUE(child.IsColoured("Cupcake"));
    // Red paint gives 0 - 255, far below the margin, and white gives 0; the 50 leaves room for
    // small differences.
    EXPECT_TRUE(std::ranges::none_of(ColouringPlayer::PictureOf(child, "Cupcake"),
                                     [](Texel texel) { return texel.b > texel.r + 50; }))
        << "something of the old rainbow is left";
}

TEST(Colouring, LeadsBackToTheFirstPartAndOutOfItsMenu)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.ColoursPart();
    child.Waits(3.5f); // the camera has come to it
    EXPECT_TRUE(child.Sees("Top"));
    child.Taps("PreviousButton");
    child.Waits(1);
    EXPECT_FALSE(child.Sees("Top"));
    EXPECT_TRUE(child.Sees("Body"));
    // Twice in a row a hasty double tap must count as a single step: first to the menu, then to
    // the chooser.
    child.TapsHastily("BackButton");
    child.WaitsForScene("MainMenu");
    child.TapsHastily("BackButton");
    child.WaitsFor("the chooser", [&] { return ActiveScene() == "2_Submenu" && !IsLoading(); });
}

TEST(Colouring, TwoQuickTapsLeadOnePartBack)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.ColoursPart();
    child.Waits(2.5f);
    child.ColoursPart();
    child.Waits(3.5f);
    EXPECT_TRUE(child.Sees("Hat"));
    // Were both taps to count, it would end at the first part and Top would be gone too.
    child.TapsHastily("PreviousButton");
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("Hat"));
    EXPECT_TRUE(child.Sees("Top")) << "the second tap comes while the camera moves";
}

TEST(Colouring, AsksForStarsOnceTheChildHasLeft)
{
    // Both ways into a drawing are tried: through the game that is played, and through the menu.
    for (bool isQuick : {false, true})
    {
        ColouringPlayer child({.web = {{"https://example.org", ""}}});
        if (isQuick)
        {
            child.Plays();
            child.HopsUp();
            child.QuicklyColours("QuickDrawItem");
        }
        else
            child.ColoursCharacter("Cupcake");
        child.Waits(1);
        EXPECT_FALSE(child.Sees("Star1")) << "it may be drawn on, or played on";
        child.PressesBack();
        child.WaitsForScene("MainMenu");
        // The first step back leads to the menu, where no stars are expected yet; this one leaves
        // the game, and they come in the chooser.
        child.PressesBack();
        child.WaitsFor("the stars", [&] { return child.Sees("Star1"); });
        EXPECT_EQ(ActiveScene(), "2_Submenu");
    }
}

TEST(Colouring, CanBeLeftWhileTheCurtainCloses)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    // The tap has already begun the change to the drawing scene. Going back now must lead to the
    // chooser, not into the drawing.
    child.PressesBack();
    child.WaitsFor("the chooser", [&] { return ActiveScene() == "2_Submenu" && !IsLoading(); });
}

TEST(Colouring, HastyTapsLeadNowhere)
{
    ColouringPlayer child;
    child.TapsHastily("Cupcake");
    child.WaitsForScene("DrawingScene");
    // Three presses in a row may lead to the menu and no further.
    child.PressesBack();
    child.PressesBack();
    child.PressesBack();
    child.WaitsForScene("MainMenu");
    // Two quick taps on the wheel must turn one page, or the Owl would not come into sight.
    child.TapsAt({2, -4.5f});
    child.TapsAt({2, -4.5f});
    child.WaitsFor("the next page", [&] { return child.Sees("Owl"); });
    child.Waits(2);
    child.PressesBack();
    child.WaitsFor("the chooser", [&] { return ActiveScene() == "2_Submenu" && !IsLoading(); });
}

// Each figure's outline can be followed with a finger.
TEST(Colouring, ComesToAnEndWithEveryCharacter)
{
    ColouringPlayer child;
    for (const char* page :
         {"food", "animal", "underwater", "monster", "car", "fantasy", "plane", "spooky", "superhero"})
        for (const Ref<CharacterSO>& character :
             DataAssetNamed(std::string("colouring/page-") + page).As<CharacterPageDataSO>()->characters)
        {
            // Goes straight from one drawing to the next without the menu, so one child can do all
            // pages.
            UICallback::OnCharacterDrawingRequested(character);
            child.Waits(2.5f);
            child.ColoursAllParts();
            EXPECT_TRUE(child.Sees("GameButton")) << character->characterName;
        }
}

TEST(Colouring, WhoeverComesBackToAFinishedPartIsLedOn)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.ColoursPart();
    child.Waits(4);
    child.Taps("PreviousButton");
    child.Waits(1);
    EXPECT_FALSE(child.Sees("Dot")) << "the first part is coloured";
    // Nobody taps here: the game has to move on by itself from a part that needs no more colour.
    child.WaitsFor("the next part", [&] { return child.Sees("Dot"); });
}

TEST(Colouring, HandsThatRestPutTheEraserDown)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.Taps("EraserBrushBtn");
    // After this rest the strokes must paint again. If the eraser were still in use, the dots
    // would stay.
    child.Waits(6);
    child.ColoursPart();
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("Dot")) << "all around it is coloured";
}

TEST(Colouring, WoolEndsAtTheCharacter)
{
    ColouringPlayer child;
    child.ColoursCharacter("Cupcake");
    child.Taps("EnableGroupButton");
    child.Waits(1);
    child.Taps("ThreadBrushBtn");
    Vec2 belly = child.Finds<Object>("DrawableCharacter")->Position() + Vec3(0, 1, 0);
    // The stroke runs 8 units from left to right across the figure. The thread is cut where the
    // figure lies, which leaves two pieces.
    child.Swipes(belly - Vec2(4, 0), belly + Vec2(4, 0), 1);
    EXPECT_EQ(child.Count("Thread"), 2) << "one at either side";
    child.Taps("EraserBrushBtn");
    // A short stroke upwards, 3.2 to the left of the middle, meets the left piece and must leave
    // the right one alone.
    child.Swipes(belly - Vec2(3.2f, 1), belly - Vec2(3.2f, -1), 0.5f);
    EXPECT_EQ(child.Count("Thread"), 1);
}

TEST(Colouring, WhatIsPaintedInTheDarkShines)
{
    ColouringPlayer child;
    UICallback::OnCharacterDrawingRequested(DataAssetNamed("colouring/ghost").As<CharacterSO>());
    child.WaitsForScene("DrawingScene");
    child.WaitsFor("the dots", [&] { return child.Sees("Dot"); });
    child.Waits(1.2f);
    Area ghost = child.All("Dot").at(0)->Parent()->Get<Picture>()->Bounds();
    auto lightBeside = [&]
    {
        // A spot just outside the ghost's left edge, at half its height. What grows brighter there
        // is light that falls beyond the part, not its paint.
        Vec2 place = Camera::Main()->ToScreen({ghost.x - 0.05f, ghost.Centre().y, 0});
        Texel seen = Camera::Main()->TakePicture(int(Screen::Width()), 1080)->At(int(place.x), int(place.y));
        return seen.r + seen.g + seen.b;
    };
    int before = lightBeside();
    child.ColoursPart();
    child.Waits(0.5f);
    EXPECT_GT(lightBeside(), before + 30);
}

TEST(Colouring, ATapLeavesADot)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.WaitsFor("the dots", [&] { return child.Sees("Dot"); });
    child.Waits(1.2f);
    int dots = child.Count("Dot");
    Ref<Object> dot = child.All("Dot").at(0);
    // A tenth of the way from the dot to the middle of the part: with the dot at x = 2 and the
    // middle at 0, it taps at 1.8, close to the edge but inside.
    child.TapsAt(glm::mix(Vec2(dot->Position()), Vec2(dot->Parent()->Get<Picture>()->Bounds().Centre()), 0.1f));
    EXPECT_LT(child.Count("Dot"), dots);
}

TEST(Colouring, TapsAloneColourWholeParts)
{
    for (const char* brush : {"CrayonBrushBtn", "PencilBrushBtn"})
    {
        ColouringPlayer child;
        child.Taps("Cupcake");
        child.WaitsForScene("DrawingScene");
        child.Taps(brush);
        child.TapsWhereTheHandIs();
        child.WaitsFor("the next part", [&] { return child.Sees("Top"); });
        // One tap where the hand points has to fill the part, so less than 2% of its paper may be
        // white.
        EXPECT_LT(White(*child.Finds<Picture>("Body")), 0.02f) << brush;
    }
}

TEST(Colouring, ATapInTheMiddleColoursALargePartButInADrawingItIsADot)
{
    for (bool isDrawnOn : {false, true})
    {
        ColouringPlayer child;
        child.Taps("Strawberry");
        child.WaitsForScene("DrawingScene");
        child.WaitsFor("the dots", [&] { return child.Sees("Dot"); });
        child.Waits(1.2f);
        const Picture& body = *child.Finds<Picture>("Body");
        // The second spot lies 0.4 of the height below the middle: for a height of 5 that is 2
        // down, with 0.5 left to the lower edge.
        const Vec2 middle = body.Bounds().Centre(), aboveEdge = middle - Vec2(0, body.Bounds().height * 0.4f);
        if (isDrawnOn)
            child.Swipes(middle - Vec2(0.5f, 0), middle + Vec2(0.5f, 0), 0.3f);
        child.WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
        child.Waits(0.5f);
        child.TapsAt(isDrawnOn ? aboveEdge : middle);
        child.Waits(8);
        // On an untouched part the tap colours nearly everything; after a stroke of the child's
        // own it stays a dot, and more than half remains white.
        EXPECT_EQ(White(body) > 0.5f, isDrawnOn);
    }
}

TEST(Colouring, QuickTapsOnOneSpotColourEachPart)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.WaitsFor("the dots", [&] { return child.Sees("Dot"); });
    // Kept in screen coordinates because the camera moves from part to part while the finger stays
    // in place. It is turned into a world position anew for each tap.
    const Vec2 spot = Camera::Main()->ToScreen({child.Finds<Picture>("Body")->Bounds().Centre(), 0});
    for (int tap = 0; tap < 200 && !child.Sees("GameButton"); ++tap)
    {
        // Shifts the tap by 0 to 30 across and 0 to 45 up, in a pattern that repeats after 12
        // taps; tap 5 gives (2, 1) * 15 = (30, 15).
        const Vec2 trembling = Vec2(tap % 3, tap % 4) * 15.f;
        child.TapsAt(Camera::Main()->ToWorld(spot + trembling));
        child.Waits(0.3f);
    }
    EXPECT_TRUE(child.Sees("GameButton"));
    EXPECT_LT(White(*child.Finds<Picture>("Body")), 0.02f);
}

// Around a spot, and now and then beside the friend. It has touched the eraser before.
TEST(Colouring, QuickTapsThatWanderColourAPart)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.Taps("EraserBrushBtn");
    const Picture& body = *child.Finds<Picture>("Body");
    const Vec2 middle = body.Bounds().Centre();
    for (int tap = 0; tap < 150 && White(body) > 0.02f; ++tap)
    {
        // Each tap turns by 2.4 radians, so neighbours fall on different sides. The distance goes
        // 0, 0.4, 0.8, 1.2 and round again, but every eighth tap lands 4 units away: tap 3 is at
        // 1.2, tap 7 at 4.
        const float angle = 2.4f * float(tap), far = tap % 8 == 7 ? 4 : 0.4f * float(tap % 4);
        child.TapsAt(middle + far * Vec2(std::cos(angle), std::sin(angle)));
        child.Waits(0.3f);
    }
    EXPECT_LT(White(body), 0.02f);
}

TEST(Colouring, ASecondCheekLeavesTheFirst)
{
    ColouringPlayer child;
    child.Taps("Strawberry");
    child.WaitsForScene("DrawingScene");
    child.WaitsFor("the dots", [&] { return child.Sees("Dot"); });
    child.Taps("PencilBrushBtn"); // no hand yet
    const Picture& body = *child.Finds<Picture>("Body");
    const Vec2 middle = body.Bounds().Centre();
    // Two taps 1.6 apart, each followed by the hand. The second must not be taken for a wish to
    // fill the face, so over half stays white.
    for (float side : {-0.8f, 0.8f})
    {
        child.TapsAt(middle + Vec2(side, 0));
        child.WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
    }
    child.Waits(4);
    EXPECT_GT(White(body), 0.5f);
}

TEST(Colouring, DotsHereAndThereStay)
{
    for (bool hasSeenHand : {false, true})
    {
        ColouringPlayer child;
        child.Taps("Strawberry");
        child.WaitsForScene("DrawingScene");
        child.WaitsFor("the dots", [&] { return child.Sees("Dot"); });
        if (hasSeenHand)
            child.WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
        const Picture& body = *child.Finds<Picture>("Body");
        const Vec2 middle = Camera::Main()->ToScreen({body.Bounds().Centre(), 0});
        for (int dot = 0; dot < 16; ++dot) // a finger's width apart
        {
            // A grid of four by four, with steps from -2 to 1 in both directions: dot 6 gives (6 %
            // 4 - 2, 6 / 4 - 2) = (0, -1), which is 75 to one side of the middle.
            child.TapsAt(Camera::Main()->ToWorld(middle + Vec2(dot % 4 - 2, dot / 4 - 2) * 75.f));
            child.Waits(0.5f);
        }
        child.Waits(4);
        EXPECT_GT(White(body), 0.5f) << hasSeenHand;
    }
}

TEST(Colouring, WhoPaintsOnCanGoOnWithTheArrow)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.ColoursPart();
    // Taps on a part that is already done, half a second apart, so that the hands never rest for
    // long; the arrow must work nonetheless.
    for (int tap = 0; tap < 8; ++tap)
    {
        child.TapsAt(child.Finds<Picture>("Body")->Bounds().Centre());
        child.Waits(0.5f);
    }
    child.Taps("NextButton");
    child.WaitsFor(
        "the next part", [&] { return child.Sees("Top"); }, 1);
}

TEST(Colouring, AThumbThatRestsOnTheToolsKeepsNobodyWaiting)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.ColoursPart();
    // The finger stays down on a tool while the game should move on, and is lifted only after the
    // next part has come.
    Input::Down(1, MiddleOnScreen(*child.Finds<Object>("PencilBrushBtn")));
    child.WaitsFor("the next part", [&] { return child.Sees("Top"); });
    Input::Up(1);
}

TEST(Colouring, PaintThatRunsByItselfColoursAllWhateverAFingerDoesMeanwhile)
{
    // Four things that cut the running paint short. Each must complete the part at once rather
    // than leave it half done.
    const std::vector<std::function<void(ColouringPlayer&)>> finishAtOnce{
        [](ColouringPlayer& child) { child.Taps("PreviousButton"); },
        [](ColouringPlayer& child) { child.Taps("PencilBrushBtn"); },
        [](ColouringPlayer& child) { child.PressesBack(); },
        [](ColouringPlayer&) { Device::WentToBack(); },
    };
    for (size_t way = 0; way < finishAtOnce.size(); ++way)
    {
        ColouringPlayer child;
        child.Taps("Cupcake");
        child.WaitsForScene("DrawingScene");
        child.TapsWhereTheHandIs();
        child.Waits(1.3f);
        const Picture& body = *child.Finds<Picture>("Body");
        // Proves that the paint is still running; otherwise the swipe and tap below would meet a
        // finished part and show nothing.
        EXPECT_GT(White(body), 0.2f) << "it has only begun";
        child.Swipes(body.Bounds().Centre(), child.BesideCharacter(), 0.3f);
        child.TapsAt(body.Bounds().Centre());
        child.WaitsFor("the next part", [&] { return child.Sees("Top"); });
        EXPECT_LT(White(body), 0.02f);

        child.TapsWhereTheHandIs();
        child.Waits(1.3f);
        const Picture& top = *child.Finds<Picture>("Top");
        EXPECT_GT(White(top), 0.2f) << "it has only begun";
        finishAtOnce[way](child);
        // No wait stands before this check: the part must be full as soon as the action is over.
        EXPECT_LT(White(top), 0.02f) << way;
    }
}

TEST(Colouring, WhatAFingerPassesBesideAPartIsNotColoured)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.WaitsFor("the dots", [&] { return child.Sees("Dot"); });
    child.Waits(1.2f);
    const Area body = child.Finds<Picture>("Body")->Bounds();
    const float left = body.x - 1, right = body.x + body.width + 1;
    const float high = body.y + body.height - 0.3f, low = body.y + 0.3f;
    auto onScreen = [](Vec2 place) { return Vec2(Camera::Main()->ToScreen({place, 0})); };
    Input::Down(0, onScreen({body.Centre().x, high}));
    // The finger stays down and goes round from the top: out to the right, down, across near the
    // lower edge to the left, up, and across near the upper edge. It paints two bands, but passes
    // the sides 1 unit outside.
    for (Vec2 corner : {Vec2(right, high), {right, low}, {left, low}, {left, high}, {right, high}})
    {
        child.Waits(0.1f);
        Input::Move(0, onScreen(corner));
    }
    child.Waits(0.1f);
    Input::Up(0);
    child.Waits(3);
    EXPECT_FALSE(child.Sees("Top")) << "the sides of the first part are white";
}

TEST(Colouring, WhoTakesAnotherColourHasTimeToUseIt)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    child.ColoursPart();
    child.Waits(1.5f);
    child.Taps("PencilBrushBtn");
    // With the pause before it, that makes 4.5 seconds since the last stroke, longer than the next
    // part takes elsewhere. Choosing a brush has to start the rest anew.
    child.Waits(3);
    EXPECT_FALSE(child.Sees("Top"));
    child.WaitsFor("the next part", [&] { return child.Sees("Top"); });
}

TEST(Colouring, WhoFollowsTheOutlineFromOutsideColoursToo)
{
    ColouringPlayer child;
    child.Taps("Cupcake");
    child.WaitsForScene("DrawingScene");
    // A negative distance leads the finger outside the outline. The brush must still reach the
    // dots from there.
    child.ColoursPart(-0.15f);
    EXPECT_FALSE(child.Sees("Dot"));
}
