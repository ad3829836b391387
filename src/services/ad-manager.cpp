/*
 * Leads from consent to loaded ads and passes the games' requests on to the handlers. Initialize
 * asks for consent, the success callback brings InitializeAdsService, and the service then calls
 * LoadAds, which makes the interstitial and the banner handler. Requests arrive through the
 * callbacks joined in Listen; those that reach IsReady start this chain when it has not succeeded
 * yet, and are themselves dropped. Answers from the services hold a Ref and do nothing once their
 * object is gone.
 */
#include "services/ad-manager.h"

#include "services/analytics-manager.h"
#include "services/common-callbacks.h"
#include "stage/device.h"

using Phone::Ads;
using Phone::Consent;

namespace Pomerix::GameUtilities
{
// ---- Consent ----

// The answers may come when this has already ended.
ConsentInformationHandler::ConsentInformationHandler()
{
    Consent::Service().Update(
        [self = Ref(*this)](const std::string& error)
        {
            if (self)
                self->Updated(error);
        });
}

void ConsentInformationHandler::Updated(const std::string& error)
{
    if (!error.empty())
    {
        LogError(error);
        // Closes the question, so that a later Initialize may ask again; left open, it would turn
        // each new attempt away.
        isOpen = false;
        return;
    }
    Consent::Service().ShowFormIfRequired(
        [self = Ref(*this)](const std::string& formError)
        {
            if (self)
                self->FormDismissed(formError);
        });
}

void ConsentInformationHandler::FormDismissed(const std::string& error)
{
    // Closed whatever the outcome: after an error or a refusal no ads are loaded, but a later
    // request can ask anew.
    isOpen = false;
    if (!error.empty())
        LogError(error);
    else if (Consent::Service().CanRequestAds())
        CommonCallbacks::OnsuccessConsentInfo();
}

// ---- Getting ready ----

void AdManager::Listen(bool listens)
{
    CommonCallbacks::OnBannerAdsRequested.Listen(listens, this, &AdManager::ShowBanner);
    CommonCallbacks::OnTopBannerAdsRequested.Listen(listens, this, &AdManager::ShowBannerTop);
    CommonCallbacks::OnBannerAdsHidden.Listen(listens, this, &AdManager::HideBanner);
    CommonCallbacks::OnInterstitialAdsRequested.Listen(listens, this, &AdManager::Showinterstitial);
    CommonCallbacks::OnInterstitialAdsRequested2.Listen(listens, this, &AdManager::Showinterstitial2);
    CommonCallbacks::OnVideoAdsRequested.Listen(listens, this, &AdManager::ShowVideoAd);
    // The only way to InitializeAdsService: without AddListener, consent would be given and
    // nothing loaded.
    CommonCallbacks::OnsuccessConsentInfoUpdated.Listen(listens, this, &AdManager::InitializeAdsService);
}

Routine AdManager::InitializeSoon(Component&)
{
    // A request from a game may start the asking sooner; if that question is still open,
    // Initialize turns this call away.
    co_await Seconds(2);
    Initialize();
}

void AdManager::Initialize()
{
    // Does nothing once the service was started online, or while an earlier question waits for its
    // answer, so that two forms are not asked for at once.
    if (isInitilize || (consentInformationHandler && consentInformationHandler->IsOpen()))
        return;
    bannerAdHandler.reset(); // takes its banners from the screen
    interstitialAdHandler.reset();
    consentInformationHandler = std::make_unique<ConsentInformationHandler>();
}

void AdManager::InitializeAdsService()
{
    if (isInitilize)
        return;
    // Offline this stays false, so the next request that reaches IsReady goes through Initialize
    // again.
    isInitilize = Device::IsOnline();
    Ads::Service().SetChildDirected(true);
    Ads::Service().Initialize(
        [self = Ref(*this)]
        {
            if (self)
                self->LoadAds();
        });
}

void AdManager::LoadAds()
{
    // An id set from afar wins; an empty one falls back to the app's own setting.
    auto unit = [](const std::string& fromAfar, const char* setting)
    { return fromAfar.empty() ? Device::Setting(setting) : fromAfar; };
    std::string interstitialUnit = unit(AnalyticsManager::interstitialAdId, "interstitialAdUnit");
    std::string secondInterstitialUnit = Device::Setting("secondInterstitialAdUnit");

    interstitialAdHandler = std::make_unique<InterstitialAdHandler>(interstitialUnit, secondInterstitialUnit);
    // Comes after the handler is made, since the handler counts the ads that the cache announces.
    Ads::Service().FillCache({{interstitialUnit, 1, 5}, {secondInterstitialUnit, 2, 5}});
    bannerAdHandler.reset(); // before the next one takes its place on the screen
    bannerAdHandler = std::make_unique<BannerAdHandler>(unit(AnalyticsManager::bannerAdId, "bannerAdUnit"));
}

bool AdManager::IsReady()
{
    // The banner handler is made last in LoadAds, so when it is there the interstitial handler is
    // too, and callers may use either without a check. Between the start and LoadAds this gives
    // false.
    if (isInitilize)
        return bool(bannerAdHandler);
    Initialize();
    return false;
}

// ---- What the games ask for ----

void AdManager::ShowBanner()
{
    // The switch is asked first: while it is off, a banner request does not even begin the asking
    // for consent.
    if (AnalyticsManager::showBannerAd && IsReady())
        bannerAdHandler->ShowAd();
}

void AdManager::ShowBannerTop()
{
    if (bannerAdHandler)
        bannerAdHandler->ShowAdTop();
}

void AdManager::HideBanner()
{
    if (bannerAdHandler)
        bannerAdHandler->HideAd();
}

void AdManager::Showinterstitial()
{
    if (AnalyticsManager::showAds && IsReady())
        interstitialAdHandler->ShowAd();
}

void AdManager::Showinterstitial2()
{
    if (IsReady())
        interstitialAdHandler->ShowAd2();
}

void AdManager::ShowVideoAd()
{
    if (videoAdHandler)
        videoAdHandler->ShowAd();
}
} // namespace Pomerix::GameUtilities
