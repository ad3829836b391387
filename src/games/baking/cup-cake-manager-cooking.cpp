/*
 * Ends the cupcake's baking by closing the decorating, making the cake ready to eat and bringing
 * the customer to it.
 */
#include "games/baking/cup-cake-manager-cooking.h"

#include "games/baking/cake-dragger-and-eater.h"
#include "games/baking/cup-cake-making-manager.h"

namespace Yumvale::CupCake
{
void CupCakeManagerCooking::InstantiatePetAndMove()
{
    EndDecorating();
    cakeMain->CakeReadyForEat();
    cakeMakingManager->EndofScene(cakeMain->object);
}

SCENE_TYPE(CupCakeManagerCooking)
} // namespace Yumvale::CupCake
