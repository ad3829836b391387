// Plays a character's body, hands and legs apart from each other, each pose by its number.
#pragma once

#include "stage/animation.h"

namespace Yumvale::Park
{
namespace Pose
{
enum
{
    Eating = 0,
    Happy = 4, // 4 to 6
    Idle = 7,
    Sitting = 8,
    Holding = 9,
    Tap = 10,
    Singing = 11,  // hands and legs
    Dangling = 12, // legs
    BodySittingEating = 12,
    BodySinging = 13
};
}

class MultiLayerAnimator
{
public:
    MultiLayerAnimator() = default;
    explicit MultiLayerAnimator(Ref<Animation> animator) : animator(std::move(animator)) {}

    void PlayBodyAnimations(int number) { PlayAnimation(0, number); }
    void PlayHandAnimations(int number) { PlayAnimation(1, number); }
    void PlayLegAnimations(int number) { PlayAnimation(2, number); }

private:
    void PlayAnimation(int layerIndex, int animationIndex);

    Ref<Animation> animator;
};
} // namespace Yumvale::Park
