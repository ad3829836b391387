/*
 * Runs one tutorial step: Play() starts the instruction, Frame() asks the listener until it has
 * seen the action, and Complete() stops the hand and tells the scene. A step without a listener
 * goes on until Stop() is called.
 */
#include "toolkit/hints/tutorial.h"

namespace Yumvale::Ramen
{
void LinearTutorial::FirstFrame()
{
    if (playOnStart)
        Play();
}

void LinearTutorial::Play()
{
    isPlaying = true;
    bool isDone = actionListener && actionListener->Listen(); // then there is nothing to show; the next frame ends it
    if (HasInstruction() && !isDone)
        instruction->Play();
}

void LinearTutorial::Replay()
{
    // Unlike Play(), this does not ask the listener first, so the instruction starts even if the
    // action has been seen.
    isActionListened = false;
    isPlaying = true;
    if (HasInstruction())
        instruction->Replay();
}

void LinearTutorial::Stop()
{
    if (HasInstruction())
        instruction->Stop();
    isPlaying = isActionListened = false;
}

void LinearTutorial::Frame()
{
    if (!isPlaying || isActionListened)
        return;
    if (!actionListener)
        LogInfo(object.Name() + ": Action Listener is not assigned!");
    else if (actionListener->Listen())
    {
        isActionListened = true;
        Complete();
    }
}

void LinearTutorial::Complete()
{
    // Stopping comes before the responses: if one of them plays this tutorial again, that new run
    // is not ended here.
    Stop();
    if (disableComponentOnComplete)
        SwitchOff();
    if (disableGameObjectOnComplete)
        object.Hide();
    onCompleted();
}

bool LinearTutorial::HasInstruction() const
{
    if (!instruction)
        LogInfo(object.Name() + ": Instruction is not assigned!");
    return bool(instruction);
}

SCENE_TYPE(TutorialBase)
SCENE_TYPE(TutorialInstructionBase)
SCENE_TYPE(TutorialActionListenerBase)
SCENE_TYPE(LinearTutorial)
SCENE_TYPE(TriggerActionListener)
} // namespace Yumvale::Ramen
