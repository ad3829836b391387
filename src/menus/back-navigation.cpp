#include "menus/back-navigation.h"

#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/pointer.h"

using namespace Pomerix::GameUtilities;

namespace Menus
{
void BaseSystemBackButtonHandeler::Enabled()
{
    addPopUpEvent.Add(this, &BaseSystemBackButtonHandeler::AddPopUp);
    removePopUpEvent.Add(this, &BaseSystemBackButtonHandeler::RemovePopUp);
}

void BaseSystemBackButtonHandeler::Disabled()
{
    addPopUpEvent.Remove(this, &BaseSystemBackButtonHandeler::AddPopUp);
    removePopUpEvent.Remove(this, &BaseSystemBackButtonHandeler::RemovePopUp);
}

void BaseSystemBackButtonHandeler::Frame()
{
    if (Keys::BackPressed())
        DoWorkAsNeeded();
}

void BaseSystemBackButtonHandeler::RemovePopUp(Ref<Object> popup)
{
    if (auto found = std::find(activePopUps.begin(), activePopUps.end(), popup); found != activePopUps.end())
        activePopUps.erase(found);
}

bool BaseSystemBackButtonHandeler::CloseNewestPopUp()
{
    std::erase(activePopUps, nullptr); // destroyed while it was open
    if (activePopUps.empty())
        return false;
    Ref<Object> newest = activePopUps.back();
    newest->Hide();
    RemovePopUp(newest);
    return true;
}

void GamePlaySystemBackButtonHandeler::DoWorkAsNeeded()
{
    if (!CloseNewestPopUp())
        GameManager::instance->LoadScene(previousSceneName, false);
}

void HomeScreenSystemBackButtonHandeler::DoWorkAsNeeded()
{
    if (CloseNewestPopUp())
        return;
    SoundManager::instance->PlayButtonSound(0);
    quitGamePop->Show();
}

SCENE_TYPE(BaseSystemBackButtonHandeler)
SCENE_TYPE(GamePlaySystemBackButtonHandeler)
SCENE_TYPE(HomeScreenSystemBackButtonHandeler)
SCENE_TYPE(PopUp)
} // namespace Menus
