#include "games/colouring/doodle-board.h"

namespace ColouringGame
{
void DoodleBoardController::Created()
{
    paper = std::make_shared<Texture>(textureWidth, textureHeight, Texel{255, 255, 255, 255});
    Get<Picture>()->sprite = Sprite::From(paper);
    Get<Picture>()->SwitchOff(); // until it is scribbled on
    CommonCallbacks::OnGlowAmbienceRequested.Add(this, &DoodleBoardController::DarkenBackgroundColor);
    UICallback::OnActivateDoodleRequested.Add(this, &DoodleBoardController::Init);
    // After the draw manager, which has made the brush by then.
    UICallback::OnBrushSelected.Add(this, &DoodleBoardController::OnBrushSelected);
}

void DoodleBoardController::DarkenBackgroundColor()
{
    std::fill(paper->Texels().begin(), paper->Texels().end(), ToTexel(glowColor));
    Create(glowMaterial, object);
}

// It covers all that is seen around the finished character, also while the camera is on its way.
void DoodleBoardController::Init()
{
    Area view = cameraController->MakeRoomForTools();
    object.SetScale(view.width / Get<Picture>()->sprite.Size().y);
    object.SetPosition(view.Centre());
    Get<Picture>()->SwitchOn();
    Get<Picture>()->color.a = 0;
    Get<Picture>()->FadeTo(1, 0.5f);

    drawManager->SetDrawableRenderer(Get<Picture>());
    drawManager->OnStrokeStarted.Add(this, &DoodleBoardController::OnStrokeStarted);
    isInitialized = true;
    OnBrushSelected(BrushType::Crayon);
    handAnimator->DoScribbleAnimation({view.x + view.width * 0.1f, view.Centre().y});
}

void DoodleBoardController::OnStrokeStarted()
{
    handAnimator->SetActive(false);
    CommonCallbacks::OnDoodleStarted();
}

void DoodleBoardController::OnBrushSelected(BrushType type)
{
    if (!isInitialized)
        return; // a character is coloured with brushes of their usual size
    bool isPattern = type == BrushType::Pattern || type == BrushType::Glitter;
    bool isWide = type == BrushType::Eraser || type == BrushType::Square;
    drawManager->SetDrawBrushSize(isWide ? eraserSize : isPattern ? patternSize : brushSize);
}

SCENE_TYPE(DoodleBoardController)
} // namespace ColouringGame
