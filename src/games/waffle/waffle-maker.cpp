#include "games/waffle/waffle-maker.h"

#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-ui-manager.h"
#include "games/waffle/waffle.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Waffle
{
namespace
{
Object& GroupOf(const Ref<Animation>& part) { return *part->object.Parent(); }
} // namespace

void WaffleMaker::FirstFrame()
{
    coll = Get<BoxCollider>();
    defPos = object.LocalPosition();
    object.SetLocalPosition(defPos + Vec3(15, 0, 0));
    for (const auto& part : {butterAnim, liquidAnim, oilBrushAnim})
        GroupOf(part).Hide();
    waffle->FillLiquid()->SwitchOff();
    waffle->IsCollider(false);
    Object& butter = GroupOf(butterAnim);
    defPosButter = butter.LocalPosition();
    butter.SetLocalPosition(defPosButter + Vec3(10, 0, 0));
}

void WaffleMaker::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleMaker::AwaitTap()
{
    IsCollider(true);
    IsTouchable = true;
}

void WaffleMaker::Movement(ENUM::Sequence seq, float duration)
{
    switch (seq)
    {
    case ENUM::Sequence::First: object.MoveLocalXTo(defPos.x, duration); break;
    case ENUM::Sequence::Second: object.MoveLocalXTo(defPos.x - 2.6f, duration); break;
    case ENUM::Sequence::Third: object.MoveLocalXTo(-15, duration); return;
    default: return;
    }
    PlayCommonSound(Clip::Slide);
}

void WaffleMaker::Match(Sprite sp, Sprite sp1, Sprite sp2)
{
    upperSp->sprite = sp2;
    lowerSp->sprite = sp;
    waffle->FillLiquid()->sprite = sp1;
    if (std::exchange(forOneTime, true))
        return;
    anim->Play("Open");
    Hint::Next(WaffleUIManager::Instance->NextButtonActivation(true));
}

Routine WaffleMaker::ButterActivity()
{
    Object &butter = GroupOf(butterAnim), &batter = GroupOf(liquidAnim), &oilBrush = GroupOf(oilBrushAnim);
    co_await Seconds(0.5f);
    butter.Show();
    PlayCommonSound(Clip::Slide);
    butter.MoveLocalXTo(defPosButter.x, 0.5f);
    co_await Seconds(0.6f);
    butterAnim->Play("Melt");
    PlayCommonSound(Clip::ButterMelts, false, 0.8f);
    co_await Seconds(2);
    batter.Show();
    oilBrush.Show();
    oilBrushAnim->Play("Tap");
    co_await Seconds(0.3f);
    liquidAnim->Play("Pour");
    co_await Seconds(1.5f);
    PlayCommonSound(Clip::Slide);
    butter.MoveLocalXTo(defPosButter.x + 17, 2);
    oilBrush.MoveLocalXTo(defPosButter.x - 17, 2);
    co_await Seconds(3);
    butter.Hide();
    oilBrush.Hide();
}

void WaffleMaker::FillLiquid(Color color)
{
    GroupOf(liquidAnim).Hide(); // the butter is below the batter
    Ref<Picture> batter = waffle->FillLiquid();
    batter->color = color.WithAlpha(0);
    batter->SwitchOn();
    batter->FadeTo(1, 0.5f);
}

void WaffleMaker::Pressed()
{
    if (!IsTouchable)
        return;
    PlayCommonSound(Clip::Pressed);
    Hint::Off();
    IsTouchable = false;
    IsCollider(false);
    PlayCommonSound(Clip::Lid);
    switch (touchCount++)
    {
    case 0: Bake(); break;
    case 1: OpenOnWaffle(); break;
    default: break;
    }
}

void WaffleMaker::Bake()
{
    anim->Play("Close");
    WaffleManager::Instance->FireActivityStart();
}

void WaffleMaker::OpenOnWaffle()
{
    BakedWaffle baked = WaffleManager::Instance->GetWaffle();
    waffle->FillLiquid()->color = Color{};
    waffle->FillLiquid()->sprite = waffle->SideWaffle = baked.side;
    waffle->JamSR()->sprite = baked.jam;
    waffle->FrontWaffle = baked.front;
    waffle->object.SetScale(1);
    anim->Play("Open");
    WaffleManager::Instance->PlateActivity();
}

SCENE_TYPE(WaffleMaker)
} // namespace Yumvale::Waffle
