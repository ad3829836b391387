// Event channels of the scene data: whoever raises one needn't know who answers.
//
//     "GameEventsListener": { "events": "ramen/dough-dropped", "resposne": ["Crank.Show"] }
#pragma once

#include "stage/component.h"
#include "stage/data-asset.h"

namespace Pomerix::GameUtilities
{
class GameEventsListener;

class GameEvents : public DataAsset
{
public:
    void Raise(); // the last registered answers first
    void RegisterListener(GameEventsListener& listener);
    void UnRegisterListener(GameEventsListener& listener);

private:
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

private:
    Ref<GameEvents> events;
    Responses resposne;

    void Enabled() override { events->RegisterListener(*this); }
    void Disabled() override { events->UnRegisterListener(*this); }

    SCENE(GameEventsListener, FIELDS(events, resposne), CALLS(OnEventRaised))
};
} // namespace Pomerix::GameUtilities
