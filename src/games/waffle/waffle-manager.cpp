#include "games/waffle/waffle-manager.h"

#include "games/waffle/waffle-bowl.h"
#include "games/waffle/waffle-character.h"
#include "games/waffle/waffle-drag-obj.h"
#include "games/waffle/waffle-fruit.h"
#include "games/waffle/waffle-maker.h"
#include "games/waffle/waffle-smash-machine.h"
#include "games/waffle/waffle-ui-manager.h"
#include "games/waffle/waffle.h"
#include "services/common-callbacks.h"
#include "services/sound-manager.h"
#include "toolkit/hints/hint.h"

using namespace Pomerix::GameUtilities;
using Common::Hint;

namespace Yumvale::Waffle
{
using Station = ENUM::Sequence;
using List = ENUM::Number;

void WaffleManager::Created()
{
    if (Instance)
        Destroy(Ref<Component>(Instance));
    Instance = this;
}

void WaffleManager::FirstFrame()
{
    defPosPalte = plate->LocalPosition();
    plate->Hide();
    plate->SetLocalPosition(defPosPalte + Vec3(15, 0, 0));
    CameraMove(Station::First, 0);
    CharacterCreation();
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseBannerAdsRequest();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
}

void WaffleManager::CameraMove(Station seq, float duration, std::function<void()> OnComplete)
{
    constexpr std::array stations{0.f, 21.f, 42.f};
    if (size_t(seq) >= stations.size())
        return;
    cam->object.MoveXTo(stations.at(size_t(seq)), duration)
        .Then(
            [this, seq, OnComplete = std::move(OnComplete)]
            {
                if (OnComplete)
                    OnComplete();
                if (seq == Station::Second)
                    After(0.35f, [this] { Hint::Drag(ui->GetScrollPos(), bowl); });
            });
}

// ---- What the side lists give ----

void WaffleManager::GetResponse(List num, const Thrown& thrown)
{
    if (thrown.isHeld)
        CreateDragItem(num, thrown);
    else if (num == List::Three)
        ChooseShape(thrown);
    else if (num == List::Four)
        CreateFruit(thrown, fruitCreatePos->Position());
}

void WaffleManager::CreateDragItem(List num, const Thrown& thrown)
{
    WaffleDragObj& item = Create(dragObj, Vec3(thrown.pos, 0));
    item.StoreData(num, thrown);
    item.Tap();
}

void WaffleManager::ChooseShape(const Thrown& thrown)
{
    waffleMaker->Match(thrown.cap, thrown.body, thrown.mainSp);
    waffleMaker->Shape = thrown.shape;
}

void WaffleManager::CreateFruit(const Thrown& thrown, Vec2 place)
{
    constexpr int most = 20;
    if (fruitCount > most) // one has to make room first
        return smashMachine->SmashNearest(place);
    WaffleFruit& fruit = Create(waffleFruit, smashMachine->Above(place), fruitCreatePos);
    fruit.StoreData(thrown.mainSp);
    fruit.FruitSmatchColor = thrown.color;
    ++fruitCount;
}

void WaffleManager::CheckCompletion()
{
    if (waffleMaker->waffle->IsCompleteSticker())
        Hint::Next(ui->NextButtonActivation(true));
}

BakedWaffle WaffleManager::GetWaffle() const { return Baked(waffleShapes, waffleMaker->Shape, waffleMaker->ColorType); }

SCENE_TYPE(WaffleManager)
} // namespace Yumvale::Waffle
