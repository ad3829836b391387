/*
 * Sets x afresh from the camera each late frame, so no error adds up; y and z stay.
 */
#include "games/park/follows-camera.h"

#include "stage/drawing.h"

namespace Yumvale::Park
{
SCENE_TYPE(FollowsCamera)

void FollowsCamera::LateFrame()
{
    Vec3 place = object.Position();
    place.x = part * Camera::Main()->object.Position().x;
    object.SetPosition(place);
}
} // namespace Yumvale::Park
