// The root that lives for the whole run: it keeps the saved record, owns the services and changes the scenes.
//
//     GameManager::instance->LoadScene("2_Submenu", false);
#pragma once

#include "services/data-storage.h"
#include "stage/scene.h"

namespace Pomerix::GameUtilities
{
class AdManager;
class AnalyticsManager;
class InHouseAdsManager;
class RateAndReviewManager;
class ShareManager;

class GameManager : public Component
{
public:
    static inline Ref<GameManager> instance;
    static inline int gameLoadTimes = 0; // visits to the main menu in this run

    GameManager();
    ~GameManager() override;

    // Change it in place, then save.
    GameData gameData;
    void SaveGameData() { filedataSaver->SaveGameData(gameData); }

    // Behind the loading screen. Asking again meanwhile changes nothing.
    void LoadScene(const std::string& sceneName, bool isAdditive);
    bool IsOnItsWay() const { return behindLoadingScreen.IsRunning(); } // so no game begins anew meanwhile

    // Without it, for whoever shows something else meanwhile; taps are off until it is done.
    void LoadScene(const std::string& sceneName, std::function<void()> OnSceneLoadComplete, LoadMode loadSceneMode);
    void UnloadCurrentScene(std::function<void()> OnUnloadComplete);
    bool disableClickOnScreen = false; // games that look at it ignore taps
    bool stopSceneLoading = false;     // such a load is running

    Ref<Object> loadingCanvas; // the loading screen; has its own camera, so showing it is enough

private:
    Ref<Object> inhouseAdsCanvas;
    std::string mainSceneName; // is never unloaded
    bool disableAllLogInGame = false;
    Routine behindLoadingScreen;

    std::unique_ptr<IDataSaver> filedataSaver;
    std::unique_ptr<IDataLoader> filedataLoader;
    std::unique_ptr<ShareManager> shareManager;
    std::unique_ptr<AnalyticsManager> analyticsManager;
    std::unique_ptr<RateAndReviewManager> rateAndReviewManager;
    std::unique_ptr<AdManager> adManager;
    std::unique_ptr<InHouseAdsManager> inHouseAdsManager;

    void Created() override;
    void Enabled() override;
    void Disabled() override;

    void BuildServices();
    template <class Call> void ForEachService(Call call);
    Routine LoadBehindLoadingScreen(std::string sceneName, LoadMode loadSceneMode);
    Routine LoadWithTapsOff(std::string sceneName, std::function<void()> OnSceneLoadComplete, LoadMode loadSceneMode);

    SCENE(GameManager, FIELDS(disableAllLogInGame, mainSceneName, inhouseAdsCanvas, loadingCanvas))
};
} // namespace Pomerix::GameUtilities
