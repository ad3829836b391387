// The end of a round: the bowl goes, confetti flies, and the customer walks home.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::Ramen
{
class SectionH : public Component
{
public:
    void SlideOutCharacter();
    void SlideOutBowlAndChopstick();
    void PlayGameEndCheerSFX();
    void PlayGameEndVFX();

private:
    Ref<Object> chopstick, character, bowl;
    Responses onCharacterLeave;
    Sound gameEndCheerClip;
    Ref<Particles> leftConfettiVFX, rightConfettiVFX;

    void FirstFrame() override { chopstick->MoveLocalXTo(1.25f, 1).Ease(Ease::OutBack); }

    SCENE(SectionH,
          FIELDS(chopstick, character, bowl, onCharacterLeave, gameEndCheerClip, leftConfettiVFX, rightConfettiVFX),
          CALLS(SlideOutCharacter, SlideOutBowlAndChopstick, PlayGameEndCheerSFX, PlayGameEndVFX))
};
} // namespace Yumvale::Ramen
