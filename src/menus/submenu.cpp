#include "menus/submenu.h"

#include "menus/game-entries.h"
#include "menus/grown-up-popup.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/device.h"
#include "stage/widgets.h"

using namespace Pomerix::GameUtilities;

namespace Yumvale
{
void Submenu::Created()
{
    for (const Menus::GameEntry& game : Menus::AllGames())
    {
        Object& button = Create(gameButton, row);
        button.SetName(game.scene);
        button.Get<Picture>()->sprite = game.picture;
        button.Get<Button>()->Clicked.Add(this, [this, scene = game.scene] { SceneLoad(scene); });
    }
}

void Submenu::FirstFrame()
{
    SoundManager::instance->PlayBackgroundMusic(bgMusic, 1);
    if (showAdValue)
        CommonCallbacks::RaiseInterstitialAdsRequest();
    showAdValue = true;
    // More games than fit in glide by once, so that a child sees that there are others.
    TweenValue(this, 0.4f, 0, 1.5f, [this](float place) { games->SetHorizontalPlace(place); });
}

void Submenu::SceneLoad(const std::string& sceneName) { GameManager::instance->LoadScene(sceneName, false); }

void Submenu::MoreAppsClick()
{
    Menus::GrownUpPopup::instance->AddOnParentAccessListener([]
                                                             { Device::OpenLink(Device::Setting("developerPage")); });
}

SCENE_TYPE(Submenu)
} // namespace Yumvale
