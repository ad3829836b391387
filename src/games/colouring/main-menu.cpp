/*
 * Answers the menu's buttons: settings are requested through the parental lock, which is handed
 * the opening as a callback, and back loads the submenu scene.
 */
#include "games/colouring/main-menu.h"

#include "services/game-manager.h"

using Pomerix::GameUtilities::GameManager;

namespace ColouringGame
{
void MainMenuUIController::OnSettingsButtonClicked()
{
    UICallback::OnParentalLockScreenRequested([] { UICallback::OnSettingsViewRequested(); });
}

void MainMenuUIController::OnBackButtonClicked() { GameManager::instance->LoadScene("2_Submenu", false); }

SCENE_TYPE(MainMenuUIController)
} // namespace ColouringGame
