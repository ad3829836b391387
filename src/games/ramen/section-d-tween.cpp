#include "games/ramen/section-d-tween.h"

#include "stage/animation.h"

namespace Yumvale::Ramen
{
void SectionDTween::FirstFrame()
{
    ladle->MoveXTo(4.5f, 1)
        .Ease(Ease::OutBack)
        .OnUpdate([this] { PlayWhenSeen(itemAppearClip, *ladle, isLadleAppearClipPlayed); });
    potAndOven->MoveXTo(2, 0.5f).Ease(Ease::OutSine);
    bowl->MoveXTo(-4, 1).Ease(Ease::OutSine);

    Tint(potWaterSprites, selectedSauce);
    Tint(potWaterParticles, selectedSauce);
    potAnimator->Play("Soup_Pot_Boil");
}

void SectionDTween::SlideOutLadleAndPotFromView()
{
    ladle->MoveXTo(15, 1).Ease(Ease::InSine).Then([this] { Raise(sectionCompletedEvent); });
    potAndOven->MoveXTo(15, 0.5f).Ease(Ease::OutSine);
}

SCENE_TYPE(SectionDTween)
} // namespace Yumvale::Ramen
