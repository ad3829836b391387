#include "games/sandwich/sandwich-manager.h"

#include "games/sandwich/sandwich-bread.h"
#include "games/sandwich/sandwich-character.h"
#include "games/sandwich/sandwich-chopboard.h"
#include "games/sandwich/sandwich-fridge.h"
#include "games/sandwich/sandwich-item.h"
#include "games/sandwich/sandwich-knif.h"
#include "games/sandwich/sandwich-plate.h"
#include "games/sandwich/sandwich-ui-manager.h"
#include "toolkit/hints/hint.h"
#include "toolkit/looks/by-screen.h"
#include "toolkit/rounds/rounds.h"

#include <ranges>

using Common::Hint;

namespace Yumvale::Sandwich
{
constexpr Vec3 belowTable{0, 4.5f, 0}; // board and knife, before they are needed

void SandwichManager::FirstFrame()
{
    Common::OpenGame(commonSounds[Clip::Music]);
    for (const Ref<Object>& thing : comeLater)
        thing->Hide();
    Shuffle(breadSprites);
    for (size_t i = 0; i < breads.size(); ++i)
    {
        breads[i]->SetSprite(breadSprites.at(i));
        breads[i]->ThrowResponse.Add(this, &SandwichManager::ResponseFromBread);
    }
    fridge->InitialSetUpItems(itemSprites);
    for (const Ref<SandwichItem>& item : fridge->items)
        item->ThrowResponse.Add(this, [this] { character->who->Play("Refuse"); }); // one that it didn't think of
    ui->hintBtn->Clicked.Add(this, &SandwichManager::ShowHint);
    ui->breadBtn->Clicked.Add(this, [this] { character->plate->Close(storeBread->SliceBread); });
    Play();
}

Routine SandwichManager::Play()
{
    co_await BreadSetUp(); // a customer dreams of a sandwich

    // Until the first cut the child may go back and take another bread.
    do
    {
        co_await BreadInSequence();
        co_await SecondSceneActivity();
    } while (knif->Cuts() == 0);
    co_await CutBread();

    co_await ThirdScene();         // it opens the fridge,
    co_await FetchFoods();         // thinks of one food after the other, and gets them into its bucket
    co_await ResponseFromBucket(); // with which it comes back to the board
    co_await ChopFoods();

    co_await ChoppingDone(); // it goes out onto the meadow, with a slice of bread on its plate,
    co_await CatchFoods();   // and runs after the food that falls from the sky
    co_await CollectionCompleted();
    co_await EatSandwich();
    Common::NextRound();
}

// ---- The bread, chosen and cut ----

Routine SandwichManager::BreadSetUp()
{
    character = Create(chIndex < 0 ? OneOf(characters) : characters.at(size_t(chIndex)));
    character->Move(entrance);
    character->dream->SetItemsOnBreadScene(StoreRandomly());
    co_await character->Walk(atBreads->Position().x, "Walk", 3);
    character->PlayAnimation("Thought", Voice::Thinks);
    co_await Seconds(1);
    character->ThinkOf({}); // that dream
    co_await Seconds(3);
}

// Three cut foods between two slices of bread: what the customer will ask for.
std::vector<Sprite> SandwichManager::StoreRandomly()
{
    wishedBread = OneOf(breads);
    std::vector<Sprite> sandwich{wishedBread->SliceBread};
    for (const Ref<SandwichItem>& food : fridge->wish)
        if (food->food.slice)
            sandwich.push_back(food->food.slice);
    sandwich.push_back(wishedBread->SliceBread);
    return sandwich;
}

// The child may change its mind until Next.
Routine SandwichManager::BreadInSequence()
{
    float seconds = 0.7f;
    for (const Ref<SandwichBread>& bread : breads)
    {
        co_await bread->SlideIn(seconds);
        seconds -= 0.3f;
    }
    co_await ui->Offer(SandwichUIManager::ChooseBread);
    Hint::Tap(wishedBread);
    for (const Ref<SandwichBread>& bread : breads)
        bread->StopTouch = false;
    co_await ui->AwaitNext();

    ui->Unused(); // whoever comes back chooses anew
    Hint::Off();
    character->ForgetWish();
    character->who->Play("HandUp");
    for (const Ref<SandwichBread>& bread : breads)
    {
        bread->StopTouch = true;
        bread->PlayAnimation("None");
    }
    Routine taking = storeBread->InCharacterHand(character->rHand);
    co_await OtherBreadsLeave();
    co_await taking;
}

Routine SandwichManager::OtherBreadsLeave()
{
    co_await Seconds(0.5f);
    float seconds = 0.7f;
    for (const Ref<SandwichBread>& bread : breads | std::views::reverse) // or they would pass each other
        if (!(bread == storeBread))
        {
            co_await bread->SlideOut(seconds);
            seconds += 0.3f;
        }
}

void SandwichManager::ResponseFromBread(SandwichBread& chosen)
{
    storeBread = chosen;
    for (const Ref<SandwichBread>& bread : breads)
        bread->PlayAnimation(bread == storeBread ? "Tap" : "None");
    character->PlayAnimation("Happy", Voice::Likes);
    ui->Used();
}

Routine SandwichManager::SecondSceneActivity()
{
    cam->Move(character->object);
    co_await character->Walk(atBoard->Position().x, "Run1", 5);
    character->who->Play("HandUp"); // the bread is still in it
    co_await Rise(chopBoard->object);
    co_await Rise(knif->object);
    co_await chopBoard->Take(storeBread->object, chopBoard->breadPlace, 0.5f);
    co_await ui->Offer(SandwichUIManager::CutBread);

    knif->Offer(storeBread->object); // brought there, it cuts with each tap on the bread
    co_await Until([this] { return knif->Cuts() > 0 || !ui->IsStanding(); });
    if (knif->Cuts() == 0)
        co_await BackToChooseBread();
}

Routine SandwichManager::BackToChooseBread()
{
    Hint::Off();
    knif->ResetToDefault();
    co_await Seconds(0.3f);
    co_await Sink(knif->object);
    co_await Seconds(0.2f);
    co_await Sink(chopBoard->object);
    storeBread->ResetState();
    co_await Seconds(0.2f);
    co_await character->Walk(atBreads->Position().x, "Walk", Common::ByScreen(2.f, 5.f, 5.5f));
    character->Wish({}); // dreams on
}

Routine SandwichManager::Rise(Ref<Object> thing)
{
    PlayCommonSound(Clip::Move);
    Vec3 place = thing->LocalPosition();
    thing->SetLocalPosition(place - belowTable);
    thing->Show();
    co_await thing->MoveLocalTo(place, 0.3f);
}

Routine SandwichManager::Sink(Ref<Object> thing)
{
    PlayCommonSound(Clip::Move);
    Vec3 place = thing->LocalPosition();
    co_await thing->MoveLocalTo(place - belowTable, 0.3f);
    thing->Hide();
    thing->SetLocalPosition(place);
}

Routine SandwichManager::CutBread()
{
    ui->Leave();
    character->PlayAnimation("Reaction", Voice::Surprised);
    storeBread->SliceOnce();
    Hint::Tap(storeBread);
    co_await Fill(storeBread->object, [this] { return knif->Cuts() > 1; });
    Hint::Off();
    character->PlayAnimation("Reaction", Voice::Surprised);
    co_await Seconds(0.5f);
    storeBread->SliceTwice();
    knif->ResetToDefault();
    character->PlayAnimation("Happy1", Voice::Thanks);
    ui->Offer(SandwichUIManager::BreadIsCut);
    co_await Seconds(3);
    ui->Used();
    co_await ui->AwaitNext();
}

// ---- The fridge ----

Routine SandwichManager::ThirdScene()
{
    ui->Leave();
    co_await Wipe(
        [this]
        {
            storeBread->object.Hide();
            character->dream->object.Hide();
            character->Move(besideFridge);
            cam->Move(thirdScene);
        });
    co_await Tap(fridge->object);
    PlayCommonSound(Clip::FridgeTapped);
    co_await character->PushToFridge(fridge);
}

// A tap takes the one that it thinks of; any other one can only be put elsewhere.
Routine SandwichManager::FetchFoods()
{
    ui->hintBtn->object.Show();
    for (const Ref<SandwichItem>& food : fridge->wish)
    {
        wished = food;
        food->BeWished();
        character->ThinkOf(food->food.org);
        bool isRiddle = food != fridge->wish.front(); // the first one shows how it goes
        DelayedCall help = After(isRiddle ? 4 : 0, [this] { Hint::Tap(wished); });
        co_await Until([&] { return food->IsTaken(); });
        help.Cancel();
        Hint::Off();
        bucket->KeepIt(food);
        PlayCommonSound(Clip::Move);
        successes.Climb();
        character->Say(Voice::Likes);
        character->who->Play("Happy1"); // though it may still shake its head
    }
    ui->hintBtn->object.Hide();
    character->ForgetWish();
}

void SandwichManager::ShowHint()
{
    character->PlayAnimation("Thought", Voice::Thinks);
    wished->Jump();
}

// ---- Chopping ----

Routine SandwichManager::ResponseFromBucket()
{
    co_await Seconds(2); // the last food is on its way
    co_await Animate(fridge->object, "CloseIdle");
    co_await Wipe(
        [this]
        {
            fridge->object.Hide();
            character->Move(atBoard);
            cam->Move(atBoard);
            bucket->object.SetPosition(besideBoard->Position());
            bowl->object.Show();
        });
}

// Next comes with the first food in the bowl, and ends it all at once.
Routine SandwichManager::ChopFoods()
{
    ui->Offer(SandwichUIManager::ChopFoods);
    ui->HushNext();
    Routine next = ui->AwaitNext();
    for (const Ref<SandwichItem>& food : fridge->wish)
    {
        if (!food->food.slice)
            continue; // it stays in the bucket
        Routine slicing = SlicingItem(food);
        co_await Until([&] { return !slicing.IsRunning() || !next.IsRunning(); });
        slicing.Stop();
        if (!next.IsRunning())
            break;
        ui->Used();
        Hint::Off(); // there is more to cut
    }
    ui->Leave();
}

Routine SandwichManager::SlicingItem(Ref<SandwichItem> item)
{
    successes.Restart();
    co_await chopBoard->Take(item->object, chopBoard->foodPlace, 0.3f);
    knif->Offer(item->object);
    for (int cut = 1; cut <= 3; ++cut)
    {
        co_await Fill(item->object, [&] { return knif->Cuts() >= cut; });
        successes.Climb();
        character->who->Play("Reaction");
        item->CutFromRight();
        co_await Seconds(0.3f);
        chopBoard->SliceShow(item->food.slice);
    }
    item->object.Hide();
    knif->ResetToDefault();
    co_await Seconds(0.5f);
    co_await Carry(chopBoard->object, bowl->object);
    co_await chopBoard->SliceToBowl(bowl);
}

// ---- Catching ----

Routine SandwichManager::ChoppingDone()
{
    Hint::Off();
    co_await Wipe(
        [this]
        {
            chopBoard->object.Hide();
            knif->object.Hide();
            character->Move(onMeadow);
            character->plate->object.Show();
            character->plate->SetSprite(storeBread->SliceBread);
            character->who->Play("HandUpIdle");
            cam->Move(thirdScene);
        });
}

Routine SandwichManager::CatchFoods()
{
    // From now on it runs with the finger, and food falls from the sky.
    character->runs = Vec2(leftmost->Position().x, rightmost->Position().x);
    sky->Show();
    co_await Seconds(5);
    co_await Until([this] { return character->plate->Layers() > 1; }); // two bare slices are no sandwich
    ui->breadBtn->object.Show();
    co_await Until([this] { return character->plate->IsComplete(); });
    Hint::Off();
    ui->breadBtn->object.Hide();
    sky->Hide();
    character->runs.reset();
}

// ---- Eating ----

Routine SandwichManager::CollectionCompleted()
{
    character->who->Play("HandUpIdle");
    co_await Seconds(3);
    co_await Wipe(
        [this]
        {
            character->Move(atBreads);
            character->who->Play("Idle");
            character->plate->FinalSandwich(fourthScene);
            cam->Move(firstScene);
        });
}

Routine SandwichManager::EatSandwich()
{
    Ref<SandwichPlate> plate = character->plate;
    Hint::Drag(plate->mover, character->mouth);
    co_await Until([&] { return plate->IsEaten(); });
    Hint::Off();
    plate->object.MoveBy({0, -5, 0}, 0.7f).Ease(Ease::InBack);
    co_await character->Feast(plate->IsYucky);
    co_await character->Walk(character->object.Position().x + 19, "Walk", 1.5f);
}

SCENE_TYPE(SandwichManager)
} // namespace Yumvale::Sandwich
