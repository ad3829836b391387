// Makes noodles out of a dough: it is dropped in, the crank is turned, and the noodles lie on the plate.
#include "games/ramen/noodle-maker-handle.h"
#include "games/ramen/ramen-elements.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "toolkit/fingers/dragging.h"

namespace Yumvale::Ramen
{
// Joins the list, the crank and the rest of the game. A drop copies the list's choice into the
// machine and readies the crank; the crank's events come back and go out as two game events, one
// when the noodles are done and one when the finger has left after that.
class NoodleMakerMachine : public Component
{
public:
    void OnNoodleBaseSelected();

private:
    Ref<Object> plate, plateNoodle; // go when the noodles are done: the next station has its own
    Ref<Picture> doughRenderer;
    // A new choice in the list doesn't reach the machine until OnNoodleBaseSelected copies it.
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase, uiSelectedNoodleBase; // in the machine, in the list
    Ref<GameEvents> noodleMakingCompletedEvent, touchReleasedAfterCompletionEvent;
    Sound doughDropClip;
    Responses onNoodleBaseDrop;

    Ref<Animation> animator;
    Ref<NoodleBaseElement> noodleBase;
    Ref<NoodleMakerHandle> makerHandle;
    bool isProgressCompleted = false, isTouchReleasedAfterProgressCompletion = false;

    void Created() override;
    void Enabled() override;
    void Disabled() override;
    void OnProgressCompleted();
    void OnTouchReleased();

    LOCAL_SCENE(NoodleMakerMachine,
                FIELDS(plate, plateNoodle, doughRenderer, selectedNoodleBase, uiSelectedNoodleBase,
                       noodleMakingCompletedEvent, touchReleasedAfterCompletionEvent, doughDropClip, onNoodleBaseDrop))
};

// Where a dough is dropped in. A finger on it means the crank.
class NoodleMakerInputHandler : public Component, public IDropable
{
public:
    // The drop itself carries no dough, so the choice must already be in the list's variable.
    void OnDrop() override { machine->OnNoodleBaseSelected(); }

private:
    void Pressed() override { Pointer::HandTo(machine->object.GetInChildren<NoodleMakerHandle>()->object); }

    Ref<NoodleMakerMachine> machine;

    LOCAL_SCENE(NoodleMakerInputHandler, FIELDS(machine))
};

// Shows a plate and noodles of its own, in the colour of the dough that its variable holds at that
// moment.
class NoodleBaseToNoodleStringMakingCompleted : public Component
{
public:
    void ShowPlateAndNoodle();

private:
    Ref<Object> plate;
    Ref<Picture> noodle;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    LOCAL_SCENE(NoodleBaseToNoodleStringMakingCompleted, FIELDS(plate, noodle, selectedNoodleBase),
                CALLS(ShowPlateAndNoodle))
};

class NoodleMakerMachineSectionATween : public Component
{
public:
    void SlideOutNoodleMachineFromSectionA();

private:
    Ref<Object> noodleMachine, slideOutPoint;
    float slideOutDuration = 1;
    Ease slideOutEase = Ease::Linear;
    Ref<GameEvents> sectionCompleteEvent;

    LOCAL_SCENE(NoodleMakerMachineSectionATween,
                FIELDS(noodleMachine, slideOutPoint, slideOutDuration, slideOutEase, sectionCompleteEvent),
                CALLS(SlideOutNoodleMachineFromSectionA))
};

// Has to run before Enabled, which uses the crank found here.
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

// Undoes what Enabled added, so that switching the machine off and on doesn't leave it listening
// twice. Without a crank there is nothing to undo.
void NoodleMakerMachine::Disabled()
{
    if (!makerHandle)
        return;
    makerHandle->OnProgressCompleted.Remove(this, &NoodleMakerMachine::OnProgressCompleted);
    makerHandle->OnTouchReleased.Remove(this, &NoodleMakerMachine::OnTouchReleased);
}

void NoodleMakerMachine::OnNoodleBaseSelected()
{
    // Comes first, since the picture and the crank below take their dough from it. It is used
    // without a check, so the list must hold one.
    noodleBase = selectedNoodleBase->value = uiSelectedNoodleBase->value;
    doughRenderer->sprite = noodleBase->sprite;
    // The drop plays by itself, whereas the crank stops its animator while it is gripped.
    animator->speed = 1;
    animator->Play("Base_Drop", 0);
    PlayVaried(doughDropClip, 0.8f, true);
    makerHandle->OnNoodleBaseChanged(noodleBase);
    // Runs last, when the crank already accepts a finger and has its new colour.
    onNoodleBaseDrop();
}

void NoodleMakerMachine::OnProgressCompleted()
{
    // The crank reports completion before the release that belongs to it, so OnTouchReleased finds
    // this set.
    isProgressCompleted = true;
    plate->Hide();
    plateNoodle->Hide();
    Raise(noodleMakingCompletedEvent);
}

void NoodleMakerMachine::OnTouchReleased()
{
    // The crank reports each release, also those before the noodles are done. Those are passed
    // over; the first one afterwards raises the event, and later ones don't, as the flag stays
    // set.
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
    // The target is read once, at the start. The component must outlive the slide, because the
    // event is raised through it at the end.
    noodleMachine->MoveTo(slideOutPoint->Position(), slideOutDuration)
        .Ease(slideOutEase)
        .Then([this] { Raise(sectionCompleteEvent); });
}
} // namespace Yumvale::Ramen
