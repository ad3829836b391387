/*
 * Starts the main menu's music, shows the welcome panel on the first visit and turns the button
 * names of the scene into actions. Most actions are handed to GrownUpPopup, which runs them after
 * the right answer, while PlayGame and QuitYes act at once. From the second time the menu opens,
 * it also asks for either an in-house advert or a rating.
 */
#include "menus/mainmenu-manager.h"

#include "menus/grown-up-popup.h"
#include "menus/rate-us.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/device.h"

using Menus::GrownUpPopup;
using namespace Pomerix::GameUtilities;

namespace Yumvale
{
void MainmenuManager::FirstFrame()
{
    // The counter is static and so outlasts this scene's objects: at 1 nothing is asked, from 2 on
    // it is.
    ++GameManager::gameLoadTimes;
    if (GameManager::gameLoadTimes >= 2)
        AskAFavour();

    SoundManager::instance->PlayBackgroundMusic(bgMusic, 1);

    // Used as a flag, not a count: it is set to 1 on every visit, and only 0 brings the greeting.
    if (Device::Preference("GamePlayCount", 0) == 0)
        welcomePanel->Show();
    Device::SetPreference("GamePlayCount", 1);
}

void MainmenuManager::AskAFavour()
{
    // About half the visits ask for the advert; once one has been clicked, all go to the rating.
    if (RandomFloat(0, 1) > 0.5f && !GameManager::instance->gameData.isInHouseAdClicked)
        CommonCallbacks::RaiseInhouseAdsRequest();
    else
        RateUsByOrvane::RateUsSpawner::LoadRateUsPopUp(true, this);
}

void MainmenuManager::ClickedButton(const std::string& st)
{
    // The name comes from scene data, so an unknown one throws instead of leaving a dead button.
    auto button = EnumNamed<ButtonType>(st);
    if (!button)
        throw std::invalid_argument("the main menu has no button " + st);

    auto afterTheGate = [](std::function<void()> action)
    { GrownUpPopup::instance->AddOnParentAccessListener(std::move(action)); };
    switch (*button)
    {
    case ButtonType::Exit: afterTheGate([this] { exitPopUp->Show(); }); break;
    case ButtonType::Youtube: afterTheGate([] { Device::OpenAddress(Device::Setting("videoChannel")); }); break;
    case ButtonType::Setting: afterTheGate([this] { settingPopUp->Show(); }); break;
    case ButtonType::PlayGame: GameManager::instance->LoadScene("2_Submenu", false); break;
    case ButtonType::RateUs: afterTheGate([this] { RateUs(); }); break;
    case ButtonType::Share: afterTheGate([] { CommonCallbacks::RaiseImageShareRequest(""); }); break;
    case ButtonType::QuitYes: Device::Quit(); break;
    }
}

void MainmenuManager::RateUs() { Device::OpenAddress(Device::Setting("storePage")); }

void MainmenuManager::ClickPrivacyPolicyBtn() { Device::OpenAddress(Device::Setting("privacyPage")); }

void MainmenuManager::SoundToggle() { SoundManager::instance->ToggleSound(); }

void MainmenuManager::MusicToggle() { SoundManager::instance->ToggleBackgroundMusic(); }

SCENE_TYPE(MainmenuManager)
} // namespace Yumvale
