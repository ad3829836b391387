// Brings the parts of a panel in from the sides, or lets them grow, each time the panel appears.
#pragma once

#include "stage/component.h"

class Widget;

namespace Common
{
enum class AnimationType
{
    Position,
    Scale,
    PositionAndScale
};
enum class AnimationLocation
{
    Left,
    Right,
    Top,
    Bottom,
    TopLeft,
    TopRight,
    BottomLeft,
    BottomRight
};

struct TweenComponent
{
    AnimationType animationType = AnimationType::Position;
    AnimationLocation showingLocaion = AnimationLocation::Left; // where it comes from
    Ref<Widget> rectTransform;
    Ease easeType = Ease::OutQuad;
    float animationTime = 0.5f, delayTime = 0;
    Vec2 fromScale{0, 0};

    RECORD(TweenComponent,
           FIELDS(animationType, showingLocaion, rectTransform, easeType, animationTime, delayTime, fromScale))
};

class CustomAnimator : public Component
{
public:
    using AnimationType = Common::AnimationType;
    using AnimationLocation = Common::AnimationLocation;

private:
    std::vector<TweenComponent> allComponent;

    void Enabled() override;
    void Disabled() override;
    static Vec2 GetPosition(AnimationLocation location);

    SCENE(CustomAnimator, FIELDS(allComponent))
};
} // namespace Common
