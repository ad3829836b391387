/*
 * Keeps the handlers of an event in the order they joined and runs them in that order.
 */
#include "stage/event.h"

void EventHandlers::Join(const Key& key, Thing* owner, std::shared_ptr<void> call)
{
    // What lives over many scenes would collect the handlers of all of them.
    std::erase_if(handlers, [](const Handler& one) { return one.HasEnded(); });
    handlers.push_back({key, std::move(call), owner, owner != nullptr});
}

void EventHandlers::TakeOut(const Key& key)
{
    // Searched from the back: of equal keys the latest goes.
    auto found = std::find_if(handlers.rbegin(), handlers.rend(), [&](const Handler& one) { return one.key == key; });
    if (found != handlers.rend())
        handlers.erase(std::next(found).base());
}

void EventHandlers::Raise(const std::function<void(void* call)>& run) const
{
    // A handler may join or leave during the run, so a copy is walked.
    auto asItStands = handlers;
    for (const Handler& handler : asItStands)
        if (!handler.HasEnded())
            run(handler.call.get());
}
