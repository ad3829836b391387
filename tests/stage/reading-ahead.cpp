/*
 * Checks how pictures are read ahead for a scene: first which names the scene's data gives, then
 * that PictureReader hands out just those and delivers at once whatever is asked for early, and
 * last that the screen looks the same with and without it. The reader is shared and works on
 * threads, so tests that break off its work stop it before they end.
 */
#include "stage/device/window.h"
#include "stage/drawing/painter.h"
#include "stage/drawing/picture-reader.h"
#include "stage/objects/scene-file.h"
#include "stage/scene.h"
#include "stage/time/frame.h"

#include <gtest/gtest.h>

namespace
{
const std::string scene = "IceCart";

std::set<std::string> All()
{
    std::set<std::string> names;
    // The hidden flag is dropped here; only the names matter to the reader tests.
    EachPictureNamed(scene, [&](const std::string& name, bool) { names.insert(name); });
    return names;
}
} // namespace

TEST(ReadingAhead, KnowsWhatASceneNames)
{
    std::map<std::string, bool> isHidden;
    // emplace reports false for a name already in the map, so a picture told twice fails here.
    EachPictureNamed(scene, [&](const std::string& name, bool hidden)
                     { EXPECT_TRUE(isHidden.emplace(name, hidden).second) << name << " twice"; });
    EXPECT_FALSE(isHidden.at("common/white"));
    EXPECT_TRUE(isHidden.at("pantry/cookie")) << "in a list that comes later";
    EXPECT_TRUE(isHidden.contains("common/hand")) << "of a template";
    EXPECT_TRUE(isHidden.at("common/rug")) << "of the loading screen, which lives for the whole run";
    EXPECT_TRUE(isHidden.at("street/front-counter")) << "of a house in the village, which a game's settings name";
    EXPECT_FALSE(isHidden.contains("sandwich/bread-rye"));
}

TEST(ReadingAhead, BringsAllButWhatIsThere)
{
    PictureReader& reader = PictureReader::Get();
    std::set<std::string> expected = All(), brought;
    // What is said to be there already is still handed out, but with nothing in it, so that the
    // names brought match the full set.
    reader.ReadFor(scene, {"common/white"});
    // TakeNext can come back empty while the threads are still busy, so only ReadsFor ends the
    // loop.
    while (reader.ReadsFor(scene))
        if (auto next = reader.TakeNext())
        {
            EXPECT_EQ(bool(next->second), next->first != "common/white") << next->first;
            brought.insert(next->first);
        }
    EXPECT_EQ(brought, expected);
}

// However far the threads have come, and whatever they are told meanwhile.
TEST(ReadingAhead, WhatIsNeededNowIsThereNow)
{
    PictureReader& reader = PictureReader::Get();
    const std::set<std::string> names = All();
    for (int round = 0; round < 5; ++round)
    {
        // Odd rounds read for another scene, so the names asked for needn't be among those under
        // way. Even rounds aren't stopped, which lets the next ReadFor break in on unfinished
        // work.
        reader.ReadFor(round % 2 ? "Playground" : scene, {});
        for (const std::string& name : names)
            EXPECT_TRUE(reader.Take(PictureFile(name))) << name;
        EXPECT_FALSE(reader.Take("no/picture.png"));
        if (round % 2)
            reader.Stop();
    }
    reader.Stop();
    EXPECT_FALSE(reader.TakeNext());
}

TEST(ReadingAhead, WhatWasThereIsReadAnewWhereItHasMadeRoom)
{
    PictureReader& reader = PictureReader::Get();
    const std::set<std::string> names = All();
    // Claims that each picture is there already, then asks for them all the same, as happens when
    // they were thrown out in the meantime.
    reader.ReadFor(scene, names);
    while (!reader.TakeNext())
        continue; // until all are listed
    for (const std::string& name : names)
        EXPECT_TRUE(reader.Take(PictureFile(name))) << name;
    reader.Stop();
}

TEST(ReadingAhead, ChangesNothingOfWhatIsSeen)
{
    const std::string menu = "1_Mainmenu";
    OpenWindow("", 800, 450, true);
    LoadScene(menu);
    RunFrame(1 / 60.f, true);
    // Frames of length 0 let the reader finish without moving the scene on, so both screenshots
    // show the same moment.
    while (PictureReader::Get().ReadsFor(menu))
        RunFrame(0, true); // each takes some
    auto ahead = Painter::Screenshot(800, 450);
    // Guards against comparing two blank pictures, which would be equal too.
    EXPECT_NE(ahead->At(400, 225), ahead->At(0, 0));
    OpenWindow("", 800, 450, true); // where there is nothing yet
    EXPECT_EQ(std::as_const(*Painter::Screenshot(800, 450)).Texels(), std::as_const(*ahead).Texels());
    EndStage();
    CloseWindow();
}
