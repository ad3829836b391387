#include "games/smoothie/smoothie-manager.h"

#include "games/smoothie/smoothie-bowl.h"
#include "games/smoothie/smoothie-character.h"
#include "games/smoothie/smoothie-chop-board.h"
#include "games/smoothie/smoothie-fruit-cutting.h"
#include "games/smoothie/smoothie-jar.h"
#include "games/smoothie/smoothie-mixer.h"
#include "games/smoothie/smoothie-ui-manager.h"
#include "games/smoothie/top-pipe-controller.h"
#include "stage/device.h"
#include "toolkit/looks/by-screen.h"
#include "toolkit/rounds/rounds.h"

namespace Yumvale::Smoothie
{
using Common::Hint;
using Common::MiddleOf;
using Shelf = SmoothieUIManager::Shelf;

void SmoothieManager::FirstFrame()
{
    Common::OpenGame(bgMusic);
    mainObj->Show(!Device::Setting("tuning").empty());
    ui->Turned.Add(this, &SmoothieManager::ShowWhereTo);
    Play();
}

Routine SmoothieManager::Play()
{
    co_await FirstSceneActivity(); // a customer wishes for a drink, and the child chooses fruits
    co_await FirstToSecond();      // they fly through the garden to be cut
    co_await SecondToThird();      // bowls bring them to the mixer
    co_await FourthScene();        // juice comes to them, and whatever the child likes
    co_await MixerPress();         // three presses of the knob blend all of it
    co_await MixerMovement();      // the mixer makes room for a glass
    co_await PourActivity();
    co_await DecorateGlass();
    co_await GameEnd(); // the customer drinks it, and there is a feast
}

// As soon as a list stands there.
void SmoothieManager::ShowWhereTo()
{
    if (ui->Shows(Shelf::NextAlone))
        return;
    if (ui->Shows(Shelf::FruitList))
        ShowFruit();
    else if (ui->IsUsed())
        Hint::Next(ui->NextButton());
    else
        Hint::Drag(ui->List(), GoalOfList(), 1.5f);
}

// Any fruit will do, but the hand stays with the wished one until that lies on the board.
void SmoothieManager::ShowFruit()
{
    bool isWishedThere = chopBoard->Holds(character->Wish().fruit);
    ui->HushNext(!isWishedThere);
    if (isWishedThere)
        Hint::Next(ui->NextButton());
    else
        Hint::Drag([this] { return ui->FirstInView(); }, {chopBoard, {0, 0.8f}}, 1.5f);
}

Common::HintPoint SmoothieManager::GoalOfList() const
{
    if (ui->Shows(Shelf::GlassList))
        return {mat, Vec2(glassParent->Position() - mat->Position())};
    return MiddleOf(glass ? glass->object : mixer->object);
}

// ---- A customer wishes for a drink, and fruits are chosen ----

Routine SmoothieManager::FirstSceneActivity()
{
    Show(Station::Ordering);
    co_await CustomerComes();
    co_await Seconds(0.7f);
    co_await Enter(chopBoard->object, Common::Edge::Below, 0.3f);
    chopBoard->ThrowRespone.Add(ui.Get(), &SmoothieUIManager::Used);
    chopBoard->ThrowRespone.Add(this, &SmoothieManager::ShowFruit);
    chopBoard->EmptyList.Add(this, &SmoothieManager::HideNextButton);
    ui->wishes = character->Wish().extras;
    ui->wishes.push_back(character->Wish().fruit);
    while (storeFruits.empty())
    {
        ui->Offer(Shelf::FruitList);
        ui->KeepStill();
        Routine wished = AwaitWishedFruit();
        co_await ui->AwaitNext();
        wished.Stop();
        storeFruits = chopBoard->GetFruits();
    }
    ui->Leave();
}

// It may also lie on others.
Routine SmoothieManager::AwaitWishedFruit()
{
    co_await Until([this] { return chopBoard->Holds(character->Wish().fruit); });
    ShowFruit();
}

void SmoothieManager::HideNextButton()
{
    if (!ui->IsStanding()) // the fruits have been taken
        return;
    ui->Unused();
    ShowFruit();
}

Routine SmoothieManager::CustomerComes()
{
    character = Create(chIndex < 0 ? OneOf(characters) : characters.at(size_t(chIndex)), characterCreatePos);
    co_await character->guest->Walk(characterPos->Position().x);
    character->Thought();
}

// Whoever tunes the game has asked for another one.
void SmoothieManager::PlayGame()
{
    mainObj->Hide();
    if (!chopBoard->object.IsVisible())
        return;
    Destroy(character->object);
    chIndex = inputField->value;
    CustomerComes();
}

// ---- They fly up to be cut ----

Routine SmoothieManager::FirstToSecond()
{
    constexpr int cuts = 9;
    ui->SetProgress(cuts);
    cutting->FruitCut.Add(ui.Get(), &SmoothieUIManager::Progress);
    co_await Wipe(
        [this]
        {
            Show(Station::Cutting);
            character->object.Hide();
            cutting->FruitsCreating(storeFruits);
        });
    auto fruit = [this] { return cutting->FruitInReach(); };
    co_await ui->Offer(Shelf::NextAlone);
    Hint::Drag({fruit, {-1.2f, 0.3f}}, {fruit, {1.2f, -0.3f}}, 0.5f); // a stroke of the knife
    co_await Until([this] { return ui->ProgressCompleted(); });
    ui->HideProgress();
    ui->Used();
    co_await ui->AwaitNext();
    ui->Leave();
}

// ---- Bowls bring them to the mixer, two at a time ----

Routine SmoothieManager::SecondToThird()
{
    co_await Wipe(
        [this]
        {
            Show(Station::Mixing);
            character->LookOn(characterAside);
        },
        2);
    co_await ui->Offer(Shelf::NextAlone);
    Routine all = AssignSliceFruitsToBowl(), next = ui->AwaitNext();
    co_await Until([&] { return !all.IsRunning() || !next.IsRunning(); });
    all.Stop();
    next.Stop();
    co_await Until([this] { return std::ranges::all_of(bowls, &SmoothieBowl::IsHome); });
    BowlsLeave(); // with what was left out
    co_await Seconds(1.5f);
}

Routine SmoothieManager::AssignSliceFruitsToBowl()
{
    for (size_t fruit = 0; fruit < storeFruits.size();)
    {
        std::vector<Routine> pair;
        for (size_t i = 0; i < bowls.size() && fruit < storeFruits.size(); ++i)
            pair.push_back(BringBowl(bowls[i], storeFruits[fruit++]->Half()));
        ShowBowl();
        for (Routine& emptied : pair)
            co_await emptied;
        BowlsLeave();
        bool isAll = fruit == storeFruits.size();
        if (isAll)
            ui->Unused(); // there is nothing to skip
        co_await Seconds(isAll ? 1 : 1.2f);
    }
}

void SmoothieManager::ShowBowl()
{
    Hint::Drag([this] { return Common::FirstOf(bowls, &SmoothieBowl::IsFull); }, MiddleOf(mixer->object));
}

Routine SmoothieManager::BringBowl(Ref<SmoothieBowl> bowl, Sprite half)
{
    bowl->SetSprite(half);
    co_await Enter(bowl->object);
    bowl->Bounce();
    co_await Until([&] { return !bowl->IsFull(); });
    if (mixer->Bowls() < int(storeFruits.size()))
    {
        ui->Used(); // the rest can be left out
        ShowBowl();
    }
    co_await Seconds(0.6f);
}

Routine SmoothieManager::BowlsLeave()
{
    Routine leaving;
    for (const Ref<SmoothieBowl>& bowl : bowls)
        if (bowl->object.IsShown())
            leaving = Leave(bowl->object);
    co_await leaving;
}

// ---- The mixer takes juice, and whatever the child likes ----

Routine SmoothieManager::FourthScene()
{
    topPipe->OnPipeTouchGot.Add(mixer.Get(), &SmoothieMixer::FillColor);
    Color wished = character->Wish().juice;
    topPipe->EntryTopPipes(wished);
    co_await ui->Offer(Shelf::NextAlone);
    Hint::Tap({topPipe->PipeWith(wished), {0, -1.3f}}); // once to the middle, then it pours
    co_await Until([this] { return mixer->HasJuice(); });
    ui->Used();
    co_await ui->AwaitNext();
    topPipe->ExitTopPipes(0.5f);
    co_await ui->Leave();

    mixer->Added.Add(ui.Get(), &SmoothieUIManager::Used);
    for (Shelf list : {Shelf::CurdList, Shelf::IceCreamList, Shelf::SauceList})
    {
        co_await ui->Offer(list);
        co_await ui->AwaitNext();
    }
    co_await ui->Offer(Shelf::UnusualList);
    ui->Used(); // nobody has to take a sock
    co_await ui->AwaitNext();
    co_await ui->Leave();
}

Routine SmoothieManager::MixerPress()
{
    constexpr int presses = 3;
    mixer->Get<Collider>()->SwitchOff(); // it takes nothing more
    ui->SetProgress(presses);
    Routine wayOn = ui->Offer(Shelf::NextAlone);
    Ref<SmoothieKnob> knob = mixer->knob;
    knob->blends = true;
    knob->TouchReceive.Add(mixer.Get(), &SmoothieMixer::Blend);
    knob->TouchReceive.Add(ui.Get(), &SmoothieUIManager::Progress);
    Hint::Tap(knob);
    co_await Until([this] { return ui->ProgressCompleted(); });
    knob->blends = false;
    co_await wayOn;
    ui->Used();
    co_await ui->AwaitNext();
    co_await ui->Leave();
}

// ---- A glass is chosen, filled, decorated and served ----

Routine SmoothieManager::MixerMovement()
{
    size_t screen = Common::ByScreen(0, 1, 2);
    character->guest->ForgetWish(); // the mixer would hide it
    glassParent->SetPosition(glassPlaces.at(screen)->Position());
    mixer->object.MoveTo(mixerPlaces.at(screen)->Position(), 0.5f);
    ui->HideProgress();
    table->Get<Collider>()->SwitchOn(); // a glass can be put on it
    co_await ui->Offer(Shelf::GlassList);
    co_await Until([this] { return glassParent->ChildCount() > 0; });
    ui->Used();
    co_await ui->AwaitNext();
    ui->Leave();
    table->Get<Collider>()->SwitchOff();
    glass = glassParent->Child(glassParent->ChildCount() - 1)->Get<SmoothieJar>();
}

Routine SmoothieManager::PourActivity()
{
    mixer->Flows.Add(this, &SmoothieManager::FillGlass);
    co_await Animate(mixer->object, "Pour");
    co_await Leave(mixer->object, Common::Edge::Nearer, 1);
    glass->Move();
    co_await character->ComeNearer(characterPos);
}

void SmoothieManager::FillGlass(Color drink)
{
    PlayCommonSound(Clip::MixerPours);
    glass->FillLiquid(drink);
}

Routine SmoothieManager::DecorateGlass()
{
    glass->Decorated.Add(ui.Get(), &SmoothieUIManager::Used);
    glass->Decorated.Add(this, [this] { character->Rejoice(ui->Shows(Shelf::SweetList) ? "Happy1" : "Happy"); });
    for (Shelf list : {Shelf::ToppingList, Shelf::SweetList, Shelf::StrawList})
    {
        co_await ui->Offer(list);
        co_await ui->AwaitNext();
    }
    ui->Leave();
    glass->RemovePhysics();
}

Routine SmoothieManager::GameEnd()
{
    co_await Carry(glass->object, character->object);
    co_await character->Drink(glass);
    co_await character->guest->who->Feast(mixer->IsYucky());
    character->guest->Walk(characterCreatePos->Position().x);
    co_await Seconds(0.5f);
    Common::NextRound();
}

SCENE_TYPE(SmoothieManager)
} // namespace Yumvale::Smoothie
