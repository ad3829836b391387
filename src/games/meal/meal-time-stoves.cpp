/*
 * Gives the pot and the grill their own ways to receive food and seasoning. Landed is reached
 * through the stove's Cook, TakeAddOn on its own, and it seasons only pieces that are already
 * cooked. The pot colours all its water and every such piece in it, the grill just the piece at
 * the nearest place.
 */
#include "games/meal/meal-time-stoves.h"

#include "games/meal/meal-time-add-on.h"

namespace Yumvale::MealTime
{
void MealTimeOvenController::Landed(Object& item)
{
    constexpr Color clear{1, 1, 1, 1};
    const Color now = water.at(0)->color;
    Particles& splash = Create(waterSplash, item.Position());
    // White counts as uncoloured water: the splash keeps its own colour and the food turns to
    // boiled, otherwise 45% of the way from boiled to the water's colour.
    if (!(now == clear))
        splash.color = now;
    Sequence(item).Add(item.MoveLocalYTo(0.1f, 0.1f)).Add(item.MoveLocalYTo(0, 0.1f));
    item.Get<Picture>()->TintTo(now == clear ? boiled : Lerp(boiled, now, 0.45f), 0.5f);
}

bool MealTimeOvenController::TakeAddOn(const MealTimeAddOn& bottle, Vec2)
{
    const Color color = bottle.PotColor();
    for (const Ref<Picture>& layer : water)
        layer->TintTo(color, 1);
    for (const Ref<MealTimeCoockingItem>& item : Items())
        if (item->isCoocked)
            item->Season(color);
    return true;
}

void MealTimeBarBQController::Landed(Object& item) { item.Child("Roasted")->Get<Picture>()->FadeTo(1, 2); }

bool MealTimeBarBQController::TakeAddOn(const MealTimeAddOn& bottle, Vec2 at)
{
    if (!isTap)
        return false;
    Ref<Object> place = NearestPlace(at);
    Create(smokeParticle, place->Position());
    if (auto item = place->GetInChildren<MealTimeCoockingItem>(); item && item->isCoocked)
        item->Season(bottle.Contents());
    return true;
}

SCENE_TYPE(MealTimeOvenController)
SCENE_TYPE(MealTimeBarBQController)
} // namespace Yumvale::MealTime
