// What the scene data answers to an event: an ordered list of calls.
//
//     "onNoodleBaseDrop": ["DragHint.Stop", "CrankHint.Play", "List.Hide", "Pot.Play(Noodle_Pot_Boil)"]
//
// A response is "Object.Operation" or "Object.Operation(constant)"; the operation is one that a component of the object
// tells in its CALLS. "Object:Component.Operation" picks a component. Every object also takes Show, Hide and Destroy,
// every component that is picked SwitchOn and SwitchOff. "folder/name.Raise" calls a data asset.
//
// ResponsesTo<float> is for an event that brings a value: an operation that takes a float and is given no constant gets
// what has happened.
#pragma once

#include "stage/fields.h"

class Responses
{
public:
    void operator()() const { Run(nullptr); } // in order; a failure is logged and ends only that response
    bool Empty() const { return calls.empty(); }

protected:
    void Run(const void* happened) const;

private:
    friend struct FieldKind<Responses>;

    struct Call
    {
        Ref<Thing> target;
        const CallInfo* operation;
        Argument argument;
        bool takesWhatHappened = false;
    };
    std::vector<Call> calls;
};

template <class T> class ResponsesTo : public Responses
{
public:
    using Responses::operator(); // passes over those that take what has happened
    void operator()(const T& happened) const { Run(&happened); }
};

template <> struct FieldKind<Responses>
{
    static void Read(Responses& responses, const Json& json, const FieldReader& reader, std::string_view happened = {});
    static void Copy(const Responses& from, Responses& to);
};
template <class T> struct FieldKind<ResponsesTo<T>>
{
    static void Read(ResponsesTo<T>& responses, const Json& json, const FieldReader& reader)
    {
        FieldKind<Responses>::Read(responses, json, reader, TypeNameOf<T>());
    }
    static void Copy(const ResponsesTo<T>& from, ResponsesTo<T>& to) { FieldKind<Responses>::Copy(from, to); }
};
