// The buttons of the colouring game: one view for each of menu, drawing and play.
#pragma once

#include "games/colouring/characters.h"
#include "games/colouring/mode-selection.h"
#include "games/colouring/swatches.h"
#include "stage/widgets.h"

namespace ColouringGame
{
class UIManager : public Component
{
public:
    // The colouring books. The old one has the wheel with its pages, each of the others is about one thing.
    void OnOldColoringBookClicked();
    void OnFantasyColoringClicked() { OpenBook(GameCategory::Fantasy); }
    void OnPlaneColoringClicked() { OpenBook(GameCategory::Plane); }
    void OnSpookyColoringClicked() { OpenBook(GameCategory::Spooky); }
    void OnSuperHeroColoringClicked() { OpenBook(GameCategory::SuperHero); }

private:
    Ref<Object> mainMenu, drawingHUD, gameHUD;
    Ref<ModeSelectionUIController> modeSelection;
    std::string menuId = "0"; // the book that lies open at first, in the order above

    void SelectCategory();
    void OpenBook(GameCategory category);
    void ChangeUIView(GameMode mode);
    void SelectMode(Ref<CharacterSO> character) { modeSelection->SelectModeBasedOnCharacter(character); }

    void Created() override;
    void FirstFrame() override;

    SCENE(UIManager, FIELDS(mainMenu, drawingHUD, gameHUD, modeSelection, menuId),
          CALLS(OnOldColoringBookClicked, OnFantasyColoringClicked, OnPlaneColoringClicked, OnSpookyColoringClicked,
                OnSuperHeroColoringClicked))
};

// A view answers the back key, and a double tap on its back button, while it is shown.
class BaseUIController : public Component
{
public:
    virtual void OnBackButtonClicked() = 0;

protected:
    void Enabled() override;
    void Disabled() override;

    SCENE(BaseUIController, CALLS(OnBackButtonClicked))
};

class DrawViewUIController : public BaseUIController
{
public:
    void OnEnableGroupButtonClicked(); // the tools come back, for free scribbling
    void OnGameButtonClicked();
    void RequestNextPart() { UICallback::OnNextPartRequested(); }
    void RequestPreviousPart() { UICallback::OnPreviousPartRequested(); }
    void RequestSnapshot() { UICallback::OnSnapshotRequested(); }
    void RequestPhotoGallery();
    void OnBackButtonClicked() override { CommonCallbacks::OnGameModeChangeRequested(GameMode::Menu); }

private:
    static constexpr float ANIMATION_DURATION = 0.5f;

    Ref<Object> controls; // all that a snapshot doesn't show
    Ref<Object> enableGroupButton, gameButton, partSelection;
    Ref<Object> playHint;    // the hand on the game button
    Ref<Object> threadBrush; // for free scribbling only
    Ref<Button> nextPartButton, previousPartButton;
    Ref<Widget> toolsPanel;
    Ref<SwatchUIController> swatches;
    Ref<BrushPanelUI> brushes;
    float toolsPlace = 0;
    bool hasPreviousPart = false, hasNextPart = false;
    bool isPartSeen = false; // the camera has come to it

    void BeginDrawing(GameMode mode);
    void OnDrawingCompleted(bool isKept);
    void ToggleDrawingControlsGroup(bool shown);
    void ShowParts(bool hasPrevious, bool hasNext);
    void TogglePartSelectionUI(bool on);
    void OnDrawingCameraFocusStarted() { TogglePartSelectionUI(false); }
    void OnDrawingCameraFocusEnded() { TogglePartSelectionUI(true); }
    void ShowWayOn() { playHint->Show(); }
    void HideHUD() { controls->Hide(); }
    void ShowHUD() { controls->Show(); }

    void Created() override;

    SCENE(DrawViewUIController, FROM(BaseUIController),
          FIELDS(controls, enableGroupButton, gameButton, playHint, threadBrush, partSelection, nextPartButton,
                 previousPartButton, toolsPanel, swatches, brushes),
          CALLS(OnEnableGroupButtonClicked, OnGameButtonClicked, RequestNextPart, RequestPreviousPart, RequestSnapshot,
                RequestPhotoGallery))
};

class GameplayViewUIController : public BaseUIController
{
public:
    void OnBackButtonClicked() override { CommonCallbacks::OnGameModeChangeRequested(GameMode::Menu); }

private:
    Ref<GameplayDataSO> gameplayScenes;
    Ref<Object> backButton, winPopup;
    Ref<Picture> trophyImage;

    void ShowGameWinPopup(GameCategory category);
    void Created() override;
    void Enabled() override;

    SCENE(GameplayViewUIController, FROM(BaseUIController), FIELDS(gameplayScenes, backButton, winPopup, trophyImage))
};
} // namespace ColouringGame
