// Turn the progress of an animation into event channels. They hang on a state of a machine:
//
//     "Noodle_Pot_Boil": { "clip": "ramen/boil", "AnimatorStateCompletedEvent": { "stateCompletedEvent": "ramen/boiled"
//     } }
#pragma once

#include "stage/animation.h"
#include "toolkit/events/handler-helpers.h"

namespace Yumvale::Ramen
{
// Once for each time that the state has been played through.
class AnimatorStateCompletedEvent : public StateBehaviour
{
public:
    void Entered(Animation&) override { isCompleted = false; }
    void Playing(Animation&, float timesPlayed) override
    {
        if (timesPlayed >= 1)
            Complete();
    }

protected:
    Ref<GameEvents> stateCompletedEvent;
    bool isCompleted = false;

    void Complete()
    {
        if (!std::exchange(isCompleted, true))
            Raise(stateCompletedEvent);
    }

    DESCRIBED(AnimatorStateCompletedEvent, FIELDS(stateCompletedEvent))
};

// The same, at the latest when the state is left.
class AnimatorStateCompleteOrExitEvent : public AnimatorStateCompletedEvent
{
public:
    void Left(Animation&) override { Complete(); }

    DESCRIBED(AnimatorStateCompleteOrExitEvent, FROM(AnimatorStateCompletedEvent))
};

class AnimatorStateEnterAndExitEvent : public StateBehaviour
{
public:
    void Entered(Animation&) override { Raise(stateEnterEvent); }
    void Left(Animation&) override { Raise(stateExitEvent); }

private:
    Ref<GameEvents> stateEnterEvent, stateExitEvent;

    DESCRIBED(AnimatorStateEnterAndExitEvent, FIELDS(stateEnterEvent, stateExitEvent))
};
} // namespace Yumvale::Ramen
