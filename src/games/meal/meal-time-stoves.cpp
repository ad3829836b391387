#include "games/meal/meal-time-stoves.h"

#include "games/meal/meal-time-add-on.h"

namespace Yumvale::MealTime
{
void MealTimeOvenController::Landed(Object& item)
{
    constexpr Color clear{1, 1, 1, 1};
    Particles& splash = Create(waterSplash, item.Position());
    if (!(water.front()->color == clear))
        splash.color = water.front()->color;
    Sequence(item).Add(item.MoveLocalYTo(0.1f, 0.1f)).Add(item.MoveLocalYTo(0, 0.1f));
    item.Get<Picture>()->TintTo(boiled, 0.5f);
}

bool MealTimeOvenController::TakeAddOn(const MealTimeAddOn& bottle, Vec2)
{
    for (const Ref<Picture>& layer : water)
        layer->TintTo(bottle.Contents(), 1);
    return true;
}

void MealTimeBarBQController::Landed(Object& item) { item.Child("Roasted")->Get<Picture>()->FadeTo(1, 2); }

bool MealTimeBarBQController::TakeAddOn(const MealTimeAddOn&, Vec2 at)
{
    if (isTap)
        Create(smokeParticle, NearestPlace(at)->Position());
    return isTap;
}

SCENE_TYPE(MealTimeOvenController)
SCENE_TYPE(MealTimeBarBQController)
} // namespace Yumvale::MealTime
