// Steps that take time, written one under the other. A routine is a method of a component that returns Routine:
//
//     Routine SandwichManager::CutBread()
//     {
//         bread->SliceOnce();
//         co_await Until([this] { return knife->Cuts() > 1; });
//         co_await Seconds(0.5f);
//         co_await bread->object.MoveLocalXTo(3, 0.5f);
//     }
//
// Calling it runs it at once up to its first wait. It belongs to its component: hiding or destroying the object ends
// it, switching off only the component does not. Stop() ends also the steps of the same component that only it waits
// for. A plain class runs its routines on a component that each takes as its first argument. Lambdas can't be routines.
// Take arguments by value: the caller is gone after the first wait.
#pragma once

#include "stage/ref.h"

#include <concepts>
#include <coroutine>

class Component;

struct Seconds // of game time
{
    explicit Seconds(float length) : length(length) {}
    float length;
};
struct RealSeconds // also at time scale 0
{
    explicit RealSeconds(float length) : length(length) {}
    float length;
};
struct NextFrame
{
};
struct EndOfFrame
{
};
// Anything that is asked once a frame whether it is ready: conditions, tweens, web answers.
template <class T>
concept Pollable = requires(T& t)
{
    {
        t.IsReady()
        } -> std::convertible_to<bool>;
    t.Result();
};
class Until
{
public:
    template <std::predicate Condition> explicit Until(Condition&& asked) : condition(std::forward<Condition>(asked))
    {
        static_assert(
            std::is_lvalue_reference_v<Condition> || std::is_trivially_destructible_v<Condition>,
            "g++ 12 destroys twice what a lambda in a co_await line holds: capture [this] or [&], or give the "
            "lambda a name in the line before");
    }
    bool IsReady() { return condition(); }
    void Result() {}

private:
    std::function<bool()> condition;
};

class Routine
{
public:
    Routine() = default;
    void Stop() const;
    bool IsRunning() const;

    struct State;
    struct promise_type;

private:
    explicit Routine(std::shared_ptr<State> state) : state(std::move(state)) {}
    std::shared_ptr<State> state;
};

// A call that is still to come.
class DelayedCall
{
public:
    void Cancel();
    bool IsWaiting() const;

    struct State;
    explicit DelayedCall(std::shared_ptr<State> state) : state(std::move(state)) {}
    DelayedCall() = default;

private:
    std::shared_ptr<State> state;
};

// ---- How it works; games need not read on ----

struct Routine::State
{
    std::coroutine_handle<> frame;
    Ref<Component> owner;
    const Component* ownedBy = nullptr;          // also once that has ended
    std::vector<std::shared_ptr<State>> waiters; // the routines that wait for this one
    bool stopped = false, done = false;
};

enum class WaitKind
{
    GameTime,
    RealTime,
    Poll,
    EndOfFrame
};
void Wait(std::shared_ptr<Routine::State> who, WaitKind kind, float seconds, std::function<bool()> ready = {});
bool StartRoutine(const std::shared_ptr<Routine::State>& state); // false where the owner can't run one
void FinishRoutine(std::shared_ptr<Routine::State> state);
void RoutineFailed(const Ref<Component>& owner, std::exception_ptr failure);

struct Routine::promise_type
{
    template <class Self, class... Args> promise_type(Self& self, Args&&... args)
    {
        if constexpr (std::is_base_of_v<Component, std::remove_cvref_t<Self>>)
            SetOwner(self);
        else
            TakeOwner(args...);
    }

    Routine get_return_object()
    {
        state->frame = std::coroutine_handle<promise_type>::from_promise(*this);
        return Routine(state);
    }
    auto initial_suspend() noexcept
    {
        struct Start
        {
            std::shared_ptr<State> state;
            bool await_ready() const noexcept { return StartRoutine(state); }
            void await_suspend(std::coroutine_handle<>) const noexcept {}
            void await_resume() const noexcept {}
        };
        return Start{state};
    }
    auto final_suspend() noexcept
    {
        struct End
        {
            std::shared_ptr<State> state;
            bool await_ready() const noexcept { return false; }
            void await_suspend(std::coroutine_handle<>) const noexcept { FinishRoutine(state); }
            void await_resume() const noexcept {}
        };
        return End{state};
    }
    void return_void() {}
    void unhandled_exception() { RoutineFailed(state->owner, std::current_exception()); }

    struct Waiting
    {
        std::shared_ptr<State> state;
        WaitKind kind;
        float seconds = 0;
        bool await_ready() const noexcept { return false; }
        void await_suspend(std::coroutine_handle<>) const { Wait(state, kind, seconds); }
        void await_resume() const noexcept {}
    };
    template <class P> struct Polling
    {
        std::shared_ptr<State> state;
        P polled;
        bool await_ready() { return polled.IsReady(); }
        void await_suspend(std::coroutine_handle<>)
        {
            Wait(state, WaitKind::Poll, 0, [this] { return bool(polled.IsReady()); });
        }
        auto await_resume() { return polled.Result(); }
    };
    struct Joining
    {
        std::shared_ptr<State> state, other;
        bool await_ready() const noexcept { return !other || other->done || other->stopped; }
        void await_suspend(std::coroutine_handle<>) const { other->waiters.push_back(state); }
        void await_resume() const noexcept {}
    };

    auto await_transform(Seconds wait) { return Waiting{state, WaitKind::GameTime, wait.length}; }
    auto await_transform(RealSeconds wait) { return Waiting{state, WaitKind::RealTime, wait.length}; }
    auto await_transform(NextFrame) { return Waiting{state, WaitKind::GameTime}; }
    auto await_transform(EndOfFrame) { return Waiting{state, WaitKind::EndOfFrame}; }
    auto await_transform(Routine other) { return Joining{state, other.state}; }
    template <Pollable P> auto await_transform(P polled) { return Polling<P>{state, std::move(polled)}; }

private:
    template <class First, class... Rest> void TakeOwner(First& first, Rest&...)
    {
        static_assert(std::is_base_of_v<Component, First>,
                      "a routine outside a component takes the component that runs it as its first argument");
        SetOwner(first);
    }
    void SetOwner(Component& owner)
    {
        state->owner = owner;
        state->ownedBy = &owner;
    }

    std::shared_ptr<State> state = std::make_shared<State>();
};
