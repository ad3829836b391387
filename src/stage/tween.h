// Changes over time. They are begun on what they change:
//
//     knife->object.MoveLocalYTo(4.5f, 0.3f).Ease(Ease::OutBack).Then([this] { IsCollider(true); });
//
// The start value is read when the tween begins, after its delay. Where several run on one property, the later made
// wins. A tween goes on while its target is hidden and vanishes without callbacks when it is destroyed.
#pragma once

#include "stage/ref.h"

// clang-format off
enum class Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
};
// clang-format on
float Eased(Ease ease, float part, float overshoot = 1.70158f);

enum class LoopType
{
    Restart,
    BackAndForth,
    Incremental
};
constexpr int forever = -1;

class Tween
{
public:
    Tween() = default;

    // Settings, right after it was made. The ease where none is named is OutQuad.
    Tween& Ease(::Ease ease, float overshoot = 1.70158f);
    Tween& Delay(float seconds);
    Tween& Loop(int times, LoopType type = LoopType::Restart); // `forever`
    Tween& BySpeed();                                          // the duration was units (or degrees) a second
    Tween& RealTime();                                         // goes on at time scale 0
    Tween& OnStart(std::function<void()> call);
    Tween& OnUpdate(std::function<void()> call);
    Tween& Then(std::function<void()> call); // when it has ended by itself; not for an endless one

    void Stop();                          // where it is, without callbacks
    void Complete(bool callbacks = true); // at its end; an endless one just ends
    void Pause(bool paused = true);
    bool IsRunning() const;

    // co_await waits until it has ended, by itself or not.
    bool IsReady() const { return !IsRunning(); }
    void Result() const {}

    struct State;
    explicit Tween(std::shared_ptr<State> state) : state(std::move(state)) {}

private:
    friend class Sequence;
    std::shared_ptr<State> state;
};

// Any value with a setter; ends with its owner.
Tween TweenValue(Ref<Thing> owner, float from, float to, float seconds, std::function<void(float)> set);
Tween TweenValue(Ref<Thing> owner, Vec3 from, Vec3 to, float seconds, std::function<void(Vec3)> set);
Tween TweenValue(Ref<Thing> owner, Color from, Color to, float seconds, std::function<void(Color)> set);
// From the value that `get` gives when the tween begins. For float, Vec2, Vec3 and Color:
//     return TweenTo(this, alpha, seconds, [this] { return color.a; }, [this](float now) { color.a = now; });
template <class Value> Tween TweenTo(Ref<Thing> owner, Value to, float seconds,
                                     std::type_identity_t<std::function<Value()>> get,
                                     std::type_identity_t<std::function<void(Value)>> set);

// Along a way, which tells the value at each part of it.
Tween TweenAlong(Ref<Thing> owner, float seconds, std::function<Vec3()> get, std::function<void(Vec3)> set,
                 std::function<Vec3(Vec3 from, float part)> way);
// The same for a way that comes back. What is shaken again before it rests still comes to rest where it was at first.
Tween TweenThereAndBack(Ref<Thing> owner, float seconds, std::function<Vec3()> get, std::function<void(Vec3)> set,
                        std::function<Vec3(Vec3 from, float part)> way);

void StopAllTweens(); // where they are, without callbacks

// Tweens one after the other; `With` starts together with the one before. They no longer run by themselves.
//     Sequence(hand).Add(hand->MoveTo(b, 1)).Wait(0.2f).Add(hand->MoveTo(a, 1)).Loop(forever);
class Sequence : public Tween
{
public:
    explicit Sequence(Ref<Thing> owner);
    Sequence& Add(Tween next);
    Sequence& With(Tween next);
    Sequence& Wait(float seconds);
    Sequence& Call(std::function<void()> call);
    Sequence& Loop(int times); // each time from the places where it began
};
