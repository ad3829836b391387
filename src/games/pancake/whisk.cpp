/*
 * A whisk dropped on the bowl is destroyed, and the bowl shows its own whisk with the same sprite.
 * From then on a press, or enough stirring, starts one turn at a time until maxBlendCount is
 * reached. Each turn blocks the next until OnWhiskBlendingAnimationCompleted is called, which also
 * announces the end after the last.
 */
#include "games/pancake/whisk.h"

#include "stage/animation.h"
#include "toolkit/hints/patience.h"

namespace Yumvale::Pancake
{
bool WhiskDragAndDropHandler::Used()
{
    Ref<WhiskIntoBowl> bowl = DroppedOn<WhiskIntoBowl>(object);
    if (!bowl)
        return false;
    bowl->Drop(Get<Picture>()->sprite);
    Destroy(object);
    return true;
}

void WhiskIntoBowl::Drop(const Sprite& whiskSprite)
{
    hasDropped = true;
    whisk->sprite = whiskSprite;
    whisk->object.Show();
    Raise(whiskDroppedEvent);
}

void WhiskIntoBowl::Pressed()
{
    finger = Pointer::World();
    if (!hasDropped || IsBlended())
        object.PunchScale(Vec3(0.05f, -0.05f, 0), 0.4f, 6); // it can't do anything yet, but it answers
    else if (!isBlendingAnimationPlaying)
        Blend();
}

void WhiskIntoBowl::Dragged()
{
    Vec2 now = Pointer::World();
    // Adds the way since the last call. Pressed sets finger first, so the jump from an earlier
    // touch doesn't count.
    stirred += glm::distance(now, std::exchange(finger, now));
    if (stirred > circle && hasDropped && !IsBlended() && !isBlendingAnimationPlaying)
        Blend();
}

void WhiskIntoBowl::Blend()
{
    stirred = 0;
    Common::GoesWell();
    if (currentBlendCount == 0)
        Raise(blendingStartedEvent);
    isBlendingAnimationPlaying = true;
    // With four turns, the second takes the mixing from 0.25 to 0.5 and fades what floats to 0.5.
    float before = float(currentBlendCount) / float(maxBlendCount);
    float blended = float(++currentBlendCount) / float(maxBlendCount);
    whiskAnimator->Play("Blend", 0);
    // At speed 0 the bowl's animation doesn't run by itself; the tween sets its position.
    bowlAnimator->speed = 0;
    TweenValue(this, before, blended, 0.883f, [this](float part) { bowlAnimator->Play("Mixing", part); })
        .Ease(Ease::Linear);
    for (const auto& floating : floatingIngredientsContainer->GetAllInChildren<Picture>())
        floating->FadeTo(1 - blended, 0.8f).Ease(Ease::Linear);
    PlayVaried(batteringClip, 0.75f, true);
}

void WhiskIntoBowl::OnWhiskBlendingAnimationCompleted()
{
    isBlendingAnimationPlaying = false;
    if (IsBlended())
        Raise(blendingCompletedEvent);
}

SCENE_TYPE(WhiskIntoBowl)
SCENE_TYPE(WhiskDragAndDropHandler)
} // namespace Yumvale::Pancake
