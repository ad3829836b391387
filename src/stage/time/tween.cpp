/*
 * Changes values over time, alone or one after another in sequences. A Tween is a handle to a
 * shared state, which is either a Change, for one value, or Steps, for a sequence. RunTweens moves
 * each running state on by the time of the frame through GoOn, which deals with delay and start
 * and leaves the rest to Play. States in a sequence are left out there and get their time from the
 * sequence, which passes on what a step didn't need. Settings can be made after creation, because
 * the start value is read when the tween first plays.
 */
#include "stage/tween.h"

#include "stage/scene.h"
#include "stage/time/frame.h"

struct Tween::State
{
    virtual ~State() = default;

    Ref<Thing> owner;
    const Object* object = nullptr; // on which it runs, for those who stop all tweens of one
    ::Ease ease = ::Ease::OutQuad;
    float overshoot = 0, delay = 0;
    int loops = 1;
    LoopType loopType = LoopType::Restart;
    bool bySpeed = false, realTime = false, paused = false;
    std::function<void()> onStart, onUpdate, then;

    // Includes the delay, which Play takes off again.
    double time = 0; // since it was made, or since the sequence came to it
    bool started = false, ended = false, inSequence = false;

    bool IsRunning() const { return !ended && owner; }

    // Goes on by that time. Tells what is left of it once the tween has ended, none while it runs.
    std::optional<double> GoOn(double seconds)
    {
        time += seconds;
        if (time + slack < delay)
            return {};
        if (!started)
            Start(true);
        // The callback at the start may have stopped the tween or destroyed its owner; then none
        // of the time was used.
        return IsRunning() ? Play(seconds) : seconds;
    }
    void Complete(bool callbacks)
    {
        if (!IsRunning())
            return;
        // There is no last round to jump to, so it ends where it is and calls nobody.
        if (loops == forever)
        {
            ended = true;
            return;
        }
        if (!started)
            Start(callbacks);
        if (IsRunning())
            PlayToEnd(callbacks);
    }
    // For the next round of a sequence.
    virtual void Rewind()
    {
        time = 0;
        started = ended = false;
    }

protected:
    static constexpr double slack = 1e-5; // a second is over after 60 frames, whatever their sum

    virtual std::optional<double> Play(double seconds) = 0;
    virtual void PlayToEnd(bool callbacks) = 0;

    void Start(bool callbacks)
    {
        started = true;
        if (callbacks)
            Call(onStart);
    }
    void End(bool callbacks)
    {
        // Set before the callbacks, so that they see the tween as over and can't end it a second
        // time.
        ended = true;
        if (!callbacks)
            return;
        Call(onUpdate);
        Call(then);
    }
    void Call(const std::function<void()>& callback) const
    {
        // Checked for each callback, as the one before may have destroyed the owner.
        if (callback && owner)
            Guarded(owner.Get(), "a tween's callback", callback);
    }
    // What fails would fail again in every frame.
    template <class Step> void Run(Step step)
    {
        // Stays true if the step throws, since the line that clears it is then never reached. The
        // tween ends without its last callbacks.
        bool failed = true;
        Guarded(owner.Get(), "a tween", [&] { step(), failed = false; });
        ended |= failed;
    }
};

