// What the panels offer. Each thing belongs on one other; beside that it falls.
#pragma once

#include "toolkit/fingers/held-for.h"
#include "toolkit/pouring/pourer.h"

namespace Yumvale::Burrito
{
class BurritoForSale;
class OvenTapBurrito;
class TopViewFryingPan;
class TortilaDecorable;
class TortilaDish;

class TortilaDrag : public Common::HeldFor<TortilaDish>
{
    Color dough; // of what is folded later

    void DropOn(TortilaDish& dish) override;

    SCENE(TortilaDrag, FROM(Held), FIELDS(dough))
};

class VegFoodDrag : public Common::HeldFor<TopViewFryingPan>
{
    void DropOn(TopViewFryingPan& pan) override;

    SCENE(VegFoodDrag, FROM(Held))
};

// A can: it empties itself into the pan.
class BeanDrag : public Common::Held
{
    Ref<Picture> SpradeImage; // the beans that come out

    bool Used() override;
    Routine Empty(Ref<TopViewFryingPan> pan);

    SCENE(BeanDrag, FROM(Held), FIELDS(SpradeImage))
};

class ToppingDrag : public Common::HeldFor<TortilaDecorable>
{
    void DropOn(TortilaDecorable& tortilla) override;

    SCENE(ToppingDrag, FROM(Held))
};

class OvenBurritoDrag : public Common::HeldFor<OvenTapBurrito>
{
    Sprite door, closedDoor; // that belong to it

    void DropOn(OvenTapBurrito& oven) override;

    SCENE(OvenBurritoDrag, FROM(Held), FIELDS(door, closedDoor))
};

class WrapDrag : public Common::HeldFor<BurritoForSale>
{
    void DropOn(BurritoForSale& burrito) override;

    SCENE(WrapDrag, FROM(Held))
};

class StickerDrag : public Common::HeldFor<BurritoForSale>
{
    void DropOn(BurritoForSale& burrito) override;

    SCENE(StickerDrag, FROM(Held))
};

class StampDrag : public Common::HeldFor<BurritoForSale>
{
    void DropOn(BurritoForSale& burrito) override;

    SCENE(StampDrag, FROM(Held))
};

// ---- Poured as long as they are held over something ----

class SauceDrag : public Common::PourerFor<TopViewFryingPan> // into the pan
{
    void PourOn(TopViewFryingPan& pan, Vec2 at) override;
    void Finished() override;

    SCENE(SauceDrag, FROM(Pourer))
};

// Over the tortilla. Wherever one is let go it falls, another one stands there then, and what is left at its mouth
// still drops out.
class Seasoning : public Common::PourerFor<TortilaDecorable>
{
    void Taken() override;
    void Missed() override;
    void Forgotten() override { Missed(); }
};

class SprincleDragable : public Seasoning
{
    void PourOn(TortilaDecorable& tortilla, Vec2 at) override;

    SCENE(SprincleDragable, FROM(Pourer))
};

class KetchapDragable : public Seasoning
{
    void PourOn(TortilaDecorable& tortilla, Vec2 at) override;

    SCENE(KetchapDragable, FROM(Pourer))
};
} // namespace Yumvale::Burrito
