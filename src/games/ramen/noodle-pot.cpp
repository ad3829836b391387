/*
 * Takes the noodles into the pot, heats them and measures the boiling. The pot starts and stops
 * the fire and passes each rise on as an event; the progress handler counts burst bubbles by
 * itself and reports once when there are enough.
 */
#include "games/ramen/noodle-pot.h"

#include "stage/animation.h"
#include "stage/widgets.h"
#include "toolkit/pouring/fire-wave.h"

namespace Yumvale::Ramen
{
void NoodlePot::FirstFrame()
{
    Tint(*hangingNoodles, selectedNoodleBase);
    Tint(*plateNoodles, selectedNoodleBase);
    // After the tint, so that the noodles have their colour but can't be seen yet.
    plateNoodles->color.a = 0;
    animator->Play("Noodle_Pot_Boil");
    fire->Risen.Add(this, [this] { Raise(bubbleSpawnedEvent); });
}

void NoodlePot::OnNoodleDropped()
{
    animator->Play("Noodle_Drop_Pot");
    PlayVaried(noodleDropClip);
    onNoodleDropIntoPot();
}

// ---- Heating ----

Routine NoodlePot::PotAndOvenSlideIntoMiddleForHeating()
{
    Tween potComes = potAndOven->MoveTo(potPointWhenHeatingNoodle->Position(), slideDuration).Ease(slideEase);
    Tween plateLeaves = plate->object.MoveTo(plateSlideOutPoint->Position(), plateSlideOutDuration);
    plateLeaves.Ease(plateSlideOutEase);
    plate->FadeTo(0, plateFadeOutDuration).Ease(plateFadeOutEase);
    // Both slides already run, so this waits for the longer one: 1 and 2 seconds take 2, not 3.
    // The fade isn't waited for.
    co_await potComes;
    co_await plateLeaves;
    Raise(potHeatingBeginEvent);
    fire->Begin();
}

void NoodlePot::StopBubbleSpawning() { fire->End(); }

// ---- How far it is ----

void NoodleBoilingProgressHandler::FirstFrame()
{
    totalBubblePopped = 0;
    boilingPogressSlider->Set(0);
}

void NoodleBoilingProgressHandler::OnBubblePopped()
{
    ++totalBubblePopped;
    // Divided as floats: 3 of 10 gives 0.3, where whole numbers would give 0.
    boilingPogressSlider->Set(float(totalBubblePopped) / float(numberOfBubblesNeedToPop));
    if (totalBubblePopped >= numberOfBubblesNeedToPop && !std::exchange(isBoilingCompleted, true))
        Raise(boilingCompleteEvent);
}

SCENE_TYPE(NoodlePot)
SCENE_TYPE(NoodleBoilingProgressHandler)
} // namespace Yumvale::Ramen
