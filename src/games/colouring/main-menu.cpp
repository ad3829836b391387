#include "games/colouring/main-menu.h"

#include "services/game-manager.h"
#include "services/sound-manager.h"

using Pomerix::GameUtilities::GameManager;
using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
void MainMenuUIController::OnSettingsButtonClicked()
{
    UICallback::OnParentalLockScreenRequested([] { UICallback::OnSettingsViewRequested(); });
}

void MainMenuUIController::OnBackButtonClicked()
{
    SoundManager::instance->PlayButtonSound(0);
    GameManager::instance->LoadScene("2_Submenu", false);
}

SCENE_TYPE(MainMenuUIController)
} // namespace ColouringGame
