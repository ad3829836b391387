// Tells which games are played, and reads what was set for the app from afar.
#pragma once

#include "services/phone/analytics.h"

namespace Pomerix::GameUtilities
{
class AnalyticsManager : public Thing
{
public:
    // Until the settings have come there are no ads, and the ids are those of data/settings.json.
    static inline std::string bannerAdId, interstitialAdId;
    static inline bool showAds = false, showBannerAd = false;

    AnalyticsManager() { InitializeAnalytics(); }
    void AddListener() { Listen(true); }
    void RemoveListener() { Listen(false); }

    void LogEvent(const std::string& name);
    void LogEventUserProperty(const std::string& name, const std::string& value);
    static void LogEventAdImpression(const std::vector<Phone::AnalyticsParameter>& parameters);
    void FetchRemoteConfigDataAsync();

private:
    void Listen(bool listens);
    void InitializeAnalytics();
    void FetchComplete(const Phone::FetchInfo& info);
    void AnonymousAuthenticate();
    void LogEventSceneName();
    void OnTokenReceived(const std::string&) {}
    void OnMessageReceived(const std::string&) {}
};
} // namespace Pomerix::GameUtilities
