/*
 * Runs the sale at the popcorn machine, from the customers' arrival until the tubs are sold.
 * Sell() gives each customer a coin and ties that coin's tub to the same customer. A coin dropped
 * on the machine calls CoinEnter(), which brings out the tub, and the tub's isSold ends the wait
 * in Sell(). isServing keeps a second coin out meanwhile, and canBeCarried holds the tub back
 * until it has landed.
 */
#include "games/popcorn/character-corn-collect-scene.h"

#include "games/popcorn/clip.h"
#include "games/popcorn/customers.h"
#include "stage/animation.h"
#include "toolkit/fingers/delivery.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::Popcorn
{
using Common::Hint;

// Customers, places and coins are matched by index, so customers may not outnumber places or
// coins, or at() throws. The last loop waits for the tub of every coin, whether or not it got a
// customer.
Routine CharacterCornCollectScene::Sell(std::vector<Ref<Common::Guest>> customers, Ref<Object> tubLook)
{
    std::vector<Routine> walks;
    for (size_t i = 0; i < customers.size(); ++i)
    {
        Common::Guest& customer = *customers[i];
        Vec3 place = charDesPos.at(i)->Position();
        customer.object.SetPosition(place + Vec3(12, 0, 0));
        customer.object.SetScale(charDesPos[i]->Scale());
        customer.object.Show();
        coins.at(i)->PutOnHead(customer);
        coins[i]->tub->customer = customer;
        coins[i]->tub->Fill(*tubLook);
        walks.push_back(customer.Walk(place.x, "Run"));
    }
    // The walks have all begun by now, so waiting for them in turn takes as long as the longest,
    // not their sum.
    for (Routine& walk : walks)
        co_await walk;
    for (const Ref<Object>& wish : wishes)
        co_await PopUp(*wish);
    Hint::Drag([this] { return NextThing(); }, [this] { return ItsGoal(); });
    for (const Ref<CharCoinDragForMachine>& coin : coins)
        co_await Until([&] { return coin->tub->IsSold(); });
    Hint::Off();
}

Routine CharacterCornCollectScene::CoinEnter(Ref<CharCoinDragForMachine> coin)
{
    isServing = true;
    coinArrow->Hide();
    machineCoin->sprite = coin->Get<Picture>()->sprite;
    machineAnimator->Play("CoinIn");
    PlayCommonSoundSpecific(Clip::CoinFalls);
    // The tub starts 0.4 seconds before the coin's animation is over. ComeOut() isn't awaited, so
    // the next coin is welcome while this tub still moves.
    co_await Seconds(machineAnimator->Length("CoinIn") - 0.4f);
    coin->tub->object.Show(); // or nothing would begin there
    coin->tub->ComeOut(cornTubCreatePos->Position());
    isServing = false;
}

Ref<TubDragable> CharacterCornCollectScene::TubInSight() const
{
    for (const Ref<CharCoinDragForMachine>& coin : coins)
        if (coin->tub->object.IsShown() && !coin->tub->IsSold())
            return coin->tub;
    return {};
}

Ref<Object> CharacterCornCollectScene::NextThing() const
{
    // A tub in sight goes before the coins; while it still jumps there is nothing to point at.
    if (Ref<TubDragable> tub = TubInSight())
        return tub->canBeCarried ? Ref<Object>(tub->object) : nullptr;
    for (const Ref<CharCoinDragForMachine>& coin : coins)
        if (coin->object.IsShown() && !isServing)
            return coin->object;
    return {};
}

Ref<Object> CharacterCornCollectScene::ItsGoal() const
{
    Ref<TubDragable> tub = TubInSight();
    return tub ? tub->customer->mouth : coinEnterPos;
}

// ---- Coin ----

void CharCoinDragForMachine::PutOnHead(const Common::Guest& customer)
{
    parentTransform = HatOf(customer);
    object.SetParent(parentTransform, false);
    object.Show();
}

// Also while the first tub still waits for its customer.
std::optional<Vec2> CharCoinDragForMachine::WantedAt() const
{
    auto machine = FindAny<CharacterCornCollectScene>();
    return machine && !machine->IsServing() ? std::optional(machine->CoinSlot()) : std::nullopt;
}

bool CharCoinDragForMachine::Used()
{
    auto machine = Common::DroppedOn<CharacterCornCollectScene>(object);
    if (!machine || machine->IsServing())
        return false;
    object.Hide();
    machine->CoinEnter(*this);
    return true;
}

void CharCoinDragForMachine::Missed()
{
    object.SetParent(parentTransform);
    Carried::Missed();
}

// ---- Tub ----

void TubDragable::Fill(const Object& look)
{
    Object& copy = CopyShown(look, object);
    if (front)
        copy.Child("Front")->Get<Picture>()->sprite = front;
}

Routine TubDragable::ComeOut(Vec3 from)
{
    // Place and size in the scene are the goal, so they are read before the tub is moved. Rise,
    // rest and jump take 0.5 seconds each, so it can be carried after about 1.5 seconds.
    Vec3 place = object.Position(), size = object.Scale();
    canBeCarried = false;
    object.SetPosition(from);
    object.SetScale(size * 0.5f);
    object.GetInChildren<Animation>()->Play("Popcorn_Fill_3_Idle");
    PlayCommonSoundSpecific(Clip::TubComes);
    object.ScaleTo(size, 0.5f);
    co_await object.MoveYTo(place.y, 0.5f);
    co_await Seconds(0.5f);
    co_await object.JumpTo(place, 1, 0.5f);
    canBeCarried = true;
}

bool TubDragable::Used()
{
    // Set before the hand-over plays, so Sell() needn't wait for that animation.
    isSold = Common::LiesOn(object, customer->object);
    if (isSold)
        HandOver();
    return isSold;
}

Routine TubDragable::HandOver()
{
    canBeCarried = false;
    wish->ScaleTo(0, 0.3f).Ease(Ease::InBack);
    object.SetParent(HatOf(*customer));
    co_await object.MoveLocalTo({0, headHeight, 0}, 0.4f);
    PutDown();
    customer->PlayAnimation("Happy1", Common::Voice::Likes);
}

SCENE_TYPE(CharCoinDragForMachine)
SCENE_TYPE(TubDragable)
SCENE_TYPE(CharacterCornCollectScene)
} // namespace Yumvale::Popcorn
