/*
 * Serves the pages for grown-ups, mostly by passing requests on: the lock receives what to do
 * after it opens, and app buttons send their link by an event to GameAppController, which opens
 * it.
 */
#include "games/colouring/settings.h"

#include "menus/grown-up-popup.h"
#include "services/game-manager.h"
#include "stage/device.h"

namespace ColouringGame
{
void SettingsUIController::Created()
{
    UICallback::OnParentalLockScreenRequested.Add(this, &SettingsUIController::AskGrownUp);
    UICallback::OnSettingsViewRequested.Add(this, &SettingsUIController::EnableView);
}

void SettingsUIController::AskGrownUp(std::function<void()> then)
{
    Menus::GrownUpPopup::instance->AddOnParentAccessListener(std::move(then));
}

// Leaving sets the scale to 1, whatever it was before.
void QuitPageUIController::Enabled() { SetTimeScale(0); }
void QuitPageUIController::Disabled() { SetTimeScale(1); }

void GameAppUIController::Created()
{
    for (const GameAppData& app : gameAppListSO->gameAppData)
    {
        Button& button = Create(appButton, scrollView->content->object);
        button.Get<Picture>()->sprite = app.icon;
        // The link is copied, as the handler outlives the loop.
        button.Clicked.Add(this, [url = app.androidURL] { UICallback::OnMoreGameRequested(url); });
    }
    if (gameAppListSO->gameAppData.empty())
        object.Hide();
}

// The suffix begins with an ampersand, so the link must already have a query.
void GameAppController::RequestURL(std::string url) { Device::OpenLink(url + UTM_SOURCE_HOME); }

void SceneLoadManager::LoadScene() { Pomerix::GameUtilities::GameManager::instance->LoadScene(sceneName, false); }

SCENE_TYPE(SettingsUIController)
SCENE_TYPE(QuitPageUIController)
SCENE_TYPE(GameAppUIController)
SCENE_TYPE(GameAppController)
SCENE_TYPE(SceneLoadManager)
} // namespace ColouringGame
