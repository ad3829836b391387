/*
 * Plays a machine of states on an object: clips move its parts, events make calls, and behaviours
 * are told when a state is entered, played and left. Each frame Step advances the layers, follows
 * the conditions and then shows the pose. Beginning a state only sets up its layer; Entered and
 * the first events come when that layer next advances. Events and behaviours can start other
 * states or switch the object off in the middle of a step, so turn numbers and IsActive are
 * checked again after such calls.
 */
#include "stage/animation.h"

#include "stage/objects/scene-file.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/time/machine.h"
#include "stage/time/pose.h"

#include <map>
#include <set>

SCENE_TYPE(Animation)

namespace
{
// Seconds by which a state may count as ended early, and by which heard starts behind time.
constexpr double slack = 1e-5;

// In clips a call may stand without an object: "EnableCollider" is one of the animated object, of those above it or of
// those below it.
Object& WhoAnswers(Object& object, const std::string& operation)
{
    auto answers = [&](const Ref<Component>& component) { return component->Type().Call(operation) != nullptr; };
    // The nearest one upwards wins, the object itself first; only then are those below asked.
    for (Ref<Object> at = object; at; at = at->Parent())
        if (auto all = at->GetAll<Component>(); std::any_of(all.begin(), all.end(), answers))
            return *at;
    for (const auto& component : object.GetAllInChildren<Component>(true))
        if (answers(component))
            return component->object;
    return object;
}

Responses ReadResponse(Object& object, const std::string& text)
{
    // Cut at the bracket before the dot is looked for, so a dot in an argument doesn't count:
    // "Wait(0.5)" gives "Wait", which names no object, and is read as "..Wait(0.5)" from the one
    // that answers.
    std::string call = text.substr(0, text.find('('));
    bool named = call.find('.') != call.npos;
    Responses response;
    ReadFor(named ? &object : &WhoAnswers(object, call), object.Name() + " plays a clip whose event",
            [&](const FieldReader& reader) { ReadField(response, Json(named ? text : ".." + text), reader); });
    return response;
}
} // namespace

// Plays the states of one machine on one object.
class AnimationPlayer
{
public:
    using State = Machine::State;

    struct Layer
    {
        const State* state = nullptr;
        double time = 0;  // played, in all rounds together
        double heard = 0; // up to here events have run
        // Different for each Begin, so a state that was begun again can be told from one that went
        // on.
        unsigned turn = 0;
        // Whether the behaviours have heard Entered, and whether this state has been shown before.
        bool entered = false, posed = false;
        std::vector<std::optional<size_t>> parts; // of the pose, for each track of the clip
    };

    std::shared_ptr<const Machine> machine = std::make_shared<Machine>();
    Pose pose;
    std::array<Layer, Machine::layers> layers;
    bool running = false;

    // Begins anew from the machine's start states. The layers and the list of left states are
    // emptied before Begin, so no behaviour hears that a former state was left. Behaviours already
    // made are kept.
    void Start(Animation& animation)
    {
        self = &animation;
        running = true;
        pose.GoBack();
        layers = {};
        left.clear();
        triggers.clear();
        bools.clear();
        for (int layer = 0; layer < Machine::layers; ++layer)
            if (const State* state = machine->StartOf(layer))
                Begin(*state, 0);
        Show(0);
    }

    // Without a start, a state that still plays is left alone and any other begins; the picture
    // follows with the next Step. With a start, a share of the length, the pose is shown at once:
    // 0.5 in a state of 2 seconds is 1 second.
    void Play(const State& state, std::optional<float> start)
    {
        Layer& layer = LayerOf(state);
        if (!start)
        {
            if (layer.state != &state || HasEnded(layer))
                Begin(state, 0);
            return;
        }
        double time = std::max(*start, 0.f) * state.Length();
        // Going forward within the state keeps its turn and moves heard along, so the events that
        // are jumped over don't run. Going back begins it again.
        if (layer.state == &state && time >= layer.time)
            layer.time = layer.heard = time;
        else
            Begin(state, time);
        Show(softEnd);
    }