namespace
{
std::vector<std::shared_ptr<Tween::State>> runningTweens; // in the order of their creation

std::shared_ptr<Tween::State> Run(std::shared_ptr<Tween::State> state, Ref<Thing> owner)
{
    // The owner may be a component or an object; the object is remembered in both cases, so that
    // all its tweens can be found.
    if (auto* component = dynamic_cast<Component*>(owner.Get()))
        state->object = &component->object;
    else
        state->object = dynamic_cast<Object*>(owner.Get());
    state->owner = std::move(owner);
    runningTweens.push_back(state);
    return state;
}

void RunTweens()
{
    // Those that callbacks make meanwhile begin at once. A limit, since they may go on for ever in no time.
    size_t before = runningTweens.size();
    // By index and with the size asked anew, as callbacks may add to the list. New ones get no
    // time in this frame, only their start, and at most 1000 of them have their turn.
    for (size_t i = 0; i < std::min(runningTweens.size(), before + 1000); ++i)
    {
        // A copy of the pointer, since the list may move in memory while callbacks run.
        auto tween = runningTweens[i];
        if (tween->IsRunning() && !tween->inSequence && !tween->paused)
            tween->GoOn(i >= before ? 0 : tween->realTime ? RealFrameTime() : FrameTime());
    }
    // Tweens in a sequence leave the list here; the sequence holds them from then on. Paused ones
    // stay.
    std::erase_if(runningTweens, [](const auto& tween) { return !tween->IsRunning() || tween->inSequence; });
}
FrameStep tweens(Phase::Tweens, &RunTweens);

// Callbacks may make other tweens.
template <class Do> void EachOn(const Object& object, Do act)
{
    auto asTheyStand = runningTweens;
    for (auto& tween : asTheyStand)
        if (tween->IsRunning() && !tween->inSequence && tween->object == &object)
            act(*tween);
}

// ---- One value that changes ----

float Distance(float a, float b) { return std::abs(b - a); }
float Distance(Vec2 a, Vec2 b) { return glm::distance(a, b); }
float Distance(Vec3 a, Vec3 b) { return glm::distance(a, b); }
float Distance(glm::vec4 a, glm::vec4 b) { return glm::distance(a, b); }

// Moves one value by reading its start once and then setting it from the time alone, so that
// errors don't add up from frame to frame. The value needs adding, subtracting, scaling by a float
// and a Distance.
template <class Value> class Change : public Tween::State
{
public:
    float seconds;
    std::function<Value()> get;
    std::function<void(Value)> set;
    // Gets the eased part, which can leave 0 to 1 with curves that overshoot.
    std::function<Value(Value from, float part)> way;
    bool comesBack = false;

    void Rewind() override
    {
        // Puts the value back to where it began, for the next round of the sequence. The start
        // stays known, and a tween that has never played has nothing to put back.
        if (isStartKnown && owner)
            Run([this] { set(from); });
        State::Rewind();
    }

private:
    // Only once: in a sequence that starts again it goes the same way as the first time.
    void ReadStart()
    {
        if (isStartKnown)
            return;
        from = get();
        // A jump that begins during another would read a place in mid-air and end up there. It
        // takes the start of the one still running instead: with the ground at 0 and the first
        // jump at 3, the second also comes back to 0.
        if (comesBack)
            for (const auto& one : runningTweens)
                if (auto* other = dynamic_cast<const Change*>(one.get()); other && other->IsOnItsWayBack(*this))
                    from = other->from;
        isStartKnown = true;
        // By speed, `seconds` holds units per second: a way of 10 at 5 takes 2 seconds. At speed 0
        // it is over at once.
        length = bySpeed ? (seconds > 0 ? WayLength() / seconds : 0) : seconds;
    }

    bool IsOnItsWayBack(const Change& sameValue) const
    {
        // Two tweens change the same value if they run on one object and their getters have the
        // same type. Each lambda has a type of its own, so one place in the code makes one kind of
        // change.
        return comesBack && isStartKnown && IsRunning() && object == sameValue.object &&
               get.target_type() == sameValue.get.target_type();
    }

    std::optional<double> Play(double) override
    {
        // Read here and not just in Set, since the length is needed next and by speed it depends
        // on the start.
        Run([this] { ReadStart(); });
        if (ended)
            return 0;
        // With a delay of 1, a length of 2 and 3 loops, at time 7.5 it has played 6.5 of 6, which
        // leaves 0.5 for the next step of a sequence.
        double played = std::max(time - delay, 0.), whole = length * loops;
        if (loops != forever && played + slack >= whole)
        {
            PlayToEnd(true);
            return std::max(played - whole, 0.);
        }
        // The whole part is the round and the rest the place in it: 2.25 is a quarter into the
        // third round, which counts as 2. Without a length it stays at the start, as a division by
        // zero would tell nothing.
        double rounds = length > 0 ? played / length : 0;
        Set(int(rounds), float(rounds - std::floor(rounds)));
        Call(onUpdate);
        return {};
    }

    void PlayToEnd(bool callbacks) override
    {
        // The end of the last round, not simply the goal: back and forth with two loops, round 1
        // is turned around and the value ends where it began.
        Set(std::max(loops, 1) - 1, 1);
        End(callbacks);
    }

    void Set(int round, float part)
    {
        if (loopType == LoopType::BackAndForth && round % 2 == 1)
            part = 1 - part;
        Run(
            [&]
            {
                ReadStart();
                Value now = way(from, Eased(ease, part, overshoot));
                // Each round goes on from where the last one ended. From 0 to 10, halfway through
                // round 2 on a straight way, that is 5 + 2 * 10 = 25.
                if (loopType == LoopType::Incremental && round > 0)
                    now += (way(from, 1) - from) * float(round);
                set(now);
            });
    }

    float WayLength() const
    {
        // Measures a curve as 100 short straight pieces, without easing, so the result is close
        // but not exact for bent ways.
        constexpr int parts = 100;
        float sum = 0;
        for (int i = 0; i < parts; ++i)
            sum += Distance(way(from, float(i) / parts), way(from, float(i + 1) / parts));
        return sum;
    }

    Value from{};
    double length = 0;
    bool isStartKnown = false;
};

template <class Value> auto StraightTo(Value to)
{
    // At the end it gives the goal itself, since the sum could miss it by a rounding error.
    return [to](Value from, float part) { return part == 1 ? to : from + (to - from) * part; };
}

template <class Value, class Get, class Set, class Way>
Tween Begin(Ref<Thing> owner, float seconds, Get get, Set set, Way way, bool comesBack = false)
{
    auto change = std::make_shared<Change<Value>>();
    change->seconds = seconds > 0 ? seconds : 0; // also where it isn't a number
    change->get = std::move(get);
    change->set = std::move(set);
    change->way = std::move(way);
    change->comesBack = comesBack;
    return Tween(Run(change, std::move(owner)));
}

// Colors are changed as four numbers, for which the arithmetic and Distance exist.
glm::vec4 Numbers(Color color) { return {color.r, color.g, color.b, color.a}; }
Color ToColor(glm::vec4 numbers) { return {numbers.r, numbers.g, numbers.b, numbers.a}; }
} // namespace

