// Events that others subscribe to in code.
#pragma once

#include "stage/ref.h"

#include <cstring>

// Starts without handlers, so raising it needs no subscriber. Handlers run in the order in which they joined;
// a raise works on the list as it stood when it began. Handlers of a destroyed component are passed over.
//
//     bread->ThrowResponse.Add(this, &SandwichManager::GetResponse);
//     ThrowResponse(ENUM::Item::Bread, object);
template <class... Args> class Event
{
public:
    Event() = default;
    // A copied component starts without subscribers.
    Event(const Event&) {}
    Event& operator=(const Event&) { return *this; }

    template <class T, class Base> void Add(T* self, void (Base::*method)(Args...))
    {
        Join({Key(self, method), HolderOf(self), std::is_base_of_v<Thing, T>,
              [self, method](Args... args) { (self->*method)(args...); }});
    }
    // For a handler that nobody will take out again; it ends with its owner.
    template <class T> void Add(T* owner, std::function<void(Args...)> handler)
    {
        Join({{}, HolderOf(owner), std::is_base_of_v<Thing, T>, std::move(handler)});
    }
    // All that hear the other event at this moment hear this one too.
    void AddAll(const Event& other)
    {
        auto theirs = other.handlers;
        handlers.insert(handlers.end(), theirs.begin(), theirs.end());
    }
    // Takes out the last handler that equals this one.
    template <class T, class Base> void Remove(T* self, void (Base::*method)(Args...))
    {
        auto found = std::find_if(handlers.rbegin(), handlers.rend(),
                                  [key = Key(self, method)](const Handler& handler) { return handler.key == key; });
        if (found != handlers.rend())
            handlers.erase(std::next(found).base());
    }
    void Clear() { handlers.clear(); }
    size_t Count() const { return handlers.size(); }

    void operator()(Args... args) const
    {
        auto asItStands = handlers;
        for (const Handler& handler : asItStands)
            if (!handler.HasEnded())
                handler.run(args...);
    }

private:
    struct Handler
    {
        std::string key; // who and which operation
        Ref<Thing> owner;
        bool endsWithOwner;
        std::function<void(Args...)> run;

        bool HasEnded() const { return endsWithOwner && !owner; }
    };

    void Join(Handler handler)
    {
        // What lives over many scenes would collect the handlers of all of them.
        std::erase_if(handlers, [](const Handler& one) { return one.HasEnded(); });
        handlers.push_back(std::move(handler));
    }
    template <class T, class Method> static std::string Key(T* self, Method method)
    {
        std::string key(sizeof self + sizeof method, '\0');
        std::memcpy(key.data(), &self, sizeof self);
        std::memcpy(key.data() + sizeof self, &method, sizeof method);
        return key;
    }
    template <class T> static Ref<Thing> HolderOf(T* owner)
    {
        if constexpr (std::is_base_of_v<Thing, T>)
            return Ref<Thing>(static_cast<Thing*>(owner));
        else
            return {};
    }

    std::vector<Handler> handlers;
};
