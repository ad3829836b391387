/*
 * Lets sliders change the brush and the eyes in the running game and shows the values as text.
 * Without the "tuning" setting the panel destroys its own object as soon as it is created.
 */
#include "games/colouring/tuning.h"

#include "games/colouring/presentation.h"
#include "stage/device.h"
#include "stage/scene.h"

namespace ColouringGame
{
void DrawingManagerDebugger::Created()
{
    if (Device::Setting("tuning").empty())
        Destroy(object);
}

void DrawingManagerDebugger::OnBrushSizeSliderValue(float texels)
{
    drawSimplePixel->SetBrushSize(int(texels));
    brushvalueTxt->text = "Brush " + std::to_string(int(texels));
}

void DrawingManagerDebugger::OnEyeMoveSpeedSliderValue(float unitsPerSecond)
{
    // Looked up anew at each move of the slider, so figures that have come since are reached too.
    for (const Ref<CharacterEyeController>& figure : FindAll<CharacterEyeController>())
        figure->EyeMovementSpeed(unitsPerSecond);
    EyeSpeedText->text = "Eyes " + std::to_string(int(unitsPerSecond));
}

void FPSCounter::FirstFrame()
{
    // Taken from a single frame time, not an average: 0.016 seconds shows as 62.
    Every(hudRefreshRate, [this] { Get<Label>()->text = "FPS: " + std::to_string(int(1 / RealFrameTime())); });
}

SCENE_TYPE(DrawingManagerDebugger)
SCENE_TYPE(FPSCounter)
} // namespace ColouringGame
