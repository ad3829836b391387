// The pot as it boils the noodles: fire bubbles rise, and every one that the child bursts heats it.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/sounds/game-sounds.h"

class Animation;
class Slider;

namespace Yumvale::Ramen
{
class FireBubble;

class NoodlePot : public Component
{
public:
    void OnNoodleDropped();
    void PotAndOvenSlideIntoMiddleForHeating();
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
    bool isPotAndOvenPlaced = false, isPotOutPlaced = false;

    Template<FireBubble> fireBubblePrefab;
    Ref<Object> bubbleContainer;
    float bubbleMinAmplitude = 0.2f, bubbleMaxAmplitude = 0.5f;
    float bubbleMinFrequency = 1, bubbleMaxFrequency = 4;
    float bubbleMinSpeed = 0.5f, bubbleMaxSpeed = 2;
    float bubbleSpawnInterval = 0.75f;
    int minBubbleOnScreen = 6;
    Routine bubbleSpawnCoroutine;
    bool canSpawnBubble = true;

    void FirstFrame() override;
    void BeginHeatingWhenPlaced();
    Routine SpawnBubbles();
    void SpawnBubble();

    SCENE(NoodlePot,
          FIELDS(animator, hangingNoodles, plateNoodles, selectedNoodleBase, noodleDropClip, onNoodleDropIntoPot,
                 potAndOven, potPointWhenHeatingNoodle, slideDuration, slideEase, plate, plateSlideOutPoint,
                 plateSlideOutDuration, plateFadeOutDuration, plateSlideOutEase, plateFadeOutEase, potHeatingBeginEvent,
                 bubbleSpawnedEvent, fireBubblePrefab, bubbleContainer, bubbleMinAmplitude, bubbleMaxAmplitude,
                 bubbleMinFrequency, bubbleMaxFrequency, bubbleMinSpeed, bubbleMaxSpeed, bubbleSpawnInterval,
                 minBubbleOnScreen),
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
    Common::Ladder successes;
    bool isBoilingCompleted = false;

    void FirstFrame() override;

    SCENE(NoodleBoilingProgressHandler, FIELDS(numberOfBubblesNeedToPop, boilingPogressSlider, boilingCompleteEvent),
          CALLS(OnBubblePopped))
};
} // namespace Yumvale::Ramen
