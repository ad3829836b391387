#include "toolkit/hints/patient-hand.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/customers/feast.h"

namespace Common
{
void PatientHand::Renew()
{
    isNew = true;
    begun = Patience::Now();
    hand->SwitchOff();
    Frame();
}

void PatientHand::GoOn()
{
    isNew = false;
    hand->SwitchOff();
}

void PatientHand::Frame()
{
    bool isSeen = hand->IsOn(), mayShow = MayShow();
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

bool PatientHand::GivesWay() const
{
    if (insists)
        return false;
    auto hands = FindAll<PatientHand>();
    return std::any_of(hands.begin(), hands.end(), [](const auto& one) { return one->insists && one->IsSeen(); });
}

bool PatientHand::MayShow() const
{
    if (GivesWay() || FindAny<FeastShow>()) // nobody is called away from a feast
        return false;
    bool isLost = insists && Patience::IsLostSince(begun);
    float rest = patience;
    if (isLost) // who taps on and on may never have seen it
        rest = 0.4f;
    else if (isNew)
        rest = calm;
    else if (Patience::WaitsForHands())
        rest = std::min(1.2f, patience);
    return Pointer::RestedFor() >= rest || (isLost && Patience::HoldsStill());
}

SCENE_TYPE(PatientHand)
} // namespace Common
