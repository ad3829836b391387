// The pot as it boils the noodles: fire bubbles rise, and every one that the child bursts heats it.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/sounds/game-sounds.h"

class Animation;
class Slider;

namespace Common
{
class FireWave;
}

namespace Yumvale::Ramen
{
class NoodlePot : public Component
{
public:
    void OnNoodleDropped();
    Routine PotAndOvenSlideIntoMiddleForHeating();
    void StopBubbleSpawning();

private:
    Ref<Animation> animator;
    Ref<Picture> hangingNoodles, plateNoodles; // falling in, and lying in the water
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    Sound noodleDropClip;
    Responses onNoodleDropIntoPot;

    Ref<Object> potAndOven, potPointWhenHeatingNoodle;
    float slideDuration = 1;
    Ease slideEase = Ease::Linear;
    Ref<Picture> plate; // leaves when the heating begins
    Ref<Object> plateSlideOutPoint;
    float plateSlideOutDuration = 1, plateFadeOutDuration = 1;
    Ease plateSlideOutEase = Ease::Linear, plateFadeOutEase = Ease::Linear;
    Ref<GameEvents> potHeatingBeginEvent, bubbleSpawnedEvent;

    Ref<Common::FireWave> fire;

    void FirstFrame() override;

    SCENE(NoodlePot,
          FIELDS(animator, hangingNoodles, plateNoodles, selectedNoodleBase, noodleDropClip, onNoodleDropIntoPot,
                 potAndOven, potPointWhenHeatingNoodle, slideDuration, slideEase, plate, plateSlideOutPoint,
                 plateSlideOutDuration, plateFadeOutDuration, plateSlideOutEase, plateFadeOutEase, potHeatingBeginEvent,
                 bubbleSpawnedEvent, fire),
          CALLS(PotAndOvenSlideIntoMiddleForHeating, StopBubbleSpawning))
};

// Counts the burst bubbles until the noodles are boiled.
class NoodleBoilingProgressHandler : public Component
{
public:
    void OnBubblePopped();

private:
    int numberOfBubblesNeedToPop = 10;
    Ref<Slider> boilingPogressSlider;
    Ref<GameEvents> boilingCompleteEvent;
    int totalBubblePopped = 0;
    bool isBoilingCompleted = false;

    void FirstFrame() override;

    SCENE(NoodleBoilingProgressHandler, FIELDS(numberOfBubblesNeedToPop, boilingPogressSlider, boilingCompleteEvent),
          CALLS(OnBubblePopped))
};
} // namespace Yumvale::Ramen
