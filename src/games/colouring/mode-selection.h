// Panels that the back key closes before anything else.
#pragma once

#include "games/colouring/callbacks.h"

namespace ColouringGame
{
class PopupWindow : public Component
{
public:
    void EnableWindow() { object.Show(); }
    void DisableWindow(); // as its close button does

protected:
    Responses onBack; // where closing means more than hiding it

    void Enabled() override { UICallback::OnPopupWindowEnabled(this); }
    void Disabled() override { UICallback::OnPopupWindowDisabled(this); }

    SCENE(PopupWindow, FIELDS(onBack), CALLS(EnableWindow, DisableWindow))
};

// What to do with a character that is coloured already: draw it anew, or play with it.
class ModeSelectionUIController : public PopupWindow
{
public:
    void SelectModeBasedOnCharacter(Ref<CharacterSO> character);
    void RequestDrawMode();
    void RequestGameMode();

private:
    Ref<Object> stand; // shows the character
    Ref<CharacterSO> selectedCharacter;
    Ref<Object> figure;

    SCENE(ModeSelectionUIController, FROM(PopupWindow), FIELDS(stand), CALLS(RequestDrawMode, RequestGameMode))
};
} // namespace ColouringGame
