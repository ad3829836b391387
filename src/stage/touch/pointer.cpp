#include "stage/pointer.h"

#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/scene.h"
#include "stage/touch/fingers.h"
#include "stage/touch/input.h"

#include <map>
#include <set>

// ---- What comes in between two frames ----

namespace
{
struct Happening
{
    enum
    {
        Down,
        Move,
        Up
    } kind;
    int finger;
    Vec2 screen;
};

constexpr int mouse = 0; // also moves while it isn't held

std::vector<Happening> happenings; // not taken up yet
std::set<int> fingersDown;         // after the last of them
bool backKey = false, backPressed = false;
int lastPressed = 0; // the frame in which a finger has pressed a thing

std::vector<Touch> touches; // in the order in which they began
Touch first{-1};
std::map<int, Touch> lifted; // as they were last
std::set<int> handedOn;
bool multiTouch = false;
float rested = 0;
} // namespace

void Input::Down(int finger, Vec2 screen)
{
    if (fingersDown.insert(finger).second)
        happenings.push_back({Happening::Down, finger, screen});
}

void Input::Move(int finger, Vec2 screen) { happenings.push_back({Happening::Move, finger, screen}); }

void Input::Up(int finger)
{
    if (fingersDown.erase(finger) > 0)
        happenings.push_back({Happening::Up, finger, {}});
}

void Input::LoseFocus()
{
    for (int finger : std::set<int>(fingersDown))
        Up(finger);
}

void Input::ForgetPresses()
{
    std::erase_if(happenings, [](const Happening& one) { return one.kind == Happening::Down; });
}

void Input::BackKey() { backKey = true; }

// ---- The same as seen by a frame ----

namespace
{
Touch* TouchOf(int finger)
{
    auto found =
        std::find_if(touches.begin(), touches.end(), [=](const Touch& touch) { return touch.finger == finger; });
    return found == touches.end() ? nullptr : &*found;
}

// Small fingers often tap twice. The second tap isn't meant for what has come, or was laid open, with the first one.
struct LastTap
{
    Vec2 place{0, 0};
    double at = -1, first = -1;
    Ref<Object> meant; // the widget there
    bool isWidget = false, hasGone = false;

    bool IsEchoedAt(Vec2 screen)
    {
        constexpr float seconds = 0.36f, nearby = 60; // pixels
        constexpr float drumming = 1.5f;              // whoever goes on longer means it
        bool isEcho = RealTime() - at < seconds && RealTime() - first < drumming &&
                      glm::distance(screen, place) < nearby && (hasGone || Fingers::WidgetMeant(screen) != meant);
        if (isEcho)
            at = RealTime();
        return isEcho;
    }
} lastTap;

// Small children hold a tablet with a thumb on the glass: a finger that rests there and hasn't moved anything is let go
// for the next one. So is the helper, but not for one more tap on what it has just taken up.
bool GivesWay(const Touch& resting, Vec2 next)
{
    constexpr float rests = 0.2f; // seconds: several that come down at once are one hand
    constexpr float justNow = 1, nearby = 150;
    if (resting.finger == Input::helper)
        return resting.heldFor > justNow || glm::distance(next, resting.pressedAt) > nearby;
    return resting.mayBeTap && resting.heldFor >= rests;
}

// In this frame. It is let go in the next one: first, what it pulls has to come along.
bool BeginsToPull(const Touch& touch)
{
    return touch.moved != Vec2(0) && !touch.mayBeTap &&
           glm::distance(touch.screen - touch.moved, touch.pressedAt) < Fingers::slip;
}

bool LiesStill(const Touch& touch)
{
    constexpr float still = 2;                                    // seconds
    return multiTouch && touch.mayBeTap && touch.heldFor > still; // else it gives way
}

// False: not in this frame yet.
bool TakeUp(const Happening& happening)
{
    Touch* touch = TouchOf(happening.finger);
    switch (happening.kind)
    {
    case Happening::Down:
    {
        auto other = std::find_if(touches.begin(), touches.end(), [](const Touch& one) { return one.held; });
        if (!multiTouch && other != touches.end())
        {
            if (!GivesWay(*other, happening.screen))
                break;
            other->held = false;
            other->released = other->gaveWay = true;
            return false;
        }
        handedOn.erase(happening.finger);
        if (!lastTap.IsEchoedAt(happening.screen))
            touches.push_back({.finger = happening.finger,
                               .screen = happening.screen,
                               .pressed = true,
                               .held = true,
                               .pressedAt = happening.screen});
        break;
    }
    case Happening::Move:
        if (touch && touch->pressed)
            return false; // a press is meant for where the finger came down
        if (touch)
        {
            touch->moved += happening.screen - touch->screen;
            touch->screen = happening.screen;
            touch->mayBeTap &= glm::distance(touch->screen, touch->pressedAt) < Fingers::slip;
        }
        else if (happening.finger == mouse && !first.held)
        {
            first.finger = mouse;
            first.screen = happening.screen;
        }
        break;
    case Happening::Up:
        if (touch && BeginsToPull(*touch))
            return false;
        if (touch)
        {
            touch->held = false;
            touch->released = true;
        }
        break;
    }
    return true;
}

void MindTap(const Touch& touch)
{
    if (touch.pressed)
    {
        Ref<Object> meant = Fingers::WidgetMeant(touch.screen);
        lastTap = {.place = touch.screen, .meant = meant, .isWidget = bool(meant)};
    }
    if (touch.released && touch.mayBeTap)
        lastTap.at = lastTap.first = RealTime();
    lastTap.hasGone |= lastTap.isWidget && !(lastTap.meant && lastTap.meant->IsVisible());
}

// The first finger stays the first until it is lifted; then the next one that is pressed takes its place.
void FollowFirst()
{
    Touch before = first;
    if (const Touch* touch = before.held ? TouchOf(first.finger) : nullptr)
        first = *touch;
    else
    {
        first.pressed = first.held = first.released = false;
        for (const Touch& one : touches)
            if (one.pressed && !first.pressed)
                first = one;
    }
    if (!first.pressed && !first.held && !first.released)
        first.moved = first.screen - before.screen;
}

void ReadInput()
{
    for (Touch touch : touches)
        if (std::exchange(touch.released, false))
            lifted[touch.finger] = touch;
    std::erase_if(touches, [](const Touch& touch) { return touch.released; });
    for (Touch& touch : touches)
        touch.pressed = false, touch.moved = {0, 0}, touch.heldFor += RealFrameTime();

    // A finger is pressed or released at most once a frame; what comes after that waits for the next one.
    std::set<int> changed;
    auto next = happenings.begin();
    while (next != happenings.end() &&
           (next->kind == Happening::Move || changed.insert(multiTouch ? next->finger : mouse).second) && TakeUp(*next))
        ++next;
    happenings.erase(happenings.begin(), next);
    FollowFirst();
    MindTap(first);
    rested = std::all_of(touches.begin(), touches.end(), &LiesStill) ? rested + RealFrameTime() : 0;
    backPressed = std::exchange(backKey, false);
}

FrameStep readInput(Phase::Input, &ReadInput);
SceneChangeStep sceneChange([] { Pointer::SetMultiTouch(false); });
} // namespace

