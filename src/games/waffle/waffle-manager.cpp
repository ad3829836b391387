/*
 * Runs a round as a chain of coroutines: Play awaits each stage in turn, and later stages build on
 * what earlier ones left, such as the wish, the maker's shape and the mixed juice. Typically a
 * stage brings its things into view, offers a list, points a hint at the next move and waits until
 * the state of the bowl, maker, masher or waffle shows that it was made. What is started without
 * co_await runs on beside the following steps, so one thing can leave while another arrives.
 */
#include "games/waffle/waffle-manager.h"

#include "games/waffle/waffle-bowl.h"
#include "games/waffle/waffle-jelly.h"
#include "games/waffle/waffle-maker.h"
#include "games/waffle/waffle-smash-machine.h"
#include "games/waffle/waffle-ui-manager.h"
#include "games/waffle/waffle.h"
#include "toolkit/customers/guest.h"
#include "toolkit/hints/hint.h"
#include "toolkit/pouring/fire-wave.h"
#include "toolkit/rounds/rounds.h"

using Common::Edge;
using Common::Hint;

namespace Yumvale::Waffle
{
namespace
{
std::string lastWish; // of all rounds: the next guest wishes for something else
} // namespace

void WaffleManager::FirstFrame()
{
    Common::OpenGame(commonSounds[Clip::Music]);
    Play();
}

Routine WaffleManager::Play()
{
    co_await CharacterCreation(); // a customer wishes for a waffle
    co_await MixBatter();
    co_await WaffleMakerEntry(); // the child chooses its shape
    co_await ButterActivity();
    co_await BowlActivity();      // a spoon of batter goes in
    co_await FireActivityStart(); // it bakes
    co_await FireActivityEnd();
    co_await PlateActivity();
    co_await BlenderActivityStart(); // a tap on the blender leads to the fruits,
    co_await BlenderActivityEnd();   // which are smashed to jam
    co_await JamActivityStart();     // that is spread,
    co_await JamActivityEnd();       // and stickers go on top
    co_await FinalScene();
    Common::NextRound();
}

// Only x changes. The stations must be listed in the order of the enum, since its value is the
// index: Maker is 1 and takes the second entry. A list that is too short makes at() throw.
Tween WaffleManager::CameraMove(Station to, float seconds)
{
    return Camera::Main()->object.MoveXTo(stations.at(size_t(to))->Position().x, seconds);
}

Tween WaffleManager::Slide(Ref<Object> thing, Ref<Object> to)
{
    PlayCommonSound(Clip::Slide);
    return thing->MoveTo(to->Position(), 0.5f);
}

Routine WaffleManager::AwaitNext()
{
    co_await ui->AwaitNext();
    ui->Leave();
}

// ---- A customer comes ----

Routine WaffleManager::CharacterCreation()
{
    // With the default charIndex of -1 any customer may come; 0 or more picks that entry, and at()
    // throws beyond the list.
    character = Create(charIndex < 0 ? OneOf(characters) : characters.at(size_t(charIndex)), characterCreatePos);
    co_await character->Walk(stations.at(size_t(Station::Customer))->Position().x);
    // Dropping the last picture before the draw keeps two guests in a row from wishing for the
    // same. The list needs a different picture as well, so that OneOf has something to choose
    // from.
    std::erase_if(wishes, [](const WaffleWish& one) { return one.picture.Name() == lastWish; });
    wish = OneOf(wishes);
    lastWish = wish.picture.Name();
    character->PlayAnimation("Thought", Common::Voice::Thinks);
    co_await Seconds(1);
    character->ThinkOf(wish.picture);
    ui->Offer(WaffleUIManager::Wishing);
    co_await Seconds(1);
    ui->Used();
    co_await AwaitNext();
}

// ---- Batter: an ingredient, and colours out of bottles ----

Routine WaffleManager::MixBatter()
{
    co_await CameraMove(Station::Maker, 2.5f);
    wishInSight->sprite = wish.picture;
    wishInSight->object.Parent()->Show();
    co_await ui->Offer(WaffleUIManager::Ingredients);
    Hint::Drag(ui->List(), bowl);
    co_await Until([this] { return bowl->HasIngredient(); });
    co_await ui->Offer(WaffleUIManager::Bottles);
    Hint::Drag([this] { return ui->Wished(wish.bottle); }, bowl);
    bowl->Pours.Add(&*ui, &WaffleUIManager::TouchControl); // Next comes when the first has poured
    co_await AwaitNext();
}

// ---- The waffle maker, with a shape ----

Routine WaffleManager::WaffleMakerEntry()
{
    Leave(bowl->object);
    co_await Enter(waffleMaker->object, Edge::Right);
    co_await ui->Offer(WaffleUIManager::Shapes);
    Hint::Tap([this] { return ui->Wished(wish.shape); });
    co_await Until([this] { return waffleMaker->HasShape(); });
    ui->Used();
    co_await AwaitNext();
}

Routine WaffleManager::ButterActivity() { return Animate(waffleMaker->object, "Butter"); }

Routine WaffleManager::BowlActivity()
{
    Slide(waffleMaker->object, makerAside);
    // The bowl went out of view in WaffleMakerEntry; it gets its new place and its spoon before it
    // enters again.
    bowl->object.SetPosition(bowlBeside->Position());
    Ref<WaffleSpoon> spoon = bowl->GiveSpoon();
    co_await Enter(bowl->object);
    co_await Carry(spoon->object, waffleMaker->object);
    co_await spoon->PourInto(waffleMaker);
    Leave(bowl->object);
    co_await Slide(waffleMaker->object, makerPlace);
}

// ---- It bakes while balls of fire are put out ----

Routine WaffleManager::FireActivityStart()
{
    std::vector<Ref<Object>> baseOrLid{waffleMaker->object, waffleMaker->openLid};
    co_await TapOneOf(baseOrLid);
    waffleMaker->Close();
    co_await fire->Rise();
}

Routine WaffleManager::FireActivityEnd()
{
    co_await Tap(waffleMaker->object);
    waffleMaker->OpenOnWaffle();
    co_await Seconds(1);
}

Routine WaffleManager::PlateActivity()
{
    Slide(waffleMaker->object, makerAside);
    co_await Enter(plate);
    // The maker keeps this reference after the waffle has moved to the plate, and the later stages
    // fetch the waffle from there too.
    Ref<Waffle> waffle = waffleMaker->waffle;
    co_await Carry(waffle->object, plate);
    PlayCommonSound(Clip::Landed);
    waffle->LieOn(onPlate);
    co_await Seconds(1);
}

// ---- Jam: fruits are smashed ----

Routine WaffleManager::BlenderActivityStart()
{
    Leave(waffleMaker->object);
    Slide(plate, plateAside);
    co_await Enter(blender);
    co_await Tap(blender);
}

Routine WaffleManager::BlenderActivityEnd()
{
    co_await Wipe([this] { CameraMove(Station::Smasher, 0); });
    co_await ui->Offer(WaffleUIManager::Fruits);
    auto wished = [this] { return ui->Wished(wish.fruit); };
    auto inPot = [this] { return smashMachine->FruitLeft(); };
    // Not awaited, so that it watches the smashing while the loop below guides the child. It ends
    // once enough fruits are smashed, the masher is at rest and the full bar has been seen for
    // half a second.
    Routine filling = smashMachine->FillWithJuice();
    // The hint follows the pot: while it is empty, dragging the wished fruit is shown, and while a
    // fruit is left in it, tapping that one. Both waits also watch the filling, because after the
    // last smash the pot may stay as it is, and the loop would then never end.
    while (filling.IsRunning())
    {
        Hint::Drag(wished, smashMachine); // so a tap on the empty pot brings one, too
        co_await Until([&] { return inPot() || !filling.IsRunning(); });
        Hint::Tap(inPot);
        co_await Until([&] { return !inPot() || !filling.IsRunning(); });
    }
    Hint::Off();
    co_await ui->Leave();
}

// ---- The waffle is spread and decorated ----

Routine WaffleManager::JamActivityStart()
{
    Ref<Waffle> waffle = waffleMaker->waffle;
    co_await Wipe(
        [&]
        {
            smashMachine->object.Hide();
            tableTop->Show();
            waffle->LieOn(onTable);
            waffle->ChangePerspective(smashMachine->Juice());
        });
    jelly->AssignColor(smashMachine->Juice());
    co_await Enter(jelly->object);
    co_await ui->Offer(WaffleUIManager::Spreading);
    // The target is a function, since the spot still to be rubbed changes as the front comes off.
    // It holds its own copy of the reference, not one to this routine's local.
    Hint::Drag(jelly->tip, [waffle] { return waffle->waffleScratch->Left(); });
    co_await Until([&] { return waffle->waffleScratch->IsCleared(); });
    ui->Used();
    co_await AwaitNext();
    PlayCommonSound(Clip::Landed);
    co_await Leave(jelly->object);
}

Routine WaffleManager::JamActivityEnd()
{
    Ref<Waffle> waffle = waffleMaker->waffle;
    waffle->PlaceHolderActivation();
    ui->wishes = {wish.sticker};
    co_await ui->Offer(WaffleUIManager::Stickers);
    Hint::Drag(ui->List(), waffle);
    co_await Until([&] { return waffle->IsCompleteSticker(); });
    ui->Used();
    co_await AwaitNext();
}

// ---- It is eaten ----

Routine WaffleManager::FinalScene()
{
    Ref<Waffle> waffle = waffleMaker->waffle;
    co_await Wipe(
        [&]
        {
            character->ForgetWish();
            wishInSight->object.Parent()->Hide();
            CameraMove(Station::Customer, 0);
            plate->SetPosition(plateServed->Position());
            waffle->LieOn(onPlate);
            waffle->Serve();
        });
    Hint::Drag(waffle, character->mouth);
    co_await Until([&] { return !waffle->object.IsShown(); });
    Hint::Off();
    co_await character->Feast();
    // The way out is not awaited: the next round is asked for 0.8 seconds later, however far the
    // guest has come.
    character->Walk(characterCreatePos->Position().x);
    co_await Seconds(0.8f);
}

SCENE_TYPE(WaffleManager)
} // namespace Yumvale::Waffle
