// Tells that the game has begun, and asks for its banner. The whole page comes with the first music.
#pragma once

#include "stage/component.h"

namespace Yumvale::Pancake
{
class PancakeAdsRequester : public Component
{
private:
    void FirstFrame() override;

    SCENE(PancakeAdsRequester)
};
} // namespace Yumvale::Pancake
