/*
 * Shows the hand when the pointer has rested for calm after Renew, or for patience once a touch
 * has sent it away, and calls Returned only in the second case.
 */
#include "toolkit/patient-hand.h"

#include "stage/pointer.h"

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
    if (isSeen || !hasRested)
        return;
    hand->SwitchOn();
    hand->color.a = 0;
    hand->FadeTo(1, 0.25f).RealTime(); // also while the game stands still for it
    if (!isNew)
        Returned();
}

SCENE_TYPE(PatientHand)
} // namespace Common
