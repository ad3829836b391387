// For those who tune the drawing while they play. It is there with "./play CharacterColouring --tune" only.
#pragma once

#include "games/colouring/draw-manager.h"
#include "stage/widgets.h"

namespace ColouringGame
{
class DrawingManagerDebugger : public Component
{
public:
    void OnBrushSizeSliderValue(float texels);
    void OnEyeMoveSpeedSliderValue(float unitsPerSecond);

private:
    Ref<SimplePixelColoring> drawSimplePixel;
    Ref<Label> brushvalueTxt, EyeSpeedText;

    void Created() override;

    SCENE(DrawingManagerDebugger, FIELDS(drawSimplePixel, brushvalueTxt, EyeSpeedText),
          CALLS(OnBrushSizeSliderValue, OnEyeMoveSpeedSliderValue))
};

// How many frames a second, looked at once a second.
class FPSCounter : public Component
{
    float hudRefreshRate = 1;

    void FirstFrame() override;

    SCENE(FPSCounter, FIELDS(hudRefreshRate))
};
} // namespace ColouringGame
