#include "games/popcorn/popcorn-manager.h"

#include "games/popcorn/character-corn-collect-scene.h"
#include "games/popcorn/corn-pop.h"
#include "games/popcorn/corn-regrow.h"
#include "games/popcorn/customers.h"
#include "games/popcorn/food-spawner.h"
#include "games/popcorn/kernal-puring.h"
#include "games/popcorn/pop-corn-tub.h"
#include "games/popcorn/poped-corn-in-machine-scene.h"
#include "games/popcorn/tap-kernal-single.h"
#include "services/common-callbacks.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/lists/pages.h"
#include "toolkit/rounds/rounds.h"
#include "toolkit/rounds/still-open.h"

namespace Yumvale::Popcorn
{
using Common::FirstOf;
using Common::Hint;
using Pomerix::GameUtilities::CommonCallbacks;

namespace
{
enum Page // of the panel
{
    Butters,
    Flavours,
    Stickers
};

// Since the app was started:
bool hasHarvested = false; // whoever has needn't be shown at once
size_t fieldsSeen = 0;
} // namespace

void PopcornManager::FirstFrame()
{
    Common::OpenGame(bgMusic);
    Shuffle(characters);
    characters.resize(2);
    Show(Station::Arrival);
    Play();
}

Routine PopcornManager::Play()
{
    co_await AwaitCustomers();
    co_await Farm();
    co_await TapKernels();
    co_await FillMachine();
    co_await PopCorn();
    co_await AddFlavour();
    co_await DecorateTub();
    co_await SellPopcorn();
    co_await FeedFriends();
    Common::NextRound();
}

void PopcornManager::HintPanel(Common::HintPoint goal)
{
    Hint::Drag([this] { return FromPanel::IsAnyInUse() ? nullptr : panel->List(); }, goal);
}

// What is still poured belongs to this station.
Routine PopcornManager::AwaitNext()
{
    co_await panel->AwaitNext();
    panel->Leave();
    co_await Until([] { return !FromPanel::IsAnyInUse(); });
}

// ---- Two friends wish for popcorn ----

Routine PopcornManager::AwaitCustomers()
{
    PlayCommonSoundSpecific(Clip::Arrival);
    for (size_t i : {1, 0})
    {
        characters[i]->object.SetPosition(Vec2(standingPoints.at(i)->Position()) + Vec2(11, 0));
        characters[i]->object.SetScale(standingPoints[i]->Scale());
        characters[i]->object.Show();
    }
    Routine left = characters[0]->Walk(standingPoints[0]->Position().x);
    co_await characters[1]->Walk(standingPoints[1]->Position().x);
    co_await left;
    for (size_t i : {0, 1})
    {
        characters[i]->PlayAnimation("Thought", Common::Voice::Thinks);
        co_await ShowWish(*wishes.at(i));
    }
    co_await Seconds(1.2f);
    for (const Ref<Object>& wish : wishes)
        wish->ScaleTo(0, 0.3f).Ease(Ease::InBack);
    float outside = Camera::Main()->View().x - 1.5f; // where the field is
    Routine ahead = characters[0]->Walk(outside);
    co_await characters[1]->Walk(outside);
}

// ---- Corn ----

Routine PopcornManager::Farm()
{
    Ref<Object> water = watering.at(fieldsSeen++ % watering.size());
    co_await Wipe(
        [&]
        {
            characters[1]->object.Hide();
            Object& watching = characters[0]->object;
            watching.SetPosition(seat->Position());
            watching.SetScale(seat->Scale());
            characters[0]->who->Play("Sit");
            Show(Station::Farming);
            water->Show();
        });
    basket->Filled.Add(this, &PopcornManager::PlayFontCharHappy);
    stations.at(size_t(Station::Farming))->Add<Common::StillOpen>().places = [this]
    {
        std::vector<Vec2> dry = Common::PlacesOf(plants, &CornRegrow::IsDry);
        return dry.empty() ? Common::PlacesOf(plants, &CornRegrow::IsRipe) : dry;
    };
    co_await FillBasket(water);
    co_await Seconds(1.5f);
}

// The hand shows the water or the basket, whatever there is to do.
Routine PopcornManager::FillBasket(Ref<Object> water)
{
    constexpr float patience = 6; // with who knows already how to harvest
    auto dry = [this] { return FirstOf(plants, &CornRegrow::IsDry); };
    auto ripe = [this] { return FirstOf(plants, &CornRegrow::IsRipe); };
    bool knowsHarvest = hasHarvested;
    while (!basket->IsFull())
    {
        bool isRipe = bool(ripe());
        auto isOver = [&] { return basket->IsFull() || bool(ripe()) != isRipe; };
        if (isRipe && knowsHarvest)
        {
            Hint::Off();
            co_await Until([&] { return isOver() || Pointer::RestedFor() > patience; });
        }
        hasHarvested |= isRipe;
        if (isRipe)
            Hint::Drag({ripe, {0, 1.3f}}, basket); // by the cob
        else
            Hint::Drag(water, {dry, {0.8f, 2.8f}});
        co_await Until(isOver);
    }
    Hint::Off();
}

void PopcornManager::PlayFontCharHappy()
{
    characters[0]->PlayAnimation("Happy1", Common::Voice::Likes);
    After(1.5f,
          [this]
          {
              if (characters[0]->who->Get<Animation>()->IsPlaying("Idle"))
                  characters[0]->who->Play("Sit");
          });
}

// ---- Kernels ----

Routine PopcornManager::TapKernels()
{
    co_await Wipe(
        [this]
        {
            characters[0]->object.Hide();
            Show(Station::Kernels);
        });
    Enter(curnalBucket);
    auto onCob = [this] { return FirstOf(allKernals, std::not_fn(&TapKernalSingle::HasDropped)); };
    Hint::Tap(onCob);
    auto dropped = [this]
    { return std::count_if(allKernals.begin(), allKernals.end(), [](const auto& one) { return one->HasDropped(); }); };
    co_await Until([&] { return dropped() >= 6; });
    Hint::Off();
    PlayCommonSoundSpecific(Clip::KernelsFall);
    for (const Ref<TapKernalSingle>& kernel : allKernals)
        kernel->kernalDrop();
    co_await Seconds(2); // most of them lie in the bowl by then
}

Routine PopcornManager::FillMachine()
{
    Routine pouring;
    co_await Wipe(
        [&]
        {
            Show(Station::Machine);
            pouring = kernalPuring->DropCornFromBoul();
        });
    co_await pouring;
    co_await Camera::Main()->object.MoveXTo(2, 0.5f); // the list needs room
    co_await panel->Offer(Butters);
    HintPanel(Vec2(0, -1));
    co_await AwaitNext();
}

// ---- Popcorn ----

Routine PopcornManager::PopCorn()
{
    Ref<Object> bar = popProgress->object.Parent();
    co_await Wipe(
        [&]
        {
            Camera::Main()->object.SetPosition(Vec2(0));
            hotKernels = kernalPuring->HeatKernels();
            bar->Show();
        });
    auto next = [this] { return FirstOf(hotKernels, std::not_fn(&CornPop::IsPopped)); };
    Hint::Tap(next);
    double quiet = 0; // since when
    for (int popped = 0; popped < totalCorns;)
    {
        co_await NextFrame();
        bool isHotEnough = popped > totalCorns / 2 && Pointer::RestedFor() > 1.5f;
        if (isHotEnough && GameTime() > quiet + 0.4f) // then the last ones need no finger
        {
            next()->Pop();
            quiet = GameTime();
        }
        popped =
            int(std::count_if(hotKernels.begin(), hotKernels.end(), [](const auto& one) { return one->IsPopped(); }));
        popProgress->fill = float(popped) / float(totalCorns);
    }
    Hint::Off();
    for (const Ref<CornPop>& late : hotKernels)
        if (!late->IsPopped())
        {
            late->Pop();
            co_await Seconds(0.08f);
        }
    co_await Seconds(2);
    bar->Hide();
}

Routine PopcornManager::AddFlavour()
{
    co_await Wipe(
        [this]
        {
            popedCornInMachineScene->KeepButter(hotKernels);
            Show(Station::Flavour);
        });
    co_await panel->Offer(Flavours);
    HintPanel(Vec2(0, 0));
    co_await AwaitNext();
}

// ---- Into the tub ----

Routine PopcornManager::DecorateTub()
{
    Ref<Object> camera = Camera::Main()->object;
    co_await camera->MoveXTo(5, 0.8f);
    co_await popedCornInMachineScene->FillTub();

    constexpr float beside = 20, height = -1.5f, larger = 1.4f;
    PlayCommonSoundSpecific(Clip::Whoosh);
    tub->object.MoveTo({beside, height, 0}, 1);
    tub->object.ScaleTo(larger, 1);
    co_await camera->MoveXTo(beside, 1.2f);
    tub->RatEnterScene();
    co_await Seconds(0.8f);
    co_await panel->Offer(Stickers);
    HintPanel(tub);
    co_await AwaitNext();
}

// ---- At the fair ----

Routine PopcornManager::SellPopcorn()
{
    co_await Wipe(
        [this]
        {
            CommonCallbacks::RaiseInterstitialAdsRequest();
            Camera::Main()->object.SetPosition(Vec2(0));
            Show(Station::Stand);
        });
    co_await collectPopCorn->Sell(characters, tub->Look());
    co_await Seconds(2);
}

Routine PopcornManager::FeedFriends()
{
    co_await Wipe(
        [this]
        {
            CommonCallbacks::RaiseBannerAdsHide();
            Show(Station::Finale);
            endScene->CharAtPosForPlaying(characters);
        });
    co_await endScene->StartFoodCreate();
    co_await characters[0]->Feast();
}

SCENE_TYPE(PopcornManager)
} // namespace Yumvale::Popcorn
