/*
 * Runs a round as one coroutine, which awaits its stations in a fixed order and then asks for the
 * next round. Steps change the scene inside Wipe, set a hint and wait for what other objects
 * report, such as a full basket, enough dropped kernels or a panel with nothing in use. What a
 * later step needs stays in members: the hot kernels are popped in one step and lend their butter
 * to the pieces in the next.
 */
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
#include "toolkit/lists/wish-card.h"
#include "toolkit/rounds/rounds.h"
#include "toolkit/rounds/still-open.h"

namespace Yumvale::Popcorn
{
using Common::FirstOf;
using Common::Hint;
using Pomerix::GameUtilities::CommonCallbacks;

namespace
{
// Since the app was started:
bool hasHarvested = false; // whoever has needn't be shown at once
size_t fieldsSeen = 0;
} // namespace

void PopcornManager::FirstFrame()
{
    Common::OpenGame(bgMusic);
    Shuffle(characters);
    // The scene has to offer at least two characters: resize would fill up a shorter list with
    // empty references, which at() doesn't notice.
    characters.resize(2);
    Show(Station::Arrival);
    Play();
}

Routine PopcornManager::Play()
{
    FindAny<Common::WishCard>()->Fulfilled.Add(this, [this] { characters.at(0)->Say(Common::Voice::Likes); });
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
    // Next may be pressed while a bottle still pours, so the station isn't left until that is done
    // too.
    co_await Until([] { return !FromPanel::IsAnyInUse(); });
}

// ---- Two friends wish for popcorn ----

Routine PopcornManager::AwaitCustomers()
{
    PlayCommonSoundSpecific(Clip::Arrival);
    for (size_t i : {1, 0})
    {
        characters.at(i)->object.SetPosition(Vec2(standingPoints.at(i)->Position()) + Vec2(11, 0));
        characters.at(i)->object.SetScale(standingPoints.at(i)->Scale());
        characters.at(i)->object.Show();
    }
    constexpr float seconds = 1.5f;
    // Kept and awaited after the other walk, so that both friends walk at once and the thoughts
    // come when both have arrived.
    Routine left = characters.at(0)->Walk(standingPoints.at(0)->Position().x, "Walk", seconds);
    co_await characters.at(1)->Walk(standingPoints.at(1)->Position().x, "Walk", seconds);
    co_await left;
    for (size_t i : {0, 1})
    {
        characters.at(i)->PlayAnimation("Thought", Common::Voice::Thinks);
        PopUp(*wishes.at(i));
    }
    co_await Seconds(4.7f);
    for (const Ref<Object>& wish : wishes)
        wish->ScaleTo(0, 0.3f).Ease(Ease::InBack);
    co_await Seconds(0.3f);
    float outside = Camera::Main()->View().x - 1.5f; // where the field is
    Routine ahead = characters.at(0)->Walk(outside);
    co_await characters.at(1)->Walk(outside);
}

// ---- Corn ----

Routine PopcornManager::Farm()
{
    Ref<Object> water = InTurn(watering, fieldsSeen++);
    co_await Wipe(
        [&]
        {
            characters.at(1)->object.Hide();
            Object& watching = characters.at(0)->object;
            watching.SetPosition(seat->Position());
            watching.SetScale(seat->Scale());
            characters.at(0)->who->Play("Sit");
            Show(Station::Farming);
            water->Show();
            // Hidden here, so that they can pop up one after the other, 0.05 s apart, once the
            // wipe is over.
            for (const Ref<CornRegrow>& plant : plants)
                plant->object.Hide();
        });
    co_await Seconds(0.5f);
    for (const Ref<CornRegrow>& plant : plants)
    {
        PopUp(plant->object);
        co_await Seconds(0.05f);
    }
    basket->Filled.Add(this, &PopcornManager::PlayFontCharHappy);
    // Dry plants come first, and ripe ones are named only when none is dry. The lists are made
    // anew at each call, so they follow the plants.
    stations.at(size_t(Station::Farming))->Add<Common::StillOpen>().places = [this]
    {
        std::vector<Vec2> dry = Common::PlacesOf(plants, &CornRegrow::IsDry);
        return dry.empty() ? Common::PlacesOf(plants, &CornRegrow::IsRipe) : dry;
    };
    co_await FillBasket(water);
    // Longer than the 1.5 s after which PlayFontCharHappy looks at the guest again, so that this
    // is over before the next step hides him.
    co_await Seconds(3);
}

// The hand shows the water or the basket, whatever there is to do.
Routine PopcornManager::FillBasket(Ref<Object> water)
{
    constexpr float patience = 6; // with who knows already how to harvest
    auto dry = [this] { return FirstOf(plants, &CornRegrow::IsDry); };
    auto ripe = [this] { return FirstOf(plants, &CornRegrow::IsRipe); };
    // A copy, because hasHarvested turns true below at the first ripe cob. Who learns it in this
    // round gets the hint without a delay until the basket is full.
    bool knowsHarvest = hasHarvested;
    while (!basket->IsFull())
    {
        bool isRipe = bool(ripe());
        // Ends a pass when the basket is full, when the first cob gets ripe or when the last ripe
        // one is gone; the next pass then picks the other hint.
        auto isOver = [&] { return basket->IsFull() || bool(ripe()) != isRipe; };
        if (isRipe && knowsHarvest)
        {
            Hint::Off();
            // A practised child sees the harvest hint only after more than 6 s of rest. If the
            // work changes earlier, the last wait of this pass is over at once and the loop looks
            // again.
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
    characters.at(0)->PlayAnimation("Happy1", Common::Voice::Likes);
    After(1.5f,
          [this]
          {
              // Sits down only out of Idle, so that an animation which still plays, perhaps from a
              // later call, isn't cut off.
              if (characters.at(0)->who->Get<Animation>()->IsPlaying("Idle"))
                  characters.at(0)->who->Play("Sit");
          });
}

// ---- Kernels ----

Routine PopcornManager::TapKernels()
{
    co_await Wipe(
        [this]
        {
            characters.at(0)->object.Hide();
            Show(Station::Kernels);
        });
    Enter(curnalBucket);
    // Looks for the first kernel still on the cob at each call, so that the hint moves on as they
    // fall.
    auto onCob = [this] { return FirstOf(allKernals, std::not_fn(&TapKernalSingle::HasDropped)); };
    Hint::Tap(onCob);
    auto dropped = [this]
    { return std::count_if(allKernals.begin(), allKernals.end(), [](const auto& one) { return one->HasDropped(); }); };
    // Six are enough, the others then fall by themselves. The scene needs at least six, or this
    // wait has no end.
    co_await Until([&] { return dropped() >= 6; });
    Hint::Off();
    PlayCommonSoundSpecific(Clip::KernelsFall);
    // Goes through all of them, so those already in the bowl hop once more while the others come
    // down.
    for (const Ref<TapKernalSingle>& kernel : allKernals)
        kernel->kernalDrop();
    co_await Seconds(2); // most of them lie in the bowl by then
}

Routine PopcornManager::FillMachine()
{
    // Declared outside the wipe because it starts within it and is awaited after it: the pouring
    // needn't wait for the view to open.
    Routine pouring;
    co_await Wipe(
        [&]
        {
            Show(Station::Machine);
            pouring = kernalPuring->DropCornFromBoul();
        });
    co_await pouring;
    co_await Camera::Main()->object.MoveXTo(2, 0.5f); // the list needs room
    co_await panel->Offer(PopcornUI::Butters);
    HintPanel(Vec2(0, -1));
    co_await AwaitNext();
}

// ---- Popcorn ----

Routine PopcornManager::PopCorn()
{
    constexpr int few = 4; // that hands which rest for long needn't pop themselves
    constexpr float rests = 10;
    co_await Wipe(
        [this]
        {
            // FillMachine had moved the camera to x 2 to make room for the butter list.
            Camera::Main()->object.SetPosition(Vec2(0));
            hotKernels = kernalPuring->HeatKernels();
            popProgress->object.Parent()->Show();
        });
    Hint::Tap([this] { return FirstOf(hotKernels, std::not_fn(&CornPop::IsPopped)); });
    // With 30 to pop, this ends at 30, or from 26 on as soon as the hands have rested for 10 s.
    // The count is taken after each frame, so several kernels may pop between two looks.
    for (int left = totalCorns; left > 0 && (left > few || Pointer::RestedFor() < rests);)
    {
        co_await NextFrame();
        left = totalCorns - int(std::ranges::count_if(hotKernels, [](const auto& one) { return one->IsPopped(); }));
        // With 12 of 30 popped, 18 are left and the bar stands at 1 - 18 / 30 = 0.4.
        popProgress->fill = 1 - float(left) / float(totalCorns);
    }
    // Fills the bar after an early end too, where it may stand at 26 / 30, and brings it back to 1
    // if more than totalCorns have popped.
    popProgress->fill = 1;
    Hint::Off();
    PopRest(); // while the view closes
}

// Isn't awaited, so it runs beside AddFlavour, which reads the same hotKernels: the list mustn't
// change meanwhile. Each kernel is asked again when its turn comes, since the child may have
// popped it by then. Only those popped here cost time, so four late ones take about 0.3 s.
Routine PopcornManager::PopRest()
{
    for (const Ref<CornPop>& late : hotKernels)
        if (!late->IsPopped())
        {
            late->Pop();
            co_await Seconds(0.08f);
        }
}

Routine PopcornManager::AddFlavour()
{
    co_await Wipe(
        [this]
        {
            popProgress->object.Parent()->Hide();
            // Matches kernels and pieces by their places, so hotKernels must still hold what
            // HeatKernels returned.
            popedCornInMachineScene->KeepButter(hotKernels);
            Show(Station::Flavour);
        });
    co_await panel->Offer(PopcornUI::Flavours);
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
    // Tub and camera set off together for x 20. The tub needs 1 s and the camera 1.2 s, so the tub
    // is in place when the view stops.
    tub->object.MoveTo({beside, height, 0}, 1);
    tub->object.ScaleTo(larger, 1);
    co_await camera->MoveXTo(beside, 1.2f);
    tub->RatEnterScene();
    co_await Seconds(7); // it plays
    co_await panel->Offer(PopcornUI::Stickers);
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
            // Back from x 20, where the tub was decorated.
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
    // The second friend dances meanwhile; only the meal of the first one is awaited before the
    // next round.
    characters.at(1)->who->Play("Dance");
    co_await characters.at(0)->Feast();
}

SCENE_TYPE(PopcornManager)
} // namespace Yumvale::Popcorn
