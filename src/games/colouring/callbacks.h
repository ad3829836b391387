// The colouring game's own two hubs: its parts tell each other here what has happened, without knowing each other.
//
//     UICallback::OnColorSelected.Add(this, &DrawManager::OnColorSelected);
//     UICallback::OnColorSelected(color);
#pragma once

#include "stage/component.h"

namespace ColouringGame
{
class CharacterPageDataSO;
class CharacterSO;
class QuickDrawItem;

enum class GameMode
{
    Menu,
    Gameplay,
    Draw,
    QuickDraw // a character met while playing, coloured over the play scene
};

enum class GameCategory
{
    Animal,
    Food,
    Monster,
    Underwater,
    CAR,
    Plane,
    Fantasy,
    SuperHero,
    Spooky
};

enum class BrushType
{
    Eraser,
    Crayon,
    Pencil,
    WaterColor,
    Pattern,
    Glitter,
    Round,  // a felt pen
    Square, // a paint roller
    Thread  // of wool, for free scribbling only
};

// What happens in the game.
struct CommonCallbacks
{
    static inline Event<GameMode> OnGameModeChangeRequested, OnGameModeChanged;
    static inline Event<> OnAllTexturesLoaded;
    static inline Event<> OnDrawingCameraFocusStarted, OnDrawingCameraFocusEnded;
    static inline Event<> OnGlowAmbienceRequested; // the character that is coloured glows in the dark
    static inline Event<> OnDrawableCharacterInteracted, OnDoodleStarted;
    static inline Event<bool> OnDrawingCompleted; // whether it is kept: false for a quick one
    static inline Event<> OnForceCloseDrawingModeRequested, OnResumeGameplayRequested;
    static inline Event<Ref<CharacterSO>> OnQuickDrawRequested, OnQuickDrawCompleted;
    static inline Event<Ref<QuickDrawItem>> OnQuickDrawItemCreated, OnQuickDrawItemInteracted;
    static inline Event<> OnEndGameRequested; // the last hop of a play has begun
    static inline Event<GameCategory> OnMinigameComplete;
    static inline Event<> OnDeviceBackButtonPressed;
};

// What the child asks for with a button.
struct UICallback
{
    static inline Event<Color> OnColorSelected;
    static inline Event<> OnRainbowColorRequested;
    static inline Event<Sprite> OnPatternSelected;
    static inline Event<BrushType> OnBrushSelected;
    static inline Event<> OnPreviousPartRequested, OnNextPartRequested;
    static inline Event<bool, bool> OnPartStateChanged; // whether there is a part to go back to, and one to go on to
    static inline Event<> OnActivateDoodleRequested, OnSnapshotRequested, OnGalleryRequested, OnGalleryClosed;
    static inline Event<Ref<CharacterSO>> OnCharacterDrawingRequested, OnModeSelectionRequested;
    static inline Event<> OnGameModeRequested;
    static inline Event<Ref<CharacterPageDataSO>> OnCharacterPageChanged;
    static inline Event<GameCategory> OnRequestNewPageset; // a book is opened
    static inline Event<> OnRequestWheelButtonOn, OnRequestWheelButtonOff;
    static inline Event<std::function<void()>> OnParentalLockScreenRequested; // with what is behind the lock
    static inline Event<> OnSettingsViewRequested, OnGameQuitRequested;
    static inline Event<std::string> OnMoreGameRequested; // with the store page of an app
};
} // namespace ColouringGame
