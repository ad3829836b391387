// What the ads manager shows: banners at the screen's edges, and ads that fill the screen.
#pragma once

#include "services/phone/ads.h"

namespace Pomerix::GameUtilities
{
// The common face of the handlers. Showing, prices and availability must be answered by each kind;
// loading and hiding do nothing unless overridden, as full-screen ads are filled by the service's
// cache.
class IAdHandler
{
public:
    // Virtual because AdManager owns a handler through a pointer to this base.
    virtual ~IAdHandler() = default;
    virtual void LoadAd() {}
    virtual void ShowAd() = 0;
    virtual void HideAd() {}
    virtual void GetAdsPrice(const std::string& adUnitId, const Phone::PaidValue& value) = 0;
    virtual void DoesAdsAvailable(const std::string& adUnitId) = 0;
};

class BannerAdHandler : public IAdHandler
{
public:
    explicit BannerAdHandler(std::string adUnitId); // loads at once
    ~BannerAdHandler() override;
    void LoadAd() override; // both, hidden
    void ShowAd() override;
    void ShowAdTop();
    void HideAd() override;
    // Fits the Paid event of a banner view, which passes no unit id; the overload below only
    // satisfies the interface.
    void GetAdsPrice(const Phone::PaidValue& value);
    void GetAdsPrice(const std::string&, const Phone::PaidValue&) override {}
    void DoesAdsAvailable(const std::string&) override {}

private:
    void BottomLoaded();
    void TopLoaded();
    void MakeRoom(); // for the bottom banner while it is shown

    std::string adUnitId;
    // Both use the same unit id. LoadAd replaces them together, even when only one is missing.
    std::unique_ptr<Phone::BannerView> bannerView, bannerViewTop;
    // Room is kept at the bottom only while both are true.
    bool hasBottomLoaded = false, isBottomShown = false;
};

class InterstitialAdHandler : public IAdHandler
{
public:
    InterstitialAdHandler(std::string adUnitId, std::string adUnitId2); // listens to the cache until it is destroyed
    ~InterstitialAdHandler() override;
    void ShowAd() override;
    void ShowAd2();
    void GetAdsPrice(const std::string& unit, const Phone::PaidValue& value) override;
    void DoesAdsAvailable(const std::string& unit) override;

private:
    void SetNumberOfAvailableAds(int number);

    // ShowAd shows the first unit, ShowAd2 the second.
    std::string adUnitId, adUnitId2;
    // Raised only by announcements of the second unit; kept from falling below zero by the checks
    // in both show methods.
    int numberOfAvailableAds = 0;
};

class VideoAdHandler : public IAdHandler
{
public:
    explicit VideoAdHandler(std::string adUnitId) : adUnitId(std::move(adUnitId)) {}
    ~VideoAdHandler() override;
    void ShowAd() override;
    void GetAdsPrice(const std::string& unit, const Phone::PaidValue& value) override;
    void DoesAdsAvailable(const std::string& unit) override;

private:
    void Success(const std::string& unit, double reward);

    std::string adUnitId;
    int numberOfAvailableAds = 0;
};
} // namespace Pomerix::GameUtilities
