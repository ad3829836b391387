// A behaviour on an object. A game is made of small classes like this:
//
//     class BlastOnTap : public Component
//     {
//     public:
//         Event<BlastOnTap&> TapToCall;
//         void Blast();
//
//     private:
//         Ref<Particles> burst;
//         float growth = 1.3f;
//
//         void Pressed() override { Blast(); }
//
//         SCENE(BlastOnTap, FIELDS(burst, growth), CALLS(Blast))
//     };
#pragma once

#include "stage/event.h"
#include "stage/object.h"
#include "stage/responses.h"
#include "stage/routine.h"

struct Contact;
struct PointerEvent;

class Component : public Thing
{
public:
    ~Component() override;

    Object& object;

    // A switch of its own; what is switched off gets no per-frame callbacks, touches and contacts.
    void SwitchOn(bool on = true);
    void SwitchOff() { SwitchOn(false); }
    bool IsOn() const { return on; }
    bool IsActive() const { return on && object.IsVisible() && !Ended(); } // switched on and visible

    virtual const TypeInfo& Type() const = 0;

    // The object's components, for short.
    template <class T> Ref<T> Get() const { return object.Get<T>(); }

protected:
    Component();

    // Its record in the scene data; overridden where that is more than a list of fields.
    virtual void ReadFields(const Json& record, const FieldReader& reader);

    // Calls after a time, also while the object is hidden; they end with it.
    DelayedCall After(float seconds, std::function<void()> call);
    DelayedCall AfterReal(float seconds, std::function<void()> call); // not slowed by the time scale
    DelayedCall Every(float seconds, std::function<void()> call);     // first after `seconds`
    DelayedCall Every(float first, float seconds, std::function<void()> call);
    void CancelCalls(); // all of this component
    void StopRoutines();

    // Callbacks. Override those you need; in a class that others build on make them protected.
    virtual void Created() {}    // once, when first visible
    virtual void Enabled() {}    // each time it becomes active
    virtual void FirstFrame() {} // before its first Frame
    virtual void Frame() {}
    virtual void LateFrame() {} // after tweens and animations, before drawing
    virtual void PhysicsStep() {}
    virtual void Disabled() {}
    virtual void Destroyed() {} // only where Created ran

    // The finger on the object's colliders.
    virtual void Pressed() {}
    virtual void Dragged() {} // every frame while held
    virtual void Released() {}
    virtual void Tapped() {}      // released over the same object, or what belongs to it
    virtual void PointerOver() {} // every frame while the pointer is over it

    // Its colliders, or those of the body it owns, against others.
    virtual void Touched(const Contact&) {}
    virtual void Parted(const Contact&) {}

    // The finger on a widget; a parent widget hears what its children don't answer.
    virtual void WidgetDown(PointerEvent&) {}
    virtual void WidgetUp(PointerEvent&) {}
    virtual void WidgetMoved(PointerEvent&) {}
    virtual void WidgetClicked(PointerEvent&) {}
    virtual void WidgetDragBegin(PointerEvent&) {}
    virtual void WidgetDrag(PointerEvent&) {}
    virtual void WidgetDragEnd(PointerEvent&) {}

private:
    friend class Object;
    friend class Scene;
    friend class SceneFile;
    friend class Copying;
    friend class FrameCalls;
    friend class Fingers;
    friend class Pointers;
    friend class WidgetTouches;
    friend class Physics;
    friend void ScheduleFrames(Component&);
    friend void UnscheduleFrames(Component&);
    friend void Destroy(Ref<Component>);

    void WakeUp();
    void FallAsleep(bool withRoutines);
    void TellDestroyed();
    void Leave();

    bool on = true, created = false, enabled = false, scheduled = false, hadFirstFrame = false;
    bool isEnding = false; // nothing wakes it any more
};

// Which callbacks a class answers, read off its declaration.
namespace callbacks
{
enum : unsigned
{
    FirstFrame = 1,
    Frame = 2,
    LateFrame = 4,
    PhysicsStep = 8,
    Press = 16, // any of pressed, dragged, released, tapped
    PointerOver = 32,
    Contacts = 64,
    WidgetPress = 128, // down, up or clicked
    WidgetDrag = 256,
    WidgetMoved = 512,
    Carry = 1024, // dragged
    PressAndCarry = Press | Carry,
    Fingers = Press | PointerOver | WidgetPress | WidgetDrag | WidgetMoved
};
}

#define STAGE_ANSWERS(method, callback, ...)                                                                           \
    (std::is_same_v<decltype(&Self::method), void (Component::*)(__VA_ARGS__)> ? 0u : unsigned(callbacks::callback))
#define STAGE_ALL_ANSWERS                                                                                              \
    (STAGE_ANSWERS(FirstFrame, FirstFrame) | STAGE_ANSWERS(Frame, Frame) | STAGE_ANSWERS(LateFrame, LateFrame) |       \
     STAGE_ANSWERS(PhysicsStep, PhysicsStep) | STAGE_ANSWERS(Pressed, Press) | STAGE_ANSWERS(Dragged, PressAndCarry) | \
     STAGE_ANSWERS(Released, Press) | STAGE_ANSWERS(Tapped, Press) | STAGE_ANSWERS(PointerOver, PointerOver) |         \
     STAGE_ANSWERS(Touched, Contacts, const Contact&) | STAGE_ANSWERS(Parted, Contacts, const Contact&) |              \
     STAGE_ANSWERS(WidgetDown, WidgetPress, PointerEvent&) | STAGE_ANSWERS(WidgetUp, WidgetPress, PointerEvent&) |     \
     STAGE_ANSWERS(WidgetClicked, WidgetPress, PointerEvent&) |                                                        \
     STAGE_ANSWERS(WidgetMoved, WidgetMoved, PointerEvent&) |                                                          \
     STAGE_ANSWERS(WidgetDragBegin, WidgetDrag, PointerEvent&) |                                                       \
     STAGE_ANSWERS(WidgetDrag, WidgetDrag, PointerEvent&) | STAGE_ANSWERS(WidgetDragEnd, WidgetDrag, PointerEvent&))

// Tells a component to the scene data: see fields.h. SCENE_TYPE(Name) in its source file completes it.
#define SCENE(Name, ...) STAGE_SHARED(Name, STAGE_ALL_ANSWERS __VA_OPT__(, ) __VA_ARGS__)
// For a class that stands in one source file alone.
#define LOCAL_SCENE(Name, ...) STAGE_LOCAL(Name, STAGE_ALL_ANSWERS __VA_OPT__(, ) __VA_ARGS__)

#include "stage/objects/object-templates.h"
