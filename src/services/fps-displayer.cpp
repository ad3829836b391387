/*
 * Shows a smoothed frame rate, or destroys its object where the setting is off.
 */
#include "services/fps-displayer.h"

#include "stage/device.h"
#include "stage/scene.h"

namespace Yumvale
{
void FPSDisplayer::Created()
{
    if (Device::Setting("showFrameRate") == "true")
        KeepOverScenes(object);
    else
        Destroy(object);
}

void FPSDisplayer::Frame()
{
    // From 0.02, a frame of 0.03 seconds gives 0.021, shown as 48.
    deltaTime += (RealFrameTime() - deltaTime) * 0.1f;
    if (deltaTime > 0)
        fpsText->SetText("FPS: " + std::to_string(int(std::ceil(1 / deltaTime))));
}

SCENE_TYPE(FPSDisplayer)
} // namespace Yumvale
