// The main menu: its music, its greeting and what its buttons do.
#pragma once

#include "stage/component.h"

namespace Yumvale
{
// The scene's buttons name one of these.
enum class ButtonType
{
    Exit = 0,
    Youtube = 1,
    Setting = 3,
    PlayGame = 4,
    RateUs = 5,
    Share = 6,
    QuitYes = 7,
};

class MainmenuManager : public Component
{
public:
    void ClickedButton(const std::string& st);
    void RateUs();
    void ClickPrivacyPolicyBtn();
    void SoundToggle();
    void MusicToggle();

private:
    Ref<Object> exitPopUp, settingPopUp, welcomePanel;
    Sound bgMusic;

    void FirstFrame() override;
    void AskAFavour();

    SCENE(MainmenuManager, FIELDS(exitPopUp, settingPopUp, welcomePanel, bgMusic),
          CALLS(ClickedButton, RateUs, ClickPrivacyPolicyBtn, SoundToggle, MusicToggle))
};
} // namespace Yumvale
