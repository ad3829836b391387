/*
 * Takes the pancake from raw to the plate. The chosen bottle decides colours and spots, and each
 * counted bubble moves the bar and browns the side through CookPancake. A flip runs through
 * StartFlip, OnFlipHappen and OnFlipCompleted, which leaves a raw side for the next round of
 * bubbles. OnCookingCompleted clears the stove away and raises its event when the pancake has
 * settled.
 */
#include "games/pancake/pancake-cooker.h"

#include "stage/animation.h"
#include "stage/widgets.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Pancake
{
void PancakeCooker::Created()
{
    // If no mapper has the bottle, the colours set in the scene stay and selectedCookingData keeps
    // its value.
    for (const CookingDataMapper& mapper : mappers)
        if (mapper.bottle == selectedBottle->value)
        {
            selectedCookingData->value = mapper.cookingData;
            nonCookedPancakeColor = mapper.cookingData->nonCookedColor;
            cookedPancakeColor = mapper.cookingData->cookedColor;
            spots->sprite = flyingSpots->sprite = mapper.cookingData->spots;
        }
    pancake->color = nonCookedPancakeColor;
}

void PancakeCooker::FirstFrame()
{
    Common::PlayLooped(fryingClip);
    ovenAndPan->MoveTo(Vec3(0), 0.5f).Ease(Ease::OutSine);
    pancake->object.MoveLocalTo(pancake->object.LocalPosition() + Vec3(1, -0.5f, 0), 0.5f).Ease(Ease::OutSine);
}

void PancakeCooker::CookPancake(float progress)
{
    float baked = std::clamp(progress, 0.f, 1.f);
    pancake->TintTo(Lerp(nonCookedPancakeColor, cookedPancakeColor, baked), 0.1f).Ease(Ease::OutSine);
    for (const auto& toasted : {crust, spots})
        toasted->FadeTo(baked, 0.1f).Ease(Ease::OutSine);
}

// ---- The flip ----

void PancakeCooker::StartFlip()
{
    // Further calls are ignored until OnFlipCompleted clears the flag.
    if (std::exchange(isFlipping, true))
        return;
    // The flying pancake starts in the colour of the baked one it replaces; OnFlipHappen turns it
    // raw on the way.
    ColorFlipper(cookedPancakeColor);
    AfterReal(0.5f,
              [this]
              {
                  pancakeFlipperAnimator->object.Show();
                  pancake->object.Hide();
                  pancakeFlipperAnimator->Play("Flip");
                  PlayVaried(pancakeFlipClip, 0.9f, true);
              });
}

void PancakeCooker::OnFlipHappen() { ColorFlipper(nonCookedPancakeColor); }

void PancakeCooker::OnFlipCompleted()
{
    isFlipping = false;
    PlayVaried(pancakeLandClip, 0.9f, true);
    pancake->flipX = true;
    pancake->color = nonCookedPancakeColor;
    // Crust and spots belong to the side now below, so CookPancake can fade them in from nothing
    // again.
    crust->color.a = spots->color.a = 0;
    underside->Show();
    pancakeFlipperAnimator->object.Hide();
    pancake->object.Show();
}

void PancakeCooker::ColorFlipper(Color color)
{
    for (const auto& side : pancakeFlipperRenderers)
        side->color = color;
}

// ---- Onto the plate ----

void PancakeCooker::OnCookingCompleted()
{
    Object& cake = pancake->object;
    // Read before the tweens run, as the cake grows to 1.6 and has to come back to this size.
    Vec3 scale = cake.Scale();
    Silence(fryingClip);
    ovenAndPan->MoveXTo(38, 0.75f).Ease(Ease::Linear).Delay(0.5f);
    table->MoveXTo(7.066f, 0.75f).Ease(Ease::Linear).Delay(0.5f);
    cake.MoveLocalTo({0, 0.5f, 0}, 0.75f).Ease(Ease::InSine).Delay(0.5f);
    // Up and down take 0.75 seconds together, just as long as the slide, so both end at 1.25.
    // Settling to the size on the plate takes another 0.5, and then the event goes out.
    Sequence(cake)
        .Wait(0.5f)
        .Add(cake.ScaleTo(1.6f, 0.375f).Ease(Ease::OutCirc))
        .Add(cake.ScaleTo(scale, 0.375f).Ease(Ease::InCirc))
        .Add(cake.ScaleTo(tablePancake->WorldScale(), 0.5f).Ease(Ease::OutBack))
        .Then([this] { Raise(pancakeLaidOnTable); });
}

// ---- How far it is ----

void PancakeCookingProgressHandler::Created() { progressSlider->Set(float(before) / float(inAll)); }

void PancakeCookingProgressHandler::OnBubblePopped()
{
    // Bubbles beyond the number needed change nothing, so the event below is raised once.
    if (bubblePoppedCount >= maxBubbleNeedToPopped)
        return;
    ++bubblePoppedCount;
    // The bar counts all sides, the cooker only this one: with before at 10, inAll at 20 and 10
    // bubbles needed, the fifth puts the bar at 0.75 and the baking at 0.5.
    progressSlider->Set(float(before + bubblePoppedCount) / float(inAll));
    cooker->CookPancake(float(bubblePoppedCount) / float(maxBubbleNeedToPopped));
    if (bubblePoppedCount == maxBubbleNeedToPopped)
        Raise(progressCompletedEvent);
}

SCENE_TYPE(PancakeCooker)
SCENE_TYPE(PancakeCookingProgressHandler)
} // namespace Yumvale::Pancake
