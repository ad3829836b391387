/*
 * Tells the birthday story around the baking by moving the camera, the figures and the cake in
 * timed steps. Intro ends by raising ReadyToBake; MakingCakeGoTOKip brings the cake to the
 * cottage, and the cake's own events carry on from there: Delivered starts the party, Eaten the
 * celebration. The party shares candlesBurn with the cake, so that taking the cake up cuts the
 * blowing short.
 */
#include "games/baking/cake-making-manager.h"

#include "games/baking/cake-reward.h"
#include "games/baking/cutcake-final.h"
#include "games/baking/kip-animation.h"
#include "games/baking/platipus-scripts.h"
#include "services/sound-manager.h"
#include "stage/drawing.h"
#include "toolkit/hints/hint.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::CakeMaking
{
using Common::Hint;
using Common::PlayWithOthers;
using Common::Voice;

constexpr float cottage = -21, kitchen = 0; // where the camera stands

void CakeMakingManager::FirstFrame()
{
    // From here on the cake drives the story: its Used raises both events.
    cutcakeFinal->Delivered.Add(this, [this] { MoveToParty(); });
    cutcakeFinal->Eaten.Add(this, [this] { Celebrate(); });
    cameraMain->object.SetPosition(Vec2(cottage, 0));
    progressBar->Hide();
    Intro();
}

Routine CakeMakingManager::Intro()
{
    co_await Seconds(1);
    kip->Say(Voice::Thinks);
    kip->Play("Thought");
    platipus->Who().Play("Walk");
    After(0.5f, [this] { platipus->Who().Say(Voice::Arrives); });
    co_await platipus->object.MoveXTo(-25.4f, 1.5f);
    platipus->Who().Play("Idle");
    co_await Seconds(0.5f);

    platipus->Who().Play("Thought"); // of a cake
    PlayWithOthers(bubble, false, 0.6f);
    co_await Seconds(2);

    kip->Say(Voice::Likes);
    kip->Play("Happy");
    co_await Seconds(2);
    kip->Say(Voice::Surprised);
    kip->Play("Searching");
    co_await Seconds(1);

    co_await cameraMain->object.MoveXTo(kitchen, 1).Ease(Ease::InOutSine);
    kip->Play("Idle");
    co_await Seconds(0.5f);
    progressBar->Show();
    co_await Seconds(0.8f);
    // Comes last, when the camera stands in the kitchen and the progress bar is shown.
    ReadyToBake();
}

void CakeMakingManager::MakingCakeGoTOKip()
{
    progressBar->Hide();
    platipus->Who().Play("HandUp"); // no dream any more
    cutcakeFinal->object.ScaleTo(0.85f, 2);
    // The cake arrives after 2 seconds, the camera after 3.5, and the way is shown at 4, when both
    // are there.
    cutcakeFinal->object.MoveXTo(-20, 2).Then([this] { cutcakeFinal->AfterEnter(); });
    cameraMain->object.MoveXTo(cottage, 3.5f)
        .Then(
            [this]
            {
                kip->Play("Tired");
                kip->Say(Voice::Thanks);
            });
    After(4,
          [this]
          {
              kip->Get<KipAnimation>()->ColTrue();
              cutcakeFinal->ShowWay();
          });
}

// ---- In the garden ----

Routine CakeMakingManager::MoveToParty()
{
    Hint::Off();
    // Waited for, so the party music doesn't start before the platypus has finished with the cake.
    co_await platipus->ActivityAfterGetCake(cutcakeFinal);
    SoundManager::instance->PlayBackgroundMusic(partyMusic);
    PlayWithOthers(allHappySoundEnter, false, 0);
    ExcitedAllCharacter();
    kip->Play("Run"); // he comes too
    // To x -34, which is 13 left of where the camera stands; he stays hidden until Celebrate shows
    // him again.
    kip->object.MoveXTo(cottage - 13, 2).Ease(Ease::InSine).Then([this] { kip->object.Hide(); });
    co_await Seconds(1);
    co_await cameraMain->object.MoveXTo(platipus->Seat().x - 2, 2);
    co_await BlowOutCandles();
    cutcakeFinal->ShowWay();
}

// Whoever wants to eat at once needn't wait for it: the candles go out when the cake is taken up.
Routine CakeMakingManager::BlowOutCandles()
{
    // Returns early when the candles go out during the lighting; the check below then ends this
    // routine too.
    co_await cutcakeFinal->LightCandles();
    co_await Seconds(0.8f);
    if (!cutcakeFinal->candlesBurn)
        co_return;
    platipus->Who().Play("Blowing");
    PlayWithOthers(blowing, false, 0.7f);
    co_await Seconds(0.9f);
    // Asked again, because the cake may have been taken up during the 0.9 seconds of blowing.
    if (!cutcakeFinal->candlesBurn)
        co_return;
    cutcakeFinal->BlowOutCandles();
    co_await Seconds(0.6f);
    PlayWithOthers(allHappySoundEnter, false, 0);
    ExcitedAllCharacter();
    co_await Seconds(2);
}

void CakeMakingManager::ExcitedAllCharacter()
{
    for (const Ref<BirthDayAnimal>& guest : FindAll<BirthDayAnimal>())
        guest->PlayExcitedAnimation();
}

// The last piece is still being eaten when the dancing begins.
Routine CakeMakingManager::Celebrate()
{
    Hint::Off();
    CakeEaten();
    // Not awaited: the coins come while the guests dance.
    Get<Baking::CakeReward>()->AfterCompletCakeEating();
    ExcitedAllCharacter();
    fireworks->Show();
    co_await Seconds(1);
    // He starts 5 below his place, still hidden, and rises into it.
    kip->object.SetPosition(kipsPlace->Position() - Vec3(0, 5, 0)); // there is room for him where the cake has been
    kip->object.Show();
    kipsHat->Show();
    kip->Play("HandUpIdle");
    kip->Say(Voice::Arrives);
    co_await kip->object.MoveTo(kipsPlace->Position(), 0.5f).Ease(Ease::OutBack);
    kip->Celebrate();
}

SCENE_TYPE(CakeMakingManager)
} // namespace Yumvale::CakeMaking
