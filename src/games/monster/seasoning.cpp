/*
 * Finds the food that seasoning can land on, the place to hold a shaker above it, and puts the
 * splash there. What counts as food depends on whether the cook panel is open.
 */
#include "games/monster/seasoning.h"

#include "games/monster/base-burger.h"
#include "games/monster/call-back.h"
#include "games/monster/constant.h"
#include "games/monster/utensil.h"
#include "stage/drawing.h"

namespace Yumvale::RadararEdiziz
{
Ref<Object> FoodOn(Object& thing)
{
    if (CallBack::RequestIsActiveCookPanel())
    {
        auto utensil = thing.Get<Utensil>();
        // An empty utensil gives itself as Top, so IsEmpty must be asked first or the splash would
        // land on the bare pan.
        return utensil && !utensil->IsEmpty() ? utensil->Top() : nullptr;
    }
    auto burger = thing.Get<BaseBurger>();
    return burger ? Ref<Object>(burger->Top()) : nullptr;
}

Vec2 AboveFood(Vec2 place)
{
    constexpr float aside = 0.5f, above = 2;
    Ref<BaseBurger> burger = Constant::baseBurger;
    Ref<Object> food = burger ? FoodOn(burger->object) : nullptr;
    for (const Ref<Utensil>& utensil : FindAll<Utensil>())
        if (!food)
            food = utensil->Top(); // also into clear water, though nothing comes of it
    if (!food)
        return place;
    Vec2 middle(food->Position());
    // With food at x 0, a shaker at x 3 goes to 0.5 and one at 0.2 stays there; the height is
    // always 2 above the food.
    return {std::clamp(place.x, middle.x - aside, middle.x + aside), middle.y + above};
}

Object& LeaveOn(Object& food, const Template<>& splash)
{
    constexpr float aside = 0.8f, onTop = 0.2f;
    Object& left = Create(splash, food);
    left.SetLocalPosition(Vec2(RandomFloat(-aside, aside), onTop));
    // The splash is already a child of the food, so the search may find its own picture; then
    // there is no layer to copy.
    if (Ref<Picture> look = left.Get<Picture>(), below = food.GetInChildren<Picture>(); below != look)
    {
        look->sortingLayer = below->sortingLayer;
        look->order = below->order; // of two that are alike the later one is in front
    }
    left.PunchScale({0.3f, -0.3f, 0}, 0.4f);
    return left;
}
} // namespace Yumvale::RadararEdiziz