    void Step(float seconds)
    {
        // A state that hasn't been entered gets no time in its first step, so its events at 0 run
        // while it stands at its start.
        for (Layer& layer : layers)
            if (layer.state && IsActive())
                Advance(layer, layer.entered ? seconds * Speed(layer) : 0);
        // Looked at again after the layers have moved: the states they have come to may have
        // conditions that a waiting trigger or a bool meets.
        FollowConditions();
        if (IsActive())
            Show(seconds);
    }

    void Trigger(const std::string& name)
    {
        // Stays until a condition uses it up or Start clears it, so it may come before the state
        // that answers it.
        triggers.insert(name);
        FollowConditions();
    }
    void SetBool(const std::string& name, bool value)
    {
        // Only the names that are on are kept; one that was never set counts as off.
        value ? (void)bools.insert(name) : (void)bools.erase(name);
        FollowConditions();
    }
    bool Answers(const std::string& name) const
    {
        auto names = [&](const std::vector<Machine::Condition>& when)
        {
            return std::any_of(when.begin(), when.end(),
                               [&](const Machine::Condition& condition)
                               { return condition.name == name || condition.name == "!" + name; });
        };
        return names(machine->when) || std::any_of(machine->states.begin(), machine->states.end(),
                                                   [&](const State& state) { return names(state.when); });
    }

private:
    static constexpr float softEnd = 1000; // long enough for whatever changes softly to be there

    Layer& LayerOf(const State& state) { return layers.at(size_t(state.layer)); }
    // The order matters: self is null until Start has set running.
    bool IsActive() const { return running && self->IsActive(); }
    double Speed(const Layer& layer) const { return self->speed * layer.state->speed; }
    // Needs a layer with a state. Without the slack, frame times that add up to just under the
    // length would cost one more frame.
    static bool HasEnded(const Layer& layer)
    {
        return layer.state->Ends() && layer.time + slack >= layer.state->Length();
    }

    void Begin(const State& state, double time)
    {
        Layer& layer = LayerOf(state);
        // Only a state whose behaviours were due to hear Entered is told that it was left.
        if (layer.entered)
            left.push_back(layer.state);
        // Must come before the layer is overwritten, which is where the parts of the former clip
        // are known.
        for (const auto& part : layer.parts)
            if (part)
                pose.Soften(*part);
        // heard starts just behind time, so an event at the very start is still to come: 0 is
        // greater than -0.00001.
        layer = {&state, time, time - slack, ++turns, false, false, {}};
        if (state.clip)
            for (const Clip::Track& track : state.clip->tracks)
                layer.parts.push_back(pose.Find(self->object, track));
    }

    void Enter(Layer& layer)
    {
        // Emptied before the calls, as a behaviour may start a state and so add to the list. It is
        // shared by all layers, so the first one to advance tells them.
        for (const State* state : std::exchange(left, {}))
            Tell(*state, [this](StateBehaviour& behaviour) { behaviour.Left(*self); });
        // Set before the call: if Entered starts another state, Begin must see this one as
        // entered, to have it told Left.
        if (!std::exchange(layer.entered, true))
            Tell(*layer.state, [this](StateBehaviour& behaviour) { behaviour.Entered(*self); });
    }

    // Moves a layer on and carries the time left over into the next state. At 0.98 in a state of 1
    // second, a step of 0.05 gives the next one 0.03.
    void Advance(Layer& layer, double seconds)
    {
        for (int states = 0; states < 10; ++states) // some may take no time
        {
            Enter(layer);
            // Taken after Enter, whose behaviours may already have changed the state.
            const State& state = *layer.state;
            unsigned turn = layer.turn;
            layer.time += seconds;
            bool over = HasEnded(layer);
            double rest = layer.time - state.Length();
            if (over)
                layer.time = state.Length();
            RunEvents(layer);
            // An event may have begun another state or switched the object off; then the old
            // state's behaviours hear no more of playing.
            if (layer.turn == turn && IsActive())
                Tell(state,
                     [&](StateBehaviour& behaviour) { behaviour.Playing(*self, float(layer.time / state.Length())); });
            if (!over || state.then.empty() || Speed(layer) <= 0 || layer.turn != turn || !IsActive())
                return;
            Begin(*machine->Find(state.then), 0);
            // A state that ended within the slack has a rest slightly below 0.
            seconds = std::max(rest, 0.);
        }
    }

