// The eye of the park: a finger on free ground drags it along, and what is carried to a side makes it scroll there.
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

private:
    Ref<Object> left, right;      // the ends of the park
    float speedMultiplayer = 100; // units a second, at most

    Ref<Camera> cam;
    std::optional<int> panningFinger; // one that came down on free ground
    Vec2 startPos{0, 0};              // what it touched there

    void Created() override;
    void LateFrame() override;
    void PanCamera();
    void EdgeScrollingCamera();
    void MoveTo(float x); // not past the ends

    SCENE(BoundCamera, FIELDS(left, right, speedMultiplayer))
};
} // namespace Yumvale::Park
