#include "games/sandwich/sandwich-knif.h"

#include "games/sandwich/sandwich-assets.h"
#include "stage/drawing.h"
#include "toolkit/fingers/delivery.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Sandwich
{
namespace
{
class BelowKnife : public Component
{
public:
    Ref<SandwichKnif> knife;

private:
    void Pressed() override { knife->Cutting(); }

    LOCAL_SCENE(BelowKnife)
};
} // namespace

void SandwichKnif::Offer(Ref<Object> newFood)
{
    food = newFood;
    cuts = 0;
    SwitchOn();
    canBeCarried = true;
    Hint::Drag(object, food);
}

void SandwichKnif::Cutting()
{
    ++cuts;
    object.CompleteTweens(); // quick fingers cut before it is up again
    object.MoveLocalYTo(object.LocalPosition().y - 1, 0.3f).Loop(2, LoopType::BackAndForth);
    PlayCommonSound(Clip::Knife);
}

void SandwichKnif::ResetToDefault()
{
    StopRoutines(); // it may be on its way to the food
    object.CompleteTweens();
    Destroy(edge);
    canBeCarried = false;
    SwitchOff();
    GoHome(0.3f);
    object.TurnTo({0, 0, lies}, 0.3f);
}

// ---- Carried by the finger ----

// A finger on the food means the knife as well.
void SandwichKnif::Frame()
{
    if (canBeCarried && food)
        ComeTo(*food);
}

void SandwichKnif::Taken()
{
    PlayCommonSound(Clip::Tap);
    object.TurnTo(Vec3(0), 0.15f);
}

bool SandwichKnif::Used()
{
    if (!Common::LiesOn(object, *food))
        return false;
    HoverOver();
    return true;
}

void SandwichKnif::Missed()
{
    PlayCommonSound(Clip::Miss);
    GoHome();
    object.TurnTo({0, 0, lies}, 0.5f);
}

Routine SandwichKnif::HoverOver()
{
    canBeCarried = false;
    Hint::Tap(food);
    co_await object.MoveTo(food->Position() + Vec3(0, above, 0), 0.3f);
    BelowKnife& below = food->Add<BelowKnife>();
    below.knife = this;
    edge = below;
}

SCENE_TYPE(SandwichKnif)
} // namespace Yumvale::Sandwich
