/*
 * Leads one round of the biscuit game from the customer's arrival to the feast. Play awaits its
 * routines one after another, so a step begins when the one before it has ended. Many of them
 * offer a page of the panel, set a hint and wait until a condition on the doughs, biscuits or
 * guests holds; the things themselves change that state when they are touched. Biscuits and doughs
 * belong together by index, which carries colour and design from the board to the finished
 * biscuit.
 */
#include "games/biscuit/cream-biscuit-manager.h"

#include "games/biscuit/cream-biscuit-bowl.h"
#include "games/biscuit/cream-biscuit-dough.h"
#include "games/biscuit/cream-biscuit-micro-oven.h"
#include "games/biscuit/cream-biscuit-milk-glass.h"
#include "games/biscuit/cream-biscuit-stamp.h"
#include "games/biscuit/cream-buiscuits-tray.h"
#include "games/biscuit/flip-cream-biscuit.h"
#include "services/common-callbacks.h"
#include "services/sound-manager.h"
#include "stage/animation.h"
#include "toolkit/hints/hint.h"
#include "toolkit/lists/pages.h"
#include "toolkit/pouring/fire-wave.h"
#include "toolkit/rounds/rounds.h"
#include "toolkit/rounds/still-open.h"

using Common::FirstOf;
using Common::Hint;
using Common::MeantOf;
using Common::PlacesOf;
using Common::TouchedOf;
using Pomerix::GameUtilities::CommonCallbacks;
using Pomerix::GameUtilities::HandTutorialManager;
using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::CreamBiscuits
{
namespace
{
// All over a biscuit.
void HintScribbling(Vec3 middle)
{
    // Each row adds a left and a right point, the right one 0.25 lower: from (-1.35, 1.4) to
    // (1.35, 1.15), then back to (-1.35, 0.85). Six rows make a zigzag of twelve points.
    std::vector<Vec3> way;
    for (float y : {1.4f, 0.85f, 0.3f, -0.25f, -0.8f, -1.35f})
        way.insert(way.end(), {middle + Vec3(-1.35f, y, 0), middle + Vec3(1.35f, y - 0.25f, 0)});
    HandTutorialManager::instance->Follow(way, 3);
}
} // namespace

void CreamBiscuitManager::FirstFrame()
{
    Common::OpenGame(bgMusic);
    // Shuffling before the cut makes the three guests a random choice. The first of them is the
    // customer in the steps that follow.
    Shuffle(characters);
    characters.resize(3);
    StepsActive(Step::Arrival);
    ShowWhatIsOpen();
    Play();
}

// One biscuit less isn't enough.
void CreamBiscuitManager::ShowWhatIsOpen()
{
    // The places are worked out when they are asked for, as shaping and stamping share this step:
    // on the page of designs the unstamped doughs are open, before that the places without dough.
    allSteps.at(size_t(Step::Shaping))->Add<Common::StillOpen>().places = [this]
    {
        return panel->Shows(Designs) ? PlacesOf(doughs, std::not_fn(&CreamBiscuitDough::isStampPlace))
                                     : PlacesOf(doughs, std::not_fn(&CreamBiscuitDough::isDoughPlaced));
    };
    allSteps.at(size_t(Step::Filling))->Add<Common::StillOpen>().places = [this]
    { return PlacesOf(biscuits, std::not_fn(&FlipCreamBiscuit::IsCreamed)); };
}

Routine CreamBiscuitManager::Play()
{
    co_await AwaitCustomer();
    co_await ShapeDough();
    co_await StampDough();
    co_await Bake();
    co_await MixCream();
    co_await PourCream();
    co_await FillBiscuits();
    co_await FlipBiscuits();
    co_await Decorate();
    co_await Eat();
    co_await DrinkMilk();
    co_await Celebrate();
    Common::NextRound();
}

void CreamBiscuitManager::LayBiscuits(const std::vector<Ref<Object>>& places)
{
    // The scale is taken over with the position, as the same biscuits lie on board, flipping
    // places and plates. There must be a place for each biscuit, or at() throws.
    for (size_t i = 0; i < biscuits.size(); ++i)
    {
        Object& biscuit = biscuits[i]->object;
        biscuit.SetPosition(places.at(i)->Position());
        biscuit.SetScale(places[i]->Scale());
        biscuit.Show();
    }
}

// ---- Somebody wishes for a biscuit ----

Routine CreamBiscuitManager::AwaitCustomer()
{
    Ref<Common::Guest> customer = characters.at(0);
    customer->object.Show();
    PlayCommonSoundSpecific(Clip::CharacterEnter);
    co_await customer->Walk(0, "Walk", 2);
    customer->Wish({});
    co_await Seconds(4);
    PlayCommonSoundSpecific(Clip::BubblePops);
    customer->ForgetWish();
    co_await Seconds(1);
}

// ---- Dough ----

Routine CreamBiscuitManager::ShapeDough()
{
    co_await Wipe(
        [this]
        {
            characters.at(0)->object.Hide();
            StepsActive(Step::Shaping);
        });
    co_await panel->Offer(DoughColors);
    // One lambda serves as the goal of the hint and as the end of the wait: it yields nothing once
    // each place has its dough.
    auto empty = [this] { return MeantOf(doughs, std::not_fn(&CreamBiscuitDough::isDoughPlaced)); };
    Hint::Drag([this] { return panel->List()->GetInChildren<Common::ListEntry>(); }, empty); // the golden one
    co_await Until([&] { return !empty(); });
    panel->Used();
    co_await panel->AwaitNext();
}

Routine CreamBiscuitManager::StampDough()
{
    co_await panel->Offer(Designs);
    Hint::Tap(panel->List());
    co_await Enter(stamp->object);
    co_await Seconds(2);
    auto plain = [this] { return FirstOf(doughs, std::not_fn(&CreamBiscuitDough::isStampPlace)); };
    Hint::Drag(stamp, plain);
    co_await Until([&] { return !plain(); });
    panel->Used();
    co_await panel->AwaitNext();
    panel->Leave();
    // The stamp may still be in a hand or on its way when Next is tapped; it leaves from its home,
    // not from the middle of a drag.
    co_await Until([this] { return stamp->IsHome(); });
    Leave(stamp->object);
    co_await Seconds(3);
}

// ---- The oven ----

Routine CreamBiscuitManager::Bake()
{
    Ref<Object> oven = microOven->object, tray = biscuitTray->object;
    co_await Wipe([this] { StepsActive(Step::Baking); });
    co_await panel->Offer(Ovens);
    Hint::Drag(panel->List(), Common::MiddleOf(oven));
    co_await Until([this] { return microOven->IsDesigned(); });
    panel->Used();
    co_await panel->AwaitNext();
    co_await panel->Leave();

    // The oven makes room for the tray and goes back by the same 4 once the tray is inside. Both
    // moves are relative, so they have to stay equal.
    co_await oven->MoveBy({4, 0, 0}, 0.5f).Ease(Ease::OutQuad);
    co_await microOven->DoorOpen();
    co_await Enter(tray);
    co_await Carry(tray, oven);
    co_await microOven->TakeIn(tray);
    co_await oven->MoveBy({-4, 0, 0}, 0.5f);
    co_await microOven->DoorClose();

    microOven->OvenStart();
    // The rise of the fire is the baking time. The colour changes right after it, while the door
    // is still closed, so the biscuits come out brown.
    co_await fire->Rise();
    biscuitTray->ChangeColorToBrown();
    microOven->Finish();
    co_await Tap(oven);
    co_await microOven->DoorOpen();
    co_await microOven->TrayOut(tray);
    co_await Seconds(2); // how brown they are
}

// ---- Cream ----

Routine CreamBiscuitManager::MixCream()
{
    SoundManager::instance->PlayEffectMove();
    // The mixing step is shown before the camera sets out, so that the bowl is there when it
    // arrives. StepsActive follows after the journey, so the old step isn't cut off in view.
    allSteps.at(size_t(Step::Mixing))->Show();
    co_await Camera::Main()->object.MoveXTo(bowl->object.Position().x, 0.8f).Ease(Ease::InOutQuad);
    StepsActive(Step::Mixing);
    Common::HintPoint middle = Common::MiddleOf(bowl->object);
    for (Page page : {Creams, Butters, Sugars})
    {
        co_await panel->Offer(page);
        // Cream has to be chosen before the page counts as used; there the bowl reports it when
        // something is dropped. Butter and sugar count as used from the start and can be passed
        // over.
        if (page != Creams)
            panel->Used(); // some like it without
        Hint::Drag(panel->List(), middle);
        co_await panel->AwaitNext();
        co_await panel->Leave();
        // What still flies there or is at work belongs to this page.
        auto isOnItsWay = [] { return FirstOf(FindAll<YumvaleItemDragfromUI>(), &YumvaleItemDragfromUI::IsHeld); };
        // Waiting for the hand and the bowl keeps this page's ingredient from mixing with the next
        // page's, or from being taken for the mixer further down.
        co_await Until([&] { return !isOnItsWay() && !bowl->IsWorking(); });
    }
    co_await panel->Offer(Mixers);
    Hint::Drag(panel->List(), middle);
    // The mixer needs no Next: the bowl's starting to work is the choice, and its falling idle is
    // the end of the step.
    co_await Until([this] { return bowl->IsWorking(); });
    panel->Leave();
    co_await Until([this] { return !bowl->IsWorking(); });
}

Routine CreamBiscuitManager::PourCream()
{
    co_await Seconds(2);
    Ref<Common::Guest> customer = characters.at(0); // comes to see the cream
    customer->object.SetPosition({12, customer->object.Position().y, 0});
    customer->object.Show();
    // The walk isn't awaited, so the customer comes in while the bowl moves aside.
    customer->Walk(23);
    co_await bowl->object.MoveBy({3, 0, 0}, 0.8f).Ease(Ease::OutQuad);
    Enter(creamPacket);
    co_await Seconds(2);
    std::vector<Ref<Object>> either{bowl->object, creamPacket};
    co_await TapOneOf(either);
    // The pouring is started but not awaited yet, so that the packet can begin to fill 2 seconds
    // into it. The later co_await waits for whatever is left.
    Routine pouring = bowl->PourOut();
    co_await Seconds(2);
    PlayCommonSoundSpecific(Clip::CreamPours);
    creamPacket->Get<Animation>()->Play("Fill");
    co_await pouring;
    customer->PlayAnimation("Happy1", Common::Voice::Likes);
    Leave(creamPacket);
}

// ---- From one half to a biscuit ----

Routine CreamBiscuitManager::FillBiscuits()
{
    co_await Wipe(
        [this]
        {
            // MixCream moved the camera to the bowl; the board is laid out for the camera at the
            // origin.
            Camera::Main()->object.SetPosition(Vec2(0));
            characters.at(0)->object.Hide();
            StepsActive(Step::Filling);
            LayBiscuits(boardPlaces);
            for (size_t i = 0; i < biscuits.size(); ++i)
                biscuits[i]->BeOf(doughs.at(i)->GetDoughColor());
        });
    co_await panel->Offer(Bags);
    Hint::Tap(panel->List());
    co_await Seconds(2);
    // The hint stays on one bare biscuit until that one is creamed. Others the child did meanwhile
    // are skipped by the next search, and with none left the loop ends.
    while (Ref<FlipCreamBiscuit> bare = FirstOf(biscuits, std::not_fn(&FlipCreamBiscuit::IsCreamed)))
    {
        HintScribbling(bare->object.Position());
        co_await Until([&] { return bare->IsCreamed(); });
    }
    panel->Used();
    co_await panel->AwaitNext();
    panel->Leave();
}

Routine CreamBiscuitManager::FlipBiscuits()
{
    co_await Wipe(
        [this]
        {
            CommonCallbacks::RaiseInterstitialAdsRequest();
            StepsActive(Step::Flipping);
            LayBiscuits(flipPlaces);
            // The design comes from the dough of the same index, as the colour did in
            // FillBiscuits.
            for (size_t i = 0; i < biscuits.size(); ++i)
                biscuits[i]->LayUpperHalf(doughs.at(i)->GetDesignSprites());
        });
    auto open = [this] { return FirstOf(biscuits, std::not_fn(&FlipCreamBiscuit::IsFlipped)); };
    Hint::Tap({open, {0, 4.2f}});
    co_await Until([&] { return !open(); });
    Hint::Off();
    co_await Seconds(1.5f);
}

Routine CreamBiscuitManager::Decorate()
{
    co_await Wipe(
        [this]
        {
            // The filling step is used a second time. BeOf isn't called again, so the biscuits are
            // merely laid back on the board after flipping.
            StepsActive(Step::Filling);
            LayBiscuits(boardPlaces);
        });
    co_await panel->Offer(Toppings);
    panel->Used(); // some like them plain
    // The hints run beside the wait for Next, since the child may go on at any time, with or
    // without toppings. They have to be stopped then, or they would point at a panel that is
    // leaving.
    Routine hint = HintToppings();
    co_await panel->AwaitNext();
    hint.Stop();
    panel->Leave();
}

Routine CreamBiscuitManager::HintToppings()
{
    co_await NextFrame(); // Next has come
    auto meant = [this]
    {
        // A bare biscuit the child has touched comes first; otherwise the hint goes to the one
        // with the fewest toppings.
        auto touched = TouchedOf(biscuits, [](auto& biscuit) { return biscuit.Toppings() == 0; });
        return touched ? touched : Plainest();
    };
    Hint::Drag(panel->List(), meant);
    // When even the plainest has a topping, none is bare, and the hint moves on to Next.
    co_await Until([this] { return Plainest()->Toppings() > 0; });
    Hint::Next(next);
}

// A tap brings more of them there, as long as a child likes.
Ref<FlipCreamBiscuit> CreamBiscuitManager::Plainest() const
{
    // The comparison is strict, so the wished one wins a tie: with 1 on it and 1 and 0 on two
    // others, the one with 0 is returned; with 1 on all three, the wished one.
    Ref<FlipCreamBiscuit> plainest = wished;
    for (const Ref<FlipCreamBiscuit>& biscuit : biscuits)
        if (biscuit->Toppings() < plainest->Toppings())
            plainest = biscuit;
    return plainest;
}

// ---- The feast ----

Routine CreamBiscuitManager::Eat()
{
    co_await Wipe(
        [this]
        {
            StepsActive(Step::Feast);
            LayBiscuits(platePlaces);
            SeatGuests();
        });
    // The wished biscuit goes first, then the others in their order. Nothing is returned once all
    // are eaten, which ends the step.
    auto left = [this]
    { return wished->IsEaten() ? FirstOf(biscuits, std::not_fn(&FlipCreamBiscuit::IsEaten)) : wished; };
    auto meant = [this, left]
    {
        auto guest = TouchedOf(characters, [](auto&) { return true; });
        // If the child has touched a guest, the hint picks an uneaten biscuit whose next mouth is
        // that guest's. If there is none, it falls back to the usual order.
        auto isFor = [&](const FlipCreamBiscuit& biscuit)
        { return guest && !biscuit.IsEaten() && biscuit.NextMouth() == guest->mouth; };
        Ref<FlipCreamBiscuit> biscuit = FirstOf(biscuits, isFor);
        return biscuit ? biscuit : left();
    };
    // After the last bite there is no biscuit to ask for a mouth, hence the check before
    // NextMouth.
    Hint::Drag(meant, [meant] { return meant() ? meant()->NextMouth() : nullptr; });
    co_await Until([&] { return !left(); });
    Hint::Off();
}

void CreamBiscuitManager::SeatGuests()
{
    for (size_t i = 0; i < characters.size(); ++i)
    {
        Object& guest = characters.at(i)->object;
        guest.SetPosition(seats.at(i)->Position());
        guest.SetScale(seats[i]->Scale());
        guest.Show();
    }
    // From here on the biscuits can be carried to the mouths.
    for (const Ref<FlipCreamBiscuit>& biscuit : biscuits)
        biscuit->canBeCarried = true;
}

Routine CreamBiscuitManager::DrinkMilk()
{
    co_await Enter(milkGlass->object);
    auto thirsty = [this] { return MeantOf(characters, std::not_fn(&Common::Guest::HasDrunk)); };
    auto mouth = [thirsty] { return thirsty() ? thirsty()->mouth : nullptr; };
    // While the glass is away from its home, the hint has nothing to start from.
    Hint::Drag([this] { return milkGlass->IsHome() ? milkGlass : nullptr; }, mouth);
    // The last guest's drink isn't enough: the glass must be back as well before it is sent off.
    co_await Until([&] { return !thirsty() && milkGlass->IsHome(); });
    Hint::Off();
    co_await Seconds(2);
    Leave(milkGlass->object);
}

Routine CreamBiscuitManager::Celebrate()
{
    // The two other guests dance alongside; the round lasts as long as the customer's feast, which
    // alone is awaited.
    characters.at(1)->who->Play("Dance");
    characters.at(2)->who->Play("Dance");
    co_await characters.at(0)->Feast();
}

SCENE_TYPE(CreamBiscuitManager)
} // namespace Yumvale::CreamBiscuits
