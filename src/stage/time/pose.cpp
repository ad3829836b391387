/*
 * Writes what clips ask for onto objects and components, and gives back what was there before.
 * Find turns a track into an index, Ask notes the goal for that index, and Take writes all goals
 * once a frame. A part is held from the first Ask until a Take finds that nobody asks any more;
 * meanwhile it remembers its value from before and the one written last. Comparing the latter with
 * what is there now tells whether somebody else has changed it. Values of all kinds travel as four
 * numbers and a sprite, single numbers in x.
 */
#include "stage/time/pose.h"

#include "stage/drawing.h"
#include "stage/objects/scene-file.h"
#include "stage/widgets.h"

namespace
{
using Property = Clip::Property;
using Value = Clip::Value;

constexpr float softTime = 0.1f;

// Numbers count as the same within a thousandth, so that small rounding on the way in and out
// doesn't look like a change by somebody else.
bool Same(const Value& a, const Value& b)
{
    return a.sprite == b.sprite && glm::distance(a.numbers, b.numbers) < 1e-3f;
}

Value Number(float number) { return {{number, 0, 0, 0}, {}}; }

// What a clip's value means for a part that is like that without it.
glm::vec4 Goal(const glm::vec4& before, Property property, const glm::vec4& value)
{
    switch (property)
    {
    // For a place, w tells whether the clip gives a z; with 0 there the part keeps its own depth.
    case Property::At: return {value.x, value.y, value.w == 0 ? before.z : value.z, 0};
    case Property::By: return before + value;
    // With w at 0 only z is turned, and x and y stay as they were.
    case Property::Angle: return value.w == 0 ? glm::vec4(before.x, before.y, value.z, 0) : glm::vec4(Vec3(value), 0);
    case Property::Turn: return before + glm::vec4(Vec3(value), 0);
    case Property::Scale: return {value.x, value.y, before.z, 0};
    case Property::Grow: return {value.x * before.x, value.y * before.y, before.z, 0};
    default: return value;
    }
}
} // namespace

// Finds which thing a property is written to. The static casts in Read and Write rely on this
// pairing of thing and What. A null thing means that the object lacks the component.
std::pair<Thing*, Pose::What> Pose::Target(Object& object, Property property)
{
    auto on = [&]<class T>(std::type_identity<T>, What what) -> std::pair<Thing*, What> {
        return {object.Get<T>().Get(), what};
    };
    switch (property)
    {
    case Property::At:
    case Property::By:
        // A widget is moved by its anchored place, other objects by their local one.
        if (auto widget = on(std::type_identity<Widget>(), What::Anchored); widget.first)
            return widget;
        return {&object, What::Place};
    case Property::Angle:
    case Property::Turn: return {&object, What::Angles};
    case Property::Scale:
    case Property::Grow: return {&object, What::Scale};
    case Property::Color: return on(std::type_identity<Renderer>(), What::Color);
    case Property::Alpha: return on(std::type_identity<Renderer>(), What::Alpha);
    case Property::Sprite: return on(std::type_identity<Picture>(), What::Sprite);
    case Property::Shown: return {&object, What::Shown};
    case Property::Order:
        // A sorting group goes before the renderer on the same object.
        if (auto group = on(std::type_identity<SortingGroup>(), What::GroupOrder); group.first)
            return group;
        return on(std::type_identity<Renderer>(), What::Order);
    case Property::Masking: return on(std::type_identity<Renderer>(), What::Masking);
    case Property::Particles: return on(std::type_identity<::Particles>(), What::Particles);
    }
    return {};
}

std::optional<size_t> Pose::Find(Object& root, const Clip::Track& track)
{
    Object* object = track.part == "." ? &root : FindPart(root, track.part);
    if (!object)
        return {};
    auto [thing, what] = Target(*object, track.property);
    if (!thing)
        return {};
    // At and By on one object share an entry, and so do Angle and Turn: they change the same
    // value, so it has to be remembered once. Entries are never taken out, which keeps the indexes
    // valid.
    for (size_t i = 0; i < parts.size(); ++i)
        if (parts[i].thing == thing && parts[i].what == what)
            return i;
    parts.push_back({thing, what, {}, {}, {}, {}});
    return parts.size() - 1;
}

void Pose::Ask(size_t index, Property property, const Value& value, bool fromStart)
{
    Part& part = parts.at(index);
    if (!part.thing)
        return;
    // Only the first Ask reads the value from before. Later ones count from that: with x at 2, a
    // By of 3 gives 5 in every frame, not 5, 8, 11.
    if (!part.held)
    {
        part.before = part.last = part.Read();
        part.held = true;
        part.softening = 0;
    }
    part.asked = true;
    part.goal = {Goal(part.before.numbers, property, value.numbers), value.sprite};
    // Pretends that the opposite was written last, so that Write sees a change. A clip that asks
    // for 1 sets this to 0, and Play is called even if it was called for the last round too.
    if (fromStart && part.what == What::Particles) // a burst comes again with each start
        part.last = Number(1 - value.numbers.x);
}

