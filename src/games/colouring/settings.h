// For grown-ups: behind a lock there are music and sound, our other apps, and the ways out.
#pragma once

#include "games/colouring/callbacks.h"
#include "menus/game-app-list.h"
#include "stage/widgets.h"

namespace ColouringGame
{
class SettingsUIController : public Component
{
    Ref<Object> window;

    void AskGrownUp(std::function<void()> then);
    void EnableView() { window->Show(); }

    void Created() override;

    SCENE(SettingsUIController, FIELDS(window))
};

// Asks whether to quit. Meanwhile time stands still.
class QuitPageUIController : public Component
{
public:
    void OnExitButtonClicked() { UICallback::OnGameQuitRequested(); }

private:
    void Enabled() override;
    void Disabled() override;

    SCENE(QuitPageUIController, CALLS(OnExitButtonClicked))
};

// A strip with a button for each of our other apps. Without any it stays away.
class GameAppUIController : public Component
{
    Ref<GameAppListSO> gameAppListSO;
    Template<Button> appButton;
    Ref<ScrollView> scrollView;

    void Created() override;

    SCENE(GameAppUIController, FIELDS(gameAppListSO, appButton, scrollView))
};

class GameAppController : public Component
{
public:
    static constexpr auto UTM_SOURCE_HOME = "&referrer=utm_source%3DTintabel%26utm_term%3DHome";

private:
    void RequestURL(std::string url);

    void Created() override { UICallback::OnMoreGameRequested.Add(this, &GameAppController::RequestURL); }

    SCENE(GameAppController)
};

// For buttons that lead to another scene.
class SceneLoadManager : public Component
{
public:
    void LoadScene();

private:
    std::string sceneName;

    SCENE(SceneLoadManager, FIELDS(sceneName), CALLS(LoadScene))
};
} // namespace ColouringGame
