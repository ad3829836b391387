// Tells that the game has begun, and asks for its banner. A whole page comes with the first music, and before the
// feast.
#pragma once

#include "stage/component.h"

namespace Yumvale::Pancake
{
class PancakeAdsRequester : public Component
{
public:
    void RequestInterstitialAds();

private:
    void FirstFrame() override;

    SCENE(PancakeAdsRequester, CALLS(RequestInterstitialAds))
};
} // namespace Yumvale::Pancake
