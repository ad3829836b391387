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
    friend class AnyRef;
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

// What all references have in common: where their target stands, and whether it has ended.
class AnyRef
{
public:
    explicit AnyRef(const FoundThing& found) : AnyRef(found.address, found.thing ? found.thing->life : nullptr) {}
    AnyRef(const AnyRef& other) : AnyRef(other.target, other.life) {}
    AnyRef(AnyRef&& other) noexcept
        : target(std::exchange(other.target, nullptr)), life(std::exchange(other.life, nullptr))
    {
    }
    ~AnyRef() { Thing::Release(life); }
    AnyRef& operator=(const AnyRef& other) { return *this = AnyRef(other); }
    AnyRef& operator=(AnyRef&& other) noexcept
    {
        std::swap(target, other.target);
        std::swap(life, other.life);
        return *this;
    }

    // Within a tree that is being copied: the same thing in the copy; anything outside stays what it is.
    AnyRef InCopy() const;

protected:
    AnyRef() = default;
    AnyRef(void* target, Life* life) : target(target), life(life)
    {
        if (life)
            ++life->holders;
    }

    static Life* LifeOf(const Thing* thing) { return thing ? thing->life : nullptr; }
    void* Now() const { return life && life->thing ? target : nullptr; }
    bool IsSame(const AnyRef& other) const { return Now() ? other.Now() && life == other.life : !other.Now(); }

private:
    void* target = nullptr;
    Life* life = nullptr;
};

// Refers to an object, a component (also by an interface that it implements) or a data asset.
// Reads as none as soon as the target is destroyed; using a none throws, which ends only the callback that did it.
template <class T> class Ref : public AnyRef
{
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* target) : AnyRef(target, LifeOf(ThingOf(target))) {}
    Ref(T& target) : Ref(&target) {}
    template <class U>
    requires(!std::is_same_v<U, T> && std::is_convertible_v<U*, T*>) Ref(const Ref<U>& other)
        : Ref(static_cast<T*>(other.Get()))
    {
    }

    T* Get() const { return static_cast<T*>(Now()); }
    explicit operator bool() const { return Now() != nullptr; }
    T* operator->() const { return Now() ? Get() : (ThrowNone(typeid(T)), nullptr); }
    T& operator*() const { return *operator->(); }
    // Also where one knows the thing by an interface.
    template <class U> bool operator==(const Ref<U>& other) const { return IsSame(other); }
    bool operator==(const T* other) const { return Get() == other; }
    bool operator==(std::nullptr_t) const { return !Now(); }

    template <class U> Ref<U> As() const { return Ref<U>(dynamic_cast<U*>(Get())); }

    // For the scene data, which also fills references to classes that are only declared so far.
    static Ref From(const FoundThing& found) { return Ref(found); }

private:
    template <class> friend class Ref;

    explicit Ref(const FoundThing& found) : AnyRef(found) {}
    static const Thing* ThingOf(T* target)
    {
        if constexpr (std::is_base_of_v<Thing, T>)
            return target;
        else
            return dynamic_cast<Thing*>(target);
    }
};
