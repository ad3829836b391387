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
const Touch& First(); // the first finger, or the mouse; keeps its last place when lifted
const std::vector<Touch>& All();
Vec3 World(); // of the first
bool Pressed();
bool Held();
bool Released();
bool IsOverWidget(const std::string& layer = "UI"); // the first, over a widget on that object layer
void SetMultiTouch(bool on);
bool MultiTouch();
} // namespace Pointer

namespace Keys
{
bool BackPressed(); // Escape, or the phone's back key, in this frame
}
