/*
 * Shows gestures that can begin anew at any time. Repeat keeps a gesture as a function together
 * with its points, and Restart plays it from the start, at once and whenever the child's
 * PatientHand reports Returned. A drag tweens only wayGone; FollowThings turns that into a
 * position in each late frame, so the hand keeps to things that move. Move and
 * PickUpFromScrollView go through Place instead, which drops the kept gesture, and they hide the
 * hand when done.
 */
#include "toolkit/hints/hand-tutorial-manager.h"

#include "stage/scene.h"
#include "toolkit/hints/patient-hand.h"
#include "toolkit/hints/shown-way.h"

namespace Pomerix::GameUtilities
{
void HandTutorialManager::Created()
{
    if (instance)
        Destroy(Ref<Component>(instance));
    instance = this;
    if (auto hand = object.Child(0))
    {
        sr = hand->Get<Picture>();
        if (auto patient = hand->Get<Common::PatientHand>())
            patient->Returned.Add(this, &HandTutorialManager::Restart);
    }
    // Must be known before HandActive, which puts the scale back to it.
    defScal = object.Scale();
    HandActive(false);
}

void HandTutorialManager::Destroyed()
{
    KillAnim();
    // A hand that a newer one has replaced must not wipe the way shown for its successor.
    if (instance == this)
        Common::ShownWay::Forget();
}

void HandTutorialManager::HandActive(bool isActive)
{
    if (!isActive)
    {
        // Noted only if a gesture was kept, so hiding a hidden hand again doesn't make the end
        // look more recent.
        if (gesture)
            endedAt = RealTime();
        KillAnim();
        way.clear();
        gesture = {};
    }
    object.SetScale(defScal);
    object.Show(isActive);
}

void HandTutorialManager::KillAnim()
{
    StopRoutines();
    object.CompleteTweens();
    object.StopTweens();
}

void HandTutorialManager::Place(Vec3 handPos)
{
    // Drops the kept gesture too, or a returning PatientHand would restart it in the middle of a
    // one-time move.
    HandActive(false);
    object.SetPosition(handPos);
    HandActive(true);
}

// ---- What it does again and again ----

void HandTutorialManager::Repeat(std::vector<HintPoint> points, std::function<void()> newGesture)
{
    // Must come first, for it empties the way and the gesture that are set below.
    HandActive(false);
    way = std::move(points);
    // Drag has called Show just before and keeps its way; a gesture with fewer points has none.
    if (way.size() < 2)
        Common::ShownWay::shownBy = nullptr;
    gesture = std::move(newGesture);
    // Undoes an earlier Insist(false), so a caller who wants that must say it after the gesture.
    Insist(true);
    HandActive(true);
    Restart();

    // One more tap on the same thing is nothing new, nor is the same way.
    constexpr float moment = 1.5f, near = 1;
    // Read after Restart, which has put the hand on its start. Without a known last point, the end
    // counts as the start.
    Vec2 start = object.Position(), end = way.empty() ? start : way.back().Now().value_or(start);
    bool isSame = glm::distance(start, startBefore) < near && glm::distance(end, endBefore) < near;
    startBefore = start, endBefore = end;
    auto patient = object.GetInChildren<Common::PatientHand>();
    // The same gesture given again half a second after the last one ended, with its start 0.4 away
    // from the old one, goes on; after 2 seconds it doesn't.
    if (patient && patient->IsActive() && isSame && RealTime() - endedAt < moment)
        patient->GoOn();
}

void HandTutorialManager::Restart()
{
    if (!gesture)
        return;
    KillAnim();
    object.SetScale(defScal);
    // Puts the hand back on its start before the gesture runs, so that it waits there during a
    // delay.
    wayGone = 0;
    FollowThings();
    gesture();
}

void HandTutorialManager::FollowThings()
{
    std::optional<Vec2> from, to;
    if (!way.empty())
        from = way.front().Now(), to = way.back().Now();
    // Only the child is hidden while one of the points is missing; the object and its tween go on,
    // and the hand shows again once both are there.
    if (auto hand = object.Child(0))
        hand->Show(way.empty() || (from && to));
    // From (0, 0) to (4, 2), a wayGone of 0.25 gives (1, 0.5). For a tap both ends are the same
    // point, so the hand stays on it.
    if (from && to)
        object.SetPosition(Vec3(glm::mix(*from, *to, wayGone), 0));
}

void HandTutorialManager::Tap(HintPoint handPos, float animTime, float sizeRate, float delay, LoopType type)
{
    // defScal is read anew at each restart, so a change by ScalUpdate counts from the next one.
    Repeat({handPos}, [=, this] { object.ScaleTo(defScal * sizeRate, animTime).Delay(delay).Loop(forever, type); });
}

void HandTutorialManager::Drag(HintPoint startPos, HintPoint endPos, float animTime, float delay, LoopType type)
{
    auto go = [this](float part) { wayGone = part; };
    Common::ShownWay::Show(startPos, endPos, object);
    Repeat({startPos, endPos}, [=, this] { TweenValue(this, 0, 1, animTime, go).Delay(delay).Loop(forever, type); });
}

void HandTutorialManager::Follow(std::vector<Vec3> points, float duration, LoopType type)
{
    // An empty list leaves the current gesture as it is.
    if (!points.empty())
        FollowOn([points = std::move(points)] { return points; }, duration, type);
}

void HandTutorialManager::FollowOn(std::function<std::vector<Vec3>()> left, float duration, LoopType type, Ease ease)
{
    Common::ShownWay::Forget();
    Repeat({},
           [=, this]
           {
               // Asked at each restart, so a hand that comes back shows what is left of the way by
               // then.
               std::vector<Vec3> points = left();
               if (points.empty())
                   return;
               object.SetPosition(points.front());
               object.FollowPath(points, duration, false).Ease(ease).Loop(forever, type);
           });
}

void HandTutorialManager::Insist(bool insists)
{
    if (auto patient = object.GetInChildren<Common::PatientHand>(true))
        patient->insists = insists;
}

// ---- What it does once ----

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
    // Scrolls there, back and there again, then presses, carries and presses at the drop place;
    // HandActive(false) ends it early, as it stops the routine.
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

// Keeps the gesture and its points, unlike HandActive(false), so Restart can still play them after
// the hand was hidden this way.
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

void HandTutorialManager::ScalUpdate(Vec3 scal)
{
    defScal = scal;
    object.SetScale(scal);
}

SCENE_TYPE(HandTutorialManager)
} // namespace Pomerix::GameUtilities
