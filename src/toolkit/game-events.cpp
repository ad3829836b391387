/*
 * Keeps the listeners of a channel in the order in which they were enabled and calls them from the
 * last to the first, so that one that leaves while answering moves only those already called.
 */
#include "toolkit/game-events.h"

#include "stage/objects/scene-file.h"

namespace Pomerix::GameUtilities
{
void GameEvents::Raise()
{
    // Listeners may leave while others answer.
    for (size_t i = gameEventsListener.size(); i-- > 0;)
        if (i < gameEventsListener.size())
            gameEventsListener[i]->OnEventRaised();
}

void GameEvents::RegisterListener(GameEventsListener& listener) { gameEventsListener.push_back(listener); }

// Takes out one entry at most; a listener that isn't in the list changes nothing.
void GameEvents::UnRegisterListener(GameEventsListener& listener)
{
    auto found = std::find(gameEventsListener.begin(), gameEventsListener.end(), &listener);
    if (found != gameEventsListener.end())
        gameEventsListener.erase(found);
}

SCENE_TYPE(GameEvents)
SCENE_TYPE(GameEventsListener)

static ChannelListener listener([]() -> const TypeInfo& { return GameEventsListener::Describe(); });
} // namespace Pomerix::GameUtilities
