// The birthday cake: baked like a cupcake, then sent to Kip. The party ends with confetti, and the next cake.
#pragma once

#include "toolkit/baking/baking-machine.h"

namespace Yumvale::CakeMaking
{
class CakeMakingManager;
}

namespace Yumvale::Vostrel
{
class SceneManagerCupCake : public Baking::BakingMachine
{
public:
    void tapLastBtn(); // the cake is finished

private:
    Ref<CakeMaking::CakeMakingManager> cakeMakingManager;
    Ref<Object> nextBtnToKip, confety;

    void FirstFrame() override;
    void InstantiatePetAndMove() override;
    void EndGame();

    SCENE(SceneManagerCupCake, FROM(BakingMachine), FIELDS(cakeMakingManager, nextBtnToKip, confety), CALLS(tapLastBtn))
};
} // namespace Yumvale::Vostrel
