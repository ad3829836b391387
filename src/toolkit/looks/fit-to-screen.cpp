/*
 * These components set sizes and places once from the screen or the main camera. AutoStretchSprite
 * measures by the camera's size, which ResizeCamera changes, so after a later change of that size
 * Resize has to be called again.
 */
#include "toolkit/looks/fit-to-screen.h"

#include "stage/drawing.h"
#include "toolkit/looks/by-screen.h"

namespace ZibTools
{
void ResizeCamera::Created()
{
    Ref<Camera> camera = Camera::Main();
    // The values must be sorted from narrow to wide: of 1.4, 1.8 and 2.3 an aspect of 1.78 takes
    // 1.8. A screen wider than all of them leaves the camera as it is.
    for (const CameraValues& values : cameraValues)
        if (values.aspectRatio >= camera->Aspect())
        {
            camera->size = values.cameraSize;
            return;
        }
}

SCENE_TYPE(ResizeCamera)
} // namespace ZibTools

namespace Common
{
void AutoStretchSprite::Resize()
{
    if (!stretchHeight && !stretchWidth)
        return;
    // The camera's size is half the height it sees: 5 at an aspect of 1.78 gives 10 by 17.8, so a
    // sprite 8.9 wide is scaled by 2.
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
    object.SetScale({scale.x, scale.y, 1});
    object.SetLocalPosition({place.x, place.y, 0});
}

void PlaceByScreen::Created()
{
    size_t screen = ByScreen(0u, 1u, 2u);
    // An empty list leaves that property alone; a filled one needs all three entries, since at()
    // throws for a missing one.
    if (!at.empty())
        object.SetLocalPosition(at.at(screen));
    if (!scale.empty())
        object.SetScale(scale.at(screen));
}

void SafeArea::Created()
{
    Area safeArea = Screen::SafeArea();
    Vec2 screen{Screen::Width(), Screen::height};
    Vec2 minAnchor = Vec2(safeArea.x, safeArea.y) / screen;
    Get<Widget>()->SetAnchors(minAnchor, minAnchor + Vec2(safeArea.width, safeArea.height) / screen);
}

SCENE_TYPE(AutoStretchSprite)
SCENE_TYPE(PlaceByScreen)
SCENE_TYPE(SafeArea)
} // namespace Common
