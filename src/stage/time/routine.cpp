/*
 * Keeps routines and delayed calls waiting and runs them when their time has come. Wait and Ask
 * put a waiter into one list; the steps for timers and for the end of the frame move those that
 * are due into another and run them from there, so that what they start can be added meanwhile.
 * End stops a routine early, FinishRoutine is for one that came to its end, and both leave its
 * frame to LetGoOfEndedRoutines. Delayed calls are just marked as cancelled and dropped later.
 */
#include "stage/scene.h"
#include "stage/time/frame.h"

struct DelayedCall::State
{
    Ref<Component> owner;
    std::function<void()> call;
    std::optional<float> every;
    bool cancelled = false;
};

namespace
{
// A routine or a delayed call that waits for its time.
struct Waiter
{
    std::shared_ptr<Routine::State> routine;
    std::shared_ptr<DelayedCall::State> call;
    WaitKind kind;
    // On the clock that belongs to the kind of wait, so two of these compare only by how late each
    // is.
    double due;
    // The first frame in which it may run, which keeps a routine that waits for no time from going
    // on twice in one frame.
    int notBefore; // frame
    std::function<bool()> ready;
};

std::vector<Waiter> waiters; // in the order in which they were asked for
std::vector<Waiter> due;     // those whose turn is now
std::vector<std::shared_ptr<Routine::State>> running;
// A routine may end while it is on the stack, so what it holds is let go at the end of the frame.
std::vector<std::shared_ptr<Routine::State>> ended;

double Clock(WaitKind kind) { return kind == WaitKind::RealTime ? RealTime() : GameTime(); }

void Resume(const std::shared_ptr<Routine::State>& state)
{
    // A coroutine may be resumed only while it is suspended and its frame exists; one that is done
    // or stopped is left alone, and so is one whose owner is gone.
    if (!state->done && !state->stopped && state->owner)
        state->frame.resume();
}

// Marks the routine first, so that the calls to itself below come to an end. Routines that wait
// for this one go on in a later frame through a poll, not from in here. A routine that this one
// waited for ends too, if nobody else waits for it and both have the same owner.
void End(const std::shared_ptr<Routine::State>& state)
{
    if (state->done || state->stopped)
        return;
    state->stopped = true;
    ended.push_back(state);
    std::erase(running, state);
    std::erase_if(waiters, [&](const Waiter& waiter) { return waiter.routine == state; });
    for (const auto& waiter : std::exchange(state->waiters, {}))
        Wait(waiter, WaitKind::Poll, 0);
    // What it waits for may have been given references to what it holds.
    for (const auto& step : std::vector(running))
        if (std::erase(step->waiters, state) > 0 && step->waiters.empty() && step->ownedBy == state->ownedBy)
            End(step);
}

void Run(Waiter& waiter)
{
    if (waiter.routine)
        return Resume(waiter.routine);
    DelayedCall::State& call = *waiter.call;
    if (call.cancelled || !call.owner)
        return;
    // Queued again before the call runs, so that the call can cancel itself. The next time counts
    // from when it was due, not from now: due at 1 and run at 1.01, a call for every second comes
    // next at 2. It runs once a frame at most, however short the time between.
    if (call.every)
        waiters.push_back({{}, waiter.call, waiter.kind, waiter.due + *call.every, FrameNumber() + 1, {}});
    else
        call.cancelled = true;
    Guarded(call.owner.Get(), "a delayed call", call.call);
}

bool IsDue(const Waiter& waiter)
{
    if (waiter.notBefore > FrameNumber())
        return false;
    switch (waiter.kind)
    {
    case WaitKind::Poll: return true;
    case WaitKind::GameTime:
    // The tolerance makes up for rounding where the clock should have come to just that time.
    case WaitKind::RealTime: return Clock(waiter.kind) + 1e-6 >= waiter.due;
    default: return false;
    }
}

// One whose question fails would wait for ever: that ends it.
bool IsReady(const Waiter& waiter)
{
    try
    {
        return !waiter.ready || waiter.ready();
    }
    catch (const std::exception& failure)
    {
        LogFailure(waiter.routine->owner.Get(), "a routine's wait", failure);
        End(waiter.routine);
        return false;
    }
}

void RunThose(const std::function<bool(const Waiter&)>& areDue)
{
    // Takes them all out first, since running them adds to the waiters and would upset a loop over
    // that list.
    std::erase_if(waiters,
                  [&](Waiter& waiter)
                  {
                      if (!areDue(waiter))
                          return false;
                      due.push_back(std::move(waiter));
                      return true;
                  });
    // The one most overdue goes first, whichever clock it waits on: at 1.02, one due at 1.00 comes
    // before one due at 1.01. Polls count as just due, and equals stay in the order in which they
    // were asked for.
    auto overdue = [](const Waiter& waiter)
    { return waiter.kind == WaitKind::Poll ? 0 : Clock(waiter.kind) - waiter.due; };
    std::stable_sort(due.begin(), due.end(),
                     [&](const Waiter& a, const Waiter& b) { return overdue(a) > overdue(b) + 1e-6; });
    for (Waiter& waiter : due)
    {
        // One that ran earlier in this pass may have stopped this one or destroyed its owner.
        if (waiter.routine && (waiter.routine->stopped || !waiter.routine->owner))
            continue;
        // A routine that isn't ready goes back to the list as it is and is asked again in the next
        // pass. One whose question failed has been ended and doesn't go back.
        if (IsReady(waiter))
            Run(waiter);
        else if (!waiter.routine->stopped)
            waiters.push_back(std::move(waiter));
    }
    due.clear();
}

void RunTimers()
{
    std::erase_if(waiters,
                  [](const Waiter& waiter) { return waiter.call && (waiter.call->cancelled || !waiter.call->owner); });
    RunThose(&IsDue);
}

void RunEndOfFrame()
{
    RunThose([](const Waiter& waiter) { return waiter.kind == WaitKind::EndOfFrame; });
}

FrameStep timers(Phase::Timers, &RunTimers);
FrameStep endOfFrame(Phase::EndOfFrame, &RunEndOfFrame);

DelayedCall Ask(Component& owner, WaitKind kind, float first, std::optional<float> every, std::function<void()> call)
{
    auto state = std::make_shared<DelayedCall::State>();
    state->owner = owner;
    state->call = std::move(call);
    state->every = every;
    // May run in this very frame if the timers are still to come, unlike a routine's wait, which
    // starts with the next frame.
    waiters.push_back({{}, state, kind, Clock(kind) + first, 0, {}});
    return DelayedCall(state);
}
} // namespace

