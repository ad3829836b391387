/*
 * Brings the masher down on one food at a time, which bursts while the juice rises and changes
 * colour. HitNearest picks the food, HitThePosition ignores it while the routine runs, and Mix
 * does the rest at the lowest point.
 */
#include "toolkit/pouring/masher.h"

#include "stage/animation.h"
#include "stage/pointer.h"
#include "toolkit/fingers/found-at.h"

namespace Common
{
void MashedFood::SmatchEffect()
{
    for (const Template<Particles>& splash : splashes)
        Create(splash, object.Position()).color = FruitSmatchColor;
    object.ScaleTo(object.Scale() * Vec3(1.15f, 0.4f, 1), 0.1f).Then([this] { Destroy(object); });
}

void Masher::HitThePosition(Ref<MashedFood> food)
{
    if (!IsBusy())
        smashing = ComeDownOn(food);
}

void Masher::HitNearest(Vec2 place)
{
    if (Ref<MashedFood> nearest = NearestOf(object.GetAllInChildren<MashedFood>(), place))
        HitThePosition(nearest);
}

void Masher::Dragged()
{
    if (!Pointer::Current().mayBeTap) // a thumb that only rests there smashes nothing
        HitNearest(Pointer::World());
}

Routine Masher::ComeDownOn(Ref<MashedFood> food)
{
    Vec3 rest = blendLine->LocalPosition();
    co_await parentBlend->MoveXTo(food->object.Position().x, 0.1f);
    co_await blendLine->MoveYTo(food->object.Position().y, 0.2f);
    Mix(*food);
    // This takes longer than the 0.1 seconds in which the food shrinks, so it is gone before the
    // next one is chosen.
    co_await blendLine->MoveLocalTo(rest, 0.2f).Delay(0.12f);
}

void Masher::Mix(MashedFood& food)
{
    // At 0.5 each new food makes up half of the mixture, and the one before it sinks to a quarter.
    waterColor = Lerp(waterColor, food.FruitSmatchColor, newest);
    food.SmatchEffect();
    waterLevel->MoveBy({0, rise, 0}, 0.2f);
    waterSprite->Get<Animation>()->Play("Splash");
    waterSprite->TintTo(Juice().WithAlpha(0.8f), 0.5f);
    Smashed();
}

SCENE_TYPE(MashedFood)
SCENE_TYPE(Masher)
} // namespace Common
