#include "games/baking/cup-cake-manager-cooking.h"

#include "games/baking/cake-dragger-and-eater.h"
#include "games/baking/cup-cake-making-manager.h"
#include "services/common-callbacks.h"
#include "stage/scene.h"

using namespace Yumvale::Baking;
using Pomerix::GameUtilities::CommonCallbacks;

namespace Yumvale::CupCake
{
void CupCakeManagerCooking::InstantiatePetAndMove()
{
    PlayCommonSound(Clip::PanelLeaves);
    HidePanel();
    cakeMain->CakeReadyForEat();
    cakeMakingManager->EndofScene(cakeMain->object);
}

void CupCakeManagerCooking::ReloadScene()
{
    CommonCallbacks::RaiseInterstitialAdsRequest();
    LoadScene(ActiveScene());
}

SCENE_TYPE(CupCakeManagerCooking)
} // namespace Yumvale::CupCake
