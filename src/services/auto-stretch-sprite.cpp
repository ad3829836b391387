/*
 * Scales and centres a picture so that it fills the main camera's view along the chosen sides,
 * once at the first frame and again whenever Resize is called.
 */
#include "services/auto-stretch-sprite.h"

#include "stage/drawing.h"

namespace Common
{
void AutoStretchSprite::Resize()
{
    if (!stretchHeight && !stretchWidth)
        return;
    // The camera's size is half its height: size 5 and aspect 0.5 give a view 10 high and 5 wide,
    // so a sprite 2.5 wide and 4 high is scaled by 2 and 2.5.
    float height = 2 * Camera::Main()->size, width = height * Screen::Aspect();
    Vec2 sprite = Get<Picture>()->sprite.Size();
    Vec3 scale = object.Scale(), place = object.LocalPosition();
    if (stretchWidth)
    {
        scale.x = width / sprite.x;
        place.x = 0;
    }
    if (stretchHeight)
    {
        scale.y = height / sprite.y;
        place.y = 0;
    }
    // A side that is not stretched keeps its scale and place; depth is set to scale 1 and place 0
    // either way.
    object.SetScale({scale.x, scale.y, 1});
    object.SetLocalPosition({place.x, place.y, 0});
}

SCENE_TYPE(AutoStretchSprite)
} // namespace Common
