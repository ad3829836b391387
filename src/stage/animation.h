// Machines of named states, each with a clip. See docs/making-a-game.md for how clips are written.
//
//     "Animation": { "Idle": "cast/idle", "Tap": { "clip": "cast/tap", "then": "Idle" } }
#pragma once

#include "stage/component.h"

class Animation;

// Something attached to a state in the scene data: { "clip": ..., "AnimatorStateCompletedEvent": { ... } }
class StateBehaviour : public Thing
{
public:
    virtual const TypeInfo& Type() const = 0;
    virtual void Entered(Animation&) {}
    virtual void Playing(Animation&, float /*times played, 1 = once through*/) {}
    virtual void Left(Animation&) {}
};

class Animation : public Component
{
public:
    float speed = 1; // 0 with a start time given to Play poses the object at once

    // Goes on if that state is running, starts anew if it has ended; with a start (0 to 1) it jumps there.
    void Play(const std::string& state);
    void Play(const std::string& state, float start, int layer = 0);
    bool IsPlaying(const std::string& state, int layer = 0) const;
    const std::string& State(int layer = 0) const;
    float Progress(int layer = 0) const; // times played: 1 = once through
    bool HasState(const std::string& state) const;

    // For the few machines that change state by conditions.
    void Trigger(const std::string& name);
    void SetBool(const std::string& name, bool value);
};
