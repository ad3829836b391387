/*
 * Shows one hand that taps, drags or follows a path as a hint, reached through a single instance.
 * Each gesture goes through Place, which ends what ran before, puts the hand on its start and
 * shows it; then a tween or a routine moves the object. Looping gestures last until the hand is
 * hidden or given another gesture, while the others hide it themselves at their end.
 */
#include "toolkit/hand-tutorial-manager.h"

#include "stage/drawing.h"

namespace Pomerix::GameUtilities
{
void HandTutorialManager::Created()
{
    if (instance)
        Destroy(Ref<Component>(instance));
    instance = this;
    if (auto hand = object.Child(0))
        sr = hand->Get<Picture>();
    // Read before HandActive, which sets the scale back to this value.
    defScal = object.Scale();
    HandActive(false);
}

void HandTutorialManager::HandActive(bool isActive)
{
    if (!isActive)
        KillAnim();
    object.SetScale(defScal);
    object.Show(isActive);
}

// Tweens alone are not enough: ShowPickingUp runs as a routine and would start the next one.
void HandTutorialManager::KillAnim()
{
    StopRoutines();
    object.CompleteTweens();
    object.StopTweens();
}

void HandTutorialManager::Place(Vec3 handPos)
{
    // Comes before the position is set, since completing a tween may still move the hand to that
    // tween's end.
    KillAnim();
    object.SetPosition(handPos);
    HandActive(true);
}

void HandTutorialManager::Tap(Vec3 handPos, float animTime, float sizeRate, float delay, LoopType type)
{
    Place(handPos);
    object.ScaleTo(defScal * sizeRate, animTime).Delay(delay).Loop(forever, type);
}

void HandTutorialManager::Drag(Vec3 startPos, Vec3 endPos, float animTime, float delay, LoopType type)
{
    Place(startPos);
    object.MoveTo(endPos, animTime).Delay(delay).Loop(forever, type);
}

void HandTutorialManager::Follow(std::vector<Vec3> points, float duration)
{
    // Without points, the gesture before goes on.
    if (points.empty())
        return;
    Place(points.front());
    object.FollowPath(points, duration, false).Loop(forever, LoopType::BackAndForth);
}

void HandTutorialManager::Move(Vec3 startPos, Vec3 endPos, float animTime)
{
    Place(startPos);
    object.MoveTo(endPos, animTime).Ease(Ease::Linear).Then([this] { HandActive(false); });
}

void HandTutorialManager::PickUpFromScrollView(Vec3 scrollStartPos, Vec3 scrollEndPos, float scrollTime, Vec3 dropPos,
                                               float tapSizeRate, float tapTime)
{
    Place(scrollStartPos);
    ShowPickingUp(scrollStartPos, scrollEndPos, scrollTime, dropPos, tapSizeRate, tapTime);
}

Routine HandTutorialManager::ShowPickingUp(Vec3 scrollStartPos, Vec3 scrollEndPos, float scrollTime, Vec3 dropPos,
                                           float tapSizeRate, float tapTime)
{
    // Scrolls there, back and there again, presses, carries to the drop place and presses once
    // more. That takes four times scrollTime and four times tapTime: with 1 and 0.25, 5 seconds.
    co_await object.MoveTo(scrollEndPos, scrollTime).Ease(Ease::Linear);
    co_await object.MoveTo(scrollStartPos, scrollTime).Ease(Ease::Linear);
    co_await object.MoveTo(scrollEndPos, scrollTime).Ease(Ease::Linear);

    co_await object.ScaleTo(defScal * tapSizeRate, tapTime).Ease(Ease::Linear);
    co_await object.ScaleTo(defScal, tapTime).Ease(Ease::Linear);
    co_await object.MoveTo(dropPos, scrollTime).Ease(Ease::Linear);

    co_await object.ScaleTo(defScal * tapSizeRate, tapTime).Ease(Ease::Linear);
    co_await object.ScaleTo(defScal, tapTime);
    HandActive(false);
}

// Unlike HandActive, this leaves the scale as it is.
void HandTutorialManager::SetActive(bool isActive, float time)
{
    After(time,
          [this, isActive]
          {
              if (!isActive)
                  KillAnim();
              object.Show(isActive);
          });
}

void HandTutorialManager::Layer(int layer)
{
    if (sr)
        sr->order = layer;
}

void HandTutorialManager::LayerUpdate(int layer)
{
    if (sr)
        sr->order += layer;
}

void HandTutorialManager::SetSprite(Sprite sprite) { sr->sprite = sprite; }

// Later gestures start from this scale; a tap that already loops keeps the target reckoned from
// the old one.
void HandTutorialManager::ScalUpdate(Vec3 scal)
{
    defScal = scal;
    object.SetScale(scal);
}

SCENE_TYPE(HandTutorialManager)
} // namespace Pomerix::GameUtilities
