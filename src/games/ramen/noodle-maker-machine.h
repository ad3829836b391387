// Makes noodles out of a dough: it is dropped in, the crank is turned, and the noodles lie on the plate.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/dragging.h"

class Animation;

namespace Yumvale::Ramen
{
class NoodleMakerHandle;

class NoodleMakerMachine : public Component
{
public:
    void OnNoodleBaseSelected();

private:
    Ref<Object> plate, plateNoodle; // go when the noodles are done: the next station has its own
    Ref<Picture> doughRenderer;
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

    SCENE(NoodleMakerMachine,
          FIELDS(plate, plateNoodle, doughRenderer, selectedNoodleBase, uiSelectedNoodleBase,
                 noodleMakingCompletedEvent, touchReleasedAfterCompletionEvent, doughDropClip, onNoodleBaseDrop))
};

// Where a dough is dropped in.
class NoodleMakerInputHandler : public Component, public IDropable
{
public:
    void OnDrop() override { machine->OnNoodleBaseSelected(); }

private:
    Ref<NoodleMakerMachine> machine;

    SCENE(NoodleMakerInputHandler, FIELDS(machine))
};

class NoodleBaseToNoodleStringMakingCompleted : public Component
{
public:
    void ShowPlateAndNoodle();

private:
    Ref<Object> plate;
    Ref<Picture> noodle;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    SCENE(NoodleBaseToNoodleStringMakingCompleted, FIELDS(plate, noodle, selectedNoodleBase), CALLS(ShowPlateAndNoodle))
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

    SCENE(NoodleMakerMachineSectionATween,
          FIELDS(noodleMachine, slideOutPoint, slideOutDuration, slideOutEase, sectionCompleteEvent),
          CALLS(SlideOutNoodleMachineFromSectionA))
};
} // namespace Yumvale::Ramen
