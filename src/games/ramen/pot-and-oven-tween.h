// Where the pot and its stove go between the stations.
#pragma once

#include "stage/component.h"

namespace Yumvale::Ramen
{
// Two of the slides take their target from points in the scene, the other two have it fixed in the
// code.
class PotAndOvenTween : public Component
{
public:
    // One slide as the scene describes it: where to, how long and with which easing.
    struct TweenInfo
    {
        Ref<Object> point;
        // Stays 0 unless the scene sets it, unlike slideInDuration, which begins at 1.
        float duration = 0;
        ::Ease ease = ::Ease::Linear;
        RECORD(TweenInfo, FIELDS(point, duration, ease))
    };

    void SlideIntoView();
    void SlideLeftPotAndOvenAfterHeatingCompleted();
    void SlidePotAndOvenIntoCenter();
    void SlideIntoTableCenter();

private:
    Ref<Object> potAndOven;
    Ref<Object> slideInPoint;
    float slideInDuration = 1;
    Ease slideInEase = Ease::Linear;
    // Looked at once, in the first frame. If false, SlideIntoView has to be called from elsewhere.
    bool willSlideInOnStart = true;
    TweenInfo afterHeatingCompletion;
    bool hideBannerAdsOnEnable = false;

    void Enabled() override;
    void FirstFrame() override;

    SCENE(PotAndOvenTween,
          FIELDS(potAndOven, slideInPoint, slideInDuration, slideInEase, willSlideInOnStart, afterHeatingCompletion,
                 hideBannerAdsOnEnable),
          CALLS(SlideIntoView, SlideLeftPotAndOvenAfterHeatingCompleted, SlidePotAndOvenIntoCenter,
                SlideIntoTableCenter))
};
} // namespace Yumvale::Ramen
