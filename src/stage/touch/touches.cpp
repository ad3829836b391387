// What comes in between two frames becomes touches, as a frame sees them.
#include "stage/drawing.h"
#include "stage/scene.h"
#include "stage/touch/fingers.h"
#include "stage/touch/input.h"

#include <map>
#include <set>

// Kindness to small fingers, in seconds and in pixels of the screen.
namespace Kindness
{
constexpr float slip = 20; // so far a finger may slip and still mean a tap

// They often tap twice. The second tap isn't meant for what has come, or was laid open, with the first one.
constexpr float echoTime = 0.36f, echoDistance = 60;
constexpr float drumming = 1.5f; // whoever goes on longer means it

// They hold a tablet with a thumb on the glass: a finger that rests there and hasn't moved anything is let go for the
// next one, or doesn't count any more where several may play.
constexpr float thumbTime = 0.2f; // several that come down at once are one hand
constexpr float thumbForgotten = 2;

// The game's own finger is let go for theirs, but not for one more tap there, where they have just called it.
constexpr float callTime = 1, callDistance = 150;
} // namespace Kindness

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

std::vector<Happening> happenings; // not taken up yet
std::set<int> fingersDown;         // after the last of them
bool backKey = false;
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
std::vector<Touch> touches; // in the order in which they began
Touch first{-1};
std::map<int, Touch> lifted; // as they were last
bool multiTouch = false, backPressed = false;
float rested = 0;

Touch* TouchOf(int finger)
{
    auto found = std::ranges::find(touches, finger, &Touch::finger);
    return found == touches.end() ? nullptr : &*found;
}

struct LastTap
{
    Vec2 place{0, 0};
    double at = -1, first = -1;
    Ref<Object> meant; // the widget there
    bool isWidget = false, hasGone = false;

    bool IsEchoedAt(Vec2 screen)
    {
        bool isEcho = RealTime() - at < Kindness::echoTime && RealTime() - first < Kindness::drumming &&
                      glm::distance(screen, place) < Kindness::echoDistance &&
                      (hasGone || Fingers::WidgetMeant(screen) != meant);
        if (isEcho)
            at = RealTime();
        return isEcho;
    }

    void Mind(const Touch& touch)
    {
        if (touch.pressed)
        {
            Ref<Object> widget = Fingers::WidgetMeant(touch.screen);
            *this = {.place = touch.screen, .meant = widget, .isWidget = bool(widget)};
        }
        bool hasMetNothing = Fingers::expecting.contains(touch.finger); // so nothing has come with it
        if (touch.released && touch.mayBeTap && !hasMetNothing)
            at = first = RealTime();
        hasGone |= isWidget && !(meant && meant->IsVisible());
    }
} lastTap;

bool GivesWay(const Touch& resting, Vec2 next)
{
    if (resting.finger == Input::unseen)
        return resting.heldFor > Kindness::callTime || glm::distance(next, resting.pressedAt) > Kindness::callDistance;
    return resting.mayBeTap && resting.heldFor >= Kindness::thumbTime;
}

bool IsForgotten(const Touch& touch)
{
    return multiTouch && touch.mayBeTap && touch.heldFor > Kindness::thumbForgotten;
}

// In this frame. It is let go in the next one: first, what it pulls has to come along.
bool BeginsToPull(const Touch& touch)
{
    return touch.moved != Vec2(0) && !touch.mayBeTap &&
           glm::distance(touch.screen - touch.moved, touch.pressedAt) < Kindness::slip;
}

// These three answer false when it can't be in this frame yet.
bool ComeDown(int finger, Vec2 screen)
{
    auto other = std::ranges::find_if(touches, &Touch::held);
    if (!multiTouch && other != touches.end())
    {
        if (!GivesWay(*other, screen))
            return true; // it doesn't count
        other->held = false;
        other->released = other->gaveWay = true;
        return false;
    }
    if (!lastTap.IsEchoedAt(screen))
        touches.push_back({.finger = finger, .screen = screen, .pressed = true, .held = true, .pressedAt = screen});
    return true;
}

bool MoveOn(int finger, Vec2 screen)
{
    Touch* touch = TouchOf(finger);
    if (touch && (touch->pressed || touch->released))
        return false; // both are meant for where the finger was then
    if (touch)
    {
        touch->moved += screen - touch->screen;
        touch->screen = screen;
        touch->mayBeTap &= glm::distance(screen, touch->pressedAt) < Kindness::slip;
    }
    else if (finger == Input::mouse && !first.held)
    {
        first.finger = finger;
        first.screen = screen;
    }
    return true;
}

bool Lift(int finger)
{
    Touch* touch = TouchOf(finger);
    if (touch && BeginsToPull(*touch))
        return false;
    if (touch)
    {
        touch->held = false;
        touch->released = true;
    }
    return true;
}

bool TakeUp(const Happening& happening)
{
    switch (happening.kind)
    {
    case Happening::Down: return ComeDown(happening.finger, happening.screen);
    case Happening::Move: return MoveOn(happening.finger, happening.screen);
    case Happening::Up: return Lift(happening.finger);
    }
    return true;
}

// A finger is pressed or released at most once a frame; what comes after that waits for the next one.
void TakeUpHappenings()
{
    std::set<int> changed;
    auto next = happenings.begin();
    while (next != happenings.end() &&
           (next->kind == Happening::Move || changed.insert(multiTouch ? next->finger : 0).second) && TakeUp(*next))
        ++next;
    happenings.erase(happenings.begin(), next);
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
    TakeUpHappenings();
    FollowFirst();
    lastTap.Mind(first);
    rested = std::ranges::all_of(touches, &IsForgotten) ? rested + RealFrameTime() : 0;
    backPressed = std::exchange(backKey, false);
}

FrameStep readInput(Phase::Input, &ReadInput);
SceneChangeStep sceneChange([] { Pointer::SetMultiTouch(false); });
} // namespace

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
float Pointer::RestedFor() { return rested; }
void Pointer::SetMultiTouch(bool on) { multiTouch = on; }
bool Pointer::MultiTouch() { return multiTouch; }
bool Keys::BackPressed() { return backPressed; }
