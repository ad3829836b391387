/*
 * Wraps the ad service in one handler for each kind of ad. The banner handler owns its two views
 * and keeps screen space free for the bottom one; the full-screen handlers own no ads but show
 * them from the service's cache by unit id, keeping a count of what the cache has announced.
 * Prices reported by the service go through TellPrice to the analytics. Handlers that listen to
 * the service take themselves off again when they are destroyed, because the service calls them by
 * their address.
 */
#include "services/ad-handlers.h"

#include "services/ad-manager.h"
#include "services/analytics-manager.h"
#include "stage/device.h"
#include "stage/drawing.h"

using Phone::AdPosition;
using Phone::Ads;
using Phone::PaidValue;

namespace Pomerix::GameUtilities
{
namespace
{
// The value goes out in micros, unscaled: 2500 stands for 0.0025 of the currency.
void TellPrice(const PaidValue& value, const std::string& adUnitId, const std::string& network)
{
    AnalyticsManager::LogEventAdImpression({{"valuemicros", value.valueMicros},
                                            {"currency", value.currencyCode},
                                            {"precision", std::int64_t(value.precision)},
                                            {"adunitid", adUnitId},
                                            {"network", network}});
}

// A failure to show ends here as a log line, so that a missing ad does not interrupt the game that
// asked for it.
void Show(const std::string& adUnitId)
{
    try
    {
        Ads::Service().ShowCachedAd(adUnitId);
    }
    catch (const std::exception& failure)
    {
        LogInfo("No ad: " + std::string(failure.what()));
    }
}
} // namespace

// ---- Banners ----

BannerAdHandler::BannerAdHandler(std::string adUnitId) : adUnitId(std::move(adUnitId)) { LoadAd(); }

// Gives the strip at the bottom back to the game, which would otherwise stay reserved with no
// banner in it.
BannerAdHandler::~BannerAdHandler() { Screen::KeepFreeBelow(0); }

void BannerAdHandler::LoadAd()
{
    bannerView.reset();
    // The new view has no known height until its own Loaded event, so the old answer must not
    // count for it.
    hasBottomLoaded = false;
    bannerView = Ads::Service().MakeBanner(adUnitId, AdPosition::Bottom);
    // The listeners are joined before the load begins, so that an early answer is not missed.
    bannerView->Paid.Add(this, &BannerAdHandler::GetAdsPrice);
    bannerView->Loaded.Add(this, &BannerAdHandler::BottomLoaded);
    bannerView->LoadAd();
    bannerView->Hide();

    bannerViewTop.reset();
    bannerViewTop = Ads::Service().MakeBanner(adUnitId, AdPosition::Top);
    bannerViewTop->Loaded.Add(this, &BannerAdHandler::TopLoaded);
    bannerViewTop->LoadAd();
    bannerViewTop->Hide();
    LogInfo("Banner ad loading initiated.");
}

void BannerAdHandler::BottomLoaded()
{
    hasBottomLoaded = true;
    MakeRoom();
}

void BannerAdHandler::MakeRoom()
{
    // Needs both flags, as loading and showing may come in either order. For a banner 150 pixels
    // high, shown before it has loaded, this gives 0 in ShowAd and 150 when BottomLoaded calls
    // again; one that loads while hidden gives 0 until it is shown.
    Screen::KeepFreeBelow(hasBottomLoaded && isBottomShown ? bannerView->HeightInPixels() : 0);
}

void BannerAdHandler::TopLoaded()
{
    // Only records the height for others to read; no room is kept on the screen for the top
    // banner.
    AdManager::bannerHeightInPixels = bannerViewTop->HeightInPixels();
    LogError("Banner ad loaded. Height in pixels: " + std::to_string(int(AdManager::bannerHeightInPixels)));
}

void BannerAdHandler::ShowAd()
{
    if (!bannerView)
        LoadAd();
    bannerView->Show();
    isBottomShown = true;
    MakeRoom();
}

void BannerAdHandler::ShowAdTop()
{
    if (!bannerViewTop)
        LoadAd();
    bannerViewTop->Show();
}

void BannerAdHandler::HideAd()
{
    // Goes through the addresses of the two pointers, since a unique_ptr cannot be copied into the
    // list. Either view may be empty.
    for (const auto* view : {&bannerView, &bannerViewTop})
        if (*view)
            (*view)->Hide();
    isBottomShown = false;
    MakeRoom();
}

void BannerAdHandler::GetAdsPrice(const PaidValue& value)
{
    TellPrice(value, Device::Setting("bannerReportingId"), "admobBanner");
}

// ---- Between the games ----

InterstitialAdHandler::InterstitialAdHandler(std::string adUnitId, std::string adUnitId2)
    : adUnitId(std::move(adUnitId)), adUnitId2(std::move(adUnitId2))
{
    // The count in AdManager is static and may still hold the number of an earlier handler.
    SetNumberOfAvailableAds(0);
    Ads::Service().CachedAdPaid.Add(this, &InterstitialAdHandler::GetAdsPrice);
    Ads::Service().CachedAdAvailable.Add(this, &InterstitialAdHandler::DoesAdsAvailable);
}

InterstitialAdHandler::~InterstitialAdHandler()
{
    Ads::Service().CachedAdPaid.Remove(this, &InterstitialAdHandler::GetAdsPrice);
    Ads::Service().CachedAdAvailable.Remove(this, &InterstitialAdHandler::DoesAdsAvailable);
}

void InterstitialAdHandler::SetNumberOfAvailableAds(int number)
{
    // The one place that changes the count, so that the handler's number and the public one in
    // AdManager stay equal.
    numberOfAvailableAds = AdManager::numberOfInterstitialAdsAvailable = number;
}

void InterstitialAdHandler::DoesAdsAvailable(const std::string& unit)
{
    // The cache announces ads by unit; those of the first unit are not counted.
    if (unit == adUnitId2)
        SetNumberOfAvailableAds(numberOfAvailableAds + 1);
}

void InterstitialAdHandler::ShowAd()
{
    if (numberOfAvailableAds > 0)
        SetNumberOfAvailableAds(numberOfAvailableAds - 1);
    Show(adUnitId);
}

void InterstitialAdHandler::ShowAd2()
{
    // Without an announced ad the service is not asked at all. With a count of 2, the ad is taken
    // off first, leaving 1, and then shown.
    if (numberOfAvailableAds == 0)
        return;
    SetNumberOfAvailableAds(numberOfAvailableAds - 1);
    Show(adUnitId2);
}

void InterstitialAdHandler::GetAdsPrice(const std::string& unit, const PaidValue& value)
{
    if (unit == adUnitId)
        TellPrice(value, unit, "admobInterstitial");
}

// ---- Videos with a reward ----

VideoAdHandler::~VideoAdHandler() { Ads::Service().RewardEarned.Remove(this, &VideoAdHandler::Success); }

void VideoAdHandler::DoesAdsAvailable(const std::string& unit)
{
    if (unit == adUnitId)
        ++numberOfAvailableAds;
}

void VideoAdHandler::ShowAd()
{
    if (numberOfAvailableAds == 0)
        return;
    // Listens for the reward only from the showing on; Success ends it, or the destructor if no
    // reward comes.
    Ads::Service().RewardEarned.Add(this, &VideoAdHandler::Success);
    Show(adUnitId);
}

void VideoAdHandler::Success(const std::string& unit, double)
{
    // The event names the unit that earned the reward; one for another unit must change neither
    // the count nor the listening.
    if (unit != adUnitId)
        return;
    --numberOfAvailableAds;
    Ads::Service().RewardEarned.Remove(this, &VideoAdHandler::Success);
}

void VideoAdHandler::GetAdsPrice(const std::string& unit, const PaidValue& value)
{
    if (unit == adUnitId)
        TellPrice(value, unit, "admobRewarded");
}
} // namespace Pomerix::GameUtilities
