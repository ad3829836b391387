// The root of the colouring game, which lives for the whole visit. Around it one scene comes and goes for each mode.
#pragma once

#include "games/colouring/characters.h"
#include "games/colouring/drawable-character.h"
#include "menus/back-navigation.h"

namespace ColouringGame
{
class GameInitializer : public Menus::BaseSystemBackButtonHandeler
{
    void CallAPIMethods(GameMode mode);
    void QuitGame();

    void Created() override;
    void FirstFrame() override;
    void DoWorkAsNeeded() override;

    SCENE(GameInitializer)
};

class BackgroundMusicController : public Component
{
    Sound menuMusicClip, drawingMusicClip, gameMusicClip;

    void ChangeMusic(GameMode mode);
    void Created() override;
    void FirstFrame() override { ChangeMusic(GameMode::Menu); } // already while the curtain is closed

    SCENE(BackgroundMusicController, FIELDS(menuMusicClip, drawingMusicClip, gameMusicClip))
};

// The curtain: the mode changes behind it, one change at a time. It is closed at first.
class GameSceneManager : public Component
{
public:
    void OnSplashScreenEnded() { ChangeMode(GameMode::Menu); }
    void PlaySound(Sound clip); // for the splash

private:
    Ref<GameplayDataSO> gameplayScenes;
    Ref<Label> version;     // of the app, on the splash
    Ref<Animation> curtain; // with the states Close and Open

    GameMode currentMode = GameMode::Menu;
    std::string currentGameplayScene;
    bool isChanging = false;

    Routine ChangeMode(GameMode mode);
    void RequestMode(GameMode mode) { ChangeMode(mode); }
    void OpenGameScene() { ChangeMode(GameMode::Gameplay); }
    void OnGameCategoryChanged(Ref<CharacterPageDataSO> page);
    std::string SceneFor(GameMode mode) const;

    void Created() override;

    SCENE(GameSceneManager, FIELDS(gameplayScenes, version), CALLS(OnSplashScreenEnded, PlaySound))
};

// Puts the character that the child has chosen into the drawing scene.
class CharacterSelectionController : public Component
{
    Template<DrawableCharacter> drawableCharacter;
    Ref<CharacterSO> selectedCharacter, selectedQuickDrawCharacter;
    Sound currentCharacterSound; // none for a quick drawing

    void OpenCharacterInDrawMode(Ref<CharacterSO> character);
    void OpenCharacterInQuickDrawMode(Ref<CharacterSO> character);
    void SpawnCharacter(GameMode mode);
    void OnInteractedWithCurrentCharacter();

    void Created() override;

    SCENE(CharacterSelectionController, FIELDS(drawableCharacter))
};
} // namespace ColouringGame
