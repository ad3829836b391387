// Tests that hold for all of the game's data, whatever it is.
#include "child.h"
#include "stage/animation.h"
#include "stage/device.h"
#include "stage/drawing.h"
#include "stage/objects/scene-file.h"
#include "stage/scene.h"
#include "stage/time/clip.h"
#include "stage/touch/input.h"
#include "toolkit/customers/customer.h"

#include <gtest/gtest.h>
#include <map>
#include <random>
#include <regex>

namespace
{
template <class Load> void LoadAll(const std::string& part, const std::string& ending, Load load)
{
    // A failure is noted and the loop goes on, so one run names every file that throws.
    for (const std::string& name : AllNamed(part, ending))
    {
        try
        {
            load(name);
        }
        catch (const std::exception& failure)
        {
            ADD_FAILURE() << part << " " << name << ": " << failure.what();
        }
    }
}

// Cuts off everything up to the first slash: "scenes/Kitchen" gives "Kitchen". Without a slash,
// npos + 1 wraps round to 0 and the name stays whole.
std::string SceneName(const std::string& name) { return name.substr(name.find('/') + 1); }

std::vector<std::string> AllScenes()
{
    std::vector<std::string> scenes;
    for (const std::string& name : AllNamed("scenes", ".json"))
        scenes.push_back(SceneName(name));
    return scenes;
}
} // namespace

TEST(Everything, Loads)
{
    // Except for the sounds, whose length is checked, loading is the whole test: a failure shows
    // as an exception that LoadAll() reports.
    LoadAll("assets", ".json", [](const std::string& file) { DataAssetNamed(file); });
    LoadAll("templates", ".json", [](const std::string& name) { OriginalNamed(name); });
    LoadAll("scenes", ".json", [](const std::string& name) { ReadScene(SceneName(name)); });
    LoadAll("clips", ".json", [](const std::string& name) { Clip::Named(name); });
    LoadAll("pictures", ".png", [](const std::string& name) { Sprite::Named(name); });
    for (const char* part : {"sounds", "music"})
        LoadAll(part, ".ogg", [](const std::string& name) { EXPECT_GT(Sound::Named(name).Length(), 0); });
}

// A clip may move several figures, and not all of them need to have all that it names.
TEST(Everything, ThatAClipNamesIsSomewhere)
{
    std::map<std::string, bool> needs; // and whether they are met
    auto look = [&](const Object& tree)
    {
        for (const auto& animation : tree.GetAllInChildren<Animation>(true))
        {
            auto missing = animation->Problems();
            // A new need starts as false and turns true for good once any animation that has it is
            // found. One that is missing in two places and met in a third passes.
            for (const std::string& need : animation->Needs())
                needs[need] |= std::find(missing.begin(), missing.end(), need) == missing.end();
        }
    };
    LoadAll("templates", ".json", [&](const std::string& name) { look(OriginalNamed(name)); });
    LoadAll("scenes", ".json",
            [&](const std::string& name)
            {
                for (const auto& object : ReadScene(SceneName(name)))
                    look(*object);
            });
    // Judged only now, since the last scene may still meet a need that all before it lacked.
    for (const auto& [need, isMet] : needs)
        EXPECT_TRUE(isMet) << need << ", but nothing that plays it has that";
}

// A new customer that lacks one of its pictures would show Tobble's, maybe only when it cries.
TEST(Everything, CustomersWearTheirOwnFaces)
{
    // Keyed by the sprite's shared data, so two parts show the same picture if they share that.
    std::map<std::shared_ptr<Sprite::Data>, std::string> owners;
    for (const std::string& name : AllNamed("templates", ".json"))
    {
        // The general customer is left out, so it can't become the owner of a picture.
        if (!name.starts_with("cast/") || name == "cast/Customer" || !OriginalNamed(name).Get<Common::Customer>())
            continue;
        for (const auto& part : OriginalNamed(name).GetAllInChildren<Picture>(true))
        {
            // The first template that shows a picture owns it, as try_emplace leaves an existing
            // entry alone. If a second one shows it too, the second is reported. Parts without a
            // sprite are let through.
            std::string owner = owners.try_emplace(part->sprite.Shared(), name).first->second;
            EXPECT_TRUE(!part->sprite || owner == name) << name << " shows " << part->object.Name() << " of " << owner;
        }
    }
    // Otherwise the test would pass without having looked at anything, for instance if the folder
    // had another name.
    EXPECT_FALSE(owners.empty());
}