void Pose::Take(float seconds)
{
    // By index, since writing can lead to another clip that adds parts. The reference below
    // survives that, as a deque doesn't move its elements when it grows at the end.
    for (size_t i = 0; i < parts.size(); ++i)
    {
        Part& part = parts[i];
        if (!part.held)
            continue;
        bool asked = std::exchange(part.asked, false);
        // Nobody asks and the value isn't what was written last: it belongs to somebody else now
        // and is left alone.
        if (!part.thing || (!asked && !Same(part.Read(), part.last)))
        {
            part.held = false;
            continue;
        }
        Value now = asked ? part.goal : part.before;
        // Kinds from Sprite on can't be blended, so they change at once.
        part.softening = part.IsNumber() ? std::max(part.softening - seconds, 0.f) : 0;
        if (part.softening > 0)
        {
            glm::vec4 way = now.numbers - part.from.numbers;
            if (part.what == What::Angles) // a whole turn is none
                for (int i = 0; i < 3; ++i)
                    way[i] = AngleBetween(0, way[i]);
            // Takes off the share of the way that is still to go. From 0 to 10 with 0.05 of 0.1
            // seconds left, half is eased, so 5 comes off and 5 is written.
            now.numbers -= way * (1 - Eased(Ease::InOutSine, 1 - part.softening / softTime));
        }
        part.Write(now);
        // Going back may take a moment as well, and the part is held until that is over. After
        // that the next Ask reads the value from before afresh.
        part.held = asked || part.softening > 0;
    }
}

void Pose::Soften(size_t index)
{
    Part& part = parts.at(index);
    if (!part.held || !part.thing)
        return;
    auto* object = dynamic_cast<Object*>(part.thing.Get());
    if (!object)
        object = &dynamic_cast<Component&>(*part.thing).object;
    // Starts from the value written last, so a change in the middle of a softening goes on without
    // a jump. On a hidden object nobody would see it, so there it is left out.
    part.from = part.last;
    part.softening = object->IsVisible() ? softTime : 0;
}

void Pose::GoBack()
{
    for (size_t i = 0; i < parts.size(); ++i)
    {
        Part& part = parts[i];
        // Values that somebody else has changed since stay as they are.
        if (part.held && part.thing && Same(part.Read(), part.last))
            part.Write(part.before);
        part.held = part.asked = false;
    }
}

Pose Pose::InCopy() const
{
    Pose copy = *this;
    for (Part& part : copy.parts)
        CopyRef(part.thing, part.thing);
    return copy;
}

Value Pose::Part::Read() const
{
    auto object = [this]() -> Object& { return static_cast<Object&>(*thing); };
    auto renderer = [this]() -> Renderer& { return static_cast<Renderer&>(*thing); };
    switch (what)
    {
    case What::Place: return {glm::vec4(object().LocalPosition(), 0), {}};
    case What::Anchored:
    {
        auto& widget = static_cast<Widget&>(*thing);
        return {glm::vec4(widget.Anchored(), widget.object.LocalPosition().z, 0), {}};
    }
    case What::Angles: return {glm::vec4(object().Angles(), 0), {}};
    case What::Scale: return {glm::vec4(object().Scale(), 0), {}};
    // Without alpha, which is an entry of its own, so that a clip can fade a part while something
    // else colors it.
    case What::Color: return {{renderer().color.r, renderer().color.g, renderer().color.b, 0}, {}};
    case What::Alpha: return Number(renderer().color.a);
    case What::Sprite: return {{}, static_cast<Picture&>(*thing).sprite};
    case What::Shown: return Number(object().IsShown());
    case What::Order: return Number(float(renderer().order));
    case What::GroupOrder: return Number(float(static_cast<SortingGroup&>(*thing).order));
    case What::Masking: return Number(float(renderer().masking));
    case What::Particles: return Number(static_cast<::Particles&>(*thing).IsPlaying());
    }
    return {};
}

void Pose::Part::Write(const Value& value)
{
    // Remembered before it is written, as the setters below may lead to other code that comes back
    // to this pose.
    bool changes = !Same(std::exchange(last, value), value);
    auto object = [this]() -> Object& { return static_cast<Object&>(*thing); };
    auto renderer = [this]() -> Renderer& { return static_cast<Renderer&>(*thing); };
    const glm::vec4& now = value.numbers;
    switch (what)
    {
    case What::Place: object().SetLocalPosition(Vec3(now)); break;
    case What::Anchored: static_cast<Widget&>(*thing).SetAnchored(Vec2(now)); break;
    case What::Angles: object().SetAngles(now); break;
    case What::Scale: object().SetScale(Vec3(now)); break;
    case What::Color: renderer().color = Color{now.r, now.g, now.b, renderer().color.a}; break;
    case What::Alpha: renderer().color.a = now.x; break;
    case What::Sprite: static_cast<Picture&>(*thing).sprite = value.sprite; break;
    case What::Shown: object().Show(now.x > 0.5f); break;
    case What::Order: renderer().order = int(now.x); break;
    case What::GroupOrder: static_cast<SortingGroup&>(*thing).order = int(now.x); break;
    case What::Masking: renderer().masking = ::Masking(int(now.x)); break;
    case What::Particles: // they may have ended by themselves
        if (changes)
            now.x > 0.5f ? static_cast<::Particles&>(*thing).Play() : static_cast<::Particles&>(*thing).Stop();
        break;
    }
}
