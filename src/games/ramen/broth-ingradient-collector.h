// The pot as it catches the falling vegetables: each one splashes, and one more floats in the broth.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/sounds/game-sounds.h"

class Animation;
class Slider;

namespace Yumvale::Ramen
{
class BrothIngradientCollector : public Component
{
public:
    void TurnOnOven();

private:
    int brothItemRequiredCount = 10;
    Ref<Slider> brothProgressSlider;
    Ref<Picture> brothProgressImage;
    Ref<GameEvents> brothItemsCollectionCompleteEvent;
    Ref<Object> baseWaterOverlay;
    std::vector<Ref<Picture>> ghostIngradients; // those that float
    Ref<Animation> ovenAnimator;
    Template<> waterSplashEffect;
    Sound veggieCollectClip;

    int collectedCount = 0;
    Common::Ladder catches;
    bool hasReachedTarget = false;
    std::vector<Ref<Picture>> availableGhostIngradients; // those not seen yet

    void FirstFrame() override;
    void Disabled() override;
    void Touched(const Contact& contact) override;
    void Splash(float x);
    void ShowProgress();

    SCENE(BrothIngradientCollector,
          FIELDS(brothItemRequiredCount, brothProgressSlider, brothProgressImage, brothItemsCollectionCompleteEvent,
                 baseWaterOverlay, ghostIngradients, ovenAnimator, waterSplashEffect, veggieCollectClip),
          CALLS(TurnOnOven))
};
} // namespace Yumvale::Ramen
