/*
 * Turns the hint calls into orders to the one shared hand, and keeps a list of the objects that
 * the first finger has pressed, newest first, for TouchedOf and MeantOf to search. The list is
 * renewed at the start of a frame, so what answers the touch later in that frame already finds it
 * there.
 */
#include "toolkit/hints/hint.h"

#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "stage/time/frame.h"
#include "toolkit/hints/patient-hand.h"

namespace Common
{
namespace
{
std::vector<Ref<Object>> touched;

void MindTouch()
{
    const Touch& finger = Pointer::First();
    if (!finger.pressed || Pointer::IsOverWidget(finger.screen))
        return;
    std::vector<Ref<Object>> now;
    for (const Hit& hit : HitsAt(finger.World()))
        now.push_back(hit.Owner());
    // What is hit again moves to the front: if A, B are known and B, C are hit, the list becomes
    // B, C, A. Objects that are gone drop out here, too.
    std::erase_if(touched, [&](const auto& one) { return !one || std::ranges::find(now, one) != now.end(); });
    touched.insert(touched.begin(), now.begin(), now.end());
}

FrameStep mindTouch(Phase::Start, &MindTouch); // before anything answers it
} // namespace

const std::vector<Ref<Object>>& Touched() { return touched; }

HintPoint MiddleOf(Ref<Object> thing)
{
    auto collider = thing->GetInChildren<Collider>();
    // The offset is measured once, here; the point follows the thing's later moves with it.
    return {thing, collider ? collider->Bounds().Centre() - Vec2(thing->Position()) : Vec2(0)};
}

void Hint::Follow(std::function<std::vector<Vec2>()> way, float seconds, Ease ease)
{
    auto points = [way = std::move(way)]
    {
        std::vector<Vec3> points;
        for (Vec2 point : way())
            points.emplace_back(point, 0);
        return points;
    };
    Hand::instance->FollowOn(points, seconds, LoopType::Restart, ease);
}

void Hint::Off() { Hand::instance->HandActive(false); }

bool Hint::IsSeen()
{
    Ref<PatientHand> hand = Hand::instance ? Hand::instance->object.GetInChildren<PatientHand>() : nullptr;
    return hand && hand->Get<Picture>()->IsActive();
}

bool IsInReach(const Object& thing)
{
    Area view = Camera::Main()->View();
    float height = (thing.Position().y - view.y) / view.height;
    return height > 0.1f && height < 0.75f;
}
} // namespace Common
