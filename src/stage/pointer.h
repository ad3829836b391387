// The finger, polled. Callbacks for presses on colliders and widgets are in component.h.
#pragma once

#include "stage/basics.h"
#include "stage/ref.h"

class Camera;
class Object;

struct Touch
{
    int finger = 0;
    Vec2 screen{0, 0};                                    // 1080 high
    bool pressed = false, held = false, released = false; // in this frame; held from the press to the release
    Vec2 moved{0, 0};                                     // since the last frame
    bool mayBeTap = true;                                 // it has gone no further than a small finger slips
    bool gaveWay = false;                                 // released for another finger: it has meant nothing
    float heldFor = 0;                                    // seconds
    Vec2 pressedAt{0, 0};                                 // on the screen
    Vec3 World() const;                                   // at z 0, through the main camera
};

// What a widget hears of a finger.
struct PointerEvent
{
    int finger = 0;
    Vec2 screen{0, 0}, pressedAt{0, 0}, moved{0, 0};
    Ref<Camera> camera;
    Ref<Object> target;  // the widget that was pressed
    Ref<Object> dragged; // the widget that hears the drag
    // Gives this drag to another widget (the scroll view around it), which hears it from now on.
    void HandOnTo(Ref<Object> other);
};

namespace Pointer
{
const Touch& Current(); // the finger that the present callback is about, else the first
Vec3 World();           // of the current one, as the next five
bool Pressed();
bool Held();
bool Released();
bool HoldsNothing();                                // down, and no thing or widget has heard it
bool IsOverWidget(const std::string& layer = "UI"); // over one that is seen, on that object layer

// Gives the current finger to another thing, such as the copy that a list has just made: that hears `Pressed` (after
// its first frame, still before it is drawn), then `Dragged` and `Released`, as if it had been touched itself. If the
// finger has been lifted already, it is released at once. The list stays where it is until then, and its entry isn't
// clicked.
void HandTo(Object& thing);

const Touch& First();     // the first finger, or the mouse; keeps its last place when lifted
Touch Finger(int finger); // by its number, kept from Current().finger by what follows it in `Frame`
const std::vector<Touch>& All();
bool IsOverWidget(Vec2 screen, const std::string& layer = "UI");
bool HasPressedThing();      // with any finger, in this frame; widgets don't count
float RestedFor();           // seconds since a finger did something; one that lies still doesn't
void SetMultiTouch(bool on); // off again after each scene change
bool MultiTouch();
} // namespace Pointer

namespace Keys
{
bool BackPressed(); // Escape, or the phone's back key, in this frame
}
