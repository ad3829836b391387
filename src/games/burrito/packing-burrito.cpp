/*
 * Offers paper, stickers and prints in turn, brings the stamp down on each print, and then has the
 * till put out the bill tap by tap. The burrito holds the prints: Pack asks it for the next unseen
 * one, and MakeStamp switches that one on, so the loop ends once none is left.
 */
#include "games/burrito/packing-burrito.h"

#include "games/burrito/burrito-draggable.h"
#include "games/burrito/burrito-for-sale.h"
#include "games/burrito/burrito-ui.h"
#include "games/burrito/sound-burrito.h"

namespace Yumvale::Burrito
{
Routine PackingBurrito::Pack(Ref<BurritoForSale> burritoTemp)
{
    for (BurritoUI::Page page : {BurritoUI::Wrappers, BurritoUI::Stickers})
    {
        co_await ui->Offer(page);
        co_await ui->AwaitNext();
        co_await ui->Leave();
    }
    co_await ui->Offer(BurritoUI::Stamps);
    // No Next is awaited here: the first print that is placed closes the panel.
    co_await Until([&] { return bool(burritoTemp->Stamp()); });
    ui->Leave();
    co_await Enter(stamp);
    while (burritoTemp->Stamp())
    {
        co_await MakeStamp(burritoTemp->Stamp());
        co_await Until([&] { return burritoTemp->Stamp() || !FindAny<StampDrag>(); }); // a finger may bring one more
    }
    co_await Leave(stamp);
}

Routine PackingBurrito::MakeStamp(Ref<Picture> print)
{
    co_await stamp->JumpTo(print->object.Position(), 1, 0.5f);
    PlayCommonSoundSpecific(Clip::Stamp, false, 0.3f);
    // Awaited only at the end, so that the print can appear 0.4 seconds into the tap.
    Routine tapping = Animate(stamp, "Stamp_tap");
    co_await Seconds(0.4f);
    print->SwitchOn();
    co_await tapping;
}

// ---- The till ----

Routine PackingBurrito::BillTap()
{
    co_await Enter(billingMachine);
    for (const Ref<Object>& star : stars)
    {
        co_await Tap(billingMachine);
        co_await AddStar(star);
    }
    co_await billStrip->MoveBy({0, 0.2f, 0}, 0.4f).Ease(Ease::OutBack);
    co_await Seconds(0.8f); // all four can be seen
    co_await Leave(billStrip);
}

Routine PackingBurrito::AddStar(Ref<Object> star)
{
    constexpr float untilSeen = 2.2f, line = 0.2f;
    PlayCommonSoundSpecific(Clip::BillMachine, true);
    billingMachine->PunchScale({0.04f, -0.04f, 0}, 0.3f, 4);
    star->Show();
    // The first star lifts the strip by 2.2 and each later one by 0.2, so four stars make 2.8.
    co_await billStrip->MoveBy({0, star == stars.front() ? untilSeen : line, 0}, 0.5f);
}

SCENE_TYPE(PackingBurrito)
} // namespace Yumvale::Burrito
