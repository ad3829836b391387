// How the parts of the stage take part in each frame. Games don't need this.
#pragma once

#include "stage/component.h"

// In the order in which a frame passes through them.
enum class Phase
{
    Input,   // what the fingers do is read
    Physics, // steps with their callbacks, then contacts
    Start,   // canvases follow their cameras, then first frames of new components
    Widgets, // callbacks of fingers on widgets
    Pointer, // callbacks of fingers on colliders
    Frames,  // first frames of what these have made, then all frames
    Timers,  // due routines and delayed calls
    Tweens,
    Animation,
    Late,       // canvases follow their cameras, lists arrange their children, late frames
    EndOfFrame, // last waits, destruction
    Drawing,    // then scenes change
};

// A step that a part of the stage does in every frame: `static FrameStep step(Phase::Tweens, &RunTweens);`
struct FrameStep
{
    FrameStep(Phase phase, void (*run)());
};
// Runs when a scene has been loaded in place of the old one, before its first "created".
struct SceneChangeStep
{
    explicit SceneChangeStep(void (*run)());
};

// Runs one frame of that length; all but drawing when `draw` is off.
void RunFrame(float seconds, bool draw);
// Ends all scenes, kept objects and data assets.
void EndStage();

// A failure in a callback is logged with object and component, and ends that callback only.
void LogFailure(const Thing* where, const char* callback, const std::exception& failure);
template <class Call> void Guarded(const Thing* where, const char* callback, Call&& call)
{
    try
    {
        call();
    }
    catch (const std::exception& failure)
    {
        LogFailure(where, callback, failure);
    }
}

void EndRoutinesOf(const Component& owner);
void LetGoOfEndedRoutines(); // what they hold may need their components, which go after that
void ForgetRoutines();       // all that have ended or still wait
