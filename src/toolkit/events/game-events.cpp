/*
 * Delivers a raised event to the listeners on its channel, and gives objects such listeners from a
 * record of channels and responses. Both ways of raising end in Tell, where a null pointer stands
 * for an event without sender or data. Listeners sign on when enabled and off when disabled.
 */
#include "toolkit/events/game-events.h"

#include "stage/objects/scene-file.h"

namespace Pomerix::GameUtilities
{
void GameEvents::Raise() { Tell(nullptr); }

void GameEvents::RaiseWith(Ref<Component> sender, std::any data)
{
    Raised raised{std::move(sender), std::move(data)};
    Tell(&raised);
}

void GameEvents::Tell(const Raised* raised)
{
    auto listeners = gameEventsListener; // some may leave while others answer
    // With three listeners i runs 2, 1, 0. The test comes before the decrement, so an empty list
    // ends at once though size_t has no negative values.
    for (size_t i = listeners.size(); i-- > 0;)
        if (listeners[i] && listeners[i]->IsActive())
            raised ? listeners[i]->OnRaisedWith(*raised) : listeners[i]->OnEventRaised();
}

void GameEvents::RegisterListener(GameEventsListener& listener) { gameEventsListener.push_back(listener); }

void GameEvents::UnRegisterListener(GameEventsListener& listener)
{
    auto found = std::find(gameEventsListener.begin(), gameEventsListener.end(), &listener);
    if (found != gameEventsListener.end())
        gameEventsListener.erase(found);
}

// On each object: one listener for each channel that it names.
void GameEventsListener::ReadWhen(Object& object, const Json& channels, const FieldReader& reader)
{
    if (!channels.is_object())
        reader.Fail("must be a record like { \"ramen/dough-dropped\": [\"Crank.Show\"] }");
    // The capture adds the listener at once, while its fields are filled when the lambda runs. The
    // responses are held by reference, so the Json must live until then.
    for (const auto& [channel, responses] : channels.items())
        reader.AfterReading(
            [&listener = object.Add<GameEventsListener>(), channel = channel, &responses = responses, reader]
            {
                ReadField(listener.events, Json(channel), reader);
                ReadField(listener.resposne, responses, reader.Within(" " + channel));
            });
}
static ObjectKey when("when", &GameEventsListener::ReadWhen);

SCENE_TYPE(GameEvents)
SCENE_TYPE(GameEventsListener)
} // namespace Pomerix::GameUtilities
