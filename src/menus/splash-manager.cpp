/*
 * Runs the opening as one timed routine: the version, the jingle, a wait, then the main menu is
 * read ahead and entered.
 */
#include "menus/splash-manager.h"

#include "services/game-manager.h"
#include "stage/device.h"
#include "stage/drawing.h"
#include "stage/scene.h"
#include "stage/speaker.h"

using Pomerix::GameUtilities::GameManager;

namespace Menus
{
Routine SplashManager::Open()
{
    versionTxt->text = "v-" + Device::AppVersion();
    co_await Seconds(1);

    Ref<GameManager> manager = GameManager::instance;
    // Silent only when music and sound are both off; with no game manager there are no settings to
    // ask, and the jingle plays.
    if (!manager || !manager->gameData.isMusicOff || !manager->gameData.isSoundOff)
    {
        audioSource->sound = splashAudio;
        audioSource->Play();
    }
    co_await Seconds(8.1f);

    loading->Show();
    Device::AskPermission("android.permission.POST_NOTIFICATIONS");
    ReadAhead("1_Mainmenu");
    co_await Seconds(0.1f);
    co_await Until([] { return !IsReadingAhead(); });

    LoadScene("1_Mainmenu");
}

SCENE_TYPE(SplashManager)
} // namespace Menus
