#include "games/ramen/noodle-pot.h"

#include "stage/animation.h"
#include "stage/widgets.h"
#include "toolkit/pouring/fire-bubble.h"

namespace Yumvale::Ramen
{
void NoodlePot::FirstFrame()
{
    Tint(*hangingNoodles, selectedNoodleBase);
    Tint(*plateNoodles, selectedNoodleBase);
    plateNoodles->color.a = 0;
    animator->Play("Noodle_Pot_Boil");
}

void NoodlePot::OnNoodleDropped()
{
    animator->Play("Noodle_Drop_Pot");
    PlayVaried(noodleDropClip);
    bubbleSpawnCoroutine.Stop();
    onNoodleDropIntoPot();
}

// ---- Heating ----

void NoodlePot::PotAndOvenSlideIntoMiddleForHeating()
{
    potAndOven->MoveTo(potPointWhenHeatingNoodle->Position(), slideDuration)
        .Ease(slideEase)
        .Then(
            [this]
            {
                isPotAndOvenPlaced = true;
                BeginHeatingWhenPlaced();
            });
    plate->object.MoveTo(plateSlideOutPoint->Position(), plateSlideOutDuration)
        .Ease(plateSlideOutEase)
        .Then(
            [this]
            {
                isPotOutPlaced = true;
                BeginHeatingWhenPlaced();
            });
    plate->FadeTo(0, plateFadeOutDuration).Ease(plateFadeOutEase);
}

void NoodlePot::BeginHeatingWhenPlaced()
{
    if (!isPotAndOvenPlaced || !isPotOutPlaced)
        return;
    Raise(potHeatingBeginEvent);
    bubbleSpawnCoroutine = SpawnBubbles();
}

Routine NoodlePot::SpawnBubbles()
{
    while (canSpawnBubble)
    {
        if (bubbleContainer->ChildCount() < minBubbleOnScreen)
        {
            SpawnBubble();
            co_await Seconds(bubbleSpawnInterval);
        }
        co_await NextFrame();
    }
}

void NoodlePot::SpawnBubble()
{
    Ref<Camera> camera = Camera::Main();
    float halfWidth = camera->size * camera->Aspect();
    float x = RandomFloat(4.2f - halfWidth, halfWidth - 2.7f); // beside the buttons and the bar
    FireBubble& bubble = Create(fireBubblePrefab, Vec3(x, -0.7f - camera->size, 0), bubbleContainer);
    bubble.amplitude = RandomFloat(bubbleMinAmplitude, bubbleMaxAmplitude);
    bubble.frequency = RandomFloat(bubbleMinFrequency, bubbleMaxFrequency);
    bubble.speed = RandomFloat(bubbleMinSpeed, bubbleMaxSpeed);
    Raise(bubbleSpawnedEvent);
}

void NoodlePot::StopBubbleSpawning()
{
    canSpawnBubble = false;
    bubbleSpawnCoroutine.Stop();
    for (int i = bubbleContainer->ChildCount() - 1; i >= 0; --i)
        if (auto bubble = bubbleContainer->Child(i)->Get<FireBubble>())
            bubble->PopBubbleForcefullyWithoutNotifying();
}

// ---- How far it is ----

void NoodleBoilingProgressHandler::FirstFrame()
{
    totalBubblePopped = 0;
    boilingPogressSlider->Set(0);
}

void NoodleBoilingProgressHandler::OnBubblePopped()
{
    ++totalBubblePopped;
    successes.Climb();
    boilingPogressSlider->Set(float(totalBubblePopped) / float(numberOfBubblesNeedToPop));
    if (totalBubblePopped >= numberOfBubblesNeedToPop && !std::exchange(isBoilingCompleted, true))
        Raise(boilingCompleteEvent);
}

SCENE_TYPE(NoodlePot)
SCENE_TYPE(NoodleBoilingProgressHandler)
} // namespace Yumvale::Ramen
