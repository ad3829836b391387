// Shows more or less of a scene by the shape of the screen.
#pragma once

#include "stage/drawing.h"

namespace ZibTools
{
struct CameraValues
{
    float aspectRatio = 0, cameraSize = 0;

    RECORD(CameraValues, FIELDS(aspectRatio, cameraSize))
};

class ResizeCamera : public Component
{
    std::vector<CameraValues> cameraValues; // the first that is at least as wide as the screen counts

    void Created() override
    {
        Ref<Camera> camera = Camera::Main();
        for (const CameraValues& values : cameraValues)
            if (values.aspectRatio >= camera->Aspect())
            {
                camera->size = values.cameraSize;
                return;
            }
    }

    SCENE(ResizeCamera, FIELDS(cameraValues))
};
} // namespace ZibTools
