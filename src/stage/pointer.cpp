/*
 * Turns finger, mouse and back key events, which may come at any moment between frames, into a
 * state that stays the same for a whole frame. Input queues them, ReadInput takes them up in the
 * input phase, and Pointer, Touch and Keys answer from the result. First follows one finger
 * through all its flags, while touches holds every finger that was taken up.
 */
#include "stage/pointer.h"

#include "stage/drawing.h"
#include "stage/frame.h"
#include "stage/input.h"
#include "stage/physics.h"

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

std::vector<Touch> touches; // in the order in which they began
Touch first;
bool multiTouch = false;
} // namespace

void Input::Down(int finger, Vec2 screen)
{
    // A second Down without an Up between them is dropped.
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
    // Goes over a copy, because Up erases from the set.
    for (int finger : std::set<int>(fingersDown))
        Up(finger);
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

void TakeUp(const Happening& happening)
{
    Touch* touch = TouchOf(happening.finger);
    switch (happening.kind)
    {
    case Happening::Down:
        // Without multi-touch, a finger that comes while another is held gets no touch, so its
        // later moves and release find nothing.
        if (multiTouch || std::none_of(touches.begin(), touches.end(), [](const Touch& other) { return other.held; }))
            touches.push_back({happening.finger, happening.screen, true, true, false, {0, 0}});
        break;
    case Happening::Move:
        if (touch)
        {
            touch->moved += happening.screen - touch->screen;
            touch->screen = happening.screen;
        }
        else if (happening.finger == mouse && !first.held)
        {
            first.finger = mouse;
            first.screen = happening.screen;
        }
        break;
    case Happening::Up:
        if (touch)
        {
            touch->held = false;
            touch->released = true;
        }
        break;
    }
}

// The first finger stays the first until it is lifted; then the next one that is pressed takes its place.
void FollowFirst()
{
    Touch before = first;
    // Asks whether it was held before, so the frame of the release is still copied; one frame
    // later the flags are cleared.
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
    // Released touches stay for one frame, so that the game can see the release.
    std::erase_if(touches, [](const Touch& touch) { return touch.released; });
    for (Touch& touch : touches)
        touch.pressed = false, touch.moved = {0, 0};

    // A finger is pressed or released at most once a frame; what it does after that waits for the next one.
    std::set<int> changed, waiting;
    std::erase_if(happenings,
                  [&](const Happening& happening)
                  {
                      bool isChange = happening.kind != Happening::Move;
                      // Once one event of a finger waits, its later ones wait too, which keeps
                      // their order. Down and Up between two frames give one frame that is pressed
                      // and held, then one that is released.
                      if (waiting.contains(happening.finger) || (isChange && !changed.insert(happening.finger).second))
                      {
                          waiting.insert(happening.finger);
                          return false;
                      }
                      TakeUp(happening);
                      return true;
                  });
    FollowFirst();
    backPressed = std::exchange(backKey, false);
}

FrameStep readInput(Phase::Input, &ReadInput);
// Runs before the objects of the new scene wake, so they can switch it on again.
SceneChangeStep sceneChange([] { Pointer::SetMultiTouch(false); });
} // namespace

Vec3 Touch::World() const
{
    // Without a main camera the answer is the origin.
    Ref<Camera> eye = Camera::Main();
    return eye ? eye->ToWorld(screen) : Vec3(0);
}

const Touch& Pointer::First() { return first; }
const std::vector<Touch>& Pointer::All() { return touches; }
Vec3 Pointer::World() { return first.World(); }
bool Pointer::Pressed() { return first.pressed; }
bool Pointer::Held() { return first.held; }
bool Pointer::Released() { return first.released; }
void Pointer::SetMultiTouch(bool on) { multiTouch = on; }
bool Pointer::MultiTouch() { return multiTouch; }
bool Keys::BackPressed() { return backPressed; }
