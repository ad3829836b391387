#include "games/donut/donut-making-manager.h"

#include "games/donut/camera-controller.h"
#include "games/donut/donut-tobble-eating.h"
#include "games/donut/donut.h"
#include "games/donut/dou-cut.h"
#include "games/donut/last-scene.h"
#include "games/donut/rolling-pin.h"
#include "games/donut/tobble-char-donut.h"

namespace Yumvale::DonutMaking
{
void DonutMakingManager::FirstFrame()
{
    BakingMachine::FirstFrame();
    douCut->Cut.Add(this, [this] { Enter3rdScene(); });
    Intro();
}

Routine DonutMakingManager::Intro()
{
    bowlMain->Hide();
    co_await tobbleCharDonut->UpFromTable();
    bowlMain->Show();
    Start();
}

Routine DonutMakingManager::Enter2ndScene()
{
    co_await cameraController->ShowDough();
    rollingPin->Enter();
    co_await Until([this] { return rollingPin->IsDone(); });
    co_await Seconds(0.5f);
    co_await cameraController->ShowCutters();
    NextPanel();
}

Routine DonutMakingManager::Enter3rdScene()
{
    co_await Seconds(1.5f);
    co_await cameraController->ShowPan();
    co_await lastScene->Fry();
    co_await donut->object.MoveYTo(-0.8f, 0.7f).Ease(Ease::OutBounce);
    NextPanel();
}

Routine DonutMakingManager::EnterFirstSceneForEatting()
{
    bowlMain->Hide();
    co_await cameraController->ShowKiosk();
    donutTobbleEating->object.Show();
    donutTobbleEating->ActiveAll(donut);
    tobbleCharDonut->HungryAnimationPlay();
}

SCENE_TYPE(DonutMakingManager)
} // namespace Yumvale::DonutMaking
