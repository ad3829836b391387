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
} // namespace Menus
