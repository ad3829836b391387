/*
 * Empties SDL's event queue and passes on what it finds: fingers and the left mouse button go to
 * Input as places on the stage's screen, some keys and window events to Input, Device or the
 * window. Both kinds of pointer pass through ScreenPlace, then Down or Move, so they share one
 * treatment of the bars. Held arrow keys are not heard as events but read once the queue is empty.
 */
#include "stage/device/window-events.h"

#include "stage/device.h"
#include "stage/device/window.h"
#include "stage/drawing.h"
#include "stage/time/frame.h"
#include "stage/touch/input.h"

#include <SDL.h>
#include <map>

namespace
{
// The system's numbers for fingers are long and never used again; the stage takes the smallest free one.
int FingerNumber(SDL_FingerID id, bool lifted = false)
{
    static std::map<SDL_FingerID, int> fingers;
    if (!fingers.contains(id))
    {
        int number = 1;
        // With 1 and 2 down, lifting 1 frees it, and the next finger is 1 again while the other
        // stays 2.
        while (std::any_of(fingers.begin(), fingers.end(), [&](auto& other) { return other.second == number; }))
            ++number;
        fingers[id] = number;
    }
    int number = fingers[id];
    if (lifted)
        fingers.erase(id);
    return number;
}

// Mouse places count in window units from the top left, so they are divided by the window's size
// and y is turned over: (200, 150) in a window of 800 by 600 becomes (0.25, 0.75).
Vec2 FromWindow(Uint32 window, int x, int y)
{
    int width = 1, height = 1;
    SDL_GetWindowSize(SDL_GetWindowFromID(window), &width, &height);
    return ScreenPlace({float(x) / float(std::max(width, 1)), 1 - float(y) / float(std::max(height, 1))});
}

// SDL gives fingers as parts of the window already, so only y is turned over.
Vec2 FromTouch(const SDL_TouchFingerEvent& touch) { return ScreenPlace({touch.x, 1 - touch.y}); }

// On the bars beside the view there is nothing to touch, and what is dragged there stays at the rim.
void Down(int finger, Vec2 screen)
{
    if (Area{0, 0, Screen::Width(), Screen::height}.Contains(screen))
        Input::Down(finger, screen);
}

void Move(int finger, Vec2 screen)
{
    Input::Move(finger, glm::clamp(screen, Vec2(0), Vec2(Screen::Width(), Screen::height)));
}

void Hear(const SDL_Event& event)
{
    switch (event.type)
    {
    case SDL_QUIT:
    case SDL_APP_TERMINATING: Device::Quit(); break;
    case SDL_FINGERDOWN: Down(FingerNumber(event.tfinger.fingerId), FromTouch(event.tfinger)); break;
    case SDL_FINGERMOTION: Move(FingerNumber(event.tfinger.fingerId), FromTouch(event.tfinger)); break;
    case SDL_FINGERUP:
        // The finger may have moved since its last motion event, so Input hears the final place
        // before the lift. Only the second call of FingerNumber gives the number back; freeing it
        // earlier would let the lift look up a new one.
        Move(FingerNumber(event.tfinger.fingerId), FromTouch(event.tfinger));
        Input::Up(FingerNumber(event.tfinger.fingerId, true));
        break;
    case SDL_MOUSEBUTTONDOWN:
        // SDL also makes mouse events out of touches; without this test one finger would press
        // twice.
        if (event.button.which != SDL_TOUCH_MOUSEID && event.button.button == SDL_BUTTON_LEFT)
            Down(Input::mouse, FromWindow(event.button.windowID, event.button.x, event.button.y));
        break;
    case SDL_MOUSEMOTION:
        if (event.motion.which != SDL_TOUCH_MOUSEID)
            Move(Input::mouse, FromWindow(event.motion.windowID, event.motion.x, event.motion.y));
        break;
    case SDL_MOUSEBUTTONUP:
        if (event.button.which != SDL_TOUCH_MOUSEID && event.button.button == SDL_BUTTON_LEFT)
            Input::Up(Input::mouse);
        break;
    case SDL_KEYDOWN:
        // A key that is held down repeats, but counts as one press.
        if (!event.key.repeat && (event.key.keysym.sym == SDLK_ESCAPE || event.key.keysym.sym == SDLK_AC_BACK))
            Input::BackKey();
        if (!event.key.repeat && event.key.keysym.sym == SDLK_F11)
            ChangeFullScreen();
        break;
    case SDL_WINDOWEVENT:
        if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST)
        {
            Input::LoseFocus();
            Guarded(nullptr, "going to the back", [] { Device::WentToBack(); }); // no frame is around it
        }
        break;
    case SDL_RENDER_DEVICE_RESET: RenewWindow(); break; // a phone was busy with other apps
    }
}
} // namespace

void ReadWindowEvents()
{
    for (SDL_Event event; SDL_PollEvent(&event);)
        Hear(event);
    // SDL brings this table up to date while events are polled, so it is read after the loop. Each
    // key is 0 or 1: opposite arrows held together cancel out to 0.
    const Uint8* keys = SDL_GetKeyboardState(nullptr);
    Input::HoldArrow(
        {keys[SDL_SCANCODE_RIGHT] - keys[SDL_SCANCODE_LEFT], keys[SDL_SCANCODE_UP] - keys[SDL_SCANCODE_DOWN]});
}

bool IsWindowInSight()
{
    SDL_Window* window = SDL_GL_GetCurrentWindow();
    // Having no window counts as being in sight.
    return !window || !(SDL_GetWindowFlags(window) & (SDL_WINDOW_MINIMIZED | SDL_WINDOW_HIDDEN));
}
