// Lets a thing flicker through a list of pictures, or pulse, for as long as it is shown.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::Park
{
class SpriteAnimation : public Component
{
public:
    enum class AnimationType
    {
        Sprite_Swap,
        Scale
    };
    enum class AnimationSequence
    {
        Forword,
        Reverse
    };

private:
    AnimationType animationType = AnimationType::Sprite_Swap;
    float changeInterval = 0.5f; // of each picture, or half a pulse
    float inbetweenDelay = 0;    // after the last picture, or before it shrinks again
    std::vector<Sprite> spriteList;
    AnimationSequence animationSequence = AnimationSequence::Forword;
    float startScaleValue = 1, endScaleValue = 1.2f;

    Tween pulse;

    void Enabled() override;
    void Disabled() override { pulse.Stop(); }
    void Pulse();
    Routine SpriteSwapAnimation();

    SCENE(SpriteAnimation, FIELDS(animationType, changeInterval, inbetweenDelay, spriteList, animationSequence,
                                  startScaleValue, endScaleValue))
};
} // namespace Yumvale::Park
