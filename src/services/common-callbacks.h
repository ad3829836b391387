// The hub on which scenes ask the services of the app for something, without knowing them.
#pragma once

#include "stage/event.h"

// Decouples those who want something from those who do it: a service adds its handler to a static
// event, and a scene calls the matching Raise method, which passes its argument straight on. The
// events are shared by the whole program, so a handler has to be removed when its owner stops
// listening. Nearly all requests go one way and bring no answer; only the request for the in-house
// picture returns something.
class Texture;

namespace Pomerix::GameUtilities
{
class CommonCallbacks
{
public:
    // Sharing, analytics, store review.
    static inline Event<const std::string&> OnImageShareRequested; // a picture's file; empty: the app alone
    static void RaiseImageShareRequest(const std::string& imageUrl) { OnImageShareRequested(imageUrl); }
    static inline Event<> LogEventSceneNameRequested;
    static void RaiseLogEventSceneNameRequested() { LogEventSceneNameRequested(); }
    static inline Event<const std::string&> LogEvent;
    static void RaiseLogEvent(const std::string& eventName) { LogEvent(eventName); }
    static inline Event<> OnIngameReviewRequested;
    static void RaiseIngameReviewRequest() { OnIngameReviewRequested(); }
    static inline Event<> OnDataSaveRequested;
    static void RaiseDataSaveRequest() { OnDataSaveRequested(); }

    // Ads.
    static inline Event<> OnBannerAdsRequested, OnTopBannerAdsRequested, OnBannerAdsHidden;
    static void RaiseBannerAdsRequest() { OnBannerAdsRequested(); }
    static void RaiseTopBannerAdsRequest() { OnTopBannerAdsRequested(); }
    static void RaiseBannerAdsHide() { OnBannerAdsHidden(); }
    // The two interstitial events are separate: raising one doesn't reach the handlers of the
    // other.
    static inline Event<> OnInterstitialAdsRequested, OnInterstitialAdsRequested2, OnVideoAdsRequested;
    static void RaiseInterstitialAdsRequest() { OnInterstitialAdsRequested(); }
    static void RaiseInterstitialAdsRequest2() { OnInterstitialAdsRequested2(); }
    static void RaiseVideoAdsRequest() { OnVideoAdsRequested(); }
    static inline Event<> OnsuccessConsentInfoUpdated;
    static void OnsuccessConsentInfo() { OnsuccessConsentInfoUpdated(); }

    // The maker's other app.
    static inline Event<> OnInhouseAdsRequested, OnInhouseAdsClosed, OnInhouseAdsNeverShow, OnInhouseAdsClicked;
    static void RaiseInhouseAdsRequest() { OnInhouseAdsRequested(); }
    static void RaiseInhouseAdsClose() { OnInhouseAdsClosed(); }
    static void RaiseInhouseAdsNeverShow() { OnInhouseAdsNeverShow(); }
    static void RaiseInhouseAdsClick() { OnInhouseAdsClicked(); }
    static inline Event<std::shared_ptr<Texture>&> OnInhouseAdsImageRequested; // handlers fill in their picture
    // Turns an event into a question. The handlers get a reference to the local pointer and assign
    // to it, so a later handler overwrites an earlier one. Without a handler, or where the handler
    // has no picture yet, the result is null and the caller must check it.
    static std::shared_ptr<Texture> RequestInhouseAdsImage()
    {
        std::shared_ptr<Texture> picture;
        OnInhouseAdsImageRequested(picture);
        return picture;
    }
};
} // namespace Pomerix::GameUtilities
