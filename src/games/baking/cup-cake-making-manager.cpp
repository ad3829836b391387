/*
 * Walks a random customer through the game: into the shop with a wish, to the table for the
 * finished cupcake, and away again. The tap button leads from the wish to the kitchen, where the
 * BakingMachine starts. EndofScene is called when the baking ends, and TobbleGoLastPos when the
 * cupcake is eaten up.
 */
#include "games/baking/cup-cake-making-manager.h"

#include "games/baking/cake-reward.h"
#include "games/baking/eatting-tobble.h"
#include "toolkit/baking/baking-machine.h"
#include "toolkit/hints/hint.h"

using namespace Yumvale::Baking;
using Common::Hint;

namespace Yumvale::CupCake
{
void CupCakeMakingManager::FirstFrame()
{
    tapBtn->Clicked.Add(this, &CupCakeMakingManager::TapOnButton);
    tapBtn->object.Hide();
    progressBar->Hide();
    Intro();
}

Routine CupCakeMakingManager::Intro()
{
    int who = RandomInt(0, int(allCupCakeCharacter.size()));
    cupCakeCharacter = Create(allCupCakeCharacter.at(size_t(who)), shopEntrance->Position());
    co_await Seconds(0.2f);
    co_await cupCakeCharacter->WalkTo(*shopPlace, 1.5f);
    cupCakeCharacter->PlayThinkAnimation();
    co_await Seconds(1.8f);
    cupCakeCharacter->PlayIdleAnimation();
    tapBtn->object.Show();
    Hint::Tap(tapBtn);
}

void CupCakeMakingManager::TapOnButton()
{
    // The wish leads here too, so a tap before the button shows or after it was used does nothing.
    if (!tapBtn->object.IsShown())
        return;
    Hint::Off();
    tapBtn->object.Hide();
    PlayCommonSound(Clip::Slides);
    mainCamera->MoveXTo(0, 1)
        .Ease(Ease::InOutQuad)
        .Then(
            [this]
            {
                progressBar->Show();
                BakingMachine::instance->Start();
            });
}

Routine CupCakeMakingManager::EndofScene(Ref<Object> cupcake)
{
    cupCakeCharacter->HideThought();
    // Set down at the table's entrance first, so the 1-second walk runs along with the camera's
    // move.
    cupCakeCharacter->object.SetPosition(tableEntrance->Position());
    mainCamera->MoveXTo(besideTable, 1).Ease(Ease::InOutQuad);
    co_await cupCakeCharacter->WalkTo(*tablePlace, 1);
    cupCakeCharacter->Admire();
    Hint::Drag({cupcake, {0, 3}}, cupCakeCharacter->mouth);
}

Routine CupCakeMakingManager::TobbleGoLastPos()
{
    // Not awaited: the reward runs while the customer feasts.
    Get<CakeReward>()->AfterCompletCakeEating();
    co_await cupCakeCharacter->who->Feast();
    Get<CakeReward>()->HideThought();
    cupCakeCharacter->WalkTo(*tableEntrance, 1.5f);
    // The reload is asked for 0.7 seconds into a walk of 1.5.
    co_await Seconds(0.7f);
    BakingMachine::instance->ReloadScene();
}

SCENE_TYPE(CupCakeMakingManager)
} // namespace Yumvale::CupCake