// Only `to` decides the type of value; type_identity keeps the two functions out of that, so that
// plain lambdas can be passed.
template <class Value> Tween TweenTo(Ref<Thing> owner, Value to, float seconds,
                                     std::type_identity_t<std::function<Value()>> get,
                                     std::type_identity_t<std::function<void(Value)>> set)
{
    if constexpr (std::is_same_v<Value, Color>)
        return Begin<glm::vec4>(
            std::move(owner), seconds, [get = std::move(get)] { return Numbers(get()); },
            [set = std::move(set)](glm::vec4 now) { set(ToColor(now)); }, StraightTo(Numbers(to)));
    else
        return Begin<Value>(std::move(owner), seconds, std::move(get), std::move(set), StraightTo(to));
}
// The template is defined in a source file, so only the types named here can be used from others.
template Tween TweenTo(Ref<Thing>, Color, float, std::function<Color()>, std::function<void(Color)>);
template Tween TweenTo(Ref<Thing>, float, float, std::function<float()>, std::function<void(float)>);
template Tween TweenTo(Ref<Thing>, Vec2, float, std::function<Vec2()>, std::function<void(Vec2)>);
template Tween TweenTo(Ref<Thing>, Vec3, float, std::function<Vec3()>, std::function<void(Vec3)>);

