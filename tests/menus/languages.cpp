/*
 * Checks the translated texts in two ways. The first test reads the files alone: it compares the
 * keys of each language with the English ones of the same folder, then looks up the keys that
 * scenes and templates name. The second runs the chooser, loads a text file with gaps and one that
 * doesn't exist, and has the labels set anew after each to see what they keep.
 */
#include "child.h"
#include "menus/localization-manager.h"
#include "menus/setting-panel.h"
#include "services/game-manager.h"
#include "stage/device.h"
#include "stage/drawing.h"
#include "stage/json.h"
#include "stage/objects/scene-file.h"

#include <gtest/gtest.h>
#include <set>

using Menus::LanguageFiles;
using Menus::LocalizationManager;
using Pomerix::GameUtilities::GameManager;

namespace
{
// Leaves out keys with an empty text, so a text that was entered but not translated counts as
// missing.
std::set<std::string> KeysOf(const std::filesystem::path& folder, LanguageFiles language)
{
    std::set<std::string> keys;
    Json file = ReadJson((folder / (NameOf(language) + ".json")).string());
    for (const Json& item : file.at("items"))
        if (!item.at("value").get<std::string>().empty())
            keys.insert(item.at("key"));
    return keys;
}

// Goes down through objects and arrays alike, since a labelled object can be nested at any depth.
void CollectKeys(const Json& data, std::set<std::string>& keys)
{
    if (data.is_object() && data.contains("LocalizedUIText") && data["LocalizedUIText"].contains("key"))
        keys.insert(data["LocalizedUIText"]["key"]);
    for (const Json& inner : data)
        if (inner.is_structured())
            CollectKeys(inner, keys);
}
} // namespace

TEST(Languages, HaveEveryTextThatTheScenesName)
{
    std::set<std::string> english;
    for (const auto& file : Device::DataFiles("texts/english.json"))
    {
        auto folder = file.parent_path();
        auto keys = KeysOf(folder, LanguageFiles::english);
        // Languages 1 to 6 are held against English in the same folder, so a key too many is found
        // as well as one too few.
        for (int language = 1; language < 7; ++language)
            EXPECT_EQ(KeysOf(folder, LanguageFiles(language)), keys) << folder << NameOf(LanguageFiles(language));
        // The insertion fails if an earlier folder brought the same key; keys must be unique
        // across folders.
        for (const std::string& key : keys)
            EXPECT_TRUE(english.insert(key).second) << folder << " has another " << key;
    }

    std::set<std::string> named;
    for (const char* part : {"scenes", "templates"})
        for (const std::string& file : AllNamed(part, ".json"))
            CollectKeys(ReadJson(DataFile(file, part, ".json")), named);
    // Guards the loop below, which would pass without a word if no keys were collected.
    EXPECT_GT(named.size(), 10u);
    for (const std::string& key : named)
        EXPECT_TRUE(english.contains(key)) << key;
}

TEST(Languages, KeepTheOldTextWhereAFileHasNone)
{
    Child child("2_Submenu");
    child.Waits(0.1f);
    auto& texts = *LocalizationManager::instance;
    Ref<Label> question = child.Finds<Label>("Question/Text");

    texts.LoadLocalizedText("mixed-up.json");
    EXPECT_EQ(texts.GetLocalizedValue("play"), "first");
    EXPECT_EQ(texts.GetLocalizedValue("oven"), "hot") << "brought by another folder";
    EXPECT_EQ(texts.GetLocalizedValue("choose"), "");
    Yumvale::DodozedAzer::SettingPanel::SetLocalized();
    EXPECT_EQ(question->text, "What shall we cook today?");

    // Both messages are announced before the load that causes them.
    child.Expects("Cannot find file!");
    child.Expects("no text file");
    texts.LoadLocalizedText("nowhere.json");
    EXPECT_TRUE(texts.GetIsReady());
    GameManager::instance->gameData.language = int(LanguageFiles::japanese);
    // The text has no replacement and stays, but the font follows the chosen language all the
    // same.
    Yumvale::DodozedAzer::SettingPanel::SetLocalized();
    EXPECT_EQ(question->text, "What shall we cook today?");
    EXPECT_EQ(question->font, "japanese");
}
