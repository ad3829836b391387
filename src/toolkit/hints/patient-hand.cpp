#include "toolkit/hints/patient-hand.h"

#include "stage/pointer.h"
#include "stage/scene.h"

namespace Common
{
void PatientHand::Renew()
{
    isNew = true;
    hand->SwitchOff();
    Frame();
}

void PatientHand::Frame()
{
    bool isSeen = hand->IsOn(), hasRested = Pointer::RestedFor() >= (isNew ? calm : patience);
    if (isSeen && !hasRested)
    {
        hand->SwitchOff();
        isNew = false;
    }
    if (isSeen) // by itself: a gesture that begins would stop a tween
        hand->color.a = std::min(hand->color.a + RealFrameTime() / fadeIn, 1.f);
    if (isSeen || !hasRested)
        return;
    hand->SwitchOn();
    hand->color.a = 0;
    if (!isNew)
        Returned();
}

SCENE_TYPE(PatientHand)
} // namespace Common
