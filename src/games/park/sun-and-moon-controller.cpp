/*
 * Swaps sun and moon and tells whoever listens that day or night has come. A change lasts one
 * transition, and taps during it do nothing. The controller raises static events, and enabled
 * colour changers answer them by tinting their own pictures, so neither side holds a reference to
 * the other.
 */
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
    // Is set before the event, so a listener, or a thing that begins during the change, already
    // reads the new time.
    isNight = toNight;
    toNight ? OnNightTime() : OnDayTime();
    if (fireFly)
        fireFly->Show(toNight);
    rising->Show();
    rising->MoveLocalTo(onScreenPosition->LocalPosition(), transitionDuration);
    setting->MoveLocalTo(offScreen->LocalPosition(), transitionDuration)
        .Then(
            [this, setting, toNight]
            {
                // Waits for the end of the move, or the setting one would vanish on its way.
                setting->Hide();
                stars->Show(toNight);
                isChangeInProgress = false;
            });
}

void DayNightColorChanger::FirstFrame()
{
    pictures = object.GetAllInChildren<Picture>(true);
    // Must come before the night colour is given, as the comparison is with the day's.
    std::erase_if(pictures, [this](const Ref<Picture>& picture) { return !(picture->color == dayColor); });
    if (!SunAndMoonController::isNight)
        return;
    // It was not there for the event, so it takes the colour at once and without a tint.
    for (const Ref<Picture>& picture : pictures)
        picture->color = nightColor;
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
    std::erase_if(pictures, [](const Ref<Picture>& picture) { return !picture; }); // leaves can be plucked
    for (const Ref<Picture>& picture : pictures)
        picture->TintTo(color, transitionDuration);
}
} // namespace Yumvale::Park
