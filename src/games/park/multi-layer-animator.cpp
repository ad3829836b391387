/*
 * Turns a layer and a pose number into the name of an animation state and plays it on the one
 * shared Animation.
 */
#include "games/park/multi-layer-animator.h"

namespace Yumvale::Park
{
namespace
{
// The order is the meaning: each position must agree with Pose. The lists part after 10: number 11
// is singing for hands and legs but Body_Sitting_Idle for the body, which sings at 13.
const std::array<std::vector<std::string>, 3> animationLayers{{
    {"Body_Eating", "Body_Eating_Expression 1", "Body_Eating_Expression 2", "Body_Eating_Expression 3", "Body_Happy 1",
     "Body_Happy 2", "Body_Happy 3", "Body_Idle", "Body_Sitting", "Body_Holding", "Body_Tap", "Body_Sitting_Idle",
     "Body_Sitting_Eating", "Body_Singing"},
    {"Hands_Eating", "Hands_Eating_Expression 1", "Hands_Eating_Expression 2", "Hands_Eating_Expression 3",
     "Hands_Happy 1", "Hands_Happy 2", "Hands_Happy 3", "Hands_Idle", "Hands_Sitting", "Hands_Holding", "Hands_Tap",
     "Hands_Singing"},
    {"Legs_Eating", "Legs_Eating_Expression 1", "Legs_Eating_Expression 2", "Legs_Eating_Expression 3", "Legs_Happy 1",
     "Legs_Happy 2", "Legs_Happy 3", "Legs_Idle", "Legs_Sitting", "Legs_Holding", "Legs_Tap", "Legs_Singing",
     "Legs_Dangling"},
}};
}

void MultiLayerAnimator::PlayAnimation(int layerIndex, int animationIndex)
{
    const auto& animations = animationLayers.at(size_t(layerIndex));
    // A number outside its list only logs a warning: 12 is Legs_Dangling for the legs, but the
    // hands end at 11. A wrong layer throws in at() above.
    if (animationIndex >= 0 && animationIndex < int(animations.size()))
        animator->Play(animations[size_t(animationIndex)]);
    else
        LogWarning("Invalid layer or animation index: Layer " + std::to_string(layerIndex) + ", Animation " +
                   std::to_string(animationIndex));
}
} // namespace Yumvale::Park
