#pragma once

#include "stage/drawing.h"

namespace Yumvale
{
// The frame rate, over all scenes. For those who try the app on a phone: the setting "showFrameRate" brings it.
class FPSDisplayer : public Component
{
    Ref<Label> fpsText;
    float deltaTime = 0; // smoothed

    void Created() override;
    void Frame() override;

    SCENE(FPSDisplayer, FIELDS(fpsText))
};
} // namespace Yumvale
