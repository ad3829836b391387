/*
 * Runs the juice recipe from the fruit to the last gulp, each awaited step ending before the next
 * begins. The chopping goes on until the fruit has reached its last stage, so a fruit with three
 * stages needs two cuts.
 */
#include "games/cafe/juice-making-controller.h"

#include "games/cafe/juice-fruit.h"

namespace Yumvale::DodozedAzer
{
Routine JuiceMakingController::Cook()
{
    co_await EntryCookingTable();
    Enter(mixer->object);
    Enter(chopBoard);
    co_await Offer(chopBoard); // a fruit
    // Colour and slice are kept now, because FillGlass makes an offer of its own and chosen is
    // then the glass.
    Color juice = chosen->color;
    Sprite slice = chosen->becomes.back();
    co_await Chop();
    co_await PutIn(choppingFruit->object, slice);
    co_await Mix(juice);
    co_await LeaveSoon(chopBoard);

    co_await FillGlass(juice);
    co_await Decorate(glass->object); // with a scoop
    co_await Decorate(glass->object); // with a sticker
    co_await Serve(glass->object);
    co_await Drink();
}

Routine JuiceMakingController::Chop()
{
    choppingFruit->FindWhichTypeOfFruit(*chosen);
    while (choppingFruit->IsToBeCut())
    {
        co_await Tap(chopBoard);
        co_await Animate(chopBoard, "Chop");
    }
}

SCENE_TYPE(JuiceMakingController)
} // namespace Yumvale::DodozedAzer
