// Events that others subscribe to in code.
#pragma once

#include "stage/ref.h"

#include <cstring>

// What is the same for all events, whatever they tell.
class EventHandlers
{
public:
    void Clear() { handlers.clear(); }
    size_t Count() const { return handlers.size(); }

protected:
    EventHandlers() = default;
    // A copied component starts without subscribers.
    EventHandlers(const EventHandlers&) {}
    EventHandlers& operator=(const EventHandlers&) { return *this; }

    using Key = std::array<char, 24>; // who and which operation
    template <class T, class Method> static Key KeyOf(T* self, Method method)
    {
        Key key{};
        static_assert(sizeof self + sizeof method <= sizeof key);
        std::memcpy(key.data(), &self, sizeof self);
        std::memcpy(key.data() + sizeof self, &method, sizeof method);
        return key;
    }
    void Join(const Key& key, Thing* owner, std::shared_ptr<void> call); // without an owner it stays
    void TakeOut(const Key& key);
    void Raise(const std::function<void(void* call)>& run) const;

private:
    struct Handler
    {
        Key key;
        std::shared_ptr<void> call;
        Ref<Thing> owner;
        bool endsWithOwner;

        bool HasEnded() const { return endsWithOwner && !owner; }
    };

    std::vector<Handler> handlers;
};

// Starts without handlers, so raising it needs no subscriber. Handlers run in the order in which they joined;
// a raise works on the list as it stood when it began. Handlers of a destroyed component are passed over.
//
//     bread->ThrowResponse.Add(this, &SandwichManager::ResponseFromBread);
//     ThrowResponse(*this); // of the bread
template <class... Args> class Event : public EventHandlers
{
public:
    template <class T, class Base, class Result> void Add(T* self, Result (Base::*method)(Args...)) // or a routine
    {
        Add(KeyOf(self, method), self, [self, method](Args... args) { (void)(self->*method)(args...); });
    }
    // For a handler that nobody will take out again; it ends with its owner.
    template <class T> void Add(T* owner, std::function<void(Args...)> handler)
    {
        Add(Key(), owner, std::move(handler));
    }
    // Takes out the last handler that equals this one.
    template <class T, class Base, class Result> void Remove(T* self, Result (Base::*method)(Args...))
    {
        TakeOut(KeyOf(self, method));
    }
    // For who listens only at times: one list of all that it hears serves both.
    template <class T, class Method> void Listen(bool listens, T* self, Method method)
    {
        listens ? Add(self, method) : Remove(self, method);
    }

    void operator()(Args... args) const
    {
        Raise([&](void* call) { (*static_cast<Call*>(call))(args...); });
    }

private:
    using Call = std::function<void(Args...)>;
    template <class T> void Add(const Key& key, T* owner, Call call)
    {
        Thing* thing = nullptr;
        if constexpr (std::is_base_of_v<Thing, T>)
            thing = owner;
        Join(key, thing, std::make_shared<Call>(std::move(call)));
    }
};
