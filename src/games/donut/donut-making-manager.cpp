/*
 * Leads through the donut game as a chain of routines, each waiting for camera moves and for the
 * child's work before the next panel comes. Mixing ends with a button to the second scene, the
 * DouCut's Cut event starts the third, and EnterFirstSceneForEatting closes the circle at the
 * kiosk.
 */
#include "games/donut/donut-making-manager.h"

#include "games/donut/camera-controller.h"
#include "games/donut/donut-tobble-eating.h"
#include "games/donut/donut.h"
#include "games/donut/dou-cut.h"
#include "games/donut/last-scene.h"
#include "games/donut/rolling-pin.h"
#include "games/donut/tobble-char-donut.h"
#include "toolkit/baking/baking-step.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::DonutMaking
{
using Baking::Clip;
using Common::Hint;

namespace
{
// The list stays away when they have left.
class Beaters : public Baking::HandWork
{
    void Await() override
    {
        // Runs beside the timer below: the 8 seconds count from here, not from the end of the
        // blending.
        Blend();
        After(8, [] { FindAny<DonutMakingManager>()->BtnToSecondSceneNext(); });
    }
    Routine Blend()
    {
        Ref<Animation> blending = Get<Animation>();
        co_await Seconds(blending->Length(blending->State()));
        PlayCommonSound(Clip::Slides);
        co_await object.MoveBy({20, 0, 0}, 1);
        object.Hide();
    }

    LOCAL_SCENE(Beaters, FROM(HandWork))
};
} // namespace

void DonutMakingManager::FirstFrame()
{
    BakingMachine::FirstFrame();
    douCut->Cut.Add(this, [this] { Enter3rdScene(); });
    Intro();
}

Routine DonutMakingManager::Intro()
{
    bowlMain->Hide();
    tobbleCharDonut->UpFromTable();
    // The game's Start waits for these 5 seconds, and the bowl stays out of sight until then.
    co_await Seconds(5);
    bowlMain->Show();
    Start();
}

void DonutMakingManager::BtnToSecondSceneNext()
{
    PlayCommonSound(Clip::Appears);
    btnToNextScene->Show();
    Hint::Tap(btnToNextScene);
}

Routine DonutMakingManager::Enter2ndScene()
{
    PlayCommonSound(Clip::Slides);
    // The hint points at the button, so it has to go along with it.
    Hint::Off();
    btnToNextScene->Hide();
    co_await cameraController->ShowDough();
    rollingPin->Enter();
    // The cutters come into view only after the rolling is done, with half a second to look at the
    // dough.
    co_await Until([this] { return rollingPin->IsDone(); });
    co_await Seconds(0.5f);
    co_await cameraController->ShowCutters();
    NextPanel();
}

Routine DonutMakingManager::Enter3rdScene()
{
    co_await Seconds(1.5f);
    co_await cameraController->ShowPan();
    // The donut drops into view only when the frying is over, and the next panel waits until it
    // has landed.
    co_await lastScene->Fry();
    co_await donut->object.MoveYTo(-0.8f, 0.7f).Ease(Ease::OutBounce);
    NextPanel();
}

Routine DonutMakingManager::EnterFirstSceneForEatting()
{
    // Intro left the bowl standing at the kiosk, so it must be gone before the camera returns
    // there.
    bowlMain->Hide();
    co_await cameraController->ShowKiosk();
    donutTobbleEating->object.Show();
    donutTobbleEating->ActiveAll(donut);
    tobbleCharDonut->TobbleEattingActivity();
    tobbleCharDonut->HungryAnimationPlay();
}

SCENE_TYPE(DonutMakingManager)
} // namespace Yumvale::DonutMaking
