// Shows ads when the games ask for them, once their grown-ups were asked and only where the settings allow it.
#pragma once

#include "services/ad-handlers.h"
#include "stage/component.h"

namespace Pomerix::GameUtilities
{
// Asks for consent as soon as it is made.
class ConsentInformationHandler : public Thing
{
public:
    ConsentInformationHandler();
    bool IsOpen() const { return isOpen; } // not answered yet

private:
    void Updated(const std::string& error);
    void FormDismissed(const std::string& error);

    bool isOpen = true;
};

class AdManager : public Thing
{
public:
    static inline int numberOfInterstitialAdsAvailable = 0;
    static inline float bannerHeightInPixels = 0; // of the top banner

    explicit AdManager(Component& runner) { InitializeSoon(runner); }
    void AddListener() { Listen(true); }
    void RemoveListener() { Listen(false); }

private:
    void Listen(bool listens);
    Routine InitializeSoon(Component& runner);
    void Initialize();
    void InitializeAdsService(); // consent was given: nothing is asked of the service before
    void LoadAds();
    bool IsReady(); // else it begins to be

    void ShowBanner();
    void ShowBannerTop();
    void HideBanner();
    void Showinterstitial();
    void Showinterstitial2();
    void ShowVideoAd();

    bool isInitilize = false;
    std::unique_ptr<BannerAdHandler> bannerAdHandler;
    std::unique_ptr<InterstitialAdHandler> interstitialAdHandler;
    std::unique_ptr<IAdHandler> videoAdHandler; // none so far
    std::unique_ptr<ConsentInformationHandler> consentInformationHandler;
};
} // namespace Pomerix::GameUtilities
