/*
 * Runs the barbecue as one coroutine that awaits station after station and then asks for the next
 * round. Many stations share a pattern: offer a list, point a hint at what is left, and wait on a
 * query over the skewers or their foods. Progress is kept in those things themselves, so the same
 * query can serve the hint and the wait. The order matters: the shopping decides which foods the
 * list puts first, the mashing gives the bottle its colour, and the foods must be on the skewers
 * before they can be sauced, roasted and sprinkled.
 */
#include "games/barbecue/bbq-manager.h"

#include "games/barbecue/bbq-ui.h"
#include "games/barbecue/bottles.h"
#include "games/barbecue/eatting-scene-bbq.h"
#include "games/barbecue/market.h"
#include "games/barbecue/masch-movment.h"
#include "games/barbecue/morter-playable.h"
#include "games/barbecue/tap-on-oven-bbq.h"
#include "services/common-callbacks.h"
#include "toolkit/hints/hint.h"
#include "toolkit/lists/list-entry.h"
#include "toolkit/rounds/rounds.h"

using Common::FirstOf;
using Common::Hint;
using Common::MeantOf;
using Pomerix::GameUtilities::CommonCallbacks;

namespace Yumvale::BBQ
{
void BBQManager::FirstFrame()
{
    Common::OpenGame(BGmusic);
    Barbecue();
}

Routine BBQManager::Barbecue()
{
    // One shuffle serves the whole round: the first guest goes shopping, and the same order seats
    // the guests by the lake.
    Shuffle(guests);
    co_await market->Shop(guests.at(0));
    bbq_ui->wishes = market->Bought();
    co_await AddThreeSkew();
    co_await AttachFoodOnSkew();
    co_await MixSauce();
    co_await AddKetchap();
    co_await EnterForOven();
    co_await TurnSkewers();
    co_await MotarInn();
    co_await DishWithBBQ_In();
    co_await PlayEattingScene();
    Common::NextRound();
}

Seconds BBQManager::GoTo(Ref<Object> place, std::function<void()> arrive)
{
    // The lambda owns arrive, because it may run after GoTo has returned its time to wait.
    return Wipe(
        [this, place, arrive = std::move(arrive)]
        {
            for (const auto& tool : FindAll<Common::Carrying>())
                if (tool->IsHeld())
                    tool->PutDown(); // what is still at work stays behind
            camera->SetPosition(Vec2(place->Position()));
            if (arrive)
                arrive();
        });
}

// ---- The skewers ----

Routine BBQManager::AddThreeSkew()
{
    co_await GoTo(camp,
                  [this]
                  {
                      market->object.Hide();
                      PositionSkewPanelHeadAtRightEdge();
                  });
    bbq_ui->Offer(BBQ_UI::Nothing);
    auto empty = [this] { return MeantOf(skewAll, &FoodSkewDragDrop::IsFree); };
    Hint::Drag({skewPannelHead, {1, 0}}, empty);
    // Goes on when no skewer is free any more; only then is Next awaited. The query lives in the
    // coroutine's frame, so the reference holds while this waits.
    co_await Until([&] { return !empty(); });
    bbq_ui->Used();
    co_await bbq_ui->AwaitNext();
    bbq_ui->Leave();
    co_await Leave(skewPannelHead);
}

void BBQManager::PositionSkewPanelHeadAtRightEdge()
{
    constexpr float width = 3.2f;
    Area view = Camera::Main()->View();
    // Keeps 3.2 units free to the right edge on any screen: a view from x = -9 with a width of 18
    // gives 5.8.
    skewPannelHead->SetPosition(Vec2(view.x + view.width - width, skewPannelHead->Position().y));
}

Routine BBQManager::AttachFoodOnSkew()
{
    for (const auto& food : Foods())
        food->object.Show();
    // Not awaited yet, so that the entries can be put in order while the offer still runs.
    Routine offering = bbq_ui->Offer(BBQ_UI::FoodList);
    for (const auto& entry : bbq_ui->List()->GetAllInChildren<Common::ListEntry>())
        if (market->HasSold(entry->object.Child("Thing")->Get<Picture>()->sprite))
            entry->object.SetChildIndex(0); // fresh from the market
    co_await offering;
    auto empty = [this] { return MeantOf(Foods(), std::not_fn(&SkewFood::IsFilled)); };
    Hint::Drag([this] { return NextFreshFood(); }, empty);
    co_await FillAll([this] { return EmptyPlaces(); }, 4);
    Hint::Off();
    co_await FillRest();
    co_await Until([] { return !FirstOf(FindAll<FoodDrag>(), &FoodDrag::IsHeld); }); // a slow finger brings one more
    co_await bbq_ui->Leave();
}

Routine BBQManager::FillRest()
{
    // Taken once, before the loop, so that copies are made only of foods filled until now. The
    // search for an empty place starts anew after each pause and passes over what the child has
    // filled meanwhile.
    std::vector<Ref<SkewFood>> chosen = Foods();
    std::erase_if(chosen, std::not_fn(&SkewFood::IsFilled));
    while (Ref<SkewFood> empty = FirstOf(Foods(), std::not_fn(&SkewFood::IsFilled))) // the child may go on, too
    {
        empty->FillLike(*OneOf(chosen));
        co_await Seconds(0.3f);
    }
}

// In turn, of what was bought, or else of what there is where the child has rolled the list: that stays there. What
// still falls when the list has left asks, too.
Ref<Object> BBQManager::NextFreshFood() const
{
    Ref<Object> list = bbq_ui->List();
    if (!list)
        return {};
    Ref<Widget> view = list->GetInChildren<ScrollView>()->Get<Widget>();
    std::vector<Ref<Object>> seen, fresh;
    for (const auto& entry : list->GetAllInChildren<Common::ListEntry>())
        if (view->Contains(entry->Get<Widget>()->WorldCentre()))
            (market->HasSold(entry->Shown()) ? fresh : seen).push_back(entry->object);
    const auto& offered = fresh.empty() ? seen : fresh;
    // The number of empty places picks the entry, so the hint moves on with each food: of three
    // entries, 12 empty places give index 0, 11 give 2, and 10 give 1. With no entry in view, the
    // list itself is the answer, which also keeps the modulo from a division by zero.
    return offered.empty() ? list : offered.at(EmptyPlaces().size() % offered.size());
}

std::vector<Ref<SkewFood>> BBQManager::Foods() const
{
    // Goes skewer by skewer, so a search from the front fills one stick before it begins the next.
    std::vector<Ref<SkewFood>> all;
    for (const auto& skewer : skewAll)
        for (const auto& food : skewer->Foods())
            all.push_back(food);
    return all;
}

// ---- The sauce ----

Routine BBQManager::MixSauce()
{
    co_await Seconds(0.5f); // to look at them
    co_await camera->MoveXTo(kitchen->Position().x, 0.8f).Ease(Ease::InOutQuad);
    co_await maschMovment->Mash();
    // Must wait for Mash, since the colour of the sauce comes from the foods. Its alpha is set to
    // 1, so the bottle's sauce is opaque whatever the tank's was.
    mixedSauce->Fill(maschMovment->Sauce().WithAlpha(1));
    mixedKetchapBtl->SetParent(camera); // it comes along
    co_await camera->MoveXTo(camp->Position().x, 0.8f).Ease(Ease::InOutQuad);
}

Routine BBQManager::AddKetchap()
{
    co_await bbq_ui->OfferWith(BBQ_UI::SauceList, mixedKetchapBtl);
    auto plain = [this] { return MeantOf(Foods(), std::not_fn(&SkewFood::IsSauced)); };
    Hint::Drag(bbq_ui->List(), plain);
    // One sauced food is enough to go on: Season then offers Next while the rest can still be
    // sauced.
    co_await Until([this] { return bool(FirstOf(Foods(), &SkewFood::IsSauced)); });
    co_await Season(&SkewFood::IsSauced);
}

// Shared by sauce and spice: the pointer to member decides which question the foods are asked. The
// query copies it, so the hint can keep asking.
Routine BBQManager::Season(bool (SkewFood::*isDone)() const)
{
    auto plain = [this, isDone] { return MeantOf(Foods(), std::not_fn(isDone)); };
    bbq_ui->Used();
    Hint::Drag(bbq_ui->List(), plain);
    co_await FinishOrGoOn([&] { return bool(plain()); });
}

// Who likes may go on while something is left to do: Next is there, but the hand shows the rest.
Routine BBQManager::FinishOrGoOn(std::function<bool()> isAnyLeft)
{
    bbq_ui->HushNext();
    Routine next = bbq_ui->AwaitNext();
    // Next is awaited from the start, so an early press ends this wait though something is left.
    // If everything is done first, the routine still runs, and the hint moves on to the button.
    co_await Until([&] { return !next.IsRunning() || !isAnyLeft(); });
    bbq_ui->HushNext(false);
    if (next.IsRunning())
        Hint::Next(bbq_ui->NextButton());
    co_await next;
}

// ---- The grill ----

Routine BBQManager::EnterForOven()
{
    bbq_ui->Offer(BBQ_UI::Nothing);
    // Lines the stand up with the second place. There must be two places at least, and one for
    // each skewer, or at() throws.
    stand->MoveXTo(skewTransFormPos.at(1)->Position().x, 0.5f);
    for (size_t i = 0; i < skewAll.size(); ++i)
        skewAll[i]->object.MoveTo(skewTransFormPos.at(i)->Position(), 0.5f);
    PlayCommonSoundSpecific(Clip::OvenIn, false, 0.5f);
    co_await Enter(oven->object);
    // Comes after the awaited entry of the oven, so that this leave to carry isn't given while the
    // grill still moves.
    for (const auto& skewer : skewAll)
        skewer->canBeCarried = true;
    auto beside = [this] { return MeantOf(skewAll, std::not_fn(&FoodSkewDragDrop::IsOnGrill)); };
    Hint::Drag(beside, [this] { return oven->object.GetInChildren<GrillPlace>(); });
    // Unlike the turning later, this can't be skipped: the roast starts only when every skewer
    // lies on the grill.
    co_await Until([&] { return !beside(); });
    Leave(stand);
    co_await oven->Roast();
}

Routine BBQManager::TurnSkewers()
{
    for (const auto& skewer : skewAll)
        skewer->LetTurn();
    bbq_ui->Used();
    auto raw = [this] { return MeantOf(skewAll, std::not_fn(&FoodSkewDragDrop::IsTurned)); };
    Hint::Tap(raw);
    co_await FinishOrGoOn([&] { return bool(raw()); });
}

// ---- The spice ----

Routine BBQManager::MotarInn()
{
    co_await GoTo(kitchen,
                  [this]
                  {
                      oven->GoOut();
                      morterPlayable->object.Show();
                      // The skewers change places behind the wipe, where the jump isn't seen.
                      // DishWithBBQ_In brings the dish in later.
                      for (size_t i = 0; i < skewAll.size(); ++i)
                          skewAll[i]->RestOn(diskAllPos.at(i));
                      CommonCallbacks::RaiseInterstitialAdsRequest();
                  });
    co_await bbq_ui->Offer(BBQ_UI::IngredientList);
    co_await morterPlayable->Gather(bbq_ui->List()->Get<Widget>());
    // Gather works with the list, so it may leave only when the gathering is over.
    bbq_ui->Leave();
    co_await morterPlayable->Grind();
}

Routine BBQManager::DishWithBBQ_In()
{
    Enter(dish, Common::Edge::Below); // with the picnic on which it lies
    co_await bbq_ui->OfferWith(BBQ_UI::SpiceList, mixedIngidianceBtl);
    co_await Season(&SkewFood::IsSprinkled);
}

// ---- The feast ----

Routine BBQManager::PlayEattingScene()
{
    bbq_ui->Offer(BBQ_UI::Nothing);
    bbq_ui->HushNext(); // there is more to eat
    // The guests are seated behind the wipe and before Eat, which looks among them for a hungry
    // one.
    co_await GoTo(lake, [this] { eattingSceneBBQ->Seat(guests); });
    Routine meal = eattingSceneBBQ->Eat(skewAll, bbq_ui), next = bbq_ui->AwaitNext();
    // The meal and the wait for Next run side by side, and the first to end closes the round: the
    // feast is over, or the child cuts it short.
    co_await Until([&] { return !meal.IsRunning() || !next.IsRunning(); });
}

SCENE_TYPE(BBQManager)
} // namespace Yumvale::BBQ
