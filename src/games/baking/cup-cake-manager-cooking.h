// The cupcake game: a customer wishes for a cupcake, the child bakes and decorates one, and the customer eats it.
#pragma once

#include "toolkit/baking/baking-machine.h"

namespace Yumvale::CupCake
{
class CakeDraggerAndEater;
class CupCakeMakingManager;

class CupCakeManagerCooking : public Baking::BakingMachine
{
public:
    void KitchenButtonClick(); // the cupcake is finished

private:
    Ref<CupCakeMakingManager> cakeMakingManager;
    Ref<CakeDraggerAndEater> cakeMain;
    Ref<Object> kitchenButton;

    void InstantiatePetAndMove() override { OfferToFinish(kitchenButton); }

    SCENE(CupCakeManagerCooking, FROM(BakingMachine), FIELDS(cakeMakingManager, cakeMain, kitchenButton),
          CALLS(KitchenButtonClick))
};
} // namespace Yumvale::CupCake