    // Runs what lies after heard and up to time. The span leaves out its start and includes its
    // end, so an event on the border of two frames runs once.
    void RunEvents(Layer& layer)
    {
        const State& state = *layer.state;
        // heard moves on even when the speed is 0 or less, so nothing is made up for later.
        double from = std::exchange(layer.heard, layer.time), length = state.Length();
        if (Speed(layer) <= 0)
            return;
        std::vector<std::pair<double, const Clip::Event*>> due;
        auto collect = [&](const std::vector<Clip::Event>& events)
        {
            // A looping state is searched round by round: with a length of 1, going from 0.9 to
            // 2.1, an event at 0.95 is due at 0.95 and 1.95. One set beyond the length runs at its
            // end.
            double last = state.Ends() ? 0 : std::floor(layer.time / length);
            for (double round = std::max(std::floor(from / length), 0.); round <= last; ++round)
                for (const Clip::Event& event : events)
                    if (double time = round * length + std::min(double(event.time), length);
                        time > from && time <= layer.time)
                        due.emplace_back(time, &event);
        };
        if (state.clip && !state.clip->events.empty())
            collect(state.clip->events);
        if (!state.events.empty())
            collect(state.events);
        // Stable, so at the same time the clip's events come before the state's.
        std::stable_sort(due.begin(), due.end(), [](const auto& a, const auto& b) { return a.first < b.first; });
        unsigned turn = layer.turn;
        for (const auto& [time, event] : due)
            for (const Clip::Response& response : event->responses)
                if (layer.turn == turn && IsActive())
                    Run(response);
    }

    void Run(const Clip::Response& response)
    {
        Responses answer;
        try
        {
            // Read anew for each event, so it finds the objects that answer now.
            answer = ReadResponse(self->object, response.call);
        }
        catch (const SceneError& failure)
        {
            if (response.isNeeded)
                LogError(failure.what());
            return;
        }
        // Outside the try, so a SceneError from the call itself isn't taken for a missing answer.
        answer();
    }

    template <class Call> void Tell(const State& state, Call call)
    {
        if (state.behaviours.empty())
            return;
        // Made when the state first has something to tell, then kept. The call below may come back
        // here for other states; adding to a map leaves found valid.
        auto [found, isNew] = behaviours.try_emplace(&state);
        if (isNew)
            for (const Machine::Behaviour& behaviour : state.behaviours)
                Guarded(self, "a state behaviour",
                        [&]
                        {
                            std::unique_ptr<Thing> made = behaviour.type->make();
                            ReadFor(&self->object, self->object.Name() + ", " + state.name,
                                    [&](const FieldReader& reader)
                                    { ReadRecord(*behaviour.type, made.get(), behaviour.fields, reader); });
                            found->second.emplace_back(&dynamic_cast<StateBehaviour&>(*made.release()));
                        });
        for (auto& behaviour : found->second)
            Guarded(self, "a state behaviour", [&] { call(*behaviour); });
    }

    void FollowConditions()
    {
        // Bools can send two states to each other without end, so one call makes ten changes at
        // most.
        for (int changes = 0; changes < 10 && IsActive(); ++changes)
        {
            // The first condition that holds wins; the states now playing are asked before the
            // machine's own list.
            const Machine::Condition* met = nullptr;
            auto look = [&](const std::vector<Machine::Condition>& when)
            {
                for (const Machine::Condition& condition : when)
                    if (!met && Holds(condition))
                        met = &condition;
            };
            for (const Layer& layer : layers)
                if (layer.state)
                    look(layer.state->when);
            look(machine->when);
            if (!met)
                return;
            // One condition uses a trigger up, even when its state is already playing and just
            // goes on.
            triggers.erase(met->name);
            Play(*machine->Find(met->state), {});
        }
    }
    bool Holds(const Machine::Condition& condition)
    {
        if (triggers.contains(condition.name))
            return true;
        const State& state = *machine->Find(condition.state);
        // "!open" holds while open is off.
        bool on = condition.name[0] == '!' ? !bools.contains(condition.name.substr(1)) : bools.contains(condition.name);
        // A bool stays on, so it doesn't count for the state its layer already plays; otherwise
        // that state would begin again whenever it had ended.
        return on && LayerOf(state).state != &state;
    }

