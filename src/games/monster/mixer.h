// Blends up to three foods: start, stop, and a glass comes; pour, and it is served.
#pragma once

#include "games/monster/utensil.h"

class Animation;
class Button;
class Picture;

namespace Yumvale::RadararEdiziz
{
class FridgeFoodController;
class Juice;
class SaltPepperPanelController;

// Slides in below the mixer's mouth and is filled there.
class JuiceGlassController : public Component
{
public:
    void EntryJuiceGlass();
    void ExitJuiceGlass();
    void ColorChangeOfJuice(Color color);

private:
    Ref<Picture> colorSprite;
    float away = -700; // where it waits, in canvas units
    float standsAt = 0;

    void Created() override;

    SCENE(JuiceGlassController, FIELDS(colorSprite, away))
};

class Mixer : public Utensil
{
public:
    void MoveToRight() override;
    bool Take(DragFoodController& food) override;
    void MoveDown(float distance, float seconds) override;
    void Serve() override;
    void Lid(bool opens);
    void MixerTapAnimation();
    void MixerPourAnimation();
    bool IsTapMixer() const { return isTapMixer; }

private:
    Ref<Button> onOffButton, pourButton;
    Ref<Animation> mixerAnimator;
    Ref<Picture> water, pourStream;
    Ref<JuiceGlassController> juiceGlass;
    Ref<Juice> juice; // brings it to the table
    Ref<FridgeFoodController> fridgeFood;
    Ref<SaltPepperPanelController> saltPepper;
    std::vector<Ref<Object>> places; // for the foods, from below

    Color color; // of the juice: that of the last food
    bool isRunning = false, isTapMixer = false, isCreateJuice = false;
    Routine startBtnDelay;

    void Created() override;
    void Start();
    Routine Off();
    Routine Pour();
    Routine DelayForMixerStartBtnPlay();

    SCENE(Mixer, FROM(Utensil),
          FIELDS(onOffButton, pourButton, mixerAnimator, water, pourStream, juiceGlass, juice, fridgeFood, saltPepper,
                 places),
          CALLS(MixerTapAnimation, MixerPourAnimation))
};
} // namespace Yumvale::RadararEdiziz
