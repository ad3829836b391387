// The pot on the oven and the grill.
#pragma once

#include "games/meal/meal-time-station.h"

namespace Yumvale::MealTime
{
class MealTimeOvenController : public MealTimeStove
{
public:
    bool TakeAddOn(const MealTimeAddOn& bottle, Vec2 at) override; // colours the water

private:
    Template<Particles> waterSplash;
    std::vector<Ref<Picture>> water;
    Color boiled; // tints food that has

    Tween Fall(Object& item) override { return item.MoveLocalYTo(0, 0.2f).Ease(Ease::Linear); }
    void Landed(Object& item) override;

    SCENE(MealTimeOvenController, FROM(MealTimeStove), FIELDS(waterSplash, water, boiled))
};

class MealTimeBarBQController : public MealTimeStove
{
public:
    bool TakeAddOn(const MealTimeAddOn& bottle, Vec2 at) override; // goes up in smoke

private:
    Template<Particles> smokeParticle;

    Tween Fall(Object& item) override { return item.MoveLocalYTo(0, 0.5f).Ease(Ease::OutBounce); }
    void Landed(Object& item) override;

    SCENE(MealTimeBarBQController, FROM(MealTimeStove), FIELDS(smokeParticle))
};
} // namespace Yumvale::MealTime
