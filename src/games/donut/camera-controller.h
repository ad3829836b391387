// The eye of the donut game, which goes from the kiosk to the dough on the beach, on to the pan, and back.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DonutMaking
{
class CameraController : public Component
{
public:
    Routine ShowDough(); // close to it
    Tween ShowCutters(); // from further away, as far as the rest of the game is seen from
    Tween ShowPan();
    Routine ShowKiosk();

private:
    float camera1stPosX = 0, camera2ndPosX = 0; // the dough, the pan
    Ref<Picture> whiteSprite;                   // covers the view while the camera jumps

    Routine JumpTo(float x, float size);

    SCENE(CameraController, FIELDS(camera1stPosX, camera2ndPosX, whiteSprite))
};
} // namespace Yumvale::DonutMaking