    void Show(float seconds)
    {
        for (Layer& layer : layers)
        {
            if (!layer.state || !layer.state->clip)
                continue;
            const Clip& clip = *layer.state->clip;
            // The layer counts all rounds: 2.5 seconds in a looping clip of 1 second show the
            // moment 0.5.
            double time = layer.state->Ends() ? layer.time : std::fmod(layer.time, double(clip.length));
            for (size_t i = 0; i < clip.tracks.size(); ++i)
                if (layer.parts[i])
                    pose.Ask(*layer.parts[i], clip.tracks[i].property, clip.tracks[i].At(float(time)), !layer.posed);
            layer.posed = true;
        }
        pose.Take(seconds);
    }

    Animation* self = nullptr;
    unsigned turns = 0;             // states begun, in all layers
    std::vector<const State*> left; // and not told yet
    std::set<std::string> triggers, bools;
    std::map<const State*, std::vector<std::unique_ptr<StateBehaviour>>> behaviours;
};

void FieldKind<std::shared_ptr<AnimationPlayer>>::Read(std::shared_ptr<AnimationPlayer>& player, const Json& json,
                                                       const FieldReader& reader)
{
    // Read into a copy that replaces the machine when done. Copied players share the old one and
    // mustn't change with it, and a failed reading leaves it in place.
    auto machine = std::make_shared<Machine>(*player->machine);
    machine->Read(json, reader);
    player->machine = machine;
}

void FieldKind<std::shared_ptr<AnimationPlayer>>::Copy(const std::shared_ptr<AnimationPlayer>& from,
                                                       std::shared_ptr<AnimationPlayer>& to)
{
    // The machine is const and can be shared. Layers, triggers and bools aren't copied, so the
    // copy doesn't take over what is playing.
    to->machine = from->machine;
    to->pose = from->pose.InCopy();
}

// All that are active, in the order in which they became so.
class Animations
{
public:
    static void Add(Animation& animation)
    {
        if (std::find(all.begin(), all.end(), &animation) == all.end())
            all.push_back(animation);
    }

private:
    static void Step()
    {
        // By index and with a Ref of its own, as a step may enable another animation and make the
        // list grow; that one is still stepped in this frame.
        for (size_t i = 0; i < all.size(); ++i)
            if (Ref<Animation> animation = all[i]; animation && animation->IsActive())
                animation->player->Step(FrameTime());
        std::erase_if(all, [](const Ref<Animation>& animation) { return !animation || !animation->IsActive(); });
    }

    inline static std::vector<Ref<Animation>> all;
    inline static FrameStep step{Phase::Animation, &Step};
};

// ---- The component ----

Animation::Animation() : player(std::make_shared<AnimationPlayer>()) {}

void Animation::ReadFields(const Json& record, const FieldReader& reader)
{
    // Whatever isn't speed belongs to the machine, so speed is taken out of a copy.
    Json states = record;
    if (record.contains("speed"))
    {
        ReadField(speed, record["speed"], reader.Within(".speed"));
        states.erase("speed");
    }
    ReadField(player, states, reader);
}

void Animation::Enabled()
{
    if (!player->running) // unless somebody has played a state already
        player->Start(*this);
    Animations::Add(*this);
}

// The layers stay as they are, but State names none, and the next Enabled starts from the
// beginning.
void Animation::Disabled() { player->running = false; }

void Animation::Play(const std::string& state) { PlayFrom(state, {}); }

void Animation::Play(const std::string& state, float start) { PlayFrom(state, start); }

