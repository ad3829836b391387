#include "games/baking/cup-cake-manager-cooking.h"

#include "games/baking/cake-dragger-and-eater.h"
#include "games/baking/cup-cake-making-manager.h"
#include "stage/pointer.h"

namespace Yumvale::CupCake
{
// Others may follow the first. When none has for a while, the cupcake is finished and the customer comes.
Routine CupCakeManagerCooking::AwaitMoreStickers()
{
    for (int next = 0; next != stickerOrder || Pointer::Held();)
    {
        next = stickerOrder;
        co_await Seconds(3);
    }
    HidePanel();
    cakeMain->CakeReadyForEat();
    cakeMakingManager->EndofScene(cakeMain->object);
}

SCENE_TYPE(CupCakeManagerCooking)
} // namespace Yumvale::CupCake
