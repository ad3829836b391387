/*
 * Lets a button act on its second tap only. counter holds the state, 0 asleep and 1 awake; it
 * falls back to 0 when WakeForAWhile runs out or Sleep cuts it short. The second tap runs the
 * scene's tapActions, such as LoadSubmenu or LoadHomeScene, then sends onButtonClick.
 */
#include "menus/double-tap-to-back.h"

#include "menus/submenu.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/widgets.h"

using namespace Pomerix::GameUtilities;

namespace Menus
{
constexpr float asleep = 0.6f; // how much of the button is seen

void DoubleTapToBack::FirstFrame()
{
    Get<Button>()->Clicked.Add(this, &DoubleTapToBack::TapOnButton);
    buttonImage = Get<Picture>();
    buttonImage->color.a = asleep;
}

void DoubleTapToBack::TapOnButton()
{
    SoundManager::instance->PlayButtonSound(0);
    if (++counter == 1)
    {
        coroutine = WakeForAWhile();
        return;
    }
    tapActions();
    Sleep();
    onButtonClick();
}

void DoubleTapToBack::Sleep()
{
    object.StopTweens();
    object.SetScale(1);
    object.SetAngle(0);
    buttonImage->color.a = asleep;
    counter = 0;
    // Otherwise the routine would wiggle on after its wait and could later clear the count of a
    // new first tap.
    coroutine.Stop();
}

// Hidden meanwhile, as by the album, it would stay awake for ever: the next tap alone would leave.
void DoubleTapToBack::Disabled()
{
    if (counter > 0)
        Sleep();
}

Routine DoubleTapToBack::WakeForAWhile()
{
    constexpr int beckonings = 3;
    object.StopTweens();
    object.ScaleTo(1.2f, 0.3f);
    buttonImage->FadeTo(1, 0.3f);
    co_await Seconds(0.3f);
    // 0.3 seconds of growing and 3 rounds of 0.9 make the 3 seconds in which a second tap counts.
    for (int i = 0; i < beckonings; ++i)
    {
        object.PunchAngles({0, 0, 14}, 0.7f);
        object.PunchScale({0.12f, 0.12f, 0}, 0.7f, 2);
        co_await Seconds(0.9f);
    }
    object.ScaleTo(1, 0.3f);
    buttonImage->color.a = asleep;
    counter = 0;
}

void DoubleTapToBack::LoadSubmenu()
{
    StopAllTweens();
    GameManager::instance->LoadScene("2_Submenu", false);
}

void DoubleTapToBack::LoadHomeScene()
{
    StopAllTweens();
    GameManager::instance->LoadScene("1_Mainmenu", false);
    // Only this way out clears the flag; LoadSubmenu leaves it as it is.
    Yumvale::Submenu::showAdValue = false;
}

SCENE_TYPE(DoubleTapToBack)
} // namespace Menus
