/*
 * Passes the start of the scene on to the common callbacks as a log event and a banner request,
 * and asks for an interstitial when called.
 */
#include "games/pancake/pancake-ads-requester.h"

#include "services/common-callbacks.h"

using Pomerix::GameUtilities::CommonCallbacks;

namespace Yumvale::Pancake
{
void PancakeAdsRequester::FirstFrame()
{
    CommonCallbacks::RaiseLogEventSceneNameRequested();
    CommonCallbacks::RaiseBannerAdsRequest();
}

void PancakeAdsRequester::RequestInterstitialAds() { CommonCallbacks::RaiseInterstitialAdsRequest(); }

SCENE_TYPE(PancakeAdsRequester)
} // namespace Yumvale::Pancake
