// What the scene data answers to an event: an ordered list of calls.
//
//     "onNoodleBaseDrop": ["DragHint.Stop", "CrankHint.Play", "List.Hide", "Pot.Play(Noodle_Pot_Boil)"]
//
// A response is "Object.Operation" or "Object.Operation(constant)"; the operation is one that a component of the object
// tells in its CALLS. "Object:Component.Operation" picks a component. Every object also takes Show, Hide and Destroy,
// every component that is picked SwitchOn and SwitchOff. "folder/name.Raise" calls a data asset.
#pragma once

#include "stage/fields.h"

class Responses
{
public:
    void operator()() const; // runs them in order; a failure is logged and ends only that response
    bool Empty() const { return calls.empty(); }

private:
    friend struct FieldKind<Responses>;

    struct Call
    {
        Ref<Thing> target;
        const CallInfo* operation;
        Argument argument;
    };
    std::vector<Call> calls;
};

template <> struct FieldKind<Responses>
{
    static void Read(Responses& responses, const Json& json, const FieldReader& reader);
    static void Copy(const Responses& from, Responses& to);
};
