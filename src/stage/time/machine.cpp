/*
 * Builds the states of an animation from JSON and finds them by name or by layer. Read takes a
 * record or the name of a file, and since a record may build on another machine, it calls itself
 * and adds to the same states. ReadState loads what a state plays and cuts the clip down to the
 * parts of its layer. Check comes at the end of each Read, when the names that states go on to can
 * be looked up.
 */
#include "stage/time/machine.h"

#include "stage/animation.h"
#include "stage/objects/scene-file.h"

namespace
{
std::vector<Machine::Condition> ReadConditions(const Json& json, const FieldReader& reader)
{
    if (!json.is_object())
        reader.Fail("must be a record like { \"Eat\": \"Eating\" }");
    std::vector<Machine::Condition> conditions;
    for (const auto& [name, state] : json.items())
    {
        conditions.push_back({name, {}});
        ReadField(conditions.back().state, state, reader.Within("." + name));
    }
    return conditions;
}

// Read again for each object that plays; here only to find mistakes when the scene is loaded.
Machine::Behaviour ReadBehaviour(const std::string& name, const Json& fields, const FieldReader& reader)
{
    // Makes a behaviour just to see that the type fits and the fields can be read, then lets it
    // go. What is kept is the type and the raw fields, so a mistake shows here and not when an
    // object starts to play.
    const TypeInfo& type = reader.TypeMeant(name);
    std::unique_ptr<Thing> made = type.make ? type.make() : nullptr;
    if (!dynamic_cast<StateBehaviour*>(made.get()))
        reader.Fail("there is no state behaviour " + name);
    ReadRecord(type, made.get(), fields, reader);
    return {&type, fields};
}
} // namespace

void Machine::Read(const Json& json, const FieldReader& reader)
{
    if (json.is_string())
    {
        std::string name = json.get<std::string>(), path = DataFile(name, "machines", ".json");
        if (path.empty())
            reader.Fail("there is no machine " + name);
        Read(ReadJson(path), reader.Within(", machine " + name).InFolderOf(name));
        return;
    }
    if (!json.is_object())
        reader.Fail("must be a record of states or the name of a machine");
    // Read before the record's own entries, so that these can replace states of the same name and
    // put their conditions first.
    if (json.contains("machine"))
        Read(json["machine"], reader);
    // Has to be known before the first state is read, since ReadState cuts clips by it.
    if (json.contains("layers"))
        ReadField(partsOfLayers, json["layers"], reader.Within(".layers"));
    for (const auto& [key, value] : json.items())
    {
        FieldReader at = reader.Within("." + key);
        if (key == "start")
            ReadField(start, value, at);
        else if (key == "when")
        {
            auto added = ReadConditions(value, at);
            // In front of those from the machine it builds on, but in their own order: own A, B
            // and inherited C give A, B, C.
            when.insert(when.begin(), added.begin(), added.end());
        }
        else if (key == "states")
            for (const auto& [name, state] : value.items())
                ReadState(name, state, at.Within("." + name));
        else if (key != "machine" && key != "layers")
            ReadState(key, value, at);
    }
    // Not before all states are in, as one may go on to another that is read later. A machine that
    // others build on is checked by itself too, so it can't name states that only they add.
    Check(reader);
}

void Machine::ReadState(const std::string& name, const Json& json, const FieldReader& reader)
{
    State state;
    state.name = name;
    // Takes a clip written out in place, the name of one, or null for a state in which nothing
    // moves. One written in place gets the name of the state.
    auto readClip = [&](const Json& clip, const FieldReader& at)
    {
        if (clip.is_object())
            state.clip = Clip::From(clip, name, at);
        else if (clip.is_string())
            TellingWhere(at, [&] { state.clip = Clip::Named(clip.get<std::string>()); });
        else if (!clip.is_null())
            at.Fail("must be the name of a clip");
    };
    if (!json.is_object())
        readClip(json, reader);
    else
        for (const auto& [key, value] : json.items())
        {
            FieldReader at = reader.Within("." + key);
            if (key == "clip")
                readClip(value, at);
            else if (key == "then")
                ReadField(state.then, value, at);
            else if (key == "speed")
                ReadField(state.speed, value, at);
            else if (key == "layer")
                ReadField(state.layer, value, at);
            else if (key == "when")
                state.when = ReadConditions(value, at);
            else if (key == "events")
                state.events = ReadEvents(value, at);
            else
                state.behaviours.push_back(ReadBehaviour(key, value, at));
        }
    // Layers count from 0, so with three of them 2 is the last.
    if (state.layer < 0 || state.layer >= layers)
        reader.Fail("is on a layer that there isn't");
    if (state.clip && !partsOfLayers.empty())
        state.clip = OfLayer(*state.clip, state.layer);
    // A state of the same name is replaced as a whole, not field by field, but keeps its place in
    // the list, on which StartOf depends.
    auto known = std::find_if(states.begin(), states.end(), [&](const State& one) { return one.name == name; });
    if (known == states.end())
        states.push_back(std::move(state));
    else
        *known = std::move(state);
}

std::shared_ptr<const Clip> Machine::OfLayer(const Clip& whole, int layer) const
{
    auto layerOf = [&](const Clip::Track& track)
    {
        // The first name in the path decides for all below it: "Body/Arm" goes by "Body". A path
        // without a slash is taken whole.
        std::string first = track.part.substr(0, track.part.find('/'));
        // Begins at 1, as layer 0 gets whatever no higher layer lists. If two list the same part,
        // the lower of them has it.
        for (size_t i = 1; i < partsOfLayers.size(); ++i)
            if (std::ranges::count(partsOfLayers[i], first))
                return int(i);
        return 0;
    };
    // The clip may be shared with other states and machines, so tracks are taken out of a copy.
    auto part = std::make_shared<Clip>(whole);
    std::erase_if(part->tracks, [&](const Clip::Track& track) { return layerOf(track) != layer; });
    if (layer > 0)
        part->events.clear(); // told once
    return part;
}

void Machine::Check(const FieldReader& reader) const
{
    auto check = [&](const std::string& name)
    {
        // An empty name means that nothing was given, which is allowed.
        if (!name.empty() && !Find(name))
            reader.Fail("goes on to a state that it doesn't have: " + name);
    };
    check(start);
    for (const Condition& condition : when)
        check(condition.state);
    for (const State& state : states)
    {
        check(state.then);
        for (const Condition& condition : state.when)
            check(condition.state);
    }
}

// The pointer goes into the list of states, so it holds only until Read changes that list.
const Machine::State* Machine::Find(const std::string& name) const
{
    auto found = std::find_if(states.begin(), states.end(), [&](const State& state) { return state.name == name; });
    return found == states.end() ? nullptr : &*found;
}

const Machine::State* Machine::StartOf(int layer) const
{
    // A start on another layer doesn't count here; that layer begins with the first state listed
    // for it, or with none.
    if (const State* state = Find(start); state && state->layer == layer)
        return state;
    auto first = std::find_if(states.begin(), states.end(), [&](const State& state) { return state.layer == layer; });
    return first == states.end() ? nullptr : &*first;
}
