// Asks for the game's banner when it begins, and for a whole page behind the wipe.
#include "services/common-callbacks.h"
#include "stage/component.h"
#include "toolkit/rounds/transition.h"

using namespace Pomerix::GameUtilities;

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

    LOCAL_SCENE(RamenAdsRequester, CALLS(RequestInterstitialAds, ShowBannerAds, HideBannerAds))
};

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
} // namespace Yumvale::Burrito
