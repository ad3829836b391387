// Shows ads when the games ask for them, once their grown-ups were asked and only where the settings allow it.
#pragma once

#include "services/ad-handlers.h"
#include "stage/component.h"

namespace Pomerix::GameUtilities
{
// Asks for consent as soon as it is made.
class ConsentInformationHandler
{
public:
    ConsentInformationHandler();

private:
    // The answers may come when it has already made way for another one.
    static void Updated(const std::string& error);
    static void FormDismissed(const std::string& error);
};

class AdManager
{
public:
    static inline int numberOfInterstitialAdsAvailable = 0;
    static inline float bannerHeightInPixels = 0; // of the top banner

    explicit AdManager(Component& runner) { InitializeSoon(runner); }
    void AddListener();
    void RemoveListener();

private:
    Routine InitializeSoon(Component& runner);
    void Initialize();
    void InitializeAdsService();
    bool IsReady(); // else it begins to be

    void ShowBanner();
    void ShowBannerTop();
    void HideBanner();
    void Showinterstitial();
    void Showinterstitial2();
    void ShowVideoAd();

    bool isInitilize = false;
    std::vector<Phone::AdCacheEntry> _config;
    std::unique_ptr<BannerAdHandler> bannerAdHandler;
    std::unique_ptr<InterstitialAdHandler> interstitialAdHandler;
    std::unique_ptr<IAdHandler> videoAdHandler; // none so far
    std::unique_ptr<ConsentInformationHandler> consentInformationHandler;
};
} // namespace Pomerix::GameUtilities
