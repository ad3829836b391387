#include "games/sandwich/sandwich-manager.h"

#include "games/sandwich/sandwich-bread.h"
#include "games/sandwich/sandwich-bucket.h"
#include "games/sandwich/sandwich-character.h"
#include "games/sandwich/sandwich-chopboard.h"
#include "games/sandwich/sandwich-fridge.h"
#include "games/sandwich/sandwich-item.h"
#include "games/sandwich/sandwich-knif.h"
#include "games/sandwich/sandwich-ui-manager.h"
#include "services/common-callbacks.h"
#include "services/sound-manager.h"
#include "stage/pointer.h"
#include "toolkit/hints/hint.h"
#include "toolkit/looks/by-screen.h"

using Common::Hint;
using namespace Pomerix::GameUtilities;

namespace Yumvale::Sandwich
{
using State = ENUM::AnimationName;
using Station = ENUM::Sequence;

// ---- The start ----

void SandwichManager::Created() { PosReset(true); }

void SandwichManager::PosReset(bool isFirst)
{
    auto layOut = Common::ByScreen(&SandwichManager::FourByThree, &SandwichManager::SixteenByNine,
                                   &SandwichManager::TwentyOneByNine);
    (this->*layOut)(isFirst);
}

void SandwichManager::FourByThree(bool isReset)
{
    xPosBread = -13;
    xOffsetBread = 4;
    if (!isReset)
        return;
    Place(9, 0.9f);
    camTime = 0.5f;
    moveTime = 2;
    xPosBucketOffset = 0;
}

void SandwichManager::SixteenByNine(bool isReset)
{
    xPosBread = -15;
    xOffsetBread = 5;
    if (!isReset)
        return;
    Place(10, 1.1f);
    camTime = 1.2f;
    moveTime = 3;
    xPosBucketOffset = 1.5f;
    fridge->object.SetLocalPosition(Vec3(3.5f, -0.3f, 0));
    bucket->object.SetLocalPosition(Vec3(-1.5f, -2.75f, 0));
}

void SandwichManager::TwentyOneByNine(bool isReset)
{
    xPosBread = -20;
    xOffsetBread = 7;
    if (!isReset)
        return;
    Place(13, 1.2f);
    camTime = 1.5f;
    moveTime = 4;
    xPosBucketOffset = 2.5f;
    fridge->object.SetLocalPosition(Vec3(3.5f, -0.3f, 0));
    bucket->object.SetLocalPosition(Vec3(-1.5f, -2.75f, 0));
}

void SandwichManager::Place(float firstSceneX, float breadScale)
{
    firstScene->SetPosition(Vec3(firstSceneX, -1.5f, 0));
    secondScene->SetPosition(Vec3(20, -6.3f, 0));
    thirdScene->SetPosition(Vec3(50, 0, 0));
    fourthScene->SetPosition(Vec3(3, -2.5f, 0));
    for (auto& bread : breads)
        bread->object.SetScale(breadScale);
}

void SandwichManager::Listen(bool on)
{
    auto hear = [&](auto& event, auto answer) { on ? event.Add(this, answer) : event.Remove(this, answer); };
    for (auto& bread : breads)
    {
        hear(bread->ThrowResponse, &SandwichManager::GetResponse);
    }
    hear(ui->ButtonPress, &SandwichManager::ResponseFromButton);
    hear(fridge->ThrowResponse, &SandwichManager::GetResponse);
    hear(bucket->ThrowResponse, &SandwichManager::GetResponse);
    hear(chopBoard->ThrowRespone, &SandwichManager::GetResponse);
}

void SandwichManager::FirstFrame() { Begin(); }

Routine SandwichManager::Begin()
{
    Pointer::SetMultiTouch(false);
    Initialize();
    co_await Seconds(1);
    SoundManager::instance->PlayBackgroundMusic(commonSounds[Clip::Music], 1);
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseBannerAdsRequest();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
}

void SandwichManager::Initialize()
{
    if (chIndex < 0)
        chIndex = RandomInt(0, int(characters.size()));
    character = Create(characters.at(size_t(chIndex)), charCreatePos);
    character->StoreData(StoreRandomly());
    character->Move(Station::First);
    BreadSetUp();
    character->PlateFull.Add(this, &SandwichManager::StopSwpan);
    character->GameEnd.Add(ui.Get(), &SandwichUIManager::GameOver);
}

// Any sandwich: three cut foods between two slices of bread.
std::vector<Sprite> SandwichManager::StoreRandomly() const
{
    Sprite bread = breadSprites.at(size_t(RandomInt(0, int(breads.size())))).bread.at(2);
    std::vector<Sprite> sandwich{bread};
    for (const FridgeItems& food : itemSprites)
        if (food.isSlice && food.slice && sandwich.size() < 4)
            sandwich.push_back(food.slice);
    sandwich.push_back(bread);
    return sandwich;
}

Routine SandwichManager::BreadSetUp()
{
    Shuffle(breadSprites);
    for (size_t i = 0; i < breads.size(); ++i)
    {
        const std::vector<Sprite>& kind = breadSprites.at(i).bread;
        breads[i]->SetSprite(kind.at(0), kind.at(1), kind.at(2));
    }
    character->IsCollider(true);
    co_await Seconds(4.6f); // it has come, and thinks of a sandwich
    BreadInSequence(true);
    fridge->InitialSetUpItems(itemSprites, character);
}

// ---- What the things and the buttons report ----

void SandwichManager::GetResponse(ENUM::Item it, Ref<Object> obj)
{
    switch (it)
    {
    case ENUM::Item::Bread: ResponseFromBread(obj->Get<SandwichBread>()); break;
    case ENUM::Item::Chopboard: SlicesInBowl(); break;
    case ENUM::Item::Fridge:
        if (auto item = obj->Get<SandwichItem>())
            FoodTaken(item);
        else
            OpenFridge();
        break;
    case ENUM::Item::Bucket: ResponseFromBucket(); break;
    case ENUM::Item::Item: chopping = SlicingItem(obj->Get<SandwichItem>()); break;
    default: break;
    }
}

void SandwichManager::ResponseFromButton(ENUM::Button btn)
{
    if (btn != ENUM::Button::Hint)
        Hint::Off();
    switch (btn)
    {
    case ENUM::Button::Back:
        if (level == 1)
            BackToChooseBread();
        break;
    case ENUM::Button::Next: NextPressed(); break;
    case ENUM::Button::Hint: HintPressed(); break;
    case ENUM::Button::Hint1:
        ui->BreadButtonActivation(false);
        character->SetBreadToPlate(storeBread->SliceBread, false);
        break;
    default: break;
    }
}

void SandwichManager::NextPressed()
{
    if (isSkip)
        ChoppingDone();
    else if (level == 0)
    {
        character->ThoughtBubbleActivation(false, 0);
        BreadCollider(false);
        storeBread->InCharacterHand(character->rHand);
        character->PlayAnimation(State::HandUp);
        BreadInSequence(false);
        level = 1;
    }
    else if (level == 2)
    {
        character->SetThoughtItem(fridge->StoreSprites);
        ThirdScene();
    }
}

void SandwichManager::HintPressed()
{
    Say(Voice::Thinks);
    ui->HintButtonIteraction(false);
    After(0.8f, [this] { ShowHint(); });
    fridge->ShowHint();
    character->PlayAnimation(State::Thought);
}

void SandwichManager::ShowHint() { ui->HintButtonIteraction(true); }

void SandwichManager::Say(Voice voice) { character->who->Say(voice); }

SCENE_TYPE(SandwichManager)
} // namespace Yumvale::Sandwich
