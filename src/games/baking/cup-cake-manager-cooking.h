// The cupcake game: a customer wishes for a cupcake, the child bakes and decorates one, and the customer eats it.
#pragma once

#include "toolkit/baking/baking-machine.h"

namespace Yumvale::CupCake
{
class CakeDraggerAndEater;
class CupCakeMakingManager;

class CupCakeManagerCooking : public Baking::BakingMachine
{
private:
    Ref<CupCakeMakingManager> cakeMakingManager;
    Ref<CakeDraggerAndEater> cakeMain;

    void InstantiatePetAndMove() override;

    SCENE(CupCakeManagerCooking, FROM(BakingMachine), FIELDS(cakeMakingManager, cakeMain))
};
} // namespace Yumvale::CupCake
