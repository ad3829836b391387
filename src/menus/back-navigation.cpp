/*
 * Keeps a list of the open pop-ups and acts on it when the back key is pressed. Pop-ups report
 * through two static events as they are enabled and disabled, and a handler listens while it is
 * enabled itself. Frame calls DoWorkAsNeeded, which both derived handlers begin with
 * CloseNewestPopUp, going on only when that returns false.
 */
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

bool BaseSystemBackButtonHandeler::CloseNewestPopUp()
{
    std::erase(activePopUps, nullptr); // destroyed while it was open
    if (activePopUps.empty())
        return false;
    // The entry isn't erased here: it goes when the pop-up is disabled and sends removePopUpEvent.
    activePopUps.back()->Close();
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

void PopUp::Close()
{
    // Responses set in the scene replace the hiding, they don't add to it.
    if (onBack.Empty())
        object.Hide();
    else
        onBack();
}

SCENE_TYPE(BaseSystemBackButtonHandeler)
SCENE_TYPE(GamePlaySystemBackButtonHandeler)
SCENE_TYPE(HomeScreenSystemBackButtonHandeler)
SCENE_TYPE(PopUp)
} // namespace Menus
