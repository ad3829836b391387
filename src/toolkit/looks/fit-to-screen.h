// What fits a scene to the shape of the screen.
#pragma once

#include "stage/widgets.h"

namespace ZibTools
{
struct CameraValues
{
    float aspectRatio = 0, cameraSize = 0;

    RECORD(CameraValues, FIELDS(aspectRatio, cameraSize))
};

// On the camera: shows more or less of the scene.
class ResizeCamera : public Component
{
    std::vector<CameraValues> cameraValues; // the first that is at least as wide as the screen counts

    void Created() override;

    SCENE(ResizeCamera, FIELDS(cameraValues))
};
} // namespace ZibTools

namespace Common
{
// Stretches a picture to the height, the width or the whole of what the camera sees.
class AutoStretchSprite : public Component
{
public:
    void Resize();

private:
    bool stretchHeight = true, stretchWidth = true;

    void FirstFrame() override { Resize(); }

    SCENE(AutoStretchSprite, FIELDS(stretchHeight, stretchWidth), CALLS(Resize))
};

// Stands elsewhere on short (4:3), usual (16:9) and long (20:9) screens, or is larger there.
//
//     "PlaceByScreen": { "at": [[-4, -2.5], [-5, -2.5], [-7, -2.5]], "scale": [0.9, 1.1, 1.2] }
class PlaceByScreen : public Component
{
    std::vector<Vec2> at;
    std::vector<float> scale;

    void Created() override;

    SCENE(PlaceByScreen, FIELDS(at, scale))
};

// Keeps a rectangle of the user interface clear of the screen's notches and round corners.
class SafeArea : public Component
{
    void Created() override;

    SCENE(SafeArea)
};
} // namespace Common
