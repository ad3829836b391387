#include "games/meal/meal-time-add-on.h"

#include "games/meal/meal-time-station.h"
#include "stage/animation.h"

namespace Yumvale::MealTime
{
bool MealTimeAddOn::Poured(Object& onto, Vec2 at)
{
    Ref<MealTimeStation> station = onto.Get<MealTimeStation>();
    return station && station->TakeAddOn(*this, at);
}

void MealTimeToppingbottle::Taken() { Get<Animation>()->SetBool("isOpen", true); }

void MealTimeToppingbottle::Released()
{
    Get<Animation>()->SetBool("isOpen", false);
    MealTimeAddOn::Released();
}

SCENE_TYPE(MealTimeAddOn)
SCENE_TYPE(MealTimeToppingbottle)
} // namespace Yumvale::MealTime
