#include "games/meal/meal-time-food-list.h"

#include "games/meal/meal-time-manager.h"
#include "stage/pointer.h"

namespace Yumvale::MealTime
{
void MealTimeScrollViewItems::Choose()
{
    MealTimeManager::instance->ItemsComeForCoock(thing.Original().Get<MealTimeCoockingItem>());
}

void MealTimeFoodScrolView::Frame()
{
    if (Pointer::Pressed() && Get<Widget>()->Contains(Pointer::World()))
        MealTimeManager::instance->CharecterScrollBarAnimationPLay();
}

SCENE_TYPE(MealTimeScrollViewItems)
SCENE_TYPE(MealTimeFoodScrolView)
} // namespace Yumvale::MealTime
