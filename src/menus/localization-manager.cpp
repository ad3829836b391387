/*
 * Loads the texts of the language set in the game data into one map from key to value and hands
 * them out together with a matching font. The manager that is created first stays over scene
 * changes. Each LocalizedUIText asks it for its key on being enabled, at its first frame and
 * whenever SettingPanel::SetLocalized is raised. A lookup before the load finds an empty map and
 * yields missingTextString.
 */
#include "menus/localization-manager.h"

#include "menus/setting-panel.h"
#include "services/game-manager.h"
#include "stage/device.h"
#include "stage/drawing.h"
#include "stage/json.h"
#include "stage/scene.h"

using Pomerix::GameUtilities::GameManager;
using Yumvale::DodozedAzer::SettingPanel;

namespace Menus
{
namespace
{
LocalizationData Parsed(const std::string& text)
{
    LocalizationData data;
    const Json all = Json::parse(text);
    for (const Json& item : all.at("items"))
        data.items.push_back({item.value("key", ""), item.value("value", "")});
    return data;
}

// Those of the whole app first, then those that the games bring.
std::vector<std::filesystem::path> PathsOf(const std::string& fileName)
{
    // With no file found the bare name goes on, so that ReadText throws with that name in its
    // message instead of nothing being loaded without a word.
    auto paths = Device::DataFiles("texts/" + fileName);
    return paths.empty() ? std::vector<std::filesystem::path>{fileName} : paths;
}

std::string ReadText(const std::filesystem::path& path)
{
    auto text = Device::ReadFile(path);
    if (!text)
        throw std::runtime_error("there is no text file " + path.string());
    return *text;
}
} // namespace

void LocalizationManager::Created()
{
    // A later manager removes its own object and leaves instance with the first, whose texts are
    // already loaded.
    if (instance)
    {
        Destroy(object);
        return;
    }
    instance = this;
    KeepOverScenes(object);
}

void LocalizationManager::FirstFrame()
{
    // The enumerator's name is the file's name: language 1 loads "spanish.json".
    LoadLocalizedText(NameOf(LanguageFiles(GameManager::instance->gameData.language)) + ".json");
}

void LocalizationManager::LoadLocalizedText(const std::string& fileName)
{
    // Fill never overwrites a key, so without this the old language would stay.
    localizedText.clear();
    // A missing or malformed file ends the loop: what was filled before it stays, later files are
    // skipped, and isReady still becomes true.
    try
    {
        for (const auto& path : PathsOf(fileName))
            Fill(ReadText(path));
    }
    catch (const std::exception& error)
    {
        LogError("Cannot find file!");
        LogError(error.what());
    }
    isReady = true;
}

// The name is taken by value because the routine goes on after its caller's string may be gone.
Routine LocalizationManager::LoadLocalizedTextOnAndroid(std::string fileName)
{
    localizedText.clear();
    for (const auto& path : PathsOf(fileName))
        if (std::string address = path.string(); address.find("://") != address.npos)
        {
            WebAnswer answer = co_await Fetched(address);
            Fill(answer.body);
        }
        else
            Fill(ReadText(path));
    isReady = true;
}

void LocalizationManager::Fill(const std::string& json)
{
    // emplace keeps an existing entry, so of a key in two files the one read first wins. Empty and
    // repeated keys are only logged.
    for (const LocalizationItem& item : Parsed(json).items)
        if (item.key.empty() || !localizedText.emplace(item.key, item.value).second)
            LogInfo(item.key);
}

std::string LocalizationManager::GetLocalizedValue(const std::string& key, Ref<Label> text) const
{
    if (text)
        text->font = Font();
    auto found = localizedText.find(key);
    return found == localizedText.end() ? missingTextString : found->second;
}

const std::string& LocalizationManager::Font() const
{
    auto language = LanguageFiles(GameManager::instance->gameData.language);
    return fonts.at(language == LanguageFiles::japanese ? 1 : 0);
}

void LocalizedUIText::Created() { text = Get<Label>(); }

void LocalizedUIText::Enabled()
{
    // The language may have changed while this was disabled and not listening.
    SetLocalizeFont();
    SettingPanel::SetLocalized.Add(this, &LocalizedUIText::SetLocalizeFont);
}

void LocalizedUIText::Disabled() { SettingPanel::SetLocalized.Remove(this, &LocalizedUIText::SetLocalizeFont); }

void LocalizedUIText::SetLocalizeFont()
{
    // A scene that was started on its own keeps the texts written in it.
    if (!LocalizationManager::instance || !GameManager::instance || !text)
        return;
    std::string value = LocalizationManager::instance->GetLocalizedValue(key, text);
    // An empty value keeps the label's own text, though GetLocalizedValue has already set the
    // font.
    if (!value.empty())
        text->text = value;
}

SCENE_TYPE(LocalizationManager)
SCENE_TYPE(LocalizedUIText)
} // namespace Menus
