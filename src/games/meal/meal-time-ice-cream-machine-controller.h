// Makes three cones of ice cream out of a fruit.
#pragma once

#include "games/meal/meal-time-station.h"

namespace Yumvale::MealTime
{
class MealTimeIceCreamMachineController : public MealTimeStation
{
public:
    Routine Cook(Template<MealTimeCoockingItem> food) override;
    bool TakeAddOn(const MealTimeAddOn& bottle, Vec2 at) override; // stays on the ice cream
    std::optional<Vec2> WantsAddOn() const override;               // on the barest one

private:
    Ref<Object> coockedItemPos; // where the fruit falls
    Ref<Object> spawnPos;       // where the cones come out
    Ref<Animation> iceAnimator;
    Ref<Picture> scoop, cream;
    Template<MealTimeIceCreamController> iceCreamPrefab;
    Sound churning, ready;

    Routine SpawnIceCream(Color flavour);

    SCENE(MealTimeIceCreamMachineController, FROM(MealTimeStation),
          FIELDS(coockedItemPos, spawnPos, iceAnimator, scoop, cream, iceCreamPrefab, churning, ready))
};
} // namespace Yumvale::MealTime
