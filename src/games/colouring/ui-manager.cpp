/*
 * Shows one view for each game mode and turns its buttons into requests. UIManager switches the
 * views when OnGameModeChanged arrives. The views themselves mostly just send events through
 * UICallback and CommonCallbacks, and change their look when events such as OnDrawingCompleted or
 * OnPartStateChanged come back. So a button that asks for another mode doesn't switch the view
 * itself.
 */
#include "games/colouring/ui-manager.h"

#include "services/common-callbacks.h"

using SharedCallbacks = Pomerix::GameUtilities::CommonCallbacks;

namespace ColouringGame
{
void UIManager::Created()
{
    CommonCallbacks::OnGameModeChanged.Add(this, &UIManager::ChangeUIView);
    UICallback::OnModeSelectionRequested.Add(this, &UIManager::SelectMode);
}

void UIManager::FirstFrame()
{
    ChangeUIView(GameMode::Menu); // all have been there once by now
    SelectCategory();
}

// Any other menuId opens no book and sends nothing.
void UIManager::SelectCategory()
{
    if (menuId == "0")
        OnOldColoringBookClicked();
    else if (menuId == "1")
        OnFantasyColoringClicked();
    else if (menuId == "2")
        OnPlaneColoringClicked();
    else if (menuId == "3")
        OnSpookyColoringClicked();
    else if (menuId == "4")
        OnSuperHeroColoringClicked();
}

void UIManager::OnOldColoringBookClicked() { UICallback::OnRequestWheelButtonOn(); }

void UIManager::OpenBook(GameCategory category)
{
    UICallback::OnRequestWheelButtonOff();
    UICallback::OnRequestNewPageset(category);
}

// Both ways of drawing share one HUD. A mode not named here would hide all three views.
void UIManager::ChangeUIView(GameMode mode)
{
    mainMenu->Show(mode == GameMode::Menu);
    gameHUD->Show(mode == GameMode::Gameplay);
    drawingHUD->Show(mode == GameMode::Draw || mode == GameMode::QuickDraw);
}

void BaseUIController::Enabled()
{
    CommonCallbacks::OnDeviceBackButtonPressed.Add(this, &BaseUIController::OnBackButtonClicked);
}

// Must mirror Enabled: a hidden view would otherwise still answer the back key, and would be added
// once more each time it is shown.
void BaseUIController::Disabled()
{
    CommonCallbacks::OnDeviceBackButtonPressed.Remove(this, &BaseUIController::OnBackButtonClicked);
}

// ---- Drawing ----

void DrawViewUIController::Created()
{
    // Read before the panel first moves, as both ends of its slide are reckoned from this place.
    toolsPlace = toolsPanel->Anchored().x;
    CommonCallbacks::OnGameModeChanged.Add(this, &DrawViewUIController::BeginDrawing);
    CommonCallbacks::OnDrawingCompleted.Add(this, &DrawViewUIController::OnDrawingCompleted);
    CommonCallbacks::OnDrawableCharacterInteracted.Add(this, &DrawViewUIController::ShowWayOn);
    CommonCallbacks::OnDoodleStarted.Add(this, &DrawViewUIController::ShowWayOn);
    CommonCallbacks::OnForceCloseDrawingModeRequested.Add(this, &DrawViewUIController::OnBackButtonClicked);
    CommonCallbacks::OnDrawingCameraFocusStarted.Add(this, &DrawViewUIController::OnDrawingCameraFocusStarted);
    CommonCallbacks::OnDrawingCameraFocusEnded.Add(this, &DrawViewUIController::OnDrawingCameraFocusEnded);
    UICallback::OnPartStateChanged.Add(this, &DrawViewUIController::ShowParts);
    UICallback::OnSnapshotRequested.Add(this, &DrawViewUIController::HideHUD);
    UICallback::OnGalleryRequested.Add(this, &DrawViewUIController::HideHUD);
    UICallback::OnGalleryClosed.Add(this, &DrawViewUIController::ShowHUD);
}

void DrawViewUIController::BeginDrawing(GameMode mode)
{
    if (mode != GameMode::Draw && mode != GameMode::QuickDraw)
        return;
    // A drawing that wasn't kept has hidden all controls, so they must be brought back before the
    // single buttons are set.
    ShowHUD();
    gameButton->Hide();
    playHint->Hide();
    threadBrush->Hide();
    partSelection->Show();
    ToggleDrawingControlsGroup(true);
    swatches->ForceActiveRainbowButton();
    // Forced even after the rainbow request, which replaces only an eraser: a pattern or glitter
    // brush from the last drawing would otherwise stay chosen.
    brushes->ForceActiveCrayonBrush();
    brushes->Reset();
}

void DrawViewUIController::OnDrawingCompleted(bool isKept)
{
    partSelection->Hide();
    // A kept drawing leaves the HUD up with the game button and the way back to the tools. One
    // that isn't kept takes everything away.
    if (!isKept)
    {
        HideHUD();
        return;
    }
    ToggleDrawingControlsGroup(false);
    gameButton->Show();
}

void DrawViewUIController::ToggleDrawingControlsGroup(bool shown)
{
    enableGroupButton->Show(!shown);
    // Both targets are fixed places, so a slide broken off halfway doesn't shift the panel for
    // good. A panel 200 wide whose place is 100 goes out to 400 and comes back to 100.
    toolsPanel->MoveXTo(shown ? toolsPlace : toolsPlace + toolsPanel->Size().x * 1.5f, ANIMATION_DURATION);
}

void DrawViewUIController::ShowParts(bool hasPrevious, bool hasNext)
{
    // Kept for later, because this may arrive while the camera is still moving. The buttons answer
    // only when the neighbour exists and the camera has arrived, whichever is known first.
    hasPreviousPart = hasPrevious;
    hasNextPart = hasNext;
    TogglePartSelectionUI(isPartSeen);
}

// A second quick tap on them would lead one part too far.
void DrawViewUIController::TogglePartSelectionUI(bool on)
{
    isPartSeen = on;
    previousPartButton->SetAnswers(on && hasPreviousPart);
    nextPartButton->SetAnswers(on && hasNextPart);
}

// The button for this is shown only after a kept drawing, so the part selection is hidden by now
// and stays so, while the game button remains.
void DrawViewUIController::OnEnableGroupButtonClicked()
{
    ToggleDrawingControlsGroup(true);
    playHint->Hide();
    threadBrush->Show();
    brushes->Reset();
    UICallback::OnActivateDoodleRequested();
}

void DrawViewUIController::OnGameButtonClicked()
{
    SharedCallbacks::RaiseInterstitialAdsRequest();
    UICallback::OnGameModeRequested();
}

void DrawViewUIController::RequestPhotoGallery()
{
    SharedCallbacks::RaiseBannerAdsHide();
    // This view hears the request too and hides its controls until OnGalleryClosed.
    UICallback::OnGalleryRequested();
    Screen::TakeShape(); // the album hides the drawing
}

// ---- Play ----

void GameplayViewUIController::Created()
{
    CommonCallbacks::OnMinigameComplete.Add(this, &GameplayViewUIController::ShowGameWinPopup);
}

void GameplayViewUIController::Enabled()
{
    // Without this call the view would not hear the back key. The two lines after it undo what the
    // last win left behind.
    BaseUIController::Enabled();
    backButton->Show();
    winPopup->Hide();
}

void GameplayViewUIController::ShowGameWinPopup(GameCategory category)
{
    // A category without a trophy keeps the picture that was there before.
    if (Sprite trophy = gameplayScenes->For(category).trophySprite)
        trophyImage->sprite = trophy;
    backButton->Hide();
    winPopup->Show();
}

SCENE_TYPE(UIManager)
SCENE_TYPE(BaseUIController)
SCENE_TYPE(DrawViewUIController)
SCENE_TYPE(GameplayViewUIController)
} // namespace ColouringGame