Tween TweenValue(Ref<Thing> owner, float from, float to, float seconds, std::function<void(float)> set)
{
    // The getter tells a fixed start, so nothing is read from the owner.
    return TweenTo(
        std::move(owner), to, seconds, [from] { return from; }, std::move(set));
}
Tween TweenValue(Ref<Thing> owner, Vec3 from, Vec3 to, float seconds, std::function<void(Vec3)> set)
{
    return TweenTo(
        std::move(owner), to, seconds, [from] { return from; }, std::move(set));
}
Tween TweenValue(Ref<Thing> owner, Color from, Color to, float seconds, std::function<void(Color)> set)
{
    return TweenTo(
        std::move(owner), to, seconds, [from] { return from; }, std::move(set));
}
Tween TweenAlong(Ref<Thing> owner, float seconds, std::function<Vec3()> get, std::function<void(Vec3)> set,
                 std::function<Vec3(Vec3 from, float part)> way)
{
    return Begin<Vec3>(std::move(owner), seconds, std::move(get), std::move(set), std::move(way));
}
Tween TweenThereAndBack(Ref<Thing> owner, float seconds, std::function<Vec3()> get, std::function<void(Vec3)> set,
                        std::function<Vec3(Vec3 from, float part)> way)
{
    // Linear in place of the usual ease, so that the way alone shapes the movement. The flag lets
    // a new one take over the start of one still running.
    return Begin<Vec3>(std::move(owner), seconds, std::move(get), std::move(set), std::move(way), true)
        .Ease(Ease::Linear);
}

void StopAllTweens()
{
    // Just marks them and leaves the list whole, since this may be called from a callback while
    // RunTweens goes through it.
    for (auto& tween : runningTweens)
        tween->ended = true;
}

// ---- Settings ----

Tween& Tween::Ease(::Ease ease, float overshoot)
{
    state->ease = ease;
    state->overshoot = overshoot;
    return *this;
}
Tween& Tween::Delay(float seconds)
{
    state->delay = seconds;
    return *this;
}
Tween& Tween::Loop(int times, LoopType type)
{
    // Zero or fewer rounds count as one.
    state->loops = times == forever ? forever : std::max(times, 1);
    state->loopType = type;
    return *this;
}
Tween& Tween::BySpeed()
{
    state->bySpeed = true;
    return *this;
}
Tween& Tween::RealTime()
{
    state->realTime = true;
    return *this;
}
Tween& Tween::OnStart(std::function<void()> call)
{
    state->onStart = std::move(call);
    return *this;
}
Tween& Tween::OnUpdate(std::function<void()> call)
{
    state->onUpdate = std::move(call);
    return *this;
}
Tween& Tween::Then(std::function<void()> call)
{
    state->then = std::move(call);
    return *this;
}

void Tween::Stop()
{
    // The value stays where it is and no callback follows, unlike with Complete.
    if (state)
        state->ended = true;
}
void Tween::Complete(bool callbacks)
{
    if (state)
        state->Complete(callbacks);
}
void Tween::Pause(bool paused)
{
    if (state)
        state->paused = paused;
}
bool Tween::IsRunning() const { return state && state->IsRunning(); }

void Object::StopTweens()
{
    EachOn(*this, [](Tween::State& tween) { tween.ended = true; });
}
void Object::CompleteTweens(bool callbacks)
{
    EachOn(*this, [callbacks](Tween::State& tween) { tween.Complete(callbacks); });
}
bool Object::IsMoving() const
{
    bool moving = false;
    // Paused tweens and those still in their delay count as well, and a sequence counts as one.
    EachOn(*this, [&](const Tween::State&) { moving = true; });
    return moving;
}

// ---- Sequences ----

namespace
{
// Plays its steps in order, each once all parts of the one before are over. `current` is the step
// being played, or the number of steps when a round is through.
class Steps : public Tween::State
{
public:
    std::vector<std::vector<std::shared_ptr<Tween::State>>> steps; // parts of a step start together

