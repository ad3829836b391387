// Asks for the game's banner when it begins, and for a whole page behind the wipe.
#pragma once

#include "stage/component.h"

namespace Yumvale::Burrito
{
class RamenAdsRequester : public Component
{
public:
    void RequestInterstitialAds();
    void ShowBannerAds();
    void HideBannerAds();

private:
    void Created() override;

    SCENE(RamenAdsRequester, CALLS(RequestInterstitialAds, ShowBannerAds, HideBannerAds))
};
} // namespace Yumvale::Burrito
