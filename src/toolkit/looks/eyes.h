// Eyes whose pupils go after the child's finger. A finger on one of them is looked at straight ahead.
#pragma once

#include "stage/drawing.h"

namespace Common
{
class Eyes : public Component
{
public:
    void PauseEyeMovement() { pause = true; }
    void ResumeEyeMovement() { pause = false; }
    void EyeMovementSpeed(float speed) { eyeMoveSpeed = speed; }

protected:
    std::vector<Ref<Picture>> eyes;
    std::vector<Ref<Object>> pupils; // one for each eye
    float eyeRadius = 0.3f;          // how far they go, as a part of the eye's width
    float eyeMoveSpeed = 1;          // units a second
    bool pause = true;               // they look where they did

    void LateFrame() override;

private:
    std::vector<Vec2> looks; // where each pupil is, from the middle of its eye

    SCENE(Eyes, FIELDS(eyes, pupils, eyeRadius, eyeMoveSpeed, pause),
          CALLS(PauseEyeMovement, ResumeEyeMovement, EyeMovementSpeed))
};
} // namespace Common
