/*
 * Looks after what outlasts the single scenes: the start, the music, the change of modes and the
 * chosen character. A choice is stored first and then a mode is requested; GameSceneManager closes
 * the curtain, swaps the scenes and raises OnGameModeChanged. Music, banner and the new character
 * all hang on that event, so it must not come before the scene is there.
 */
#include "games/colouring/game-initializer.h"

#include "games/colouring/sprite-database.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/device.h"

using Pomerix::GameUtilities::GameManager;
using Pomerix::GameUtilities::SoundManager;
using SharedCallbacks = Pomerix::GameUtilities::CommonCallbacks;

namespace ColouringGame
{
void GameInitializer::Created()
{
    CommonCallbacks::OnGameModeChanged.Add(this, &GameInitializer::CallAPIMethods);
    UICallback::OnGameQuitRequested.Add(this, &GameInitializer::QuitGame);
}

void GameInitializer::QuitGame() { Device::Quit(); }

void GameInitializer::FirstFrame()
{
    SharedCallbacks::RaiseInterstitialAdsRequest();
    SharedCallbacks::RaiseBannerAdsHide();
    // Since Android 13 an app has to ask for this before it may show notifications.
    Device::AskPermission("android.permission.POST_NOTIFICATIONS");
    Get<TextureLoader>()->LoadTextures();
}

void GameInitializer::DoWorkAsNeeded()
{
    SoundManager::instance->PlayButtonSound(0);
    // Back closes a pop-up first; the press is passed on to the game only if there was none to
    // close.
    if (!CloseNewestPopUp())
        CommonCallbacks::OnDeviceBackButtonPressed();
}

void GameInitializer::CallAPIMethods(GameMode mode)
{
    // The menu shows no banner and logs no scene name; the other modes do both.
    if (mode == GameMode::Menu)
    {
        SharedCallbacks::RaiseBannerAdsHide();
        return;
    }
    SharedCallbacks::RaiseLogEventSceneNameRequested();
    SharedCallbacks::RaiseBannerAdsRequest();
}

void BackgroundMusicController::Created()
{
    CommonCallbacks::OnGameModeChanged.Add(this, &BackgroundMusicController::ChangeMusic);
}

void BackgroundMusicController::ChangeMusic(GameMode mode)
{
    // Both drawing modes fall through to the last clip.
    SoundManager::instance->PlayBackgroundMusic(mode == GameMode::Menu       ? menuMusicClip
                                                : mode == GameMode::Gameplay ? gameMusicClip
                                                                             : drawingMusicClip);
}

// ---- Modes ----

void GameSceneManager::Created()
{
    curtain = Get<Animation>();
    version->text = "v- " + Device::AppVersion();
    currentGameplayScene = gameplayScenes->For(GameCategory::Food).sceneName; // the first page may have come already
    CommonCallbacks::OnGameModeChangeRequested.Add(this, &GameSceneManager::RequestMode);
    UICallback::OnGameModeRequested.Add(this, &GameSceneManager::OpenGameScene);
    UICallback::OnCharacterPageChanged.Add(this, &GameSceneManager::OnGameCategoryChanged);
}

void GameSceneManager::OnGameCategoryChanged(Ref<CharacterPageDataSO> page)
{
    // Only noted here; the name is used when play is next requested.
    currentGameplayScene = gameplayScenes->For(page->category).sceneName;
}

void GameSceneManager::PlaySound(Sound clip) { SoundManager::instance->PlaySfxSound(std::move(clip)); }

std::string GameSceneManager::SceneFor(GameMode mode) const
{
    // Draw and QuickDraw share one scene; what differs between them is decided in SpawnCharacter.
    return mode == GameMode::Menu ? "MainMenu" : mode == GameMode::Gameplay ? currentGameplayScene : "DrawingScene";
}

Routine GameSceneManager::ChangeMode(GameMode mode)
{
    // Tests and sets in one step. A request that comes during a change is dropped, not queued.
    if (std::exchange(isChanging, true))
        co_return;
    if (!curtain->IsPlaying("Splash")) // which is on the closed curtain
        curtain->Play("Close");
    co_await Until([this] { return curtain->Progress() >= 1; });
    // Has to be read before currentMode is overwritten. From a quick drawing the way leads back to
    // play, whichever mode was requested.
    bool isBackToPlay = currentMode == GameMode::QuickDraw; // its scene still waits below
    if (!isBackToPlay)
        ReadAhead(SceneFor(mode)); // large pictures would make the curtain jerk
    co_await Until([] { return !TextureLoader::IsReading() && !IsReadingAhead(); });

    // Only the way into a quick drawing unloads nothing, since the play scene has to wait below
    // it. On the way back the drawing scene goes and play resumes without loading.
    if (isBackToPlay || mode != GameMode::QuickDraw)
    {
        GameManager::instance->UnloadCurrentScene({});
        co_await NextFrame();
    }
    currentMode = isBackToPlay ? GameMode::Gameplay : mode;
    if (isBackToPlay)
        CommonCallbacks::OnResumeGameplayRequested();
    else
    {
        co_await Until([] { return !GameManager::instance->stopSceneLoading; });
        GameManager::instance->LoadScene(SceneFor(mode), {}, LoadMode::Additive);
        co_await Until([] { return !GameManager::instance->stopSceneLoading; });
        // Leaving here keeps isChanging set and the curtain closed, so no further change can
        // start.
        if (ActiveScene() != SceneFor(mode)) // the child is already on its way out of the game
            co_return;
    }
    // Still behind the closed curtain, so that the listeners can fill the new scene before anyone
    // sees it.
    CommonCallbacks::OnGameModeChanged(currentMode);
    Screen::TakeShape(); // beside a banner that has come or gone
    isChanging = false;
    curtain->Play("Open");
}

// ---- The chosen character ----

void CharacterSelectionController::Created()
{
    UICallback::OnCharacterDrawingRequested.Add(this, &CharacterSelectionController::OpenCharacterInDrawMode);
    CommonCallbacks::OnQuickDrawRequested.Add(this, &CharacterSelectionController::OpenCharacterInQuickDrawMode);
    CommonCallbacks::OnGameModeChanged.Add(this, &CharacterSelectionController::SpawnCharacter);
    CommonCallbacks::OnDrawableCharacterInteracted.Add(this,
                                                       &CharacterSelectionController::OnInteractedWithCurrentCharacter);
}

void CharacterSelectionController::OpenCharacterInDrawMode(Ref<CharacterSO> character)
{
    // Before the request, because SpawnCharacter reads it when the mode has changed.
    selectedCharacter = character;
    CommonCallbacks::OnGameModeChangeRequested(GameMode::Draw);
}

void CharacterSelectionController::OpenCharacterInQuickDrawMode(Ref<CharacterSO> character)
{
    SoundManager::instance->PlayButtonSound(0);
    // Kept apart from selectedCharacter, so a quick drawing doesn't replace the choice made in the
    // menu.
    selectedQuickDrawCharacter = character;
    CommonCallbacks::OnGameModeChangeRequested(GameMode::QuickDraw);
}

void CharacterSelectionController::SpawnCharacter(GameMode mode)
{
    // This is called for each change of mode, but only the drawing modes need a character.
    if (mode != GameMode::Draw && mode != GameMode::QuickDraw)
        return;
    Ref<CharacterSO> character = mode == GameMode::Draw ? selectedCharacter : selectedQuickDrawCharacter;
    // Set in both modes, otherwise a quick drawing would still have the sound of the character
    // before it.
    currentCharacterSound = mode == GameMode::Draw ? character->characterSound : Sound();
    // Only a picture from Draw is kept.
    Create(drawableCharacter).Init(character, mode == GameMode::Draw);
    if (character->isGlowable)
        CommonCallbacks::OnGlowAmbienceRequested();
}

void CharacterSelectionController::OnInteractedWithCurrentCharacter()
{
    // Empty after a quick drawing was opened, and then a touch stays silent.
    if (currentCharacterSound)
        SoundManager::instance->PlaySfxSound(currentCharacterSound);
}

SCENE_TYPE(GameInitializer)
SCENE_TYPE(BackgroundMusicController)
SCENE_TYPE(GameSceneManager)
SCENE_TYPE(CharacterSelectionController)
} // namespace ColouringGame
