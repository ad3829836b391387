/*
 * Runs the end of the donut game: the finished donut goes onto the plate, a hidden copy of it is
 * kept, and a counter decides after each bite whether another copy grows there or the closing
 * scene starts. Offer ties a donut to TobbleEatting, and that call moves the sequence on.
 */
#include "games/donut/donut-tobble-eating.h"

#include "games/donut/donut.h"
#include "games/donut/tobble-char-donut.h"
#include "menus/rate-us.h"
#include "toolkit/baking/baking-machine.h"
#include "toolkit/customers/meal.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::DonutMaking
{
constexpr int wanted = 3;
const Vec3 onPlate{0, 0.8f, 0};

Routine DonutTobbleEating::ActiveAll(Ref<Donut> donut)
{
    donut->BecomeFood();
    donut->object.SetParent(plate);
    donut->object.SetScale(1);
    donut->object.SetLocalPosition(onPlate);
    // Taken before Offer adds a Meal and its handlers, since Offer gives each later copy its own.
    donutDuplicate = Copy(donut->object, object).Get<Donut>();
    donutDuplicate.Original().object.Hide();
    co_await Enter(plate);
    Enter(souceBtlPos);
    Offer(*donut);
    Hint::Drag([this] { return offered; }, tobbleCharDonut->guest->mouth);
    co_await Seconds(0.4f);
    Enter(sprincleBtlPos);
}

void DonutTobbleEating::Offer(Donut& donut)
{
    Common::Meal& meal = donut.object.Add<Common::Meal>();
    meal.Eaten.Add(this, &DonutTobbleEating::TobbleEatting);
    donut.Topped.Add(this, [this] { tobbleCharDonut->AskForMore(); }); // that looks even better
    offered = donut;
}

void DonutTobbleEating::TobbleEatting()
{
    // With wanted at 3 the bar goes to 1/3, 2/3 and 1; without the cast, whole-number division
    // would give 0 twice.
    fillBar->FillTo(float(++countEat) / wanted, 0.5f);
    if (countEat == 1)
        After(2, [this] { RateUsByOrvane::RateUsSpawner::LoadRateUsPopUp(true, this); });
    if (countEat < wanted)
        CreateDonutOnplate();
    else
        DonutEattingComplete();
}

void DonutTobbleEating::CreateDonutOnplate()
{
    Donut& next = Create(donutDuplicate, plate->ToWorld(onPlate), plate);
    next.object.SetScale(0);
    // By the time the particles play, Offer below has made this donut the offered one.
    next.object.ScaleTo(1, 0.4f)
        .Ease(Ease::OutBack)
        .Then([this] { offered->object.GetInChildren<Particles>()->Play(); });
    Common::PlayCommonSoundSpecific(Baking::Clip::Appears);
    Offer(next);
}

Routine DonutTobbleEating::DonutEattingComplete()
{
    Hint::Off();
    Leave(souceBtlPos);
    Leave(sprincleBtlPos);
    Leave(plate);
    // Started here but awaited further down, so confatyAll shows during the wait and the replay
    // button only after the feast.
    Routine feast = tobbleCharDonut->TobbleEnjoyOnEnding();
    co_await Seconds(2.5f);
    confatyAll->Show();
    co_await feast;
    replayBtn->Show();
    Hint::Tap(replayBtn);
}

SCENE_TYPE(DonutTobbleEating)
} // namespace Yumvale::DonutMaking
