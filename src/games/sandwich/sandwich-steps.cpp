// The steps of SandwichManager, in the order in which the child takes them.
#include "games/sandwich/sandwich-manager.h"

#include "games/sandwich/camera-controller.h"
#include "games/sandwich/sandwich-bowl.h"
#include "games/sandwich/sandwich-bread.h"
#include "games/sandwich/sandwich-bucket.h"
#include "games/sandwich/sandwich-character.h"
#include "games/sandwich/sandwich-chopboard.h"
#include "games/sandwich/sandwich-fridge.h"
#include "games/sandwich/sandwich-item.h"
#include "games/sandwich/sandwich-knif.h"
#include "games/sandwich/sandwich-plate.h"
#include "games/sandwich/sandwich-ui-manager.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Sandwich
{
using State = ENUM::AnimationName;
using Station = ENUM::Sequence;

// ---- The bread, chosen and cut ----

Routine SandwichManager::BreadInSequence(bool isLeft)
{
    float stepTime = 0.7f;
    PosReset(false);
    if (isLeft)
    {
        // One bread after the other, each faster: 0.7, 0.4, then 0.1 seconds. The countdown is
        // used up after three breads.
        for (size_t i = 0; i < breads.size(); ++i)
        {
            breads[i]->Move(ENUM::Direction::Left, stepTime, xPosBread);
            PlayCommonSound(Clip::Move, true);
            co_await Seconds(stepTime);
            xPosBread += xOffsetBread;
            stepTime -= 0.3f;
        }
        Hint::Tap(breads.at(size_t(RandomInt(0, int(breads.size())))));
        co_await Seconds(0.3f);
        // Only now, so that no bread is tapped while it still slides in.
        BreadCollider(true);
        co_return;
    }
    co_await Seconds(0.5f);
    // Last bread first. i is unsigned, so it is tested before it is lowered and the loop ends at 0
    // without wrapping round. The chosen bread is skipped and takes no time.
    for (size_t i = breads.size(); i-- > 0;)
    {
        if (breads[i] == storeBread)
            continue;
        breads[i]->Move(ENUM::Direction::Right, stepTime, 0);
        PlayCommonSound(Clip::Move, true);
        co_await Seconds(stepTime);
        stepTime += 0.3f;
    }
    // Started but not awaited: this routine ends here while the next scene runs on by itself.
    SecondSceneActivity();
}

// level decides what a touch of the bread means: at 0 it is chosen, at 1 cut for the first time,
// at 2 for the second. The foods count their own cuts in the same level later on, from 0 again.
Routine SandwichManager::ResponseFromBread(Ref<SandwichBread> bread)
{
    if (level == 0)
        ChooseBread(bread);
    else if (level == 1)
    {
        ui->LeftButtonActivation(false);
        CutBread();
        storeBread->SliceOnce();
        co_await Seconds(1);
        // CutBread switched it off, so a quick second touch during the wait doesn't count as the
        // next cut. After the second cut it stays off.
        storeBread->IsCollider(true);
        level = 2;
    }
    else if (level == 2)
    {
        Hint::Off();
        CutBread();
        co_await Seconds(0.5f);
        storeBread->SliceTwice();
        knif->ResetToDefault();
        character->PlayAnimation(State::Happy1);
        Say(Voice::Thanks);
        co_await Seconds(3);
        Hint::Next(ui->RightButtonActivation(true));
    }
}

// May run again for another bread; the last one chosen counts, and BreadInSequence leaves it out
// when the others go.
void SandwichManager::ChooseBread(Ref<SandwichBread> bread)
{
    Say(Voice::Likes);
    storeBread = bread;
    for (auto& one : breads)
        one->PlayAnimation(one == bread ? State::Tap : State::None);
    character->PlayAnimation(State::Happy);
    Hint::Next(ui->RightButtonActivation(true));
}

void SandwichManager::CutBread()
{
    storeBread->IsCollider(false);
    character->PlayAnimation(State::Idle);
    knif->Cutting();
    character->PlayAnimation(State::Reaction);
    Say(Voice::Surprised);
}

Routine SandwichManager::SecondSceneActivity()
{
    BreadTouch(true);
    co_await Seconds(0.3f);
    cam->Move(Station::Second, SandwichCharacter::runTime);
    character->Move(Station::Second);
    character->PlayAnimation(State::Run1);
    // As long as the camera travels, so the hand goes up when the view has arrived.
    co_await Seconds(SandwichCharacter::runTime);

    character->PlayAnimation(State::HandUp); // the bread is still in it
    chopBoard->Move(ENUM::Direction::Up);
    co_await Seconds(0.3f);
    knif->Move(ENUM::Direction::Up);
    co_await Seconds(0.3f);
    storeBread->BreadInChopBoard(chopBoard->object);
    co_await Seconds(1.8f);

    ui->LeftButtonActivation(true);
    Hint::Drag(knif, storeBread);
    // Knife and bread wake up last, when the bread has had its time to reach the board.
    knif->IsCollider(true);
    storeBread->IsCollider(true);
}

Routine SandwichManager::BackToChooseBread()
{
    // From 1 back to 0, so that a touch of a bread chooses again instead of cutting.
    --level;
    // All three are switched off before the first wait, so nothing can be cut, or touched a second
    // time, on the way back.
    knif->IsCollider(false);
    storeBread->IsCollider(false);
    character->IsCollider(false);
    knif->Move(ENUM::Direction::Down);
    co_await Seconds(0.5f);
    chopBoard->Move(ENUM::Direction::Down);
    co_await Seconds(0.5f);
    character->Move(Station::First);
    cam->Move(Station::First, character->WalkBackTime()); // side by side
    co_await Seconds(moveTime);
    for (auto& bread : breads)
        bread->ResetState();
    knif->Count = 0;
    co_await Seconds(camTime);
    // Not awaited, so the customer can be touched again while the breads are still sliding in.
    BreadInSequence(true);
    character->IsCollider(true);
}

void SandwichManager::BreadCollider(bool isEnabled)
{
    for (auto& bread : breads)
        bread->IsCollider(isEnabled);
}

// True sets StopTouch and thus forbids touching, whatever the parameter's name suggests.
void SandwichManager::BreadTouch(bool isPermit)
{
    for (auto& bread : breads)
        bread->StopTouch = isPermit;
}

// ---- The fridge ----

Routine SandwichManager::ThirdScene()
{
    ui->CutScene();
    cam->Move(Station::Third, 0.9f);
    co_await Seconds(0.7f);
    Hint::Tap(fridge);
    fridge->IsCollider(true);
    // 0.7 and 0.2 make up the camera's 0.9 seconds, so the customer moves over as the view
    // arrives.
    co_await Seconds(0.2f);
    character->Move(Station::Third);
}

Routine SandwichManager::OpenFridge()
{
    Hint::Off();
    character->IsCollider(false);
    co_await character->PushToFridge(fridge);
    // After the awaited push, so no food can be touched before the fridge has been opened.
    fridge->ItemCollider(true);
    ui->HintButtonActivation(true);
    // A function and not a food, as the wished one changes while the hint lives on.
    Hint::Tap([this] { return fridge->WishedFood(); });
}

void SandwichManager::FoodTaken(Ref<SandwichItem> item)
{
    bucket->KeepIt(item);
    successes.Climb();
    PlayCommonSound(Clip::Move);
    character->PlayAnimation(State::Happy1);
    Say(Voice::Likes);
}

Routine SandwichManager::ResponseFromBucket()
{
    Hint::Off();
    character->PlayAnimation(State::Happy1);
    ui->HintButtonActivation(false);
    fridge->ItemCollider(false);
    character->ThoughtBubbleActivation(false, 0);
    co_await Seconds(2);
    fridge->PlayAnimation(State::CloseIdle);
    co_await Seconds(1);
    ui->CutScene();
    co_await Seconds(1);

    storeBread->object.Hide();
    character->Move(Station::Fourth);
    cam->Move(Station::Fourth, 0);
    // Placed relative to the knife, so moving the knife in the scene moves the bucket's place too.
    bucket->object.SetPosition(Vec3(knif->object.Position().x + xPosBucketOffset, -0.5f, 0));
    bowl->Move(ENUM::Direction::Up, 0);
    co_await Seconds(2);
    ResponseFromChopboard();
    fridge->HideFromCamera();
    isSkip = true;
}

// ---- Chopping ----

void SandwichManager::SlicesInBowl()
{
    // Slices may still land after the chopping was ended early; they must not call for another
    // food.
    if (isChopped)
        return;
    if (!std::exchange(forOneTime, true))
        ui->RightButtonActivation(true);
    ResponseFromChopboard();
}

void SandwichManager::ResponseFromChopboard()
{
    // Called once on arrival and once for each filled bowl. Counting from zero, calls one to three
    // bring a food and the fourth ends the chopping.
    if (++count > 3)
        ChoppingDone();
    else
        chopping = NextItem();
}

Routine SandwichManager::NextItem()
{
    successes.Restart();
    chopBoard->IsCollider(false);
    chopBoard->IsToucable = false;
    bucket->MoveToChopBoard(chopBoard);
    PlayCommonSound(Clip::Move);
    co_await Seconds(1.3f);
    Hint::Drag(knif, chopBoard);
    knif->IsCollider(true);
    // Cutting the bread left it at 2, and each food before this one at 3; SlicingItem needs to
    // start from 0.
    level = 0;
}

Routine SandwichManager::SlicingItem(Ref<SandwichItem> item)
{
    ++level;
    character->PlayAnimation(State::Idle);
    knif->Cutting();
    successes.Climb();
    character->PlayAnimation(State::Reaction);
    item->IsCollider(false);
    co_await Seconds(0.3f);
    chopBoard->SliceShow(item->Slice);
    // Cuts one and two wake the food up for the next. After the third it stays off, and a little
    // later the board can be carried to the bowl.
    if (level < 3)
    {
        item->IsCollider(true);
        co_return;
    }
    item->ResetToDefault();
    co_await Seconds(0.3f);
    knif->ResetToDefault();
    PlayCommonSound(Clip::Move);
    co_await Seconds(0.5f);
    Hint::Drag(chopBoard, bowl);
    bowl->IsCollider(true);
    chopBoard->IsCollider(true);
    chopBoard->IsToucable = true;
}

Routine SandwichManager::ChoppingDone()
{
    // Whoever comes second leaves at once, or a second slice would be laid and food would fall
    // twice as often.
    if (std::exchange(isChopped, true))
        co_return;
    // A NextItem still waiting would otherwise switch the knife on again after its 1.3 seconds.
    chopping.Stop();
    ui->RightButtonActivation(false);
    character->SetBreadToPlate(storeBread->SliceBread, true);
    co_await Seconds(1.5f);
    ui->HintButtonActivation(false);
    ui->CutScene([this] { ChopboardAndKnif(); });
    fridge->IsCollider(false);
    co_await Seconds(0.8f);
    character->PlateActivation(true);
    character->Move(Station::Fifth);
    cam->Move(Station::Third, 0);
    co_await Seconds(0.3f);

    Hint::Drag(character, [this] { return WhereToCatch(); });
    character->IsCollider(true);
    character->IsTouchable = true;
    fridge->ItemCollider(false);
    fridge->ContainerCollider(false);
    spawning = Every(0.5f, 1.5f, [this] { SpawnItem(); });
    co_await Seconds(5); // whoever sees a button presses it, and would eat two bare slices
    ui->BreadButtonActivation(true);
}

void SandwichManager::ChopboardAndKnif()
{
    chopBoard->IsActive(false);
    knif->IsActive(false);
}

// ---- Catching and eating ----

void SandwichManager::SpawnItem()
{
    Vec3 place(WhereToFall(), fallItemCreatePos->Position().y, 0);
    // Only the newest food is remembered, so the catching hint points at that one.
    falling = Create(fallObject, place);
    falling->Get<Picture>()->sprite = NextToFall();
}

// Beside the plate, so that catching is the child's doing; onto it when nothing was caught for some seconds.
float SandwichManager::WhereToFall()
{
    constexpr int patience = 5;
    constexpr float besidePlate = 2.5f;
    float plate = character->Plate()->object.Position().x;
    bool hasCaught = character->Plate()->Layers() > layers;
    layers = character->Plate()->Layers();
    // Counts the drops since the plate last grew. Five in a row without a catch still fall beside
    // it; from the sixth on they fall onto it, until one is caught.
    missed = hasCaught ? 0 : missed + 1;
    if (missed > patience)
        return plate;
    // x starts at the plate, so the loop draws at least once. It draws from eight whole numbers,
    // of which a distance of 2.5 rules out five at most, so it can end; a distance of 4 could rule
    // out all eight.
    float middle = fallItemCreatePos->Position().x, x = plate;
    while (std::abs(x - plate) < besidePlate)
        x = float(RandomInt(int(std::floor(middle - 4)), int(std::floor(middle + 4))));
    return x;
}

std::optional<Vec2> SandwichManager::WhereToCatch() const
{
    Vec2 plate(character->Plate()->object.Position());
    // Once the food is below the plate there is nothing left to show.
    if (!falling || falling->Position().y < plate.y)
        return {};
    return Vec2(falling->Position().x, character->object.Position().y);
}

Sprite SandwichManager::NextToFall()
{
    auto any = [](const auto& list) { return list.at(size_t(RandomInt(0, int(list.size())))); };
    // The first ten drops are never bread. After that each one has an even chance, and a bread
    // starts the count anew.
    if (randomCounter >= 10 && RandomInt(0, 2) == 1)
    {
        randomCounter = 0;
        return any(breadSprites).bread.at(2);
    }
    ++randomCounter;
    if (RandomInt(0, dropsOneIn) == 0)
        return any(dropSprites);
    int chosen = any(fridge->IDs);
    // Drawn again only once, so a repeat gets rare but not impossible: with five different foods,
    // one in 25 instead of one in five.
    if (chosen == lastFood) // a pile of one food looks like a mistake
        chosen = any(fridge->IDs);
    lastFood = chosen;
    // The result is used without a check, so each of the fridge's IDs must have its entry in
    // itemSprites.
    return std::find_if(itemSprites.begin(), itemSprites.end(), [&](auto& food) { return food.id == chosen; })->layer;
}

void SandwichManager::StopSwpan()
{
    // Taken off the event first, so a plate reported full again doesn't start the ending twice.
    character->PlateFull.Remove(this, &SandwichManager::StopSwpan);
    spawning.Cancel();
    CollectionCompleted();
}

Routine SandwichManager::CollectionCompleted()
{
    Hint::Off();
    character->IsTouchable = false;
    ui->BreadButtonActivation(false);
    co_await Seconds(3);
    ui->CutScene();
    // The cut scene gets a head start before plate, customer and camera change places.
    co_await Seconds(0.8f);
    character->PlateActivation(false);
    character->Move(Station::Sixth);
    cam->Move(Station::First, 0);
    character->ShowFinalSandwich(fourthScene);
}
} // namespace Yumvale::Sandwich