void Animation::PlayFrom(const std::string& name, std::optional<float> start)
{
    const Machine::State* state = player->machine->Find(name);
    if (!state)
        LogError(object.Name() + " has no animation state " + name);
    if (!state || !IsActive())
        return;
    // Start has to come before Play, since it sets self and clears the layers.
    if (!player->running)
        player->Start(*this);
    player->Play(*state, start);
}

CallInfo Animation::PlayCall()
{
    auto call = CallOf<Animation, static_cast<void (Animation::*)(const std::string&)>(&Animation::Play)>("Play");
    call.check = [](Thing& owner, const Argument& argument, const FieldReader& reader)
    {
        const auto& state = *static_cast<const std::string*>(argument.get());
        if (!static_cast<Animation&>(owner).HasState(state))
            reader.Fail("there is no animation state " + state);
    };
    return call;
}

void Animation::Reset()
{
    if (IsActive())
        player->Start(*this);
}

bool Animation::IsPlaying(const std::string& state) const
{
    for (int layer = 0; layer < Machine::layers; ++layer)
        if (State(layer) == state)
            return true;
    return false;
}

// Empty for an idle layer or a stopped player. The reference points into the machine, so it
// shouldn't be kept beyond it.
const std::string& Animation::State(int layer) const
{
    static const std::string none;
    const Machine::State* state = player->running ? player->layers.at(size_t(layer)).state : nullptr;
    return state ? state->name : none;
}

// Goes beyond 1 in a looping state: 2.5 seconds at a length of 1 give 2.5.
float Animation::Progress(int layer) const
{
    const auto& played = player->layers.at(size_t(layer));
    return played.state ? float(played.time / played.state->Length()) : 0;
}

bool Animation::HasState(const std::string& state) const { return player->machine->Find(state) != nullptr; }

float Animation::Length(const std::string& name) const
{
    const Machine::State* state = player->machine->Find(name);
    return state ? state->Length() : 0;
}

void Animation::Trigger(const std::string& name)
{
    // A name that no condition of the machine mentions is logged, not kept.
    if (player->Answers(name))
        player->Trigger(name);
    else
        LogError(object.Name() + " has no animation state that answers " + name);
}

void Animation::SetBool(const std::string& name, bool value)
{
    if (player->Answers(name))
        player->SetBool(name, value);
    else
        LogError(object.Name() + " has no animation state that answers " + name);
}

// ---- Looking for mistakes ----

std::vector<std::string> Animation::Needs() const
{
    std::vector<std::string> needs;
    EachNeed([&](const std::string& need, bool) { needs.push_back(need); });
    return needs;
}

std::vector<std::string> Animation::Problems() const
{
    std::vector<std::string> problems;
    EachNeed(
        [&](const std::string& need, bool met)
        {
            if (!met)
                problems.push_back(need);
        });
    return problems;
}

// Tries each event and track on the object as it is now. Needs collects all that is heard,
// Problems only what isn't met.
void Animation::EachNeed(const std::function<void(const std::string& need, bool met)>& hear) const
{
    auto hearEvents = [&](const std::string& place, const std::vector<Clip::Event>& events)
    {
        for (const Clip::Event& event : events)
            for (const Clip::Response& response : event.responses)
            {
                bool met = true;
                try
                {
                    // Only read, not called: a SceneError shows that the call finds no answer.
                    ReadResponse(object, response.call);
                }
                catch (const SceneError&)
                {
                    met = false;
                }
                hear(place + " needs an answer to " + response.call, met);
            }
    };
    for (const Machine::State& state : player->machine->states)
    {
        hearEvents("state " + state.name, state.events);
        if (!state.clip)
            continue;
        std::string place = "clip " + state.clip->name;
        hearEvents(place, state.clip->events);
        // Looked up in a pose made for the purpose, so the player's own isn't touched.
        for (const Clip::Track& track : state.clip->tracks)
            hear(place + " needs " + track.part + " with " + NameOf(track.property),
                 Pose().Find(object, track).has_value());
    }
}
