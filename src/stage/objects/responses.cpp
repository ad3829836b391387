/*
 * Turns texts in the scene data into calls on objects, components and data assets, and runs them
 * when something happens. Reading does all the name lookup: a text is split, its target and
 * operation are found, and both are stored along with the constant if one is written. Run then
 * goes through the stored calls without looking up a name. Copying passes targets through CopyRef
 * and constants through the copy function of their operation.
 */
#include "stage/responses.h"

#include "stage/objects/scene-file.h"
#include "stage/time/frame.h"

namespace
{
// The operations that every object and every component has for responses.
void SwitchOnCall(Thing& owner, const Argument&) { dynamic_cast<Component&>(owner).SwitchOn(); }
void SwitchOffCall(Thing& owner, const Argument&) { dynamic_cast<Component&>(owner).SwitchOff(); }
void ShowCall(Thing& owner, const Argument&) { dynamic_cast<Object&>(owner).Show(); }
void HideCall(Thing& owner, const Argument&) { dynamic_cast<Object&>(owner).Hide(); }
void DestroyCall(Thing& owner, const Argument&) { Destroy(Ref<Object>(dynamic_cast<Object&>(owner))); }

// FindCall pairs these with the object itself and the table below with a component. The functions
// rely on that, for their dynamic_cast to a reference throws std::bad_cast on another kind of
// owner.
const std::vector<CallInfo> objectCalls = {{"Show", nullptr, nullptr, &ShowCall},
                                           {"Hide", nullptr, nullptr, &HideCall},
                                           {"Destroy", nullptr, nullptr, &DestroyCall}};
const std::vector<CallInfo> componentCalls = {{"SwitchOn", nullptr, nullptr, &SwitchOnCall},
                                              {"SwitchOff", nullptr, nullptr, &SwitchOffCall}};

const CallInfo* CallNamed(const std::vector<CallInfo>& calls, const std::string& name)
{
    auto found = std::ranges::find(calls, name, &CallInfo::name);
    // The pointer leads into the table itself, so it holds only while that table is neither
    // changed nor destroyed.
    return found == calls.end() ? nullptr : &*found;
}

// With no component named, the object's own calls come first, then those that its components'
// types declare. With one named, the shared SwitchOn and SwitchOff are a fallback after the type's
// own operations. They need the name, since a bare "Pot.SwitchOn" would hit whichever component
// stands first.
std::pair<Thing*, const CallInfo*> FindCall(Object& object, const std::string& componentName,
                                            const std::string& operation, const FieldReader& reader)
{
    if (const CallInfo* call = componentName.empty() ? CallNamed(objectCalls, operation) : nullptr)
        return {&object, call};
    std::vector<Component*> asked;
    for (const auto& component : object.Components())
        if (componentName.empty() || component->Type().Is(componentName))
            asked.push_back(component.get());
    if (!componentName.empty()) // a game's own class comes before a shared one of that name
        std::stable_partition(asked.begin(), asked.end(), [](Component* one) { return !one->Type().game.empty(); });
    for (Component* component : asked)
    {
        const CallInfo* call = component->Type().Call(operation);
        if (!call && !componentName.empty())
            call = CallNamed(componentCalls, operation);
        if (call)
            return {component, call};
    }
    reader.Fail((componentName.empty() ? "nothing" : "no " + componentName) + " on " + object.Name() +
                " has an operation " + operation);
}
} // namespace

void Responses::Run(const void* happened) const
{
    const Argument given(Argument(), const_cast<void*>(happened));
    // An operation may change this very list, so the loop runs over a copy. Calls added meanwhile
    // wait for the next Run.
    auto asTheyStand = calls;
    // The target is tested right before its own call, because an earlier call in the list may have
    // destroyed it.
    for (const Call& call : asTheyStand)
        if (call.target && (happened || !call.takesWhatHappened))
            Guarded(call.target.Get(), "a response",
                    [&] { call.operation->run(*call.target, call.takesWhatHappened ? given : call.argument); });
}

namespace
{
// object[:Component].Operation[(constant)]
struct Written
{
    std::string target, component, operation;
    std::optional<std::string> constant;
};

Written Parsed(const Json& entry, const FieldReader& reader)
{
    Written written;
    std::string text = entry.is_string() ? entry.get<std::string>() : std::string();
    if (auto open = text.find('('); open != text.npos && text.back() == ')')
    {
        // "Pot.Turn(90)" has 12 characters with the bracket at 8, so 12 - 8 - 2 = 2 characters
        // from 9 on give "90". The constant goes first because it may hold dots, which would
        // mislead the search for the last dot below. "()" gives an empty constant, which still
        // counts as one.
        written.constant = text.substr(open + 1, text.size() - open - 2);
        text.resize(open);
    }
    auto dot = text.rfind('.');
    if (dot == text.npos || dot == 0)
        reader.Fail("must be a text like \"Pot.Show\"");
    written.operation = text.substr(dot + 1);
    text.resize(dot);
    // The first colon splits, so a component may be written with its namespace: "Pot:game::Lamp"
    // gives "Pot" and "game::Lamp".
    auto colon = text.find(':');
    written.target = text.substr(0, colon);
    if (colon != text.npos)
        written.component = text.substr(colon + 1);
    return written;
}

Argument ReadConstant(const std::string& text, const CallInfo& operation, const FieldReader& reader)
{
    Argument argument;
    // Text that isn't JSON is taken as a plain string, so (Open) needs no quotes, while (90)
    // arrives as a number.
    Json value = Json::parse(text, nullptr, false);
    TellingWhere(reader, [&] { argument = operation.read(value.is_discarded() ? Json(text) : value, reader); });
    return argument;
}
} // namespace

void FieldKind<Responses>::Read(Responses& responses, const Json& json, const FieldReader& reader,
                                std::string_view happened)
{
    responses.calls.clear();
    const Json list = json.is_string() ? Json::array({json}) : json;
    for (const Json& entry : list)
    {
        FieldReader at = reader.Within(" \"" + (entry.is_string() ? entry.get<std::string>() : entry.dump()) + "\"");
        const auto [target, component, operation, constant] = Parsed(entry, at);
        Responses::Call call;
        if (Ref<DataAsset> asset = component.empty() ? DataAssetNamed(target) : nullptr)
        {
            call.target = asset;
            call.operation = asset->Type().Call(operation);
            if (!call.operation)
                at.Fail(target + " has no operation " + operation);
        }
        else
        {
            auto [thing, found] = FindCall(at.Find(target), component, operation, at);
            call.target = thing;
            call.operation = found;
        }
        std::string_view takes = call.operation->takes;
        call.takesWhatHappened = !constant && !takes.empty() && takes == happened;
        // Fails for a constant that the operation doesn't take, and for a missing one that what
        // happened can't stand in for.
        if (bool(constant) == takes.empty() && !call.takesWhatHappened)
            at.Fail(operation + (constant ? " takes no constant" : " needs a constant"));
        if (constant)
            call.argument = ReadConstant(*constant, *call.operation, at);
        // The check has to wait until other fields are read. It captures copies, as call and at
        // are gone by then.
        if (call.operation->check && constant)
            at.AfterReading([call, at] { call.operation->check(*call.target, call.argument, at); });
        responses.calls.push_back(std::move(call));
    }
}

void FieldKind<Responses>::Copy(const Responses& from, Responses& to)
{
    to = from;
    for (Responses::Call& call : to.calls)
    {
        CopyRef(call.target, call.target);
        if (call.argument)
            call.argument = call.operation->copy(call.argument);
    }
}
