// The station of the ladle: the pot, the bowl and the ladle come to their places.
#pragma once

#include "games/ramen/ramen-elements.h"

class Animation;

namespace Yumvale::Ramen
{
class SectionDTween : public Component
{
public:
    void SlideOutLadleAndPotFromView();

private:
    Ref<Object> ladle, potAndOven, bowl;
    Ref<Animation> potAnimator;
    std::vector<Ref<Picture>> potWaterSprites;
    std::vector<Ref<Particles>> potWaterParticles;
    Ref<SauceElementVariableSO> selectedSauce;
    Ref<GameEvents> sectionCompletedEvent;
    Sound itemAppearClip;
    bool isLadleAppearClipPlayed = false;

    void FirstFrame() override;

    SCENE(SectionDTween,
          FIELDS(ladle, potAndOven, bowl, potAnimator, potWaterSprites, potWaterParticles, selectedSauce,
                 sectionCompletedEvent, itemAppearClip),
          CALLS(SlideOutLadleAndPotFromView))
};
} // namespace Yumvale::Ramen
