/*
 * Runs one of two endless loops once enabled: two scale tweens that start each other, or a
 * coroutine that steps through the sprites.
 */
#include "games/park/sprite-animation.h"

namespace Yumvale::Park
{
SCENE_TYPE(SpriteAnimation)

void SpriteAnimation::Enabled()
{
    if (animationType == AnimationType::Scale)
        Pulse();
    else
        SpriteSwapAnimation();
}

void SpriteAnimation::Pulse()
{
    pulse =
        object.ScaleTo(endScaleValue, changeInterval)
            .Then(
                [this] {
                    // The field must hold the tween that is running now, as Disabled stops that
                    // one.
                    pulse =
                        object.ScaleTo(startScaleValue, changeInterval).Delay(inbetweenDelay).Then([this] { Pulse(); });
                });
}

Routine SpriteAnimation::SpriteSwapAnimation()
{
    if (animationSequence == AnimationSequence::Reverse)
        std::ranges::reverse(spriteList);
    while (true)
    {
        // Adds to the last sprite's time: at 0.5 and no delay it is seen for 1 second, the others
        // for 0.5.
        co_await Seconds(changeInterval);
        for (const Sprite& sprite : spriteList)
        {
            Get<Picture>()->sprite = sprite;
            co_await Seconds(changeInterval);
        }
        co_await Seconds(inbetweenDelay);
    }
}
} // namespace Yumvale::Park
