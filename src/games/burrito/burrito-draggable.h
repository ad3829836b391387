// What the panels offer. Each thing belongs on one other; beside that it falls.
#pragma once

#include "toolkit/fingers/found-at.h"
#include "toolkit/pouring/pourer.h"

namespace Yumvale::Burrito
{
class BurritoForSale;
class OvenTapBurrito;
class TopViewFryingPan;
class TortilaDecorable;
class TortilaDish;

template <class Target> class BurritoDraggable : public Common::Held
{
protected:
    virtual void DropOn(Target& target) = 0;
    const Sprite& Look() const { return Get<Picture>()->sprite; }

private:
    bool Used() override
    {
        Ref<Target> target = Common::DroppedNear<Target>(object);
        if (target)
            DropOn(*target);
        return bool(target);
    }
};

class TortilaDrag : public BurritoDraggable<TortilaDish>
{
    Color dough; // of what is folded later

    void DropOn(TortilaDish& dish) override;

    SCENE(TortilaDrag, FROM(Held), FIELDS(dough))
};

class VegFoodDrag : public BurritoDraggable<TopViewFryingPan>
{
    void DropOn(TopViewFryingPan& pan) override;

    SCENE(VegFoodDrag, FROM(Held))
};

// A can: it empties itself into the pan.
class BeanDrag : public BurritoDraggable<TopViewFryingPan>
{
    Ref<Picture> SpradeImage; // the beans that come out

    void DropOn(TopViewFryingPan& pan) override { Empty(pan); }
    Routine Empty(Ref<TopViewFryingPan> pan);

    SCENE(BeanDrag, FROM(Held), FIELDS(SpradeImage))
};

class ToppingDrag : public BurritoDraggable<TortilaDecorable>
{
    void DropOn(TortilaDecorable& tortilla) override;

    SCENE(ToppingDrag, FROM(Held))
};

class OvenBurritoDrag : public BurritoDraggable<OvenTapBurrito>
{
    Sprite door, closedDoor; // that belong to it

    void DropOn(OvenTapBurrito& oven) override;

    SCENE(OvenBurritoDrag, FROM(Held), FIELDS(door, closedDoor))
};

class WrapDrag : public BurritoDraggable<BurritoForSale>
{
    void DropOn(BurritoForSale& burrito) override;

    SCENE(WrapDrag, FROM(Held))
};

class StickerDrag : public BurritoDraggable<BurritoForSale>
{
    void DropOn(BurritoForSale& burrito) override;

    SCENE(StickerDrag, FROM(Held))
};

class StampDrag : public BurritoDraggable<BurritoForSale>
{
    void DropOn(BurritoForSale& burrito) override;

    SCENE(StampDrag, FROM(Held))
};

// ---- Poured as long as they are held over something ----

class SauceDrag : public Common::Pourer // into the pan
{
    bool Poured(Object& onto, Vec2 at) override;

    SCENE(SauceDrag, FROM(Pourer))
};

class SprincleDragable : public Common::Pourer // over the tortilla, and so is the next one
{
    bool Poured(Object& onto, Vec2 at) override;

    SCENE(SprincleDragable, FROM(Pourer))
};

class KetchapDragable : public Common::Pourer
{
    bool Poured(Object& onto, Vec2 at) override;

    SCENE(KetchapDragable, FROM(Pourer))
};
} // namespace Yumvale::Burrito
