/*
 * Ties the baking to the cake manager through two events: one starts the baking, the other ends
 * the game six seconds after the cake is eaten. In between, the last button closes the decorating
 * and hands the cake over.
 */
#include "games/baking/scene-manager-cup-cake.h"

#include "games/baking/cake-making-manager.h"

namespace Yumvale::Vostrel
{
using Baking::Clip;

void SceneManagerCupCake::FirstFrame()
{
    BakingMachine::FirstFrame();
    cakeMakingManager->ReadyToBake.Add(this, [this] { Start(); });
    cakeMakingManager->CakeEaten.Add(this, [this] { After(6, [this] { EndGame(); }); });
}

void SceneManagerCupCake::InstantiatePetAndMove() { OfferToFinish(nextBtnToKip); }

void SceneManagerCupCake::tapLastBtn()
{
    nextBtnToKip->Hide();
    EndDecorating();
    PlayCommonSound(Clip::Slides);
    cakeMakingManager->MakingCakeGoTOKip();
}

void SceneManagerCupCake::EndGame()
{
    confety->Show();
    cakeMakingManager->ExcitedAllCharacter();
    PlayCommonSound(Clip::Cheers);
    // Leaves the confetti and the cheers three seconds before the scene is loaded anew.
    After(3, [this] { ReloadScene(); });
}

SCENE_TYPE(SceneManagerCupCake)
} // namespace Yumvale::Vostrel
