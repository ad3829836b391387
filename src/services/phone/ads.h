// The phone's service for ads. Its answers come on the main loop.
#pragma once

#include "stage/event.h"

#include <cstdint>

namespace Phone
{
struct PaidValue
{
    std::int64_t valueMicros = 0;
    std::string currencyCode;
    int precision = 0;
};

enum class AdPosition
{
    Top,
    Bottom,
};

// As wide as the screen, at one of its edges; gone once this is destroyed.
class BannerView
{
public:
    Event<const PaidValue&> Paid;
    Event<> Loaded;

    virtual ~BannerView() = default;
    virtual void LoadAd() = 0;
    virtual void Show() = 0;
    virtual void Hide() = 0;
    virtual float HeightInPixels() const = 0; // of a screen that is Screen::height high
};

// Interstitials that the service fetches ahead.
struct AdCacheEntry
{
    std::string adUnitId;
    int queueSize = 1;
    float refreshMinutes = 5;
};

class Ads
{
public:
    static Ads& Service();

    Event<const std::string&, const PaidValue&> CachedAdPaid;
    Event<const std::string&> CachedAdAvailable;
    Event<const std::string&, double> RewardEarned;

    virtual ~Ads() = default;
    virtual void SetChildDirected(bool isChildDirected) = 0;
    virtual void Initialize(std::function<void()> then) = 0;
    virtual std::unique_ptr<BannerView> MakeBanner(const std::string& adUnitId, AdPosition position) = 0;
    virtual void FillCache(const std::vector<AdCacheEntry>& entries) = 0;
    virtual void ShowCachedAd(const std::string& adUnitId) = 0; // throws where that fails
};

// Asks grown-ups where the law wants it. An empty error means that all went well.
class Consent
{
public:
    static Consent& Service();

    virtual ~Consent() = default;
    virtual void Update(std::function<void(const std::string& error)> then) = 0;
    virtual void ShowFormIfRequired(std::function<void(const std::string& error)> then) = 0;
    virtual bool CanRequestAds() const = 0;
};
} // namespace Phone
