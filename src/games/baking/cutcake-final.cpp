/*
 * Carries the birthday cake from the end of the baking to the last bite. isDelivered splits its
 * life: before, only the platypus accepts it; after, a drop on a hungry guest costs one piece. A
 * touch on a hungry guest can set caller and send the cake there by itself. Once delivered, taking
 * it up blows out the candles, which also ends LightCandles. Delivered and Eaten tell the story's
 * manager when to go on.
 */
#include "games/baking/cutcake-final.h"

#include "games/baking/platipus-scripts.h"
#include "stage/animation.h"
#include "toolkit/baking/baking-machine.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

using Yumvale::Baking::Clip;

namespace Yumvale::CakeMaking
{
namespace
{
std::vector<Ref<BirthDayAnimal>> HungryGuests()
{
    auto guests = FindAll<BirthDayAnimal>();
    std::erase_if(guests, [](const auto& guest) { return !guest->IsHungry(); });
    return guests;
}

// Null when nobody is hungry any more.
Ref<BirthDayAnimal> NextHungry()
{
    auto hungry = HungryGuests();
    return hungry.empty() ? nullptr : hungry.front();
}
} // namespace

void CutcakeFinal::AfterEnter()
{
    for (const Ref<Collider>& collider : object.GetAllInChildren<Collider>())
        collider->SwitchOff();
    // Last, since the sweep over the children may have switched off this one too.
    col->SwitchOn();
}

void CutcakeFinal::StandOn(Object& table)
{
    // Ends the moves still running, which would otherwise pull at the place set below.
    object.CompleteTweens();
    object.SetParent(table);
    object.SetLocalPosition(Vec3(0));
    object.SetScale(1);
    object.SetAngle(0);
    PutDown();
    col->SwitchOff(); // until everybody is there
}

Routine CutcakeFinal::LightCandles()
{
    col->SwitchOn();
    candlesBurn = true;
    Common::Ladder notes;
    for (const Ref<Object>& candle : candles->Children())
    {
        candle->Show();
        candle->PunchScale({0.3f, 0.3f, 0}, 0.4f, 4);
        notes.Climb();
        co_await Seconds(0.35f);
        // A cake taken up during the pause leaves the remaining candles unlit.
        if (!candlesBurn)
            co_return;
    }
}

void CutcakeFinal::BlowOutCandles()
{
    candlesBurn = false;
    for (const Ref<Animation>& candle : candles->GetAllInChildren<Animation>())
        candle->Play("Out");
}

void CutcakeFinal::ShowWay()
{
    constexpr Vec2 middle{0, 1}, mouth{0, 2.4f};
    if (isDelivered)
        Common::Hint::Drag({object, middle}, {NextHungry, mouth});
    else
        Common::Hint::Drag({object, middle}, {FindAny<PlatipusScripts>(), mouth});
}

// ---- Carried ----

void CutcakeFinal::Frame()
{
    Ref<BirthDayAnimal> touched =
        isDelivered && !IsHeld() ? Common::FoundAt<BirthDayAnimal>(Pointer::World()) : nullptr;
    if (!touched || !touched->IsHungry() || !Common::IsCalledTo(touched->Get<Collider>()->Bounds(), *col))
        return;
    // Set before SendOff, because WantedAt reads it to find the goal.
    caller = touched;
    SendOff();
}

std::optional<Vec2> CutcakeFinal::WantedAt() const
{
    return caller ? Common::MiddleInView(caller->object) : Carried::WantedAt();
}

void CutcakeFinal::Taken()
{
    PlayCommonSound(Clip::Taken);
    if (!isDelivered)
        return;
    if (!caller) // beside it, too, where there is a face and not much cake
        caller = Common::FoundAt<BirthDayAnimal>(Pointer::World(), &BirthDayAnimal::IsHungry);
    BlowOutCandles();
    for (const Ref<BirthDayAnimal>& guest : HungryGuests())
        guest->OpenMouth();
}

bool CutcakeFinal::Used()
{
    if (!isDelivered)
    {
        isDelivered = bool(Common::DroppedOn<PlatipusScripts>(object));
        if (isDelivered)
            Delivered();
        else if (auto cook = Common::DroppedOn<Common::Customer>(object)) // has made it for somebody else
            cook->Play("Refuse"), cook->Say(Common::Voice::Thinks);
        return isDelivered;
    }
    auto eater = Common::DroppedOn<BirthDayAnimal>(object);
    // The order matters: a guest who refuses stops the chain before Bite, so no piece is lost.
    bool isEaten = eater && eater->PlayEattingAnimation() && Get<Common::Bites>()->Bite();
    // Asked after the eating began, so the eater is no longer among them and keeps its animation.
    auto hungry = HungryGuests();
    for (const Ref<BirthDayAnimal>& guest : hungry)
        guest->Who().Play("Idle");
    // Eaten comes with the last guest or the last piece, whichever is first: 4 guests and 3 pieces
    // end after 3.
    if (isEaten && (hungry.empty() || Get<Common::Bites>()->Left() == 0))
    {
        object.ScaleTo(0, 0.6f).Ease(Ease::InBack).Then([this] { object.Hide(); }); // the empty stand
        Eaten();
    }
    return false;
}

void CutcakeFinal::Missed()
{
    object.JumpLocalTo(*home, 0.5f, 1)
        .Then(
            [this]
            {
                PutDown();
                PlayCommonSound(Clip::Fits);
            });
}

SCENE_TYPE(CutcakeFinal)
} // namespace Yumvale::CakeMaking
