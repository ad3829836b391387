/*
 * Connects the app to the analytics service and brings in the settings that decide about ads. Once
 * the service reports its dependencies as available, it joins the message events, fetches the
 * settings and signs in anonymously, the last two without waiting for each other. Fetched settings
 * are activated before they are read into static members, which AdManager consults. Scene and
 * event names come in through the callbacks joined in Listen.
 */
#include "services/analytics-manager.h"

#include "services/common-callbacks.h"
#include "stage/scene.h"

using Phone::Analytics;

namespace Pomerix::GameUtilities
{
void AnalyticsManager::Listen(bool listens)
{
    CommonCallbacks::LogEventSceneNameRequested.Listen(listens, this, &AnalyticsManager::LogEventSceneName);
    CommonCallbacks::LogEvent.Listen(listens, this, &AnalyticsManager::LogEvent);
}

// The answers may come when this has already ended.
void AnalyticsManager::InitializeAnalytics()
{
    Analytics::Service().CheckAndFixDependencies(
        [self = Ref(*this)](const std::string& status)
        {
            if (!self)
                return;
            // With any other status nothing further is started: no settings are fetched, so the ad
            // switches keep the values they had, which are false at the start.
            if (status != "Available")
            {
                LogError("Could not resolve all dependencies of the analytics suite: " + status);
                return;
            }
            Analytics::Service().TokenReceived.Add(self.Get(), &AnalyticsManager::OnTokenReceived);
            Analytics::Service().MessageReceived.Add(self.Get(), &AnalyticsManager::OnMessageReceived);
            Analytics::Service().TouchDefaultInstance();
            self->FetchRemoteConfigDataAsync();
            self->AnonymousAuthenticate();
        });
}

// ---- Settings from afar ----

void AnalyticsManager::FetchRemoteConfigDataAsync()
{
    Analytics::Service().FetchSettings(0,
                                       [self = Ref(*this)](const Phone::FetchInfo& info)
                                       {
                                           if (self)
                                               self->FetchComplete(info);
                                       });
}

void AnalyticsManager::FetchComplete(const Phone::FetchInfo& info)
{
    // Both checks must pass before anything is activated. An early return leaves the ids and
    // switches as they were, so a failed later fetch does not undo an earlier good one.
    if (!info.isCompleted)
    {
        LogError("Retrieval hasn't finished.");
        return;
    }
    if (info.lastFetchStatus != "Success")
    {
        LogError("FetchComplete was unsuccessful\nLastFetchStatus: " + info.lastFetchStatus);
        return;
    }
    // Needs no Ref to this object: the answer writes only static members, which outlive it. The
    // fetch time is copied, as info belongs to the caller.
    Analytics::Service().ActivateSettings(
        [fetchTime = info.fetchTime]
        {
            Analytics& settings = Analytics::Service();
            settings.SetDefault("max_balloon_number", 5);
            LogInfo("Remote data loaded and ready for use. Last fetch time " + fetchTime + ".");
            // AdManager reads the ids when it loads its ads, so ids that come later wait for its
            // next loading. An empty id makes it use the app's own setting.
            bannerAdId = settings.TextSetting("admob_bannerId");
            interstitialAdId = settings.TextSetting("admob_interestitialId");
            // Unlike the ids, the switches are read at each request, so they work from the next
            // one on.
            showAds = settings.SwitchSetting("show_ads");
            showBannerAd = settings.SwitchSetting("show_bannerAds");
        });
}

// ---- Who and what ----

void AnalyticsManager::AnonymousAuthenticate()
{
    Analytics::Service().SignInAnonymously(
        [](const Phone::SignIn& signIn)
        {
            // Cancelling is checked first, then the error; the user id is used only when neither
            // happened.
            if (signIn.isCanceled)
                LogError("The anonymous sign-in was canceled.");
            else if (!signIn.error.empty())
                LogError("The anonymous sign-in encountered an error: " + signIn.error);
            else
                Analytics::Service().SetUserProperty("looker_identifier", signIn.userId);
        });
}

void AnalyticsManager::LogEventSceneName()
{
    Analytics::Service().LogEvent("screen_view", {{"screen_name", ActiveScene()}});
}

void AnalyticsManager::LogEvent(const std::string& name) { Analytics::Service().LogEvent(name); }

void AnalyticsManager::LogEventUserProperty(const std::string& name, const std::string& value)
{
    Analytics::Service().SetUserProperty(name, value);
}

void AnalyticsManager::LogEventAdImpression(const std::vector<Phone::AnalyticsParameter>& parameters)
{
    // Static, so that the ad handlers can report a price without holding an analytics manager.
    Analytics::Service().LogEvent("paid_ad_impression", parameters);
}
} // namespace Pomerix::GameUtilities
