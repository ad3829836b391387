/*
 * Drops one piece of a food onto each place of a station, cooks the pieces for a set time and
 * switches the stove's fire. Cook is a routine that spreads the drops over time, then waits and
 * marks what still lies there. The derived stoves supply Fall and Landed; a landing and a tap both
 * go through Switch, which keeps knob, animation and flames in step with isTap.
 */
#include "games/meal/meal-time-station.h"

#include "games/meal/meal-time-manager.h"
#include "stage/animation.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::MealTime
{
std::vector<Ref<MealTimeCoockingItem>> MealTimeStation::Items() const
{
    // Looked up under the places at each call, so an empty place adds nothing and the list can be
    // shorter than CoockedItemPos.
    std::vector<Ref<MealTimeCoockingItem>> items;
    for (const Ref<Object>& place : CoockedItemPos)
        if (auto item = place->GetInChildren<MealTimeCoockingItem>())
            items.push_back(item);
    return items;
}

Ref<MealTimeCoockingItem> MealTimeStation::DropFrom(float height, const Template<MealTimeCoockingItem>& food,
                                                    Object& place)
{
    MealTimeCoockingItem& item = Create(food, place);
    item.object.SetLocalPosition(Vec3(0, height, 0));
    return item;
}

Ref<Object> MealTimeStation::NearestPlace(Vec2 to) const { return Common::NearestOf(CoockedItemPos, to); }

std::optional<Vec2> MealTimeStation::WantsAddOn() const { return Common::MiddleInView(object); }

// ---- Over a fire ----

Routine MealTimeStove::Cook(Template<MealTimeCoockingItem> food)
{
    constexpr float aboveView = 8;
    int order = food.Original().Get<SortingGroup>()->order;
    for (size_t i = 0; i < CoockedItemPos.size(); ++i)
    {
        Ref<MealTimeCoockingItem> item = DropFrom(aboveView, food, *CoockedItemPos[i]);
        item->Get<SortingGroup>()->order = order + int(i);
        // Before the fall, so three pieces start at 0.5, 1 and 1.5 seconds.
        co_await Seconds(0.5f);
        Common::PlayWithOthers(foodDropSound, true, 0);
        Fall(item->object)
            .Then(
                [this, item]
                {
                    Switch(true);
                    Landed(item->object);
                });
    }
    // Counts from the start of the last fall, which isn't awaited, so cookingTime has to cover
    // that fall too.
    co_await Seconds(cookingTime);
    for (const Ref<MealTimeCoockingItem>& item : Items())
        item->isCoocked = true;
}

void MealTimeStove::Pressed()
{
    Switch(!isTap);
    Common::PlayWithOthers(ovenOnOff, true, 0);
}

void MealTimeStove::Switch(bool on)
{
    isTap = on;
    regulator->TurnTo({0, 0, on ? 0 : -90}, 0.15f);
    animator->SetBool(whileOn, on);
    if (fireParent)
        fireParent->Show(on);
}

SCENE_TYPE(MealTimeStation)
SCENE_TYPE(MealTimeStove)
} // namespace Yumvale::MealTime
