/*
 * Passes what is dragged from the panels to the pan, tortilla, oven or wrapped burrito. Most
 * things only hand over their look, some with the place of the drop, in DropOn. The can runs a
 * routine of its own, and the pourers hand over their contents in PourOn, at the place they are
 * given.
 */
#include "games/burrito/burrito-draggable.h"

#include "games/burrito/burrito-for-sale.h"
#include "games/burrito/burrito-ui.h"
#include "games/burrito/oil-scene-burrito.h"
#include "games/burrito/oven-tap-burrito.h"
#include "games/burrito/sound-burrito.h"
#include "games/burrito/top-view-frying-pan.h"
#include "games/burrito/tortila-decorable.h"
#include "stage/animation.h"
#include "stage/scene.h"

namespace Yumvale::Burrito
{
void TortilaDrag::DropOn(TortilaDish& dish) { dish.BouncyEffect(Look(), dough); }

void VegFoodDrag::DropOn(TopViewFryingPan& pan) { pan.AddVegetable(Look(), object.Position()); }

bool BeanDrag::Used()
{
    Ref<TopViewFryingPan> pan = Common::DroppedNear<TopViewFryingPan>(object);
    // Empty runs on by itself: the drop counts as used at once, long before the beans are out.
    if (pan)
        Empty(pan);
    return bool(pan);
}

// It opens beside the place where its beans are to land.
Routine BeanDrag::Empty(Ref<TopViewFryingPan> pan)
{
    FindAny<BurritoUI>()->Await(*this);
    Vec2 place = pan->PlaceForBeans(object.Position());
    co_await object.JumpTo(Vec3(place + Vec2(1.5f, 1.4f), 0), 0.5f, 0.2f);
    PlayCommonSoundSpecific(Clip::BeanCane, false, 0.4f);
    Ref<Animation> can = object.GetInChildren<Animation>();
    can->Play("Pour");
    co_await Seconds(can->Length("Pour"));
    // Created where the picture of the beans is once the pouring clip has ended, and that picture
    // goes off right after, so the beans are not seen twice.
    pan->CreateBean(SpradeImage->sprite, SpradeImage->object.Position());
    SpradeImage->SwitchOff();
    // The emptied can leaves the way a missed thing does, though its drop was used.
    Missed();
    Get<Collider>()->SwitchOff(); // it was full once
}

void ToppingDrag::DropOn(TortilaDecorable& tortilla) { tortilla.AddTopping(Look(), object.Position()); }

void OvenBurritoDrag::DropOn(OvenTapBurrito& oven) { oven.MicroOvenActive(Look(), door, closedDoor); }

void WrapDrag::DropOn(BurritoForSale& burrito) { burrito.SetWrapper(Look()); }

void StickerDrag::DropOn(BurritoForSale& burrito) { burrito.SetSticker(Look(), object.Position()); }

void StampDrag::DropOn(BurritoForSale& burrito) { burrito.MakeStamp(Look(), object.Position()); }

// ---- Poured ----

void SauceDrag::PourOn(TopViewFryingPan& pan, Vec2 at) { pan.CreateSouce(at, Contents()); }

// Wherever that was: nobody has to like sauce.
void SauceDrag::Finished()
{
    Pourer::Finished();
    FindAny<BurritoUI>()->Used();
}

// Told when it is taken, not when it lands, as a seasoning may be let go anywhere.
void Seasoning::Taken() { FindAny<BurritoUI>()->Await(*this); }

void Seasoning::Missed()
{
    constexpr float later = 0.2f;
    Pourer::Missed();
    // Looks for the tortilla only when the 0.2 seconds are over, at the place the falling thing
    // has reached by then. If none is below, nothing drops. Forgotten comes through here too.
    auto drop = [this]
    {
        if (Ref<TortilaDecorable> tortilla = Common::DroppedOn<TortilaDecorable>(object))
            PourOn(*tortilla, object.Position());
    };
    After(later, drop);
}

void SprincleDragable::PourOn(TortilaDecorable& tortilla, Vec2 at) { tortilla.AddSprincle(Contents(), at); }

void KetchapDragable::PourOn(TortilaDecorable& tortilla, Vec2 at) { tortilla.CreateKetchap(Contents(), at); }

SCENE_TYPE(TortilaDrag)
SCENE_TYPE(VegFoodDrag)
SCENE_TYPE(BeanDrag)
SCENE_TYPE(ToppingDrag)
SCENE_TYPE(OvenBurritoDrag)
SCENE_TYPE(WrapDrag)
SCENE_TYPE(StickerDrag)
SCENE_TYPE(StampDrag)
SCENE_TYPE(SauceDrag)
SCENE_TYPE(SprincleDragable)
SCENE_TYPE(KetchapDragable)
} // namespace Yumvale::Burrito
