/*
 * Plays the table work between panels as a chain of awaited taps. Await marks one thing and points
 * at it, and a press on any of them starts a marked one, whose Answer does the work. The bowl
 * pours and moves on to the next panel; the cup jumps into the oven and closes it; the oven then
 * awaits two taps of its own before it calls NextPanel. The bowl and the oven advance the fill bar
 * at their stages.
 */
#include "games/baking/baking-taps.h"

#include "toolkit/baking/baking-machine.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Baking
{
void AwaitedTap::Await()
{
    isAwaited = true;
    Hint::Tap({object, hintAside});
}

// A tap on the empty cup means the bowl, one on the open oven the cup, and one on the plate the oven.
void AwaitedTap::Pressed()
{
    for (const auto& each : FindAll<AwaitedTap>())
        if (each->isAwaited)
            return each->Begin();
}

void AwaitedTap::Begin()
{
    // Cleared before the answer, so a second tap can't start the same work again while it runs.
    isAwaited = false;
    Hint::Off();
    PlayCommonSound(Clip::Taken);
    Answer();
}

// ---- The bowl ----

void BowlTap::MakeRoom() { object.MoveTo(Vec3(besideCup, 0), 0.5f); }

Routine BowlTap::Pour()
{
    object.MoveTo(Vec3(overCup, 0), 0.5f);
    co_await Seconds(0.7f);
    bowlAnimator->Play("flourOut");
    co_await Seconds(bowlAnimator->Length("flourOut"));
    PlayCommonSound(Clip::Slides);
    // Not awaited: it sinks for 1 second, and the cup follows after 1.5.
    object.MoveBy({0, -20, 0}, 1).Ease(Ease::InQuad); // it sinks out of view
    co_await Seconds(1.5f);
    mouldCupMain->MoveTo(Vec3(cupWaitsAt, 0), 0.5f);
    BakingMachine::instance->fillbar_fillProcess();
    BakingMachine::instance->NextPanel();
    object.Hide();
}

// ---- The cup ----

Routine MouldcupTap::GoIntoOven()
{
    object.ScaleTo(inOven, 0.7f);
    co_await object.JumpTo(ovenMain->inside->Position(), 2, 0.7f);
    object.SetParent(ovenMain->inside);
    Get<Collider>()->SwitchOff(); // the oven is tapped next
    ovenMain->Close();
}

// ---- The oven ----

void OvenTap::Close()
{
    OvenAnim->Play("Close");
    BakingMachine::instance->fillbar_fillProcess();
    Await();
}

void OvenTap::Answer()
{
    // False on the first tap, which bakes, and true from then on.
    if (std::exchange(firstTap, true))
        GiveCake();
    else
        Bake();
}

Routine OvenTap::Bake()
{
    cakeMain->Show();
    mouldCupMain->Hide();
    OvenAnim->Play("Bake");
    co_await RealSeconds(3);
    co_await object.MoveXTo(besidePlate, 0.5f);

    PlayCommonSound(Clip::Appears);
    // With the default plateAt the plate starts at y -12 and rises to -4.
    bgPlate->SetPosition(plateAt - Vec2(0, 8));
    bgPlate->Show();
    co_await bgPlate->MoveYTo(plateAt.y, 2).Ease(Ease::OutBack, 0.4f);
    BakingMachine::instance->fillbar_fillProcess();
    Await();
}

Routine OvenTap::GiveCake()
{
    OvenAnim->Play("Open");
    co_await Seconds(0.5f);
    // Let go of the oven, which slides away below without the cake.
    cakeMain->SetParent({});
    cakeMain->Get<SortingGroup>()->order = 60; // in front of all that it passes
    cakeMain->ScaleTo(cakeSize, 1);
    co_await cakeMain->JumpTo(Vec3(plateAt, 0), 2, 1);
    PlayCommonSound(Clip::Fits);
    cakeMain->PunchScale({0.1f, -0.1f, 0}, 0.5f, 4);
    onGiven();
    BakingMachine::instance->fillbar_fillProcess();
    co_await Seconds(0.6f);

    PlayCommonSound(Clip::Slides);
    object.MoveXTo(-50, 1).Ease(Ease::InQuad).Then([this] { object.Hide(); });
    cakeMain->MoveXTo(decorated, 0.5f);
    co_await bgPlate->MoveXTo(decorated, 0.5f);
    BakingMachine::instance->NextPanel();
}

SCENE_TYPE(AwaitedTap)
SCENE_TYPE(BowlTap)
SCENE_TYPE(MouldcupTap)
SCENE_TYPE(OvenTap)
} // namespace Yumvale::Baking
