#include "games/meal/meal-time-add-on.h"

#include "games/meal/meal-time-manager.h"
#include "stage/animation.h"

namespace Yumvale::MealTime
{
// What comes out is gone when it lands, however high the bottle is held.
void MealTimeAddOn::Dragged()
{
    Pourer::Dragged();
    if (!isHeld)
        return;
    float way = std::max(stream->object.Position().y - MealTimeManager::instance->Station()->Surface(), 0.2f);
    float start = stream->speed.x, pull = 9.81f * stream->gravity;
    stream->life = Vec2((std::sqrt(start * start + 2 * pull * way) - start) / pull);
}

std::optional<Vec2> MealTimeAddOn::WantedAt() const
{
    constexpr float strokeAbove = 0.7f; // there at least it is shaken, and must have room for that above its margin
    std::optional<Vec2> place = MealTimeManager::instance->Station()->WantsAddOn();
    if (place)
        place->y = std::max(place->y, Camera::Main()->View().y + margins.bottom - strokeAbove);
    return place;
}

bool MealTimeAddOn::Poured(Object& onto, Vec2 at)
{
    Ref<MealTimeStation> station = onto.Get<MealTimeStation>();
    return station && station->TakeAddOn(*this, at);
}

void MealTimeToppingbottle::Taken() { Get<Animation>()->SetBool("isOpen", true); }

void MealTimeToppingbottle::Finished()
{
    Get<Animation>()->SetBool("isOpen", false);
    MealTimeAddOn::Finished();
}

SCENE_TYPE(MealTimeAddOn)
SCENE_TYPE(MealTimeToppingbottle)
} // namespace Yumvale::MealTime
