// How the event-driven games teach a step: an instruction (a hand that shows it) runs until a listener has seen the
// child do it.
//
//     "LinearTutorial": { "playOnStart": true, "instruction": "DragHint", "actionListener": "DragHint", "onCompleted":
//     [...] }
#pragma once

#include "stage/component.h"

namespace Yumvale::Ramen
{
class TutorialBase : public Component
{
public:
    virtual void Play() = 0;
    virtual void Replay() = 0;
    virtual void Stop() = 0;

    SCENE(TutorialBase, CALLS(Play, Replay, Stop))
};

class TutorialInstructionBase : public Component
{
public:
    virtual void Play() = 0;   // unless it runs already
    virtual void Replay() = 0; // from the beginning
    virtual void Stop() = 0;

    SCENE(TutorialInstructionBase, CALLS(Play, Replay, Stop))
};

class TutorialActionListenerBase : public Component
{
public:
    virtual bool Listen() = 0; // true once the action has happened

    SCENE(TutorialActionListenerBase)
};

class LinearTutorial : public TutorialBase
{
public:
    void Play() override;
    void Replay() override;
    void Stop() override;

private:
    bool playOnStart = false, disableComponentOnComplete = false, disableGameObjectOnComplete = false;
    Ref<TutorialInstructionBase> instruction;
    Ref<TutorialActionListenerBase> actionListener;
    Responses onCompleted;
    bool isPlaying = false, isActionListened = false;

    void FirstFrame() override;
    void Frame() override;
    bool HasInstruction() const;
    void Complete();

    SCENE(LinearTutorial, FROM(TutorialBase),
          FIELDS(playOnStart, disableComponentOnComplete, disableGameObjectOnComplete, instruction, actionListener,
                 onCompleted))
};

// Has seen the action as soon as the scene says so.
class TriggerActionListener : public TutorialActionListenerBase
{
public:
    bool hasTriggered = false;
    bool Listen() override { return hasTriggered; }
    void SetState(bool isTrigger) { hasTriggered = isTrigger; }

    SCENE(TriggerActionListener, FROM(TutorialActionListenerBase), FIELDS(hasTriggered), CALLS(SetState))
};
} // namespace Yumvale::Ramen
