/*
 * Sets up the one GameManager, its record and its services, and runs the two ways of changing
 * scenes. Created loads the record before it builds the services, and Enabled and Disabled then
 * connect them to and cut them from CommonCallbacks. One way of loading hides the change behind
 * loadingCanvas; the other turns taps off and reports back through a callback. Each runs as a
 * routine over several frames, guarded against a second start.
 */
#include "services/game-manager.h"

#include "services/ad-manager.h"
#include "services/analytics-manager.h"
#include "services/common-callbacks.h"
#include "services/file-data.h"
#include "services/in-house-ads-manager.h"
#include "services/rate-and-review-manager.h"
#include "services/share-manager.h"
#include "stage/device.h"
#include "stage/pointer.h"
#include "stage/time/frame.h"

namespace Pomerix::GameUtilities
{
GameManager::GameManager() = default;
GameManager::~GameManager() = default;

void GameManager::Created()
{
    Pointer::SetMultiTouch(false);
    // A scene that is loaded again may bring another copy; it goes before it reads the record or
    // builds services.
    if (instance)
    {
        Destroy(object);
        return;
    }
    instance = this;
    filedataSaver = std::make_unique<FileDataSaver>();
    filedataLoader = std::make_unique<FileDataLoader>();
    gameData = filedataLoader->LoadGameData().value_or(GameData{});
    KeepOverScenes(object);
    LogInfo(Device::WritableFolder().string());
    // Switched after the folder is logged, so that line doesn't depend on disableAllLogInGame.
    SwitchLog(!disableAllLogInGame);
    // Needs instance and gameData, since the services reach the record through them.
    BuildServices();
}

void GameManager::BuildServices()
{
    shareManager = std::make_unique<ShareManager>();
    analyticsManager = std::make_unique<AnalyticsManager>();
    rateAndReviewManager = std::make_unique<RateAndReviewManager>(*this);
    adManager = std::make_unique<AdManager>(*this);
    inHouseAdsManager = std::make_unique<InHouseAdsManager>(*this, inhouseAdsCanvas);
}

template <class Call> void GameManager::ForEachService(Call call)
{
    call(*shareManager);
    call(*analyticsManager);
    call(*rateAndReviewManager);
    call(*adManager);
    call(*inHouseAdsManager);
}

void GameManager::Enabled()
{
    ForEachService([](auto& service) { service.AddListener(); });
}

void GameManager::Disabled()
{
    ForEachService([](auto& service) { service.RemoveListener(); });
}

// ---- Scenes ----

void GameManager::LoadScene(const std::string& sceneName, bool isAdditive)
{
    if (behindLoadingScreen.IsRunning())
        return;
    // Reading starts before the screen is up, so the 0.6 seconds of waiting are already used for
    // it.
    ReadAhead(sceneName);
    behindLoadingScreen = LoadBehindLoadingScreen(sceneName, isAdditive ? LoadMode::Additive : LoadMode::Single);
    CommonCallbacks::RaiseBannerAdsHide();
}

Routine GameManager::LoadBehindLoadingScreen(std::string sceneName, LoadMode loadSceneMode)
{
    SetTimeScale(1); // a game may have stopped the time, and may do so again while it waits to end
    loadingCanvas->Show();
    co_await RealSeconds(0.6f);
    co_await Until([] { return !IsReadingAhead(); }); // then nothing holds up the game
    // In the load below, success leaves disableClickOnScreen as it is, while failure sets it to
    // false, so taps work again in the scene that stays.
    CommonCallbacks::RaiseBannerAdsHide();            // the game that is left may have asked for one meanwhile
    ::LoadScene(sceneName, loadSceneMode, [this](bool worked) { disableClickOnScreen &= worked; });
    co_await Until([] { return !IsLoading(); });
    loadingCanvas->Hide();
}

void GameManager::LoadScene(const std::string& sceneName, std::function<void()> OnSceneLoadComplete,
                            LoadMode loadSceneMode)
{
    // A refused call is dropped whole: its OnSceneLoadComplete is never called.
    if (stopSceneLoading || behindLoadingScreen.IsRunning()) // the child is on its way to another place already
        return;
    stopSceneLoading = true;
    LoadWithTapsOff(sceneName, std::move(OnSceneLoadComplete), loadSceneMode);
}

Routine GameManager::LoadWithTapsOff(std::string sceneName, std::function<void()> OnSceneLoadComplete,
                                     LoadMode loadSceneMode)
{
    CommonCallbacks::RaiseBannerAdsHide();
    disableClickOnScreen = true;
    SetTimeScale(1);
    co_await RealSeconds(0.1f);

    // The callback writes to this local by reference, so the routine must not end before the load
    // does.
    bool isLoaded = false;
    ::LoadScene(sceneName, loadSceneMode, [&isLoaded](bool worked) { isLoaded = worked; });
    co_await Until([] { return !IsLoading(); });
    if (isLoaded)
    {
        // Comes before the callback, which can then rely on ActiveScene being the new one.
        SetActiveScene(sceneName);
        if (OnSceneLoadComplete)
            Guarded(this, "after a load", OnSceneLoadComplete);
    }
    else
        loadingCanvas->Hide(); // whoever showed it waits for the end of the load
    // Cleared last, so a load with a callback that is asked for inside OnSceneLoadComplete is
    // still refused.
    disableClickOnScreen = stopSceneLoading = false;
}

void GameManager::UnloadCurrentScene(std::function<void()> OnUnloadComplete)
{
    // In the main scene nothing is unloaded, but the callback still runs, at once, so callers can
    // go on either way.
    if (ActiveScene() != mainSceneName)
        UnloadScene(ActiveScene(), std::move(OnUnloadComplete));
    else if (OnUnloadComplete)
        OnUnloadComplete();
}

SCENE_TYPE(GameManager)
} // namespace Pomerix::GameUtilities
