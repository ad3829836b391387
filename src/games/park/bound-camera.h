// The eye of the park: a finger on free ground drags it along, and what is carried to a side makes it scroll there.
// Fingers that rest, as thumbs do at the rim of a tablet, change nothing.
#pragma once

#include "stage/component.h"

class Camera;

namespace Yumvale::Park
{
class BoundCamera : public Component
{
public:
    static inline Ref<BoundCamera> instance;

    float KeepInside(float x, float margin) const; // between the ends
    static int SideAt(Vec2 screen);                // -1 or 1 at the left or right rim, where things make it scroll
    float LeftToScroll(int side) const;            // units until the park ends there
    void StartingCameraMovement();                 // shows how far the park reaches, until a finger comes down
    float WentBy() const; // while it shows that: from a finger that comes down to where its aim is by now

private:
    Ref<Object> left, right;      // the ends of the park
    float speedMultiplayer = 100; // units a second, at most
    float sweepTime = 7;          // from one end to the other

    Ref<Camera> cam;
    struct FreeFinger
    {
        int finger;
        Vec2 screen; // where it came down
    };
    std::vector<FreeFinger> resting;  // on free ground, and haven't moved yet
    std::optional<int> panningFinger; // the one that began to move last
    Vec2 startPos{0, 0};              // what it touched there
    Tween sweep;
    float seenFrom = 0; // where it was when a finger that comes down now took aim

    void Created() override;
    void FirstFrame() override;
    void LateFrame() override;
    void PanCamera();
    void EdgeScrollingCamera();
    Tween CameraMove(float x);
    void MoveTo(float x); // not past the ends

    SCENE(BoundCamera, FIELDS(left, right, speedMultiplayer, sweepTime))
};
} // namespace Yumvale::Park
