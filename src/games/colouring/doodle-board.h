// A large white sheet behind a finished character, to scribble on.
#pragma once

#include "games/colouring/draw-manager.h"
#include "games/colouring/glow.h"
#include "games/colouring/presentation.h"

namespace ColouringGame
{
class DoodleBoardController : public Component
{
private:
    int textureWidth = 1440, textureHeight = 960;
    int brushSize = 21, eraserSize = 60, patternSize = 30; // texels
    Color glowColor;                                       // behind a character that glows
    Template<Glow> glowMaterial;                           // of what is scribbled there
    Ref<DrawManager> drawManager;
    Ref<CameraController> cameraController;
    Ref<HandAnimator> handAnimator;

    std::shared_ptr<Texture> paper;
    bool isInitialized = false;

    void Init();
    void OnBrushSelected(BrushType type);
    void DarkenBackgroundColor();
    void OnStrokeStarted();

    void Created() override;

    SCENE(DoodleBoardController, FIELDS(textureWidth, textureHeight, brushSize, eraserSize, patternSize, glowColor,
                                        glowMaterial, drawManager, cameraController, handAnimator))
};
} // namespace ColouringGame
