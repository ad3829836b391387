#include "games/smoothie/smoothie-manager.h"

#include "games/smoothie/smoothie-bowl.h"
#include "games/smoothie/smoothie-character.h"
#include "games/smoothie/smoothie-chop-board.h"
#include "games/smoothie/smoothie-item.h"
#include "games/smoothie/smoothie-jar.h"
#include "games/smoothie/smoothie-knob.h"
#include "games/smoothie/smoothie-mixer.h"
#include "games/smoothie/smoothie-ui-manager.h"
#include "games/smoothie/top-pipe-controller.h"
#include "services/common-callbacks.h"
#include "services/sound-manager.h"
#include "stage/device.h"
#include "toolkit/hints/hint.h"
#include "toolkit/looks/by-screen.h"

using namespace Pomerix::GameUtilities;
using Common::Hint;

namespace Yumvale::Smoothie
{
using State = ENUM::AnimationName;
using Direction = ENUM::Direction;
using List = ENUM::Number;

// ---- The start ----

void SmoothieManager::Created()
{
    glassParent->SetPosition(Common::ByScreen(Vec3(1, -0.85f, 0), Vec3(2, -1, 0), Vec3(3.11f, -1.95f, 0)));
    ClearFlags();
}

void SmoothieManager::Disabled()
{
    ClearFlags();
    Listen(false);
}

void SmoothieManager::ClearFlags()
{
    forOneTime = isVisitIcecream = isVisitSauce = isVisitTopping = isVisitSweet = isVisitStraw = false;
}

void SmoothieManager::Listen(bool on)
{
    auto hear = [&](auto& event, auto answer) { on ? event.Add(this, answer) : event.Remove(this, answer); };
    hear(ui->ProgressComplete, &SmoothieManager::FruitCutDone);
    hear(ui->ButtonPress, &SmoothieManager::ResponseFromButton);
    hear(ui->ThrowRespone, &SmoothieManager::GetResponseFromScroll);
    hear(mixer->knob->TouchReceive, &SmoothieManager::MixerPress);
    hear(mixer->ResponseFromBowl, &SmoothieManager::CheckBowlTask);
    hear(TopPipeController::OnPipeTouch, &SmoothieManager::ActiveButton);
    hear(chopBoard->ThrowRespone, &SmoothieManager::GetResponseFromItem);
    hear(chopBoard->EmptyList, &SmoothieManager::HideNextButton);
}

void SmoothieManager::FirstFrame()
{
    mainObj->Show(!Device::Setting("tuning").empty());
    Initialize();
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseBannerAdsRequest();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
}

void SmoothieManager::Initialize()
{
    SoundManager::instance->PlayBackgroundMusic(commonSounds[Clip::Music], 1);
    scene1->Show();
    for (const auto& later : {scene2, scene3, scene4})
        later->Hide();
    for (const auto& bowl : {leftBowl, rightBowl})
        bowl->StoreData();
    leftBowl->Move(Direction::Left, 0);
    rightBowl->Move(Direction::Right, 0);
    FirstSceneActivity();
    tableColl = table->Get<Collider>();
    tableColl->SwitchOff();
    for (const auto& one : glasses)
        one->StoreData();
    SmoothieUIManager::DragEndPos = mixer->object;
}

Routine SmoothieManager::PlayGame()
{
    mainObj->Hide();
    if (nextCount != Order)
        co_return;
    chIndex = inputField->value;
    character->object.StopTweens();
    character->Move(Direction::Left, 1);
    co_await Seconds(1);
    Destroy(character->object);
    co_await CustomerComes();
}

// ---- The buttons ----

void SmoothieManager::ResponseFromButton(ENUM::Button btn)
{
    Hint::Off();
    if (btn == ENUM::Button::Back)
        BackPressed();
    if (btn == ENUM::Button::Next)
        NextPressed();
}

void SmoothieManager::BackPressed()
{
    --nextCount;
    ui->ScrollMovement(false, false);
    if (nextCount == IceCream || nextCount == Sauce || nextCount == Sweet || nextCount == Straw)
        After(0.5f, [this] { PrevButton(); });
    ui->NextButtonActivation(true);
}

void SmoothieManager::NextPressed()
{
    switch (nextCount)
    {
    case Order: CutOrder(); break;
    case Cutting: FruitCutDone(); break;
    case Bowls: FourthScene(); break;
    case Pipes: OpenList(Curd, false); break;
    case Curd: OpenList(IceCream, isVisitIcecream); break;
    case IceCream: OpenList(Sauce, isVisitSauce); break;
    case Sauce: OpenList(Unusual, true); break;
    case Unusual: PrepareBlending(); break;
    case Blending:
        nextCount = Glass;
        forOneTime = true;
        MixerMovement();
        break;
    case Glass:
        nextCount = Toppings;
        forOneTime = true;
        PourActivity();
        break;
    case Toppings: OpenList(Sweet, isVisitSweet); break;
    case Sweet: OpenList(Straw, isVisitStraw); break;
    case Straw: PrepareServing(); break;
    default: break;
    }
}

// One success lets the child go on; what was used before, or need not be used, can be passed at once.
void SmoothieManager::OpenList(Step step, bool canPass)
{
    nextCount = step;
    forOneTime = true;
    if (step != Curd)
        ui->PreviousButtonActivation(true);
    ui->ScrollMovement(true, false);
    if (canPass)
        After(0.3f, [this] { NextButton(); });
}

void SmoothieManager::NextButton() { Hint::Next(ui->NextButtonActivation(true)); }

Routine SmoothieManager::DelayHand(Vec3 place)
{
    co_await Seconds(3.3f);
    Hint::Tap(place);
}

void SmoothieManager::PrevButton() { ui->PreviousButtonActivation(true); }

void SmoothieManager::HideNextButton()
{
    ui->NextButtonActivation(false);
    ShowHowToChoose();
}

// ---- What leaves the side lists ----

void SmoothieManager::GetResponseFromScroll(List id, Sprite sprite, Vec2 position, Color color)
{
    SmoothieItem& item = Create(obj, Vec3(position, 0), fruitCreatePos);
    item.Sequence = id;
    item.StorData(sprite);
    item.Press();
    item.ui = ui;
    switch (id)
    {
    case List::One:
    {
        constexpr std::array gladness{State::Happy1, State::Happy2, State::Happy};
        item.Color = color;
        character->PlayAnimation(gladness.at(size_t(RandomInt(0, 3))));
        break;
    }
    case List::Two:
    case List::Three:
    case List::Four:
        item.MatchRespone.Add(this, &SmoothieManager::ActiveScrollTouch);
        item.ScalUpdate(1);
        item.Color = color;
        break;
    case List::Five: item.MatchRespone.Add(this, &SmoothieManager::UnconventionalReceive); break;
    case List::Six:
        item.glassParent = glassParent;
        item.ThrowRespone.Add(this, &SmoothieManager::Tumbler);
        item.ScalUpdate(glassScale);
        break;
    case List::Seven:
    case List::Eight: item.ScalUpdate(1); break;
    case List::Nine: item.ScalUpdate(0.5f); break;
    case List::Ten: break;
    }
}

void SmoothieManager::ActiveScrollTouch()
{
    touchPause.Stop();
    touchPause = PauseScrollTouch();
}

Routine SmoothieManager::PauseScrollTouch()
{
    ui->ScrollItemTouchControl(false);
    co_await Seconds(4);
    ui->ScrollItemTouchControl(true);
}

SCENE_TYPE(SmoothieManager)
} // namespace Yumvale::Smoothie
