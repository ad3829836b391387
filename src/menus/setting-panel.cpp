/*
 * Keeps the settings panel in step with the saved game data: a toggle goes to the sound manager
 * first, then ShowSwitches reads the saved flags again, and a chosen language is saved, loaded and
 * announced through SetLocalized.
 */
#include "menus/setting-panel.h"

#include "menus/localization-manager.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"

using namespace Pomerix::GameUtilities;

namespace Yumvale::DodozedAzer
{
void SettingPanel::ShowSwitches()
{
    const GameData& saved = GameManager::instance->gameData;
    musicGreenButton->Show(!saved.isMusicOff);
    musicRedButton->Show(saved.isMusicOff);
    songGreenButton->Show(!saved.isSoundOff);
    songRedButton->Show(saved.isSoundOff);
}

void SettingPanel::ToggleMusic()
{
    SoundManager::instance->ToggleBackgroundMusic();
    ShowSwitches();
}

void SettingPanel::ToggleSound()
{
    SoundManager::instance->ToggleSound();
    ShowSwitches();
}

void SettingPanel::FirstFrame()
{
    if (!dropdown)
        return;
    // Set comes before the listener is added, so that showing the saved language does not run
    // SetFlag with its sound and its saving.
    dropdown->Set(GameManager::instance->gameData.language);
    dropdown->Changed.Add(this, &SettingPanel::SetFlag);
    SetLocalized();
}

void SettingPanel::SetFlag(int flagId)
{
    SoundManager::instance->PlayButtonSound(0);
    GameManager::instance->gameData.language = flagId;
    GameManager::instance->SaveGameData();
    Menus::LocalizationManager::instance->LoadLocalizedText(NameOf(Menus::LanguageFiles(flagId)) + ".json");
    // Comes after the load call, since listeners are to show their texts in the new language.
    SetLocalized();
}

void LanguageList::Answer()
{
    SoundManager::instance->PlayButtonSound(0);
    Dropdown::Answer();
}

SCENE_TYPE(SettingPanel)
SCENE_TYPE(LanguageList)
} // namespace Yumvale::DodozedAzer
