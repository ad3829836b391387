#include "toolkit/hints/patient-hand.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "stage/widgets.h"
#include "toolkit/customers/feast.h"

namespace Common
{
namespace
{
double wentWell = 0;
int awaited = 0; // times in a row that the child has touched nothing before a hand returned, in whatever game
double lastTouch = 0;
} // namespace

void GoesWell() { wentWell = RealTime(); }

bool HasGoneWellSince(double time) { return wentWell > time; }

void PatientHand::Renew()
{
    isNew = true;
    touches = 0;
    since = RealTime();
    hand->SwitchOff();
    helper.Forget();
    Frame();
}

void PatientHand::GoOn()
{
    isNew = false;
    hand->SwitchOff();
}

void PatientHand::Frame()
{
    MindTouches();
    bool isSeen = hand->IsOn(), mayShow = MayShow();
    if (showsWay && !Get<Widget>())
        helper.Mind(isSeen ? std::optional(Camera::Main()->ToScreen(object.Position())) : std::nullopt);
    if (isSeen && !mayShow)
    {
        hand->SwitchOff();
        isNew = false;
    }
    if (isSeen) // by itself: a gesture that begins would stop a tween
        hand->color.a = std::min(hand->color.a + RealFrameTime() / fadeIn, 1.f);
    if (isSeen || !mayShow)
        return;
    hand->SwitchOn();
    hand->color.a = 0;
    if (!isNew)
        Returned();
}

void PatientHand::MindTouches()
{
    if (wentWell > since)
        since = wentWell, touches = 0;
    holdsStill += RealFrameTime();
    for (const Touch& touch : Pointer::All())
    {
        constexpr float trembling = 4; // pixels a frame
        touches += touch.pressed;
        if (touch.pressed && std::exchange(lastTouch, RealTime()) != RealTime())
            MindWaiting();
        if (touch.pressed || touch.released || glm::length(touch.moved) > trembling)
            holdsStill = 0;
    }
}

bool PatientHand::GivesWay() const
{
    if (insists)
        return false;
    auto hands = FindAll<PatientHand>();
    return std::any_of(hands.begin(), hands.end(), [](const auto& one) { return one->insists && one->IsSeen(); });
}

void PatientHand::MindWaiting()
{
    bool isAnySeen = false, hasReturned = false;
    for (const Ref<PatientHand>& one : FindAll<PatientHand>())
        if (one->IsSeen())
        {
            isAnySeen = true;
            hasReturned |= !one->isNew;
        }
    if (hasReturned)
        ++awaited;
    else if (!isAnySeen)
        awaited = 0;
}

float PatientHand::Patience() const
{
    constexpr float quickly = 1.2f;
    return awaited > 1 ? std::min(quickly, patience) : patience;
}

bool PatientHand::MayShow() const
{
    if (GivesWay() || FindAny<FeastShow>()) // nobody is called away from a feast
        return false;
    constexpr int enough = 4;
    constexpr float tooLong = 12, moment = 0.4f, stillness = 2;
    bool isLost = insists && (touches >= enough || RealTime() - since > tooLong);
    return Pointer::RestedFor() >= (isNew ? calm : isLost ? moment : Patience()) || (isLost && holdsStill > stillness);
}

SCENE_TYPE(PatientHand)
} // namespace Common
