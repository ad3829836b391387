/*
 * Moves the camera sideways with the object it follows, at a fixed height of 0.
 */
#include "games/sandwich/sandwich-ui-manager.h"

namespace Yumvale::Sandwich
{
void CameraController::LateFrame()
{
    if (seen)
        object.SetPosition(Vec2(seen->Position().x, 0));
}

SCENE_TYPE(CameraController)
SCENE_TYPE(SandwichUIManager)
} // namespace Yumvale::Sandwich
