/*
 * Reads clips from JSON and works out the value of a track at a given time. Clip::Named loads a
 * file once and keeps it; Clip::From reads settings, events and tracks, settles the length and
 * only then smooths the keys, as the seam of a loop depends on that length. Track::At relies on
 * what reading ensures: at least one key, and times that rise strictly.
 */
#include "stage/time/clip.h"

#include "stage/drawing.h"
#include "stage/objects/scene-file.h"

#include <map>

namespace
{
using Property = Clip::Property;

const std::map<std::string, Property> properties = {
    {"at", Property::At},
    {"by", Property::By},
    {"angle", Property::Angle},
    {"turn", Property::Turn},
    {"scale", Property::Scale},
    {"grow", Property::Grow},
    {"color", Property::Color},
    {"alpha", Property::Alpha},
    {"sprite", Property::Sprite},
    {"shown", Property::Shown},
    {"order", Property::Order},
    {"masking", Property::Masking},
    {"particles", Property::Particles},
};

// Rests on the order in which Property declares its values: Sprite and those after it change at
// once, with nothing in between.
bool Leaps(Property property) { return property >= Property::Sprite; }

template <class Value> Value Read(const Json& json, const FieldReader& reader)
{
    Value value{};
    ReadField(value, json, reader);
    return value;
}

Clip::Value ReadValue(Property property, const Json& json, const FieldReader& reader)
{
    // A single number goes into the first of the four; the rest stay 0.
    auto number = [](auto value) { return Clip::Value{glm::vec4(float(value), 0, 0, 0), {}}; };
    switch (property)
    {
    case Property::At: // the last number: whether z counts
        // [1, 2] gets 0 as its last number, [1, 2, 0] gets 1.
        return {glm::vec4(Read<Vec3>(json, reader), json.size() == 3), {}};
    case Property::Angle:
    case Property::Turn:
        // A bare 90 becomes (0, 0, 90, 0), while a list has 1 as its last number.
        if (json.is_number())
            return {glm::vec4(0, 0, json.get<float>(), 0), {}};
        return {glm::vec4(Read<Vec3>(json, reader), 1), {}};
    case Property::By:
    case Property::Scale:
    case Property::Grow: return {glm::vec4(Read<Vec3>(json, reader), 0), {}};
    case Property::Color:
    {
        Color color = Read<Color>(json, reader);
        // The color's own alpha is left out, as alpha is a property by itself.
        return {{color.r, color.g, color.b, 0}, {}};
    }
    case Property::Alpha: return number(Read<float>(json, reader));
    case Property::Sprite: return {{}, Read<Sprite>(json, reader)};
    case Property::Shown:
    case Property::Particles: return number(Read<bool>(json, reader));
    case Property::Order: return number(Read<int>(json, reader));
    case Property::Masking: return number(Read<Masking>(json, reader));
    }
    return {};
}

// [time, value], or [time, value, "OutBack"].
Clip::Key ReadKey(Property property, const Json& json, const FieldReader& reader)
{
    if (!json.is_array() || json.size() < 2 || json.size() > 3 || !json[0].is_number())
        reader.Fail("must be a key like [0.5, value]");
    Clip::Key key{json[0].get<float>(), ReadValue(property, json[1], reader), {}, Leaps(property)};
    // "Step" belongs to the key that is leaped to: the value before it holds until its time.
    if (json.size() == 3 && json[2] == "Step")
        key.leaps = true;
    else if (json.size() == 3)
        key.ease = Read<Ease>(json[2], reader);
    return key;
}

// Turning points are rounded, what lies on the way is passed without a stop, and nothing swings beyond its keys.
glm::vec4 SlopeAt(const Clip::Key& before, const Clip::Key& key, const Clip::Key& after, float timeBefore,
                  float timeAfter)
{
    glm::vec4 slope{0};
    for (int i = 0; i < 4; ++i)
    {
        float in = (key.value.numbers[i] - before.value.numbers[i]) / timeBefore;
        float out = (after.value.numbers[i] - key.value.numbers[i]) / timeAfter;
        // The harmonic mean: 1 and 3 give 1.5. It stays below twice the smaller slope, and the
        // slope is 0 where the direction turns or one side is flat.
        if (in * out > 0)
            slope[i] = 2 * in * out / (in + out);
    }
    return slope;
}

void Smooth(std::vector<Clip::Key>& keys, const Clip& clip)
{
    for (size_t i = 1; i + 1 < keys.size(); ++i)
        keys[i].slope = SlopeAt(keys[i - 1], keys[i], keys[i + 1], keys[i].time - keys[i - 1].time,
                                keys[i + 1].time - keys[i].time);
    // In a loop, a track that fills the clip and ends where it began passes the seam without a
    // stop. Both ends share one slope: with keys at 0, 0.5 and 2, it looks back 1.5 seconds and
    // ahead 0.5.
    Clip::Key &first = keys.front(), &last = keys.back();
    if (clip.loop && keys.size() > 2 && first.time == 0 && last.time == clip.length &&
        first.value.numbers == last.value.numbers)
        first.slope = last.slope =
            SlopeAt(keys[keys.size() - 2], first, keys[1], last.time - keys[keys.size() - 2].time, keys[1].time);
}

Clip::Track ReadTrack(const std::string& part, const std::string& name, const Json& json, const FieldReader& reader)
{
    auto property = properties.find(name);
    if (property == properties.end())
        reader.Fail("is nothing that a clip can change");
    Clip::Track track{part, property->second, {}};
    // [1, 2, 3] starts with a number and is one value; [[0, 1], [2, 5]] starts with a list and
    // holds keys.
    if (!json.is_array() || json.empty() || !json[0].is_array()) // one value all the time
    {
        track.keys.push_back({0, ReadValue(track.property, json, reader), {}, Leaps(track.property)});
        return track;
    }
    for (const Json& key : json)
    {
        track.keys.push_back(ReadKey(track.property, key, reader));
        // Equal times are refused too, since slopes and blending divide by the time between keys.
        if (track.keys.size() > 1 && track.keys.back().time <= track.keys.end()[-2].time)
            reader.Fail("has keys that aren't in the order of their times");
    }
    return track;
}
} // namespace

