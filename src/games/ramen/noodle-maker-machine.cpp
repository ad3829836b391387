#include "games/ramen/noodle-maker-machine.h"

#include "games/ramen/noodle-maker-handle.h"
#include "stage/animation.h"

namespace Yumvale::Ramen
{
void NoodleMakerMachine::Created()
{
    animator = object.GetInChildren<Animation>(true);
    makerHandle = object.GetInChildren<NoodleMakerHandle>(true);
}

void NoodleMakerMachine::Enabled()
{
    makerHandle->OnProgressCompleted.Add(this, &NoodleMakerMachine::OnProgressCompleted);
    makerHandle->OnTouchReleased.Add(this, &NoodleMakerMachine::OnTouchReleased);
}

void NoodleMakerMachine::Disabled()
{
    if (!makerHandle)
        return;
    makerHandle->OnProgressCompleted.Remove(this, &NoodleMakerMachine::OnProgressCompleted);
    makerHandle->OnTouchReleased.Remove(this, &NoodleMakerMachine::OnTouchReleased);
}

void NoodleMakerMachine::OnNoodleBaseSelected()
{
    noodleBase = selectedNoodleBase->value = uiSelectedNoodleBase->value;
    doughRenderer->sprite = noodleBase->sprite;
    animator->speed = 1;
    animator->Play("Base_Drop", 0);
    PlayVaried(doughDropClip, 0.8f, true);
    makerHandle->OnNoodleBaseChanged(noodleBase);
    onNoodleBaseDrop();
}

void NoodleMakerMachine::OnProgressCompleted()
{
    isProgressCompleted = true;
    plate->Hide();
    plateNoodle->Hide();
    Raise(noodleMakingCompletedEvent);
}

void NoodleMakerMachine::OnTouchReleased()
{
    if (isProgressCompleted && !std::exchange(isTouchReleasedAfterProgressCompletion, true))
        Raise(touchReleasedAfterCompletionEvent);
}

void NoodleBaseToNoodleStringMakingCompleted::ShowPlateAndNoodle()
{
    plate->Show();
    noodle->object.Show();
    Tint(*noodle, selectedNoodleBase);
}

void NoodleMakerMachineSectionATween::SlideOutNoodleMachineFromSectionA()
{
    noodleMachine->MoveTo(slideOutPoint->Position(), slideOutDuration)
        .Ease(slideOutEase)
        .Then([this] { Raise(sectionCompleteEvent); });
}

SCENE_TYPE(NoodleMakerMachine)
SCENE_TYPE(NoodleMakerInputHandler)
SCENE_TYPE(NoodleBaseToNoodleStringMakingCompleted)
SCENE_TYPE(NoodleMakerMachineSectionATween)
} // namespace Yumvale::Ramen
