/*
 * Lets a customer wish for foods until each place in the basket is taken, while the street scrolls
 * past. Shop sets a wish, opens isTouchable and waits until Buy closes it. Buy hears of pressed
 * items through their event and compares sprites: the wished one flies into the basket, another is
 * refused. The sprites kept in bought set the number of rounds here and later tell which foods
 * were sold.
 */
#include "games/barbecue/market.h"

#include "games/barbecue/sounds.h"
#include "stage/animation.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::BBQ
{
void BBQ_TapableVegForBuy::Offer(Sprite food) { Get<Picture>()->sprite = std::move(food); }

void BBQ_TapableVegForBuy::Refuse()
{
    PlayCommonSoundSpecific(Clip::WrongTap);
    object.ShakePosition({0.15f, 0.15f, 0}, 0.3f);
}

// ---- The cart and the street ----

void Market::AssignFood()
{
    // This shuffle decides what the cart offers: each row takes the food at its own index, and
    // foods beyond the last row stay out. NextWish relies on that order when it draws an index
    // below the number of rows.
    Shuffle(allFroots);
    for (size_t row = 0; row < rows.size(); ++row)
        for (const auto& item : rows[row]->GetAllInChildren<BBQ_TapableVegForBuy>())
        {
            item->Offer(allFroots.at(row).Original().Raw());
            item->Chosen.Add(this, &Market::Buy);
            items.push_back(item);
        }
}

void Market::Parallax()
{
    for (const Ref<Object>& piece : shoppingBg)
    {
        Vec3 place = piece->LocalPosition();
        // With the default values that is 25.5 / 4 = 6.375 units a second, whatever the frame
        // rate.
        place.x -= pieceWidth / parallaxSpeed * FrameTime();
        // A piece that is out on the left goes behind the last one: of three, one at -25.6 lands
        // at 50.9. Adding the whole width keeps the overshoot of 0.1, so no gap opens.
        if (place.x < -pieceWidth)
            place.x += pieceWidth * float(shoppingBg.size());
        piece->SetLocalPosition(place);
    }
}

// ---- Shopping ----

void Market::Frame()
{
    Parallax();
    if (customer && customer->who->Get<Animation>()->IsPlaying("Idle"))
        customer->who->Play("Walk"); // on beside the cart, whatever it did
}

Routine Market::Shop(Template<Common::Guest> who)
{
    customer = Create(who, entrance);
    LoopCommonSound(Clip::CartMove);
    co_await customer->Walk(customerX);
    while (bought.size() < foodBusketPosition.size())
    {
        wished = NextWish();
        // Opened after wished is set, since Buy compares with it, and before the thought is
        // awaited, so that a quick tap counts.
        isTouchable = true;
        co_await customer->ThinkOf(wished);
        if (bought.empty()) // later the child finds it alone, unless its hands rest for long
            Hint::Tap([this] { return WishedItem(); });
        co_await Until([this] { return !isTouchable; });
        customer->Say(Common::Voice::Likes);
        customer->ForgetWish();
        co_await Seconds(0.5f);
    }
    Hint::Off();
    StopCommonSound(Clip::CartMove);
    customer->who->Play("Happy1");
    co_await Seconds(1);
}

// Never the same twice in a row.
Sprite Market::NextWish() const
{
    // The first wish isn't drawn: it is the food of the second row.
    if (!wished)
        return allFroots.at(1).Original().Raw();
    Sprite next = wished;
    // Draws until the food differs, so the rows must hold at least two different ones for this to
    // end.
    while (next == wished)
        next = allFroots.at(size_t(RandomInt(0, int(rows.size())))).Original().Raw();
    return next;
}

Ref<Object> Market::WishedItem() const
{
    for (const auto& item : items)
        if (item->Food() == wished)
            return item->object;
    return {};
}

void Market::Buy(BBQ_TapableVegForBuy& item)
{
    // A wrong food is refused even between two wishes. The right one counts once: exchange closes
    // isTouchable with the first tap, and a second tap does nothing.
    if (item.Food() != wished)
    {
        item.Refuse();
        ShakeHead();
    }
    else if (std::exchange(isTouchable, false))
        CreateFoodGoTOBucket(item);
}

void Market::ShakeHead()
{
    // No head is shaken between a purchase and the next wish, nor started again while it still
    // shakes.
    if (!isTouchable || customer->who->Get<Animation>()->IsPlaying("Refuse"))
        return;
    customer->Say(Common::Voice::Dislikes);
    customer->who->Play("Refuse");
}

void Market::CreateFoodGoTOBucket(const BBQ_TapableVegForBuy& item)
{
    PlayCommonSoundSpecific(Clip::FoodCollect, true);
    // Read before the push, the count is the index of the next free place: with two foods bought,
    // the third goes to index 2.
    Object& flying = Create(food, item.object.Position(), foodBusketPosition.at(bought.size()));
    flying.Get<Picture>()->sprite = wished;
    bought.push_back(wished);
    flying.JumpLocalTo({0, 0, 0}, 1.5f, 0.5f);
}

SCENE_TYPE(BBQ_TapableVegForBuy)
SCENE_TYPE(Market)
} // namespace Yumvale::BBQ
