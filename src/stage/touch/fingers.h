// What fingers on colliders and fingers on widgets have in common. Part of the stage; games use pointer.h.
#pragma once

#include "stage/pointer.h"
#include "stage/time/frame.h"

#include <set>

class Fingers
{
public:
    // While this stands, the callbacks are about that finger: it is Pointer::Current().
    class Present
    {
    public:
        explicit Present(const Touch& touch) : outer(std::exchange(present, &touch)) {}
        ~Present() { present = outer; }
        Present(const Present&) = delete;
        Present& operator=(const Present&) = delete;

    private:
        const Touch* outer;
    };
    inline static const Touch* present = nullptr;

    // Nothing hears a finger before its first frame: it isn't set up yet, and nobody can have aimed at it.
    static bool Hears(const Component& component, unsigned asked)
    {
        return component.hadFirstFrame && component.Type().callbacks & asked && component.IsActive();
    }
    static bool Answers(const Object& object, unsigned asked);
    static bool Reach(const Object& thing); // no Fade around it keeps them off
    template <class... Event> static void Tell(const Ref<Object>& object, unsigned asked, const char* name,
                                               void (Component::*callback)(Event&...), Event&... event)
    {
        if (!object)
            return;
        for (const Ref<Component>& component : object->GetAll<Component>())
            if (component && Hears(*component, asked))
                Guarded(component.Get(), name, [&] { ((*component).*callback)(event...); });
    }

    // The frontmost widget there that answers, or the one around it that does.
    static Ref<Object> WidgetMeant(Vec2 screen);

    inline static std::set<int> handedOn; // since they came down: see Pointer::HandTo

    // A finger that came down on nothing and rests there: whatever arrives below it then, and can be carried or pulled,
    // is taken.
    inline static std::set<int> expecting;
    static bool Expects(const Touch& touch)
    {
        return touch.held && !touch.pressed && touch.mayBeTap && expecting.contains(touch.finger);
    }

    // What keeps a press there from something with a collider: interface in front of it, or the window that cuts it
    // off.
    static Ref<Object> CoverOf(const Object& thing, Vec2 screen);
};
