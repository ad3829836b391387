// Shows one picture after the other, or swells and shrinks, as long as it is seen.
#pragma once

#include "stage/component.h"

class Picture;

namespace Common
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
    AnimationSequence animationSequence = AnimationSequence::Forword;
    float changeInterval = 0.2f; // for one picture, or to swell
    float inbetweenDelay = 0;
    float startScaleValue = 1, endScaleValue = 1.1f;
    std::vector<Sprite> spriteList;

    void Enabled() override;
    Routine Pulse();
    Routine SpriteSwapAnimation();

    SCENE(SpriteAnimation, FIELDS(animationType, animationSequence, changeInterval, inbetweenDelay, startScaleValue,
                                  endScaleValue, spriteList))
};
} // namespace Common
