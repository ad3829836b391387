/*
 * Extends the base controller with a handler for the settings button and its own answer to back.
 */
#pragma once

#include "games/colouring/ui-manager.h"

namespace ColouringGame
{
class MainMenuUIController : public BaseUIController
{
public:
    void OnSettingsButtonClicked();

private:
    void OnBackButtonClicked() override;

    SCENE(MainMenuUIController, FROM(BaseUIController), CALLS(OnSettingsButtonClicked))
};
} // namespace ColouringGame
