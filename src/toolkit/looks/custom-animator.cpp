/*
 * Enabling moves each listed part off its place, shrinks it to its starting scale, or both, and
 * tweens it back to how it stood. The goal is kept nowhere but in the parts themselves, so they
 * must stand in their final place and size when the component is enabled.
 */
#include "toolkit/looks/custom-animator.h"

#include "stage/widgets.h"

namespace Common
{
void CustomAnimator::Enabled()
{
    for (const TweenComponent& part : allComponent)
    {
        Widget& element = *part.rectTransform;
        if (part.animationType != AnimationType::Scale)
        {
            Vec2 home = element.Anchored();
            element.SetAnchored(home + GetPosition(part.showingLocaion));
            element.MoveTo(home, part.animationTime).Ease(part.easeType).Delay(part.delayTime);
        }
        if (part.animationType != AnimationType::Position)
        {
            Vec3 grown = element.object.Scale();
            element.object.SetScale(Vec3(part.fromScale, 0));
            element.object.ScaleTo({grown.x, grown.y, 0}, part.animationTime).Ease(part.easeType).Delay(part.delayTime);
        }
    }
}

void CustomAnimator::Disabled()
{
    // Enabled takes the present place and scale as the goal, so a part left halfway here would
    // come to rest halfway the next time.
    for (const TweenComponent& part : allComponent)
        if (part.rectTransform)
            part.rectTransform->object.CompleteTweens(false);
}

Vec2 CustomAnimator::GetPosition(AnimationLocation location)
{
    switch (location)
    {
    case AnimationLocation::Left: return {-1500, 0};
    case AnimationLocation::Right: return {1500, 0};
    case AnimationLocation::Top: return {0, 500};
    // With a height of 1080 this is -1180: a part whose home is y 200 starts at -980.
    case AnimationLocation::Bottom: return {0, -(Screen::height + 100)};
    case AnimationLocation::TopLeft: return {-1000, 1000};
    case AnimationLocation::TopRight: return {1000, 1000};
    case AnimationLocation::BottomLeft: return {-1000, -1000};
    case AnimationLocation::BottomRight: return {1000, -1000};
    }
    return {0, 0};
}

SCENE_TYPE(CustomAnimator)
} // namespace Common
