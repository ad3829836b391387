// Before the game: what a pizza needs is shown for a moment.
#pragma once

#include "stage/component.h"

namespace Yumvale::PizzaMaking
{
class PizzaMakingLoadingScreen : public Component
{
private:
    void FirstFrame() override;

    SCENE(PizzaMakingLoadingScreen)
};
} // namespace Yumvale::PizzaMaking
