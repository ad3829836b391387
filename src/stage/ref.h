// References that know when their target has ended.
#pragma once

#include "stage/basics.h"

#include <typeinfo>

struct Life
{
    class Thing* thing;
    int holders;
};

// Whatever can end while others still refer to it: objects, components, data assets.
class Thing
{
public:
    Thing() : life(new Life{this, 1}) {}
    Thing(const Thing&) = delete;
    Thing& operator=(const Thing&) = delete;
    virtual ~Thing()
    {
        End();
        Release(life);
    }

    bool Ended() const { return life->thing == nullptr; }

protected:
    // From now on every reference reads as none.
    void End() { life->thing = nullptr; }

private:
    template <class> friend class Ref;
    friend class Copying;

    static void Release(Life* life)
    {
        if (life && --life->holders == 0)
            Forget(life);
    }

    static void Forget(Life* life);

    Life* life;
    Thing* counterpart = nullptr; // while a tree is being copied: this thing in the copy
};

// A thing with the address at which one of its classes begins.
struct FoundThing
{
    Thing* thing = nullptr;
    void* address = nullptr;
};

struct NoneError : std::runtime_error
{
    using std::runtime_error::runtime_error;
};

[[noreturn]] void ThrowNone(const std::type_info& type);

// Refers to an object, a component (also by an interface that it implements) or a data asset.
// Reads as none as soon as the target is destroyed; using a none throws, which ends only the callback that did it.
template <class T> class Ref
{
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* target) { Take(target, LifeOf(target)); }
    Ref(T& target) : Ref(&target) {}
    Ref(const Ref& other) { Take(other.target, other.life); }
    Ref(Ref&& other) noexcept : target(std::exchange(other.target, nullptr)), life(std::exchange(other.life, nullptr))
    {
    }
    template <class U>
    requires(!std::is_same_v<U, T> && std::is_convertible_v<U*, T*>) Ref(const Ref<U>& other)
        : Ref(static_cast<T*>(other.Get()))
    {
    }
    ~Ref() { Thing::Release(life); }
    Ref& operator=(Ref other) noexcept
    {
        std::swap(target, other.target);
        std::swap(life, other.life);
        return *this;
    }

    T* Get() const { return life && life->thing ? target : nullptr; }
    explicit operator bool() const { return Get() != nullptr; }
    T* operator->() const { return Get() ? target : (ThrowNone(typeid(T)), nullptr); }
    T& operator*() const { return *operator->(); }
    // Also where one knows the thing by an interface.
    template <class U> bool operator==(const Ref<U>& other) const
    {
        return Get() ? other.Get() && life == other.life : !other.Get();
    }
    bool operator==(const T* other) const { return Get() == other; }
    bool operator==(std::nullptr_t) const { return !Get(); }

    template <class U> Ref<U> As() const { return Ref<U>(dynamic_cast<U*>(Get())); }

    // For the scene data, which also fills references to classes that are only declared so far.
    static Ref From(FoundThing found)
    {
        Ref ref;
        if (found.thing)
            ref.Take(static_cast<T*>(found.address), found.thing->life);
        return ref;
    }
    // Within a tree that is being copied: the same thing in the copy; anything outside stays what it is.
    Ref InCopy() const
    {
        Thing* thing = life ? life->thing : nullptr;
        if (!thing || !thing->counterpart)
            return *this;
        auto offset = reinterpret_cast<char*>(target) - reinterpret_cast<char*>(thing);
        return From({thing->counterpart, reinterpret_cast<char*>(thing->counterpart) + offset});
    }

private:
    template <class> friend class Ref;

    static Life* LifeOf(T* target)
    {
        if (!target)
            return nullptr;
        if constexpr (std::is_base_of_v<Thing, T>)
            return static_cast<Thing*>(target)->life;
        else
            return dynamic_cast<Thing*>(target)->life;
    }
    void Take(T* newTarget, Life* newLife)
    {
        target = newTarget;
        life = newLife;
        if (life)
            ++life->holders;
    }

    T* target = nullptr;
    Life* life = nullptr;
};
