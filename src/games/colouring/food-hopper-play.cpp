#include "games/colouring/food-hopper-play.h"

#include "games/colouring/sprite-database.h"
#include "services/sound-manager.h"
#include "stage/physics.h"
#include "stage/pointer.h"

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
    if (!GameplayManager::currentPlayer)
        GameplayManager::currentPlayer = characters.at(0);
    player = GameplayManager::currentPlayer;
    ShowColouring(*player, Colouring::Saved);
    playerAnimation = player->AddFigureTo(*playerHolder).Get<Animation>();
    playerAnimation->Trigger("SlowMove");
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
    isPaused = true;
    SoundManager::instance->PlaySfxSound(gameWinSound);
    gameWinParticleEffect->Play();
    After(FEAST_TIME, [this] { CommonCallbacks::OnMinigameComplete(Category()); });
}

// ---- From cake to cake ----

Vec2 FoodHopperPlay::StandOn(int pillar) const { return Vec2(piller.at(size_t(pillar))->Position()) + standPlace; }

void FoodHopperPlay::Initialize()
{
    std::erase(fruits, player);
    for (size_t i = 1; i < piller.size(); ++i)
    {
        QuickDrawItem& item = Create(quickDrawItem, npcElements);
        item.object.SetPosition(Vec2(piller[i]->Position()) + itemPlace);
        item.SetCharacter(fruits.at(size_t(RandomInt(0, int(fruits.size())))));
    }
    playerHolder->SetPosition(StandOn(0));
    handTutorial->DoClickAnimation(StandOn(1));
}

void FoodHopperPlay::UpdateGame()
{
    if (Pointer::RestedFor() > PATIENCE && !isTap && !handTutorial->IsActive())
        handTutorial->DoClickAnimation(StandOn(index));
    const Touch& finger = Pointer::First();
    if (!finger.pressed || isTap || Pointer::IsOverWidget(finger.screen))
        return;
    if (Hit hit = FirstHitAt(finger.World()); hit && hit.Owner().Get<QuickDrawItem>())
        return;
    handTutorial->SetActive(false);
    JumpingFood();
}

Tween FoodHopperPlay::JumpTo(Vec2 place)
{
    isTap = true;
    SoundManager::instance->PlaySfxSound(index % 2 ? jump1 : jump2);
    playerAnimation->Trigger("Hopping");
    cameraMain->MoveYTo(place.y + cameraAbove, 1);
    return playerHolder->JumpTo(Vec3(place, 0), JUMP_POWER, JUMP_TIME);
}

void FoodHopperPlay::JumpingFood()
{
    JumpTo(StandOn(index))
        .Then(
            [this]
            {
                fillBer->FillTo(float(index) / float(piller.size() - 1), JUMP_TIME);
                isTap = false;
                if (++index == int(piller.size()))
                    GameEnd();
            });
}

Routine FoodHopperPlay::GameEnd()
{
    isTap = true;
    co_await Until([this] { return !isPaused; }); // somebody may have been tapped during the last hop
    CommonCallbacks::OnEndGameRequested();
    co_await Seconds(0.3f);
    co_await JumpTo(endPosition->Position());
    playerAnimation->Trigger("Happy");
    co_await Seconds(HAPPY_TIME);
    OpenWinPopUp();
}

SCENE_TYPE(MiniGameManager)
SCENE_TYPE(FoodHopperPlay)
} // namespace ColouringGame
