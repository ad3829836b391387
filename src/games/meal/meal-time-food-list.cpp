#include "games/meal/meal-time-food-list.h"

#include "games/meal/meal-time-manager.h"
#include "stage/pointer.h"

namespace Yumvale::MealTime
{
// Who still holds something of a list that has left has chosen nothing: another station is there now.
void MealTimeScrollViewItems::Choose()
{
    if (object.GetInParents<MealTimeFoodScrolView>()->IsIn())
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
