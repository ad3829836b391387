// On a button that leads to an address of the settings: where none is set there is no button.
#pragma once

#include "stage/component.h"

namespace Menus
{
class NeedsAddress : public Component
{
    std::string setting;

    void Created() override;

    SCENE(NeedsAddress, FIELDS(setting))
};

// On a text that tells the app's title.
class AppTitle : public Component
{
    void Created() override;

    SCENE(AppTitle)
};
} // namespace Menus
