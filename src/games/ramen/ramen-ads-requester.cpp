#include "games/ramen/ramen-ads-requester.h"

#include "services/common-callbacks.h"
#include "toolkit/rounds/transition.h"

using namespace Pomerix::GameUtilities;

namespace Yumvale::Burrito
{
void RamenAdsRequester::Created()
{
    CommonCallbacks::RaiseBannerAdsRequest();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
}

void RamenAdsRequester::RequestInterstitialAds()
{
    Transition::Instance->CutScene(1, &CommonCallbacks::RaiseInterstitialAdsRequest);
}

void RamenAdsRequester::ShowBannerAds() { CommonCallbacks::RaiseBannerAdsRequest(); }
void RamenAdsRequester::HideBannerAds() { CommonCallbacks::RaiseBannerAdsHide(); }

SCENE_TYPE(RamenAdsRequester)
} // namespace Yumvale::Burrito
