// Fingers on things with a collider: which one is meant, and what it hears.
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/scene.h"
#include "stage/touch/fingers.h"
#include "stage/touch/input.h"

#include <map>

// Run picks an object when a finger comes down and keeps it until the finger lifts: later calls go
// to that object, even if the finger has left it. HandTo only queues a change of object, which
// HandOn carries out in the later Frames step.
class Pointers
{
public:
    static void Run()
    {
        const auto touches = Pointer::All(); // a callback may change them
        for (const Touch& touch : touches)
            Follow(touch);
        const Touch& first = Pointer::First();
        // Only the first finger hovers. A mouse does so with no button down, other fingers only
        // while they touch or just as they lift.
        if (first.held || first.released || first.finger == Input::mouse)
        {
            Fingers::Present present(first);
            Fingers::Tell(FrontmostUnder(first, callbacks::PointerOver), callbacks::PointerOver, "pointer over",
                          &Component::PointerOver);
        }
    }

    static bool HasPressed() { return lastPress == FrameNumber(); }

    static void HandTo(Object& object)
    {
        int finger = Pointer::Current().finger;
        // Marked at once, though the object itself is handed over later.
        Fingers::handedOn.insert(finger);
        handings.push_back({finger, object});
    }
    // After the first frames, so that what has just been made is set up.
    static void HandOn()
    {
        // The queue is emptied before the loop, so an object that isn't set up yet can be queued
        // again for the next run without disturbing this one.
        for (const Handing& handing : std::exchange(handings, {}))
            if (IsNew(handing.to))
                handings.push_back(handing);
            else
                HandOn(Pointer::Finger(handing.finger), handing.to);
    }

private:
    struct Handing
    {
        int finger;
        Ref<Object> to;
    };

    static void Follow(const Touch& touch)
    {
        Fingers::Present present(touch);
        if (touch.pressed)
            pressed[touch.finger] = FrontmostUnder(touch, callbacks::Press);
        // A reference into the map: TakeWhatArrives writes to the same entry, so its find is seen
        // here at once. Entries that callbacks add for other fingers leave a std::map reference
        // valid.
        Ref<Object>& object = pressed[touch.finger];
        bool hasArrived = false;
        if (touch.pressed && object)
            Fingers::expecting.erase(touch.finger);
        else if (Fingers::Expects(touch))
            hasArrived = TakeWhatArrives(touch);
        if (object && !object->IsVisible())
            object = nullptr; // it hears nothing more, even if it is shown again
        if (touch.pressed || hasArrived)
            Press(object);
        else if (touch.held)
            Tell(object, "dragged", &Component::Dragged);
        else
        {
            // The entry is emptied before any callback runs. Whether it is a tap is settled before
            // Released too, since that callback may move or hide the thing.
            Ref<Object> released = std::exchange(object, nullptr);
            Ref<Object> below = FrontmostUnder(touch, callbacks::Press);
            bool isTap = released && !touch.gaveWay && below && below->IsWithin(*released);
            Tell(released, "released", &Component::Released);
            if (isTap)
                Tell(released, "tapped", &Component::Tapped);
        }
    }

    static bool TakeWhatArrives(const Touch& touch)
    {
        Ref<Object> front = FrontmostUnder(touch, callbacks::Press);
        // Only the frontmost thing counts: if it can't be carried, it hides what lies behind it,
        // and the finger goes on waiting.
        if (!front || !Fingers::Answers(*front, callbacks::Carry))
            return false;
        pressed[touch.finger] = front;
        Fingers::expecting.erase(touch.finger);
        return true;
    }

    static bool IsNew(const Ref<Object>& object)
    {
        // Such a component would not hear the press yet, so the handing waits for its first frame.
        // An object that is gone isn't new, and its handing goes ahead.
        return object && std::any_of(object->Components().begin(), object->Components().end(),
                                     [](const auto& component) {
                                         return component->Type().callbacks & callbacks::Press &&
                                                component->IsActive() && !component->hadFirstFrame;
                                     });
    }
    static void HandOn(const Touch& touch, const Ref<Object>& object)
    {
        Fingers::Present present(touch);
        Fingers::expecting.erase(touch.finger);
        // The old object is let go even if the new one turns out to be gone, hidden or out of
        // reach.
        Tell(std::exchange(pressed[touch.finger], nullptr), "released", &Component::Released);
        if (!object || !object->IsVisible() || !Fingers::Reach(*object))
            return;
        Press(object);
        // If the finger has lifted while the handing waited, the new object hears pressed and
        // released at once, so the two still come in pairs.
        if (touch.held)
            pressed[touch.finger] = object;
        else
            Tell(object, "released", &Component::Released);
    }

    // The object of the frontmost collider that answers, or the owner of that collider.
    static Ref<Object> FrontmostUnder(const Touch& touch, unsigned asked)
    {
        if (!Camera::Main())
            return {};
        // For each hit the collider's own object is asked before its owner, so a part that answers
        // for itself wins. Fades and covers are judged at the collider, even when the owner
        // answers. Covers stop presses only, not hovering.
        for (const Hit& hit : HitsAt(touch.World(), {.layers = {}, .except = {}}))
            for (Object* object : {&hit.collider->object, &hit.Owner()})
                if (Fingers::Answers(*object, asked) && Fingers::Reach(hit.collider->object) &&
                    !(asked == callbacks::Press && Fingers::CoverOf(hit.collider->object, touch.screen)))
                    return object;
        return {};
    }

    static void Press(const Ref<Object>& object)
    {
        // Set before the callbacks, so that they already find HasPressed true. It holds for this
        // frame only.
        if (object)
            lastPress = FrameNumber();
        Tell(object, "pressed", &Component::Pressed);
    }
    static void Tell(const Ref<Object>& object, const char* name, void (Component::*callback)())
    {
        Fingers::Tell(object, callbacks::Press, name, callback);
    }

    inline static std::map<int, Ref<Object>> pressed; // by finger
    inline static std::vector<Handing> handings;
    inline static int lastPress = 0; // the frame
};

namespace
{
FrameStep fingersOnColliders(Phase::Pointer, &Pointers::Run);
FrameStep handOn(Phase::Frames, &Pointers::HandOn);
} // namespace

bool Fingers::Answers(const Object& object, unsigned asked)
{
    // One active component that asks for this and has had its first frame is enough.
    return std::any_of(object.Components().begin(), object.Components().end(),
                       [=](const auto& component) { return Hears(*component, asked); });
}

// True while the finger is down and still waits for something to arrive below it; taking or being
// handed a thing ends that.
bool Pointer::HoldsNothing() { return Held() && Fingers::expecting.contains(Current().finger); }
bool Pointer::HasPressedThing() { return Pointers::HasPressed(); }
void Pointer::HandTo(Object& object) { Pointers::HandTo(object); }