// Two fingers that press, wander, rest and let go, mostly on what answers them.
class EveryScene : public testing::TestWithParam<std::string>
{
protected:
    struct Finger
    {
        bool isDown = false;
        Vec2 place{0, 0}, target{0, 0};
    };

    // Must not be called with 0; AnyPlace() therefore looks for an empty list first.
    size_t Random(size_t below) { return random() % below; }
    Vec2 AnyPlace(const Child& child)
    {
        // One time in three, or if nothing answers, it is any place within 1920 by 1080, otherwise
        // the middle of something that answers.
        auto things = child.WhatAnswers();
        if (things.empty() || Random(3) == 0)
            return {Random(1920), Random(1080)};
        return MiddleOnScreen(*things[Random(things.size())]);
    }

    void Fidget(const Child& child, int number)
    {
        // Does at most one thing per frame. A finger is pressed only while up, and moved or lifted
        // only while down. Each move covers a fifth of the way left: towards 100 from 0 it gets to
        // 20, then to 36.
        Finger& finger = fingers.at(size_t(number));
        if (Random(10) == 0)
            finger.target = AnyPlace(child);
        else if (finger.isDown && Random(30) == 0)
            Input::Up(number), finger.isDown = false;
        else if (!finger.isDown && Random(10) == 0)
            Input::Down(number, finger.place = finger.target), finger.isDown = true;
        else if (finger.isDown)
            Input::Move(number, finger.place += (finger.target - finger.place) * 0.2f);
    }

    // The seed is fixed and each test gets a fixture of its own, so no scene's numbers depend on
    // which ran before.
    std::mt19937 random{7};
    std::array<Finger, 2> fingers;
};

TEST_P(EveryScene, BreaksNothing)
{
    Child child(GetParam());
    // 3000 frames are 50 seconds of play. Nothing is asserted here, because Child turns logged
    // errors into failures.
    for (int frame = 0; frame < 3000; ++frame)
    {
        Fidget(child, 0);
        Fidget(child, 1);
        if (Random(500) == 0)
            Input::BackKey();
        if (Random(1000) == 0)
        {
            Input::LoseFocus();
            // Both count as up again, so they have to press anew before they move or lift.
            fingers = {};
        }
        child.Waits(1 / 60.f);
        // If play has led to another scene, the fingers go on there for about a hundred frames
        // before the way back.
        if (ActiveScene() != GetParam() && !IsLoading() && Random(100) == 0)
            child.Opens(GetParam());
    }
}

INSTANTIATE_TEST_SUITE_P(Scene, EveryScene, testing::ValuesIn(AllScenes()),
                         [](const auto& info)
                         {
                             std::string name = info.param;
                             // Googletest allows only letters, digits and underscores here, and no
                             // name twice, so scenes must differ in more than the characters
                             // replaced. The unsigned char matters, as isalnum isn't defined for
                             // negative values.
                             std::replace_if(
                                 name.begin(), name.end(), [](unsigned char c) { return !std::isalnum(c); }, '_');
                             return name;
                         });

// They show the game's own pictures, and open without a network.
TEST(Everything, ThatThePagesForParentsNameIsThere)
{
    const std::filesystem::path site = Device::DataFolders().front().parent_path() / "site";
    // Captures up to a quote, a # or a bracket: href="help.html#top" gives help.html, while a link
    // to "#top" alone isn't matched.
    const std::regex named(R"re((?:href="|src="|url\()([^"#)]+))re");
    for (const auto& page : std::filesystem::directory_iterator(site))
        if (page.is_regular_file())
        {
            std::string text = Device::ReadFile(page.path()).value();
            EXPECT_EQ(text.find("://"), text.npos) << page.path() << " needs something from elsewhere";
            // The iterators point into text and to named, so both have to outlive the loop.
            for (std::sregex_iterator found(text.begin(), text.end(), named), end; found != end; ++found)
                EXPECT_TRUE(std::filesystem::exists(site / (*found)[1].str())) << page.path() << ": " << (*found)[1];
        }
}
