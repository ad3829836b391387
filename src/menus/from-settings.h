// On a text that tells the app's title.
#pragma once

#include "stage/component.h"

namespace Menus
{
class AppTitle : public Component
{
    void Created() override;

    SCENE(AppTitle)
};
} // namespace Menus
