// The donut game: the dough is mixed at the kiosk, where Tobble looks on, rolled, cut, fried and decorated on the
// beach, and eaten back at the kiosk.
#pragma once

#include "toolkit/baking/baking-machine.h"

namespace Yumvale::DonutMaking
{
class CameraController;
class Donut;
class DonutTobbleEating;
class DouCut;
class LastScene;
class RollingPin;
class TobbleCharDonut;

class DonutMakingManager : public Baking::BakingMachine
{
public:
    void BtnToSecondSceneNext(); // the dough is mixed: only one way leads on
    Routine Enter2ndScene();     // to the rolling pin
    Routine EnterFirstSceneForEatting();
    void ReLoadGame() { ReloadScene(); }

private:
    Ref<TobbleCharDonut> tobbleCharDonut;
    Ref<CameraController> cameraController;
    Ref<Object> bowlMain, btnToNextScene;
    Ref<RollingPin> rollingPin;
    Ref<DouCut> douCut;
    Ref<LastScene> lastScene;
    Ref<Donut> donut;
    Ref<DonutTobbleEating> donutTobbleEating;

    void FirstFrame() override;
    Routine Intro();
    Routine Enter3rdScene(); // to the pan

    SCENE(DonutMakingManager, FROM(BakingMachine),
          FIELDS(tobbleCharDonut, cameraController, bowlMain, btnToNextScene, rollingPin, douCut, lastScene, donut,
                 donutTobbleEating),
          CALLS(Enter2ndScene, EnterFirstSceneForEatting, ReLoadGame))
};
} // namespace Yumvale::DonutMaking
