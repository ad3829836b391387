// Event channels of the scene data: whoever raises one needn't know who answers.
//
//     "when": { "ramen/dough-dropped": ["Crank.Show"], "park/stack-requested": ["Stack.SetupStacking"] }
//
// An operation that takes a `const Raised&` hears who raised it and with what; a plain Raise() passes it over.
#pragma once

#include "stage/component.h"
#include "stage/data-asset.h"

#include <any>

namespace Pomerix::GameUtilities
{
class GameEventsListener;

struct Raised
{
    Ref<Component> sender;
    std::any data; // std::any_cast<bool>(&data) is none where another sender gives something else
    RECORD(Raised)
};

class GameEvents : public DataAsset
{
public:
    void Raise(); // the last registered answers first
    void RaiseWith(Ref<Component> sender, std::any data = {});
    void RegisterListener(GameEventsListener& listener);
    void UnRegisterListener(GameEventsListener& listener);

private:
    void Tell(const Raised* raised);

    std::vector<Ref<GameEventsListener>> gameEventsListener;

    DESCRIBED(GameEvents, CALLS(Raise))
};
inline void Raise(const Ref<GameEvents>& event) // none: nobody is told
{
    if (event)
        event->Raise();
}

class GameEventsListener : public Component
{
public:
    void OnEventRaised() { resposne(); }
    void OnRaisedWith(const Raised& raised) { resposne(raised); }

    static void ReadWhen(Object& object, const Json& channels, const FieldReader& reader);

private:
    Ref<GameEvents> events;
    ResponsesTo<Raised> resposne;

    void Enabled() override { events->RegisterListener(*this); }
    void Disabled() override { events->UnRegisterListener(*this); }

    SCENE(GameEventsListener, FIELDS(events, resposne), CALLS(OnEventRaised))
};
} // namespace Pomerix::GameUtilities