// ---- Fingers on colliders ----

class Pointers
{
public:
    static void Run()
    {
        const std::vector<Touch> now = touches; // a callback may change them
        for (const Touch& touch : now)
            Follow(touch);
        if (first.held || first.released || first.finger == mouse)
        {
            Fingers::Present present(first);
            Fingers::Tell(FrontmostUnder(first, callbacks::PointerOver), callbacks::PointerOver, "pointer over",
                          &Component::PointerOver);
        }
    }

    static void HandTo(Object& object)
    {
        int finger = Pointer::Current().finger;
        handedOn.insert(finger);
        handings.push_back({finger, object});
    }
    // After the first frames, so that what has just been made is set up.
    static void HandOn()
    {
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
        if (!front || !Fingers::Answers(*front, callbacks::Carry))
            return false;
        pressed[touch.finger] = front;
        Fingers::expecting.erase(touch.finger);
        return true;
    }

    static bool IsNew(const Ref<Object>& object)
    {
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
        Tell(std::exchange(pressed[touch.finger], nullptr), "released", &Component::Released);
        if (!object || !object->IsVisible())
            return;
        Press(object);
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
        for (const Hit& hit : HitsAt(touch.World(), {.layers = {}, .except = {}}))
            for (Object* object : {&hit.collider->object, &hit.Owner()})
                if (Fingers::Answers(*object, asked) &&
                    !(asked == callbacks::Press && Fingers::CoverOf(hit.collider->object, touch.screen)))
                    return object;
        return {};
    }

    static void Press(const Ref<Object>& object)
    {
        if (object)
            lastPressed = FrameNumber();
        Tell(object, "pressed", &Component::Pressed);
    }
    static void Tell(const Ref<Object>& object, const char* name, void (Component::*callback)())
    {
        Fingers::Tell(object, callbacks::Press, name, callback);
    }

    inline static std::map<int, Ref<Object>> pressed; // by finger
    inline static std::vector<Handing> handings;
};

namespace
{
FrameStep fingersOnColliders(Phase::Pointer, &Pointers::Run);
FrameStep handOn(Phase::Frames, &Pointers::HandOn);
} // namespace

bool Fingers::Answers(const Object& object, unsigned asked)
{
    return std::any_of(object.Components().begin(), object.Components().end(),
                       [=](const auto& component) { return Hears(*component, asked); });
}

bool Fingers::IsHandedOn(int finger) { return handedOn.contains(finger); }

// ---- Polled ----

Vec3 Touch::World() const
{
    Ref<Camera> eye = Camera::Main();
    return eye ? eye->ToWorld(screen) : Vec3(0);
}

const Touch& Pointer::First() { return first; }
const Touch& Pointer::Current() { return Fingers::present ? *Fingers::present : first; }
const std::vector<Touch>& Pointer::All() { return touches; }

Touch Pointer::Finger(int finger)
{
    if (const Touch* touch = TouchOf(finger))
        return *touch;
    auto last = lifted.find(finger);
    return last == lifted.end() ? Touch{finger} : last->second;
}

Vec3 Pointer::World() { return Current().World(); }
bool Pointer::Pressed() { return Current().pressed; }
bool Pointer::Held() { return Current().held; }
bool Pointer::Released() { return Current().released; }
bool Pointer::HoldsNothing() { return Held() && Fingers::expecting.contains(Current().finger); }
bool Pointer::HasPressedThing() { return lastPressed == FrameNumber(); }
void Pointer::HandTo(Object& object) { Pointers::HandTo(object); }
float Pointer::RestedFor() { return rested; }
void Pointer::SetMultiTouch(bool on) { multiTouch = on; }
bool Pointer::MultiTouch() { return multiTouch; }
bool Keys::BackPressed() { return backPressed; }
