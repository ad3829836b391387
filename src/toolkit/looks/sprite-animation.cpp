/*
 * Enabling starts one of two endless routines, which change the scale or the sprite and wait in
 * between. Older routines are stopped first, so that two don't work on the same object.
 */
#include "toolkit/looks/sprite-animation.h"

#include "stage/drawing.h"

namespace Common
{
void SpriteAnimation::Enabled()
{
    StopRoutines();
    if (animationType == AnimationType::Scale)
        Pulse();
    else
        SpriteSwapAnimation();
}

Routine SpriteAnimation::Pulse()
{
    while (true)
    {
        co_await object.ScaleTo(endScaleValue, changeInterval);
        co_await object.ScaleTo(startScaleValue, changeInterval).Delay(inbetweenDelay);
    }
}

Routine SpriteAnimation::SpriteSwapAnimation()
{
    // A copy, so that reversing it leaves spriteList in order for the next time.
    auto sprites = spriteList;
    if (animationSequence == AnimationSequence::Reverse)
        std::reverse(sprites.begin(), sprites.end());
    while (true)
    {
        // Adds to the last picture's time: with an interval of 0.2 and a delay of 1 it stays for
        // 1.4 seconds.
        co_await Seconds(changeInterval);
        for (const Sprite& sprite : sprites)
        {
            Get<Picture>()->sprite = sprite;
            co_await Seconds(changeInterval);
        }
        co_await Seconds(inbetweenDelay);
    }
}

SCENE_TYPE(SpriteAnimation)
} // namespace Common
