// Machines of named states, each with a clip. docs/making-a-game.md tells how clips are written.
//
//     "Animation": { "Idle": "cast/idle", "Tap": { "clip": "cast/tap", "then": "Idle" } }
#pragma once

#include "stage/component.h"

class Animation;
class AnimationPlayer;

// Something attached to a state in the scene data: { "clip": ..., "AnimatorStateCompletedEvent": { ... } }
// Told with DESCRIBED(Name, FIELDS(...)).
class StateBehaviour : public Thing
{
public:
    virtual const TypeInfo& Type() const = 0;
    virtual void Entered(Animation&) {}
    virtual void Playing(Animation&, float /*times played, 1 = once through*/) {} // every frame
    virtual void Left(Animation&) {}
};

template <> struct FieldKind<std::shared_ptr<AnimationPlayer>>
{
    static void Read(std::shared_ptr<AnimationPlayer>& player, const Json& json, const FieldReader& reader);
    static void Copy(const std::shared_ptr<AnimationPlayer>& from, std::shared_ptr<AnimationPlayer>& to);
};

class Animation : public Component
{
public:
    Animation();

    float speed = 1; // 0: it moves only by Play with a start

    // Goes on if that state is running, starts anew if it has ended; with a start (0 to 1) it jumps there at once.
    // An unknown state changes nothing. Switched off or hidden and on again, it is in its default state.
    void Play(const std::string& state);
    void Play(const std::string& state, float start);
    void Reset(); // to the default state, with all parts as they were

    bool IsPlaying(const std::string& state) const;
    const std::string& State(int layer = 0) const;
    float Progress(int layer = 0) const; // times played: 1 = once through
    bool HasState(const std::string& state) const;
    float Length(const std::string& state) const; // seconds once through; 0 where there is no such state

    // For the few machines that change state by conditions. A trigger waits until a state answers it.
    void Trigger(const std::string& name);
    void SetBool(const std::string& name, bool value);

    // For tests of the data: what its clips need, and what of that is missing here: "clip cast/idle needs Head with
    // Turn". A clip may serve several objects, so a name is wrong only where all of them lack it.
    std::vector<std::string> Needs() const;
    std::vector<std::string> Problems() const;

protected:
    void ReadFields(const Json& record, const FieldReader& reader) override;
    void Enabled() override;
    void Disabled() override;

private:
    friend class Animations;
    void EachNeed(const std::function<void(const std::string& need, bool met)>& hear) const;
    void PlayFrom(const std::string& state, std::optional<float> start);
    static CallInfo PlayCall();

    std::shared_ptr<AnimationPlayer> player;

    SCENE(Animation, FIELDS(speed, player), CALLS(Trigger, Reset), TypePart{.calls = {PlayCall()}})
};
