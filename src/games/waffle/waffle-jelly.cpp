#include "games/waffle/waffle-jelly.h"

#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-scratch.h"
#include "stage/pointer.h"

namespace Yumvale::Waffle
{
void WaffleJelly::FirstFrame()
{
    defPos = object.LocalPosition();
    Movement(ENUM::Sequence::Second, 0, false);
    IsCollider(false);
    ladleMain = ladleJelly->object.Parent();
    defPosLadle = ladleMain->LocalPosition();
    ladle = ladleMain->Child(0)->Get<Picture>();
    defLayerLadle = ladle->order;
    defLayerJelly = ladleJelly->order;
}

void WaffleJelly::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleJelly::AssignColor(Color color)
{
    if (liquidJelly && ladleJelly)
        liquidJelly->color = ladleJelly->color = color.WithAlpha(1);
}

void WaffleJelly::Movement(ENUM::Sequence seq, float duration, bool isEnd)
{
    if (seq == ENUM::Sequence::First)
        object.MoveLocalXTo(defPos.x, duration);
    else if (seq == ENUM::Sequence::Second && isEnd)
    {
        IsCollider(false);
        ladleMain->MoveLocalTo(defPosLadle, 0.5f).Then([this, duration] { Leave(duration); });
        return;
    }
    else if (seq == ENUM::Sequence::Second)
        object.MoveLocalXTo(defPos.x + 15, duration).Then([this] { IsCollider(true); });
    else
        return;
    PlayCommonSound(Clip::Slide);
}

void WaffleJelly::Leave(float duration)
{
    object.MoveLocalXTo(defPos.x + 15, duration);
    PlayCommonSound(Clip::Slide);
}

void WaffleJelly::DrawLadle(int ladleLayer, int jellyLayer, Masking masking)
{
    ladle->order = ladleLayer;
    ladleJelly->order = jellyLayer;
    ladle->masking = ladleJelly->masking = masking;
}

void WaffleJelly::Pressed()
{
    PlayCommonSound(Clip::Pressed);
    IsCollider(false);
    DrawLadle(400, 401, Masking::None);
    offSet = ladleMain->Position() - Pointer::World();
}

void WaffleJelly::Dragged()
{
    if (isFinal)
        return;
    ladleMain->SetPosition(Pointer::World() + offSet);
    Hit under = FirstHitAt(ladleMain->Position() - offsetLadle, {waffleLayer, {}});
    if (Ref<WaffleScratch> plain = under ? under.Owner().Get<WaffleScratch>() : nullptr)
    {
        plain->EraseAtWorldPosition(under.point);
        PlayCommonSoundSpecific(Clip::JamSpread);
    }
}

void WaffleJelly::Released()
{
    if (isFinal)
        return;
    ladleMain->MoveLocalTo(defPosLadle, 0.5f)
        .Then(
            [this]
            {
                DrawLadle(defLayerLadle, defLayerJelly, Masking::Outside);
                IsCollider(true);
            });
}

SCENE_TYPE(WaffleJelly)
} // namespace Yumvale::Waffle
