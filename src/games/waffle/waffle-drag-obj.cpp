#include "games/waffle/waffle-drag-obj.h"

#include "games/waffle/waffle-bowl.h"
#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-place-holder.h"
#include "stage/pointer.h"
#include "toolkit/found-at.h"

using Common::DroppedOn;

namespace Yumvale::Waffle
{
void WaffleDragObj::StoreData(Sprite mainSp, ENUM::Number newId, Color color, Sprite sp1, Sprite sp2)
{
    sr = Get<Picture>();
    sr->sprite = mainSp;
    coll = &object.Add<BoxCollider>();
    id = newId;
    MainColor = color;
    Body = sp1;
    Cap = sp2;
}

void WaffleDragObj::Tap()
{
    IsCollider(false);
    offSet = object.Position() - GetMouseWorldPosition();
    isBeingDragged = true;
}

void WaffleDragObj::LayerUpdate(int layer) { sr->order = layer; }

void WaffleDragObj::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

Vec3 WaffleDragObj::GetMouseWorldPosition() const { return Pointer::World(); }

void WaffleDragObj::Frame()
{
    if (!isBeingDragged)
        return;
    object.SetPosition(GetMouseWorldPosition() + offSet);
    if (!Pointer::Held())
    {
        isBeingDragged = false;
        MouseRelease();
    }
}

void WaffleDragObj::MouseRelease()
{
    if (IsUsed())
        Destroy(object);
    else
        object.MoveYTo(-20, 1.5f).Then([this] { Destroy(object); });
}

bool WaffleDragObj::IsUsed()
{
    if (id == ENUM::Number::Five)
    {
        Ref<WafflePlaceHolder> holder = DroppedOn<WafflePlaceHolder>(object);
        if (!holder)
            return false;
        holder->Match(sr->sprite);
        WaffleManager::Instance->CheckCompletion();
        return true;
    }
    Ref<WaffleBowl> bowl = DroppedOn<WaffleBowl>(object);
    if (!bowl)
        return false;
    PlayCommonSound(id == ENUM::Number::Two ? Clip::BottleLanded : Clip::Landed);
    bowl->Match(id, sr->sprite, MainColor, Body, Cap);
    return true;
}

SCENE_TYPE(WaffleDragObj)
} // namespace Yumvale::Waffle