    void Rewind() override
    {
        RewindSteps();
        round = 0;
        State::Rewind();
    }

private:
    void RewindSteps()
    {
        // Backwards, so that the oldest start is written last. With x going from 0 to 5 and then
        // to 10, the second puts it back to 5 and the first to 0. Steps not reached yet are left
        // out, and the limit covers a round that is through.
        for (size_t i = std::min(current + 1, steps.size()); i-- > 0;)
            for (size_t part = steps[i].size(); part-- > 0;)
                steps[i][part]->Rewind();
        current = 0;
    }

    std::optional<double> Play(double seconds) override
    {
        // In the frame in which the delay runs out, only the time after it counts: a delay of 1
        // and a time of 1.25 after a frame of 0.5 leave 0.25.
        double left = std::clamp(time - delay, 0., seconds);
        for (int turns = 0; IsRunning(); ++turns)
        {
            if (current < steps.size())
            {
                // `left` shrinks to what the step didn't use, so the next one begins in the same
                // frame: a step of 0.1 seconds in a frame of 0.25 passes on 0.15.
                if (!PlayStep(left))
                    break;
                ++current;
                continue;
            }
            ++round;
            if (round == loops)
            {
                End(true);
                return left;
            }
            // Without this, an endless sequence of steps that take no time would hang here. It
            // goes on in the next frame.
            if (turns > 1000) // nothing in it takes time
                break;
            RewindSteps();
        }
        Call(onUpdate);
        return {};
    }

    // Whether the step has ended; `left` is the time that it didn't need.
    bool PlayStep(double& left)
    {
        bool over = true;
        // The slowest part decides. If parts with 0.1 and 0.2 seconds to go get 0.25, they leave
        // 0.15 and 0.05, and the step passes on 0.05.
        double least = left;
        const auto parts = steps[current]; // a callback may complete the whole sequence
        for (const auto& tween : parts)
        {
            // Ended in an earlier frame, or stopped by somebody; it neither holds the step up nor
            // uses time.
            if (!tween->IsRunning())
                continue;
            if (auto rest = tween->GoOn(left))
                least = std::min(least, *rest);
            else
                over = false;
        }
        left = least;
        return over;
    }

    void PlayToEnd(bool callbacks) override
    {
        // Finishes what is left of this round in order, so that later steps start from the right
        // values. Further rounds are not played. A callback may end the sequence, hence the
        // question before each step and again below.
        for (; IsRunning() && current < steps.size(); ++current)
        {
            const auto parts = steps[current];
            for (const auto& tween : parts)
                tween->Complete(callbacks);
        }
        if (IsRunning())
            End(callbacks);
    }

    size_t current = 0;
    int round = 0;
};

// Valid only for states made by the constructor below, which puts Steps into each Sequence.
Steps& StepsOf(const std::shared_ptr<Tween::State>& state) { return static_cast<Steps&>(*state); }
} // namespace

Sequence::Sequence(Ref<Thing> owner) : Tween(Run(std::make_shared<Steps>(), std::move(owner))) {}

Sequence& Sequence::Add(Tween next)
{
    StepsOf(state).steps.emplace_back();
    // If the handle is empty, the new step stays empty too, and playing passes over it without
    // using time.
    return With(std::move(next));
}

Sequence& Sequence::With(Tween next)
{
    auto& steps = StepsOf(state).steps;
    if (steps.empty())
        steps.emplace_back();
    if (next.state)
    {
        // From now on the sequence alone gives it time, and RunTweens drops it from its list.
        next.state->inSequence = true;
        steps.back().push_back(std::move(next.state));
    }
    return *this;
}

Sequence& Sequence::Wait(float seconds)
{
    // A tween of a number that goes nowhere, just for the time that it takes.
    return Add(TweenValue(state->owner, 0, 0, seconds, [](float) {}));
}

Sequence& Sequence::Call(std::function<void()> call)
{
    // A step of no length ends as soon as the sequence comes to it, and its `then` is the call.
    // Wait has always put a tween at the back, so there is one to take it.
    Wait(0);
    StepsOf(state).steps.back().back()->then = std::move(call);
    return *this;
}

Sequence& Sequence::Loop(int times)
{
    state->loops = times == forever ? forever : std::max(times, 1);
    return *this;
}
