// Day and night: tapping the sun lets it set, tapping the moon brings it back.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::Park
{
class SunAndMoonController : public Component
{
public:
    static inline Event<> OnDayTime, OnNightTime;
    static inline bool isNight = false;

    void SwitchToNight();
    void SwitchToDay();

private:
    Ref<Object> sun, moon, stars, fireFly; // the last two are out by night
    Ref<Object> onScreenPosition, sunoffScreenPosition, moonoffScreenPosition;
    float transitionDuration = 1;
    Sound audioClip;

    bool isChangeInProgress = false;

    void Created() override { isNight = false; }
    void Change(Ref<Object> setting, Ref<Object> offScreen, Ref<Object> rising, bool toNight);

    SCENE(SunAndMoonController,
          FIELDS(sun, moon, stars, fireFly, onScreenPosition, sunoffScreenPosition, moonoffScreenPosition,
                 transitionDuration, audioClip),
          CALLS(SwitchToNight, SwitchToDay))
};

// Gives what is drawn on this object and below it another colour by night, but neither who comes to sit there nor what
// has a colour of its own.
class DayNightColorChanger : public Component
{
public:
    void SetDayColors() { SetColors(dayColor); }
    void SetNightColors() { SetColors(nightColor); }

private:
    Color dayColor, nightColor{0.42f, 0.45f, 0.75f, 1};
    float transitionDuration = 1;

    std::vector<Ref<Picture>> pictures;

    void FirstFrame() override;
    void Enabled() override;
    void Disabled() override;
    void SetColors(Color color);

    SCENE(DayNightColorChanger, FIELDS(dayColor, nightColor, transitionDuration))
};
} // namespace Yumvale::Park