void Wait(std::shared_ptr<Routine::State> who, WaitKind kind, float seconds, std::function<bool()> ready)
{
    if (!who->stopped)
        waiters.push_back({std::move(who), {}, kind, Clock(kind) + seconds, FrameNumber() + 1, std::move(ready)});
}

bool StartRoutine(const std::shared_ptr<Routine::State>& state)
{
    // A routine that can't start is still ended properly, so that its frame is destroyed and those
    // who wait for it go on.
    if (!state->owner || !state->owner->object.IsVisible())
    {
        LogWarning("A routine can't start on a hidden object" +
                   (state->owner ? ": " + state->owner->object.Name() : std::string()));
        End(state);
        return false;
    }
    running.push_back(state);
    return true;
}

// Takes the pointer by value, since the state has to outlive its removal from the list of running
// ones. Those who wait for it go on at once, in the same frame.
void FinishRoutine(std::shared_ptr<Routine::State> state)
{
    if (!state->stopped)
        ended.push_back(state);
    state->done = true;
    std::erase(running, state);
    for (const auto& waiter : std::exchange(state->waiters, {}))
        Resume(waiter);
}

void RoutineFailed(const Ref<Component>& owner, std::exception_ptr failure)
{
    try
    {
        std::rethrow_exception(failure);
    }
    catch (const std::exception& known)
    {
        LogFailure(owner.Get(), "a routine", known);
    }
}

void EndRoutinesOf(const Component& owner)
{
    // Works on a copy, as End takes routines out of the list.
    auto all = running;
    for (auto& state : all)
        if (state->ownedBy == &owner)
            End(state);
}

void ForgetRoutines()
{
    for (auto& state : std::vector(running))
        End(state);
    LetGoOfEndedRoutines();
    waiters.clear();
}

void LetGoOfEndedRoutines()
{
    // The pointer to the frame is cleared before the frame is destroyed, so nothing reached from
    // its destructors can destroy it again.
    while (!ended.empty()) // what one holds may end another
        for (auto& state : std::exchange(ended, {}))
            if (state->frame)
                std::exchange(state->frame, nullptr).destroy();
}

void Routine::Stop() const
{
    if (state)
        End(state);
}

bool Routine::IsRunning() const { return state && !state->done && !state->stopped; }

void DelayedCall::Cancel()
{
    if (state)
        state->cancelled = true;
}

// A single call no longer waits once it has begun to run; one that repeats does until it is
// cancelled or its owner goes.
bool DelayedCall::IsWaiting() const { return state && !state->cancelled && state->owner; }

DelayedCall Component::After(float seconds, std::function<void()> call)
{
    return Ask(*this, WaitKind::GameTime, seconds, {}, std::move(call));
}

DelayedCall Component::AfterReal(float seconds, std::function<void()> call)
{
    return Ask(*this, WaitKind::RealTime, seconds, {}, std::move(call));
}

DelayedCall Component::Every(float seconds, std::function<void()> call)
{
    return Ask(*this, WaitKind::GameTime, seconds, seconds, std::move(call));
}

DelayedCall Component::Every(float first, float seconds, std::function<void()> call)
{
    return Ask(*this, WaitKind::GameTime, first, seconds, std::move(call));
}

void Component::CancelCalls()
{
    // Looks among those due as well: a call whose turn comes later in this pass is then skipped by
    // Run.
    for (auto* list : {&waiters, &due})
        for (Waiter& waiter : *list)
            if (waiter.call && waiter.call->owner == this)
                waiter.call->cancelled = true;
}

void Component::StopRoutines() { EndRoutinesOf(*this); }
