// What happens at each station of the smoothie game.
#include "games/smoothie/smoothie-bowl.h"
#include "games/smoothie/smoothie-character.h"
#include "games/smoothie/smoothie-chop-board.h"
#include "games/smoothie/smoothie-item.h"
#include "games/smoothie/smoothie-jar.h"
#include "games/smoothie/smoothie-knob.h"
#include "games/smoothie/smoothie-manager.h"
#include "games/smoothie/smoothie-mixer.h"
#include "games/smoothie/smoothie-ui-manager.h"
#include "games/smoothie/top-pipe-controller.h"
#include "services/sound-manager.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/transition.h"

using namespace Pomerix::GameUtilities;
using Common::Hint;

namespace Yumvale::Smoothie
{
using State = ENUM::AnimationName;
using Direction = ENUM::Direction;

// ---- A customer comes, and fruits are chosen ----

Routine SmoothieManager::FirstSceneActivity()
{
    table->Show();
    co_await CustomerComes();
    co_await Seconds(0.7f);
    chopBoard->Move(Direction::Up, 0.3f);
    // Waits out the move of the board before the list slides in.
    co_await Seconds(0.3f);
    ui->ScrollMovement(true, false);
    ShowHowToChoose();
}

Routine SmoothieManager::CustomerComes()
{
    // The drawn number stays in chIndex, so calling this again brings the same customer.
    if (chIndex < 0)
        chIndex = RandomInt(0, int(characters.size()));
    character = Create(characters.at(size_t(chIndex)), characterCreatePos);
    character->StoreData();
    character->Move(Direction::Right, 2);
    // As long as the walk, so that the thought starts on arrival.
    co_await Seconds(2);
    character->PlayAnimation(State::Thought);
}

void SmoothieManager::ShowHowToChoose() { Hint::Drag(ui->GetScrollPos(), {chopBoard, {0, 0.8f}}); }

void SmoothieManager::GetResponseFromItem(ENUM::Item type, Ref<Object>)
{
    if (type == ENUM::Item::Chopboard)
        NextButton();
}

void SmoothieManager::CutOrder()
{
    storeFruits = chopBoard->GetFruits();
    // With an empty board the game stays at this station: nextCount is unchanged and no transition
    // starts.
    if (storeFruits.empty())
    {
        chopBoard->isFirst = false;
        return;
    }
    nextCount = Cutting;
    Transition::Instance->CutScene(1, [this] { FirstToSecond(); });
    ui->SetProgress(true, 0);
}

// ---- They fly up to be cut ----

Routine SmoothieManager::FirstToSecond()
{
    FruitDestroy();
    table->Hide();
    scene1->Hide();
    scene2->Show();
    character->Move(Direction::Left, 0);
    // Each chosen fruit gets its cut halves and small picture from the entry of allFruits whose
    // name equals that of its main sprite. Without such an entry it keeps what it has.
    for (const auto& fruit : storeFruits)
        for (const Fruits& kind : allFruits)
            if (kind.fruit.Name() == fruit->MainSpriteName())
                fruit->AssignSprite(kind.leftSp, kind.rightSp, kind.smallSp);
    co_await Seconds(1.6f);
    // One tick a second. The handle is kept because the throwing goes on until
    // OnComleteProgressBar cancels it.
    spawning = Every(0, 1, [this] { FruitsCreating(); });
    auto fruit = [this] { return FruitInReach(); };
    Hint::Drag({fruit, {-1.2f, 0.3f}}, {fruit, {1.2f, -0.3f}}, 0.5f); // a stroke of the knife
}

void SmoothieManager::FruitsCreating()
{
    if (storeFruits.empty())
        FruitCutDone();
    else if (RandomFloat(0, 1) > 0.5f)
        ThrowFruit();
    else
        ThrowBomb();
}

void SmoothieManager::ThrowFruit()
{
    // A copy is thrown. The chosen fruit itself stays in storeFruits, since the bowls are filled
    // from there later.
    Ref<SmoothieItem> chosen = OneOf(storeFruits);
    SmoothieItem& fruit = Create(Template<SmoothieItem>(chosen), fruitCreatePos);
    fruit.Color = chosen->Color;
    flyingFruits.emplace_back(fruit);
    // Once the progress is complete, newly thrown fruits are no longer tied to the bar.
    if (!ui->ProgressCompleted)
        fruit.CutResponse.Add(ui.Get(), &SmoothieUIManager::Progress);
    Throw(fruit, commonSounds[Clip::Cut]);
}

Ref<SmoothieItem> SmoothieManager::FruitInReach() const
{
    // The list is not cleared of fruits that are gone, so each reference is tested before it is
    // used.
    for (const auto& fruit : flyingFruits)
        if (fruit && fruit->CanBeCut() && Common::IsInReach(fruit->object))
            return fruit;
    return {};
}

void SmoothieManager::ThrowBomb()
{
    SmoothieItem& bomb = Create(boombItem, fruitCreatePos);
    bomb.CutResponse.Add(this,
                         [this, &bomb]
                         {
                             ShakeCamera();
                             bomb.object.Child(4)->Show();
                         });
    Throw(bomb, boombSound);
}

void SmoothieManager::Throw(SmoothieItem& item, Sound cutSound)
{
    // Sound, flag and data are set before ForceToMove sends the item off.
    item.PlaySound.Add(this, [cutSound] { SoundManager::instance->PlaySfxSound(cutSound, false, true); });
    item.IsDestroy = true;
    item.StorData({});
    item.ForceToMove();
}

void SmoothieManager::ShakeCamera()
{
    // Brings a running shake to its end first, so that the next one doesn't start from a displaced
    // camera.
    shake.Complete();
    shake = Camera::Main()->object.ShakePosition(Vec3(0.3f, 0.3f, 0), 0.5f, 10);
}

void SmoothieManager::FruitCutDone()
{
    // Unhooks itself, so that the bar leaves and Next appears only once for this event.
    ui->ProgressComplete.Remove(this, &SmoothieManager::FruitCutDone);
    ui->ProgressBarMove(Direction::Up, 0.3f);
    Hint::Next(ui->EnableNextButton(true));
}

void SmoothieManager::OnComleteProgressBar()
{
    // Only acts at the cutting station. As nextCount changes right away, a second call during the
    // transition does nothing.
    if (nextCount != Cutting)
        return;
    nextCount = Bowls;
    // Stops the throwing before the scene changes, or fruits would still be created at the next
    // station.
    spawning.Cancel();
    Transition::Instance->CutScene(2, [this] { SecondToThird(); });
}

void SmoothieManager::FruitDestroy()
{
    for (const auto& item : fruitCreatePos->Children())
        Destroy(item);
}

// What still flies is gone once it has fallen out of view.
void SmoothieManager::ForceDelete()
{
    for (const auto& item : fruitCreatePos->GetAllInChildren<SmoothieItem>())
        item->IsDestroy = false;
}

// ---- Bowls bring them to the mixer, two at a time ----

Routine SmoothieManager::SecondToThird()
{
    ui->EnableNextButton(false);
    scene2->Hide();
    scene3->Show();
    table->Show();
    co_await Seconds(0.5f);
    AssignSliceFruitsToBowl();
    co_await Seconds(1);

    mixer->IsCollider(true);
    FruitDestroy();
    // Sweeps again after 0.5, 1 and 3 seconds for items that turn up late. ForceDelete comes
    // between the last two, at 1.5 seconds.
    for (float later : {0.5f, 1.f, 3.f})
        After(later, [this] { FruitDestroy(); });
    After(1.5f, [this] { ForceDelete(); });
    Hint::Drag([this] { return BowlToEmpty(); }, {mixer, {0, 1.5f}});
}

void SmoothieManager::AssignSliceFruitsToBowl()
{
    FillBowl(leftBowl, Direction::Right);
    FillBowl(rightBowl, Direction::Left);
}

void SmoothieManager::FillBowl(Ref<SmoothieBowl> bowl, Direction dir)
{
    // With an odd number the last bowl stays away: of three fruits, the first pair takes 0 and 1,
    // then the left bowl takes 2 and the right one returns here.
    if (fruitIndex >= int(storeFruits.size()))
        return;
    // fruitIndex runs on through all pairs, so no fruit is brought twice.
    auto [first, second] = storeFruits[size_t(fruitIndex++)]->GetBothSprite();
    bowl->SetSprite(first, second);
    bowl->Move(dir, 0.5f);
}

Ref<SmoothieBowl> SmoothieManager::BowlToEmpty() const
{
    for (const auto& bowl : {leftBowl, rightBowl})
        if (bowl->CanBeTaken())
            return bowl;
    return {};
}

void SmoothieManager::BowlsLeave()
{
    leftBowl->Move(Direction::Left, 0.5f);
    rightBowl->Move(Direction::Right, 0.5f);
}

Routine SmoothieManager::CheckBowl()
{
    if (isMixerStage)
        co_return;
    // commonCounter counts within a pair, totalBowlCounter over all bowls. With three fruits, the
    // second bowl resets the pair and brings the next one; the third makes the total 3 and leads
    // to the juice.
    ++commonCounter;
    ++totalBowlCounter;
    // Tested before the pair, so that a last full pair goes straight on instead of waiting for new
    // bowls.
    if (totalBowlCounter == int(storeFruits.size()))
    {
        FourthScene();
        co_return;
    }
    if (commonCounter == 2)
    {
        commonCounter = 0;
        BowlsLeave();
        co_await Seconds(1.2f);
        if (isMixerStage) // Next was pressed meanwhile
            co_return;
        AssignSliceFruitsToBowl();
    }
    // Next slides in for the first bowl that gets this far, and not again. Tumbler sets the flag
    // back.
    if (!std::exchange(forOneTime, true))
    {
        ui->NextButtonActivation(true);
        ui->NextButtonMove(Direction::Left, 0.5f);
    }
}

// ---- The mixer takes juice, and whatever the child likes ----

Routine SmoothieManager::FourthScene()
{
    // The first call sets the flag and any later one ends here. The same flag stops CheckBowl,
    // even in the middle of its wait.
    if (std::exchange(isMixerStage, true))
        co_return;
    leftBowl->IsCollider(false);
    rightBowl->IsCollider(false);
    ui->NextButtonMove(Direction::Left, 0);
    ui->NextButtonActivation(false);
    BowlsLeave();
    // Gives the bowls, which need half a second, time to leave before their scene is hidden.
    co_await Seconds(1);
    ThirdToFourth();
    co_await Seconds(0.5f);
    topPipe->EntryTopPipes();
    co_await Seconds(0.5f);
    Hint::Tap({topPipe, {0, 0.5f}});
}

void SmoothieManager::ThirdToFourth()
{
    scene3->Hide();
    // The mixer is used at both stations, so it moves over to scene4 and is shown along with it.
    mixer->object.SetParent(scene4);
    scene4->Show();
    ui->NextButtonMove(Direction::Right, 0);
    nextCount = Pipes;
}

void SmoothieManager::ActiveButton()
{
    // Only the first touch of a pipe leads on; later ones no longer come here.
    TopPipeController::OnPipeTouch.Remove(this, &SmoothieManager::ActiveButton);
    NextButton();
}

void SmoothieManager::PrepareBlending()
{
    nextCount = Blending;
    ui->PreviousButtonActivation(false);
    topPipe->ExitTopPipes(0);
    ui->ScrollMovement(true, true);
    ui->SetProgress(true, 0);
    mixer->knob->IsCollider(true);
    Hint::Tap(mixer->knob);
    // The bowls have used this counter too, and MixerPress needs it to start from 0.
    commonCounter = 0;
}

void SmoothieManager::MixerPress()
{
    ++commonCounter;
    ui->Progress();
    // The first press closes the mixer, the second and third blend. The third also unhooks this
    // method and brings Next.
    mixer->PlayAnimation(commonCounter == 1 ? State::Close : State::Mixer_Smoothie_Close_With_Cap);
    if (commonCounter < 3)
        return;
    mixer->knob->TouchReceive.Remove(this, &SmoothieManager::MixerPress);
    ui->NextButtonMove(Direction::Left, 0);
}

// ---- A glass is chosen, filled, decorated and served ----

Routine SmoothieManager::MixerMovement()
{
    ui->ProgressBarMove(Direction::Up, 0.5f);
    mixer->Move(Direction::Left, 0.5f);
    ui->ScrollMovement(true, false);
    co_await Seconds(1);
    // The table takes a glass only from here until PourActivity switches its collider off.
    tableColl->SwitchOn();
    Hint::Drag(ui->GetScrollPos(), {table, {3, 4}}, 1.5f);
}

void SmoothieManager::Tumbler(const std::string& name)
{
    // A glass counts only while it is being chosen; later calls must not exchange the one in use.
    if (nextCount != Glass)
        return;
    // Exactly the glass of that name is switched on and the others off, so another choice replaces
    // the former one.
    for (const auto& one : glasses)
    {
        bool isChosen = one->GetName() == name;
        one->Active(isChosen);
        if (!isChosen)
            continue;
        glass = one;
        glass->Character = character;
        // The hints of the side lists end here, so they point at the chosen glass from now on.
        SmoothieUIManager::DragEndPos = glass->object;
    }
    // Choosing again changes the glass but doesn't bring Next a second time.
    if (!std::exchange(forOneTime, false))
        return;
    ui->NextButtonMove(Direction::Right, 0);
    Hint::Next(ui->NextButtonActivation(true));
}

Routine SmoothieManager::PourActivity()
{
    ui->ScrollMovement(true, true);
    tableColl->SwitchOff();
    mixer->FadeItem();
    mixer->PlayAnimation(State::Pour);
    // The waits follow the clip: the glass starts to fill 2 seconds into it, and the mixer leaves
    // 4.6 seconds later.
    co_await Seconds(2);

    PlayCommonSound(Clip::MixerPours);
    Color drink = mixer->GetColor();
    glass->FillLiquid(drink);
    character->SetItem(drink, glass->GetBack(), glass->GetGlass(), glass->GetMask());
    co_await Seconds(4.6f);

    mixer->Move(Direction::Hide, 1);
    // As long as the mixer takes to leave, so that the customer and the glass get a free place.
    co_await Seconds(1);
    character->Move(Direction::Right, 1);
    glass->Move();
    character->IsCollider(true);
    co_await Seconds(1);
    ui->ScrollMovement(true, false);
}

void SmoothieManager::PrepareServing()
{
    nextCount = Serving;
    // Hooked up before the glass can be touched, so that no serving is missed.
    glass->ThrowResponse.Add(this, &SmoothieManager::EndGame);
    ui->PreviousButtonActivation(false);
    ui->ScrollMovement(true, true);
    Hint::Drag(glass, character);
    character->IsCollider(true);
    glass->IsTouchable = true;
    // From here the toppings are kinematic and keep their places in the glass while it is carried.
    glass->RemovePhysics();
}

Routine SmoothieManager::GameEnd()
{
    // Served once, the customer takes nothing more while drinking.
    character->IsCollider(false);
    character->PlayAnimation(State::Drink);
    co_await Seconds(2);
    co_await character->who->Feast(IsYucky);
    character->Move(Direction::Left, 1.5f);
    // Shorter than the walk of 1.5 seconds, so the transition begins while the customer is still
    // leaving.
    co_await Seconds(0.5f);
    Transition::Instance->CutScene(0.8f,
                                   [this]
                                   {
                                       // The flags are cleared before the same scene is loaded
                                       // again for the next round.
                                       ClearFlags();
                                       LoadScene(ActiveScene());
                                   });
}
} // namespace Yumvale::Smoothie
