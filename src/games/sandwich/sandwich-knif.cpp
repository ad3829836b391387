#include "games/sandwich/sandwich-knif.h"

#include "games/sandwich/sandwich-bread.h"
#include "games/sandwich/sandwich-item.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

using Common::DroppedOn;
using Common::Hint;

namespace Yumvale::Sandwich
{
void SandwichKnif::FirstFrame()
{
    coll = Get<Collider>();
    sr = Get<Picture>();
    knifSR = object.Child(0)->Get<Picture>();
    object.SetScale(0.8f);
    IsCollider(false);
    Exchange(false);
}

void SandwichKnif::Move(ENUM::Direction dir)
{
    PlayCommonSound(Clip::Move);
    if (dir == ENUM::Direction::Up)
        object.MoveLocalYTo(defLocalPos.y, 0.3f);
    if (dir == ENUM::Direction::Down)
    {
        object.StopTweens(); // it may be on its way to the bread
        object.MoveLocalYTo(0, 0.3f).Then(
            [this]
            {
                object.SetLocalPosition(Vec3(defLocalPos.x, 0, 0));
                object.SetAngles(Vec3(0));
                Rest();
            });
    }
}

void SandwichKnif::Cutting()
{
    object.CompleteTweens(); // quick fingers cut before it is up again
    object.MoveLocalYTo(object.LocalPosition().y - 1, 0.3f).Loop(2, LoopType::BackAndForth);
    PlayCommonSound(Clip::Knife);
}

void SandwichKnif::ResetToDefault()
{
    GoHome(0.3f, [this] { Rest(); });
}

void SandwichKnif::Rest()
{
    PutDown();
    IsCollider(false);
    Exchange(false);
}

// ---- Carried by the finger ----

void SandwichKnif::Taken()
{
    PlayCommonSound(Clip::Tap);
    Exchange(true);
}

bool SandwichKnif::Used()
{
    Ref<SandwichBread> bread = Count == 0 ? DroppedOn<SandwichBread>(object) : nullptr;
    Ref<SandwichItem> item = Count == 1 ? DroppedOn<SandwichItem>(object) : nullptr;
    if (bread)
        HoverOver(bread);
    if (item)
        HoverOver(item);
    return bread || item;
}

void SandwichKnif::Missed()
{
    PlayCommonSound(Clip::Miss);
    GoHome(0.5f, [this] { Exchange(false); });
}

void SandwichKnif::HoverOver(Ref<SandwichBread> bread)
{
    Vec3 place = bread->object.Position();
    Count = 1;
    object.MoveTo({place.x, place.y + 0.5f, 0}, 0.3f).Delay(0.3f).Then([bread] { bread->StopTouch = false; });
    Hint::Tap(bread);
}

void SandwichKnif::HoverOver(Ref<SandwichItem> item)
{
    Vec3 place = item->object.Position();
    object.MoveTo({place.x, place.y + 0.8f, 0}, 0.3f)
        .Delay(0.3f)
        .Then(
            [item]
            {
                item->IsCollider(true);
                item->TouchAccess = true;
            });
    Hint::Tap(item);
}

void SandwichKnif::Exchange(bool isExchange)
{
    if (!sr || !knifSR)
        return;
    sr->SwitchOn(isExchange);
    knifSR->SwitchOn(!isExchange);
}

SCENE_TYPE(SandwichKnif)
} // namespace Yumvale::Sandwich
