// The monster's pupils go after the child's finger. Also lends its face the colour of a drink.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::RadararEdiziz
{
class EyeController : public Component
{
public:
    void PauseEyeMovement() { pause = true; }
    void ResumeEyeMovement() { pause = false; }
    void EyeMovementSpeed(float speed) { eyeMoveSpeed = speed; }
    void SetColorOnJuice(Color color);
    void SetColorOnSoup(Color color);

private:
    std::vector<Ref<Picture>> eyes;
    std::vector<Ref<Object>> pupils; // one for each eye
    float eyeRadius = 0.3f;          // how far they go, as a part of the eye's width
    float eyeMoveSpeed = 1;          // units a second
    bool pause = true;
    std::vector<Ref<Renderer>> juiceSpriteList, soupSpriteList;
    std::vector<Vec2> looks; // where each pupil is, from the middle of its eye

    void Created() override;
    void LateFrame() override;

    SCENE(EyeController, FIELDS(eyes, pupils, eyeRadius, eyeMoveSpeed, pause, juiceSpriteList, soupSpriteList),
          CALLS(PauseEyeMovement, ResumeEyeMovement, EyeMovementSpeed))
};
} // namespace Yumvale::RadararEdiziz
