/*
 * Moves the pot and its stove from place to place. The first slide can start by itself, the others
 * wait for a call, and none of them reports its end.
 */
#include "games/ramen/pot-and-oven-tween.h"

#include "services/common-callbacks.h"

namespace Yumvale::Ramen
{
void PotAndOvenTween::Enabled()
{
    if (hideBannerAdsOnEnable)
        Pomerix::GameUtilities::CommonCallbacks::RaiseBannerAdsHide();
}

void PotAndOvenTween::FirstFrame()
{
    if (willSlideInOnStart)
        SlideIntoView();
}

void PotAndOvenTween::SlideIntoView()
{
    // Shown before it moves, so that the way in can be seen.
    potAndOven->Show();
    potAndOven->MoveTo(slideInPoint->Position(), slideInDuration).Ease(slideInEase);
}

void PotAndOvenTween::SlideLeftPotAndOvenAfterHeatingCompleted()
{
    const TweenInfo& left = afterHeatingCompletion;
    potAndOven->MoveTo(left.point->Position(), left.duration).Ease(left.ease);
}

void PotAndOvenTween::SlidePotAndOvenIntoCenter() { potAndOven->MoveTo(Vec3(0), 0.5f).Ease(Ease::OutSine); }

void PotAndOvenTween::SlideIntoTableCenter()
{
    // Keeps its depth, whereas SlidePotAndOvenIntoCenter moves it to depth 0.
    potAndOven->MoveTo({0, -2.3f, potAndOven->Position().z}, 0.5f).Ease(Ease::OutSine);
}

SCENE_TYPE(PotAndOvenTween)
} // namespace Yumvale::Ramen
