/*
 * Leads a hint hand through a gesture, round after round, until Stop. PlayInstruction is the loop:
 * it asks the points where they are now, lets the subclass build one round from these places, and
 * is called again when that round ends. While a point can't be seen or the first one is at work,
 * it hides the hand and looks again after 0.2 real seconds. A loop thus lives in tweenSequence or
 * in nextLook, and Stop has to end both.
 */
#include "toolkit/hints/instructions.h"

#include "toolkit/fingers/carrying.h"
#include "toolkit/hints/patient-hand.h"
#include "toolkit/hints/shown-way.h"

namespace Yumvale::Ramen
{
namespace
{
// A tool that pours, or is on its way home, is out of reach: until it is back there is nothing to be shown.
bool IsAtWork(const Object& thing)
{
    auto tool = thing.GetInParents<Common::Carrying>();
    // A held tool gets no grip here, so its switched-off collider doesn't count as being at work.
    auto grip = tool && !tool->IsHeld() ? tool->Get<Collider>() : nullptr;
    auto carried = thing.GetInParents<Common::Carried>();
    return (grip && !grip->IsActive()) || (carried && !carried->canBeCarried);
}
} // namespace

void HandInstruction::Created()
{
    if (auto patient = handGesture ? handGesture->Get<Common::PatientHand>() : nullptr)
        patient->Returned.Add(this, &HandInstruction::PlayInstruction);
    // Built once, because a HintPoint remembers its list entry from round to round. The order is
    // that of Points(), and the gestures' indices rest on it.
    for (const Ref<Object>& point : Points())
        way.emplace_back(point);
}

void HandInstruction::Play()
{
    // A repeated call leaves a running round or a waiting look alone; Replay skips this check and
    // begins anew.
    if (!tweenSequence.IsRunning() && !nextLook.IsWaiting())
        PlayInstruction();
}

void HandInstruction::PlayInstruction()
{
    auto points = Points();
    if (!handGesture || std::any_of(points.begin(), points.end(), [](const auto& point) { return !point; }))
    {
        LogError(object.Name() + ": " + Complaint());
        return;
    }
    tweenSequence.Stop();
    auto again = [this] { PlayInstruction(); };
    auto places = Places();
    // Places leaves out what can't be seen, which would shift the indices, so a gesture may only
    // be built when the counts agree.
    bool isThere = places.size() == points.size() && !IsAtWork(*points.front());
    handGesture->Show(isThere);
    if (!isThere)
    {
        nextLook = AfterReal(0.2f, again);
        return;
    }
    // The moves start from wherever the hand is, so it has to stand at the first place before the
    // gesture is built.
    handGesture->SetPosition(places.front());
    tweenSequence = Gesture(places).Then(again);
}

std::vector<Vec3> HandInstruction::Places()
{
    std::vector<Vec3> places;
    for (HintPoint& point : way)
        if (auto place = point.Now())
            places.emplace_back(*place, 0);
    return places;
}

void HandInstruction::Stop()
{
    if (handGesture)
        handGesture->Hide();
    nextLook.Cancel();
    tweenSequence.Stop();
    tweenSequence = {};
}

Sequence DragAndDropInstruction::Gesture(const std::vector<Vec3>& points)
{
    Common::ShownWay::Show(way.at(0), way.at(1), object);
    handGesture->StopTweens();
    float duration = std::max(aToBDuration, 0.f);
    // Here aToBDuration is a speed: 6 units at 3 a second take 2 seconds.
    if (isDurationTreatedAsSpeed)
        duration = glm::distance(points.at(0), points.at(1)) / aToBDuration;
    // The start stays fixed for the round, but the goal is asked for in each step, so the hand
    // still arrives at a thing that moves. While the goal can't be seen, the hand stays where it
    // is.
    auto go = [this, from = points.at(0)](float part)
    {
        if (auto to = way.at(1).Now()) // which may still slide in
            handGesture->SetPosition(glm::mix(from, Vec3(*to, 0), part));
    };
    Sequence sequence(handGesture);
    sequence.Add(TweenValue(handGesture, 0, 1, duration, go).Ease(aToBEase));
    return sequence.Wait(std::max(interval, 0.f));
}

Sequence DragAndShakeBottleInstruction::Gesture(const std::vector<Vec3>& points)
{
    Common::ShownWay::Show(way.at(0), way.at(1), object);
    Sequence sequence(handGesture);
    sequence.Add(handGesture->MoveTo(points.at(1), 1).Ease(Ease::InOutSine));
    // Half the time of a swing leads into the shaking, which then goes between the third and the
    // fourth point.
    sequence.Add(handGesture->MoveTo(points.at(2), 0.0625f).Ease(Ease::Linear));
    sequence.Add(handGesture->MoveTo(points.at(3), 0.125f).Ease(Ease::Linear).Loop(5, LoopType::BackAndForth));
    return sequence.Wait(0.2f);
}

Sequence PotDragAndSlideInstruction::Gesture(const std::vector<Vec3>& points)
{
    Sequence sequence(handGesture);
    // One round goes first, second, first, third, first: four moves of 2 seconds and two waits of
    // 0.2 make 8.4 seconds.
    for (Vec3 side : {points.at(1), points.at(2)})
    {
        sequence.Add(handGesture->MoveTo(side, 2).Ease(Ease::InOutSine));
        sequence.Add(handGesture->MoveTo(points.at(0), 2).Ease(Ease::InOutSine));
        sequence.Wait(0.2f);
    }
    return sequence;
}

Sequence ScrollUIInstruction::Gesture(const std::vector<Vec3>& points)
{
    float pause = std::max(interval, 0.f);
    Sequence sequence(handGesture);
    sequence.Add(handGesture->MoveTo(points.at(1), std::max(aToBDuration, 0.f)).Ease(aToBEase)).Wait(pause);
    // The way back ends at the first point, so the next round begins without a leap.
    sequence.Add(handGesture->MoveTo(points.at(0), std::max(bToADuration, 0.f)).Ease(bToAEase)).Wait(pause);
    return sequence;
}

Sequence TapInstruction::Gesture(const std::vector<Vec3>&)
{
    // A round ends with the hand at its pressed size. Unless that is undone first, the next line
    // would take the pressed size for the normal one, and the next tap would show no movement.
    if (startedScale)
        handGesture->SetScale(*startedScale);
    startedScale = handGesture->Scale();
    Sequence sequence(handGesture);
    sequence.Add(handGesture->ScaleTo(scale, std::max(duration, 0.f)).Ease(ease)).Wait(std::max(interval, 0.f));
    if (ignoreTimeScale)
        sequence.RealTime();
    return sequence;
}

void TapInstruction::Stop()
{
    // The tween has to end before the size is put back, or it could still write over it.
    // Forgetting the size afterwards lets the next start measure it anew.
    HandInstruction::Stop();
    if (startedScale && handGesture)
        handGesture->SetScale(*startedScale);
    startedScale.reset();
}

void RotateNoodleMachineHandleInstruction::Play()
{
    if (rotateGesture)
        rotateGesture->Show();
    else
        LogError(object.Name() + ": Rotate Gesture is not assigned!");
}

void RotateNoodleMachineHandleInstruction::Stop()
{
    if (rotateGesture)
        rotateGesture->Hide();
}

SCENE_TYPE(HandInstruction)
SCENE_TYPE(DragAndDropInstruction)
SCENE_TYPE(DragAndShakeBottleInstruction)
SCENE_TYPE(PotDragAndSlideInstruction)
SCENE_TYPE(ScrollUIInstruction)
SCENE_TYPE(TapInstruction)
SCENE_TYPE(RotateNoodleMachineHandleInstruction)
} // namespace Yumvale::Ramen