std::vector<Clip::Event> ReadEvents(const Json& json, const FieldReader& reader)
{
    std::vector<Clip::Event> events;
    if (!json.is_array())
        reader.Fail("must be a list like [[0.5, \"Pot.Show\"]]");
    for (const Json& entry : json)
    {
        if (!entry.is_array() || entry.size() < 2 || !entry[0].is_number())
            reader.Fail("must be a list like [[0.5, \"Pot.Show\"]]");
        Clip::Event event{entry[0].get<float>(), {}};
        for (size_t i = 1; i < entry.size(); ++i)
        {
            std::string call = Read<std::string>(entry[i], reader);
            // "Pot.Show?" is kept as "Pot.Show" and may go unanswered.
            bool isNeeded = !call.ends_with('?');
            if (!isNeeded)
                call.pop_back();
            event.responses.push_back({call, isNeeded});
        }
        events.push_back(std::move(event));
    }
    // Stable, so events at the same time keep the order of the file.
    std::stable_sort(events.begin(), events.end(), [](const auto& a, const auto& b) { return a.time < b.time; });
    return events;
}

std::shared_ptr<const Clip> Clip::From(const Json& json, const std::string& name, const FieldReader& reader)
{
    auto clip = std::make_shared<Clip>();
    clip->name = name;
    clip->length = 0;
    for (const auto& [key, value] : json.items())
    {
        FieldReader at = reader.Within(" " + key);
        if (key == "length")
            ReadField(clip->length, value, at);
        else if (key == "loop")
            ReadField(clip->loop, value, at);
        else if (key == "events")
            clip->events = ReadEvents(value, at);
        else if (!value.is_object())
            at.Fail("must be a record of what changes on that part");
        else
            for (const auto& [property, keys] : value.items())
            {
                FieldReader track = at.Within("." + property);
                TellingWhere(track, [&] { clip->tracks.push_back(ReadTrack(key, property, keys, track)); });
            }
    }
    if (clip->length <= 0) // up to the last thing that happens
    {
        for (const Track& track : clip->tracks)
            clip->length = std::max(clip->length, track.keys.back().time);
        for (const Event& event : clip->events)
            clip->length = std::max(clip->length, event.time);
    }
    // Single values have their only key at 0 and give no length, but a looping clip is played by
    // the remainder of its length, which can't be 0.
    if (clip->length <= 0)
        clip->length = 1;
    for (Track& track : clip->tracks)
        Smooth(track.keys, *clip);
    return clip;
}

std::shared_ptr<const Clip> Clip::Named(const std::string& name)
{
    static std::map<std::string, std::shared_ptr<const Clip>> clips;
    // The entry exists before the file is read. If reading throws, it stays empty and the next
    // call tries again.
    auto& clip = clips[name];
    if (clip)
        return clip;
    std::string path = DataFile(name, "clips", ".json");
    if (path.empty())
        throw std::runtime_error("there is no clip " + name);
    ReadFor(nullptr, "clip " + name + ",",
            [&](const FieldReader& reader) { clip = From(ReadJson(path), name, reader); });
    return clip;
}

Clip::Value Clip::Track::At(float time) const
{
    // The first key after the time. Ahead of all keys the first value counts, behind them the
    // last.
    auto next = std::find_if(keys.begin(), keys.end(), [time](const Key& key) { return key.time > time; });
    if (next == keys.begin())
        return next->value;
    const Key& before = next[-1];
    if (next == keys.end() || next->leaps)
        return before.value;
    float length = next->time - before.time, t = (time - before.time) / length;
    glm::vec4 from = before.value.numbers, to = next->value.numbers;
    if (next->ease)
        return {from + (to - from) * Eased(*next->ease, t), {}};
    // This part alone starts and stops at rest: from 0 to 10, a quarter of the time gives 1.5625.
    glm::vec4 turned = from + (to - from) * (t * t * (3 - 2 * t));
    // Adds the slopes at both keys. If that way takes 1 second and both slopes are 10, it adds
    // 0.9375 and gives 2.5, as on a straight line.
    return {turned + length * t * (1 - t) * ((1 - t) * before.slope - t * next->slope), {}};
}
