/*
 * Runs what the mini-games share: it sets the player's figure on the stage, then leaves the play
 * to the subclass through Initialize and UpdateGame. A tapped quick-draw item pauses the play, the
 * change to QuickDraw hides the scene, and a resume request undoes both.
 */
#include "games/colouring/mini-game-manager.h"

#include "games/colouring/quick-draw-item.h"
#include "games/colouring/sprite-database.h"
#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
void MiniGameManager::Created()
{
    CommonCallbacks::OnQuickDrawItemInteracted.Add(this, &MiniGameManager::PauseGameplay);
    CommonCallbacks::OnGameModeChanged.Add(this, &MiniGameManager::HideForDrawing);
    CommonCallbacks::OnResumeGameplayRequested.Add(this, &MiniGameManager::ResumeGameplay);
}

void MiniGameManager::FirstFrame()
{
    // Without a choice the first character plays; at throws on an empty list, so one must be set.
    if (!GameplayManager::currentPlayer)
        GameplayManager::currentPlayer = characters.at(0);
    player = GameplayManager::currentPlayer;
    ShowColouring(*player, Colouring::Saved);
    playerAnimation = player->AddFigureTo(*playerHolder).Get<Animation>();
    playerAnimation->Trigger("SlowMove");
    // Last, so that a subclass finds player and playerAnimation already set.
    Initialize();
}

void MiniGameManager::Frame()
{
    if (!isPaused)
        UpdateGame();
}

void MiniGameManager::HideForDrawing(GameMode mode)
{
    if (mode == GameMode::QuickDraw)
        sceneElement->Hide();
}

void MiniGameManager::ResumeGameplay()
{
    isPaused = false;
    sceneElement->Show();
    playerAnimation->Trigger("SlowMove");
}

void MiniGameManager::OpenWinPopUp()
{
    // UpdateGame rests from the next frame on, unless a resume is requested.
    isPaused = true;
    SoundManager::instance->PlaySfxSound(gameWinSound);
    gameWinParticleEffect->Play();
    CommonCallbacks::OnMinigameComplete(Category());
}

SCENE_TYPE(MiniGameManager)
} // namespace ColouringGame
