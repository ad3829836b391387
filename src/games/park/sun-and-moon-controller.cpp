#include "games/park/sun-and-moon-controller.h"

#include "services/sound-manager.h"

namespace Yumvale::Park
{
SCENE_TYPE(SunAndMoonController)
SCENE_TYPE(DayNightColorChanger)

void SunAndMoonController::SwitchToNight() { Change(sun, sunoffScreenPosition, moon, true); }

void SunAndMoonController::SwitchToDay() { Change(moon, moonoffScreenPosition, sun, false); }

void SunAndMoonController::Change(Ref<Object> setting, Ref<Object> offScreen, Ref<Object> rising, bool toNight)
{
    if (isChangeInProgress)
        return;
    isChangeInProgress = true;
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(audioClip);
    toNight ? OnNightTime() : OnDayTime();
    if (fireFly)
        fireFly->Show(toNight);
    rising->Show();
    rising->MoveLocalTo(onScreenPosition->LocalPosition(), transitionDuration);
    setting->MoveLocalTo(offScreen->LocalPosition(), transitionDuration)
        .Then(
            [this, setting, toNight]
            {
                setting->Hide();
                stars->Show(toNight);
                isChangeInProgress = false;
            });
}

void DayNightColorChanger::Enabled()
{
    SunAndMoonController::OnDayTime.Add(this, &DayNightColorChanger::SetDayColors);
    SunAndMoonController::OnNightTime.Add(this, &DayNightColorChanger::SetNightColors);
}

void DayNightColorChanger::Disabled()
{
    SunAndMoonController::OnDayTime.Remove(this, &DayNightColorChanger::SetDayColors);
    SunAndMoonController::OnNightTime.Remove(this, &DayNightColorChanger::SetNightColors);
}

void DayNightColorChanger::SetColors(Color color)
{
    for (const Ref<Picture>& picture : pictures)
        picture->TintTo(color, transitionDuration);
}
} // namespace Yumvale::Park
