/*
 * Lets a cooked piece be carried or flown to a mouth, and lets ice cream collect toppings. While
 * it is dragged, the guest under it is kept in offered; letting go there ends in BeEaten,
 * elsewhere it falls or goes home. Its parent stands for its place on the station, so a piece
 * without one can't go back.
 */
#include "games/meal/meal-time-coocking-item.h"

#include "games/meal/meal-time-manager.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/pouring/grains.h"

namespace Yumvale::MealTime
{
void MealTimeCoockingItem::Pressed()
{
    if (isCoocked)
        Held::Pressed();
    else if (!object.IsMoving())
        object.PunchAngles({0, 0, 10}, 0.5f, 6);
}

void MealTimeCoockingItem::Season(Color with)
{
    constexpr float strength = 0.4f;
    // Each layer keeps its own alpha, so transparent parts stay transparent.
    for (const Ref<Picture>& layer : object.GetAllInChildren<Picture>())
        layer->TintTo(Lerp(Color(), with, strength).WithAlpha(layer->color.a), 1);
}

// Tapped one after the other, each flies to another mouth.
std::optional<Vec2> MealTimeCoockingItem::WantedAt() const
{
    // Counts the pieces listed before this one that are already away. With two of them away, this
    // one asks for mouth number 2, counted from 0, and gets the last free one if there are fewer.
    size_t before = 0;
    for (const Ref<MealTimeCoockingItem>& item : MealTimeManager::instance->Station()->Items())
    {
        if (item == this)
            break;
        before += item->IsAway();
    }
    Ref<Object> mouth = MealTimeManager::instance->HungryMouth(before);
    return mouth ? std::optional(Vec2(mouth->Position())) : std::nullopt;
}

void MealTimeCoockingItem::Taken() { Common::PlayCommonSoundSpecific(Clip::Taken); }

void MealTimeCoockingItem::Dragged()
{
    Held::Dragged();
    if (isHeld)
        offered.To(Common::DroppedOn<Common::Guest>(object));
}

bool MealTimeCoockingItem::Used()
{
    Ref<MealTimeCharecter> eater = Common::DroppedOn<MealTimeCharecter>(object);
    if (!eater)
        return false;
    // A guest who still chews doesn't eat it, but the drop counts as used, so the piece goes back
    // instead of being missed.
    if (!eater->IsBusy())
        BeEaten(*eater);
    else // until it has chewed
        Forgotten();
    return true;
}

void MealTimeCoockingItem::BeEaten(MealTimeCharecter& eater)
{
    constexpr float seconds = 0.5f;
    offered.Eaten();
    // Must come before the manager is told, because it asks the station during that call whether
    // any items are left.
    object.SetParent({});
    MealTimeManager::instance->EatCharectersAnimationPlay(eater);
    object.ScaleTo(0, seconds);
    // Destroyed only when the flight ends, as it shrinks to nothing in the same half second.
    object.MoveTo(eater.mouth->Position(), seconds).Then([this] { Destroy(object); });
}

void MealTimeCoockingItem::Missed()
{
    offered.To({});
    object.SetParent({});
    Common::PlayCommonSoundSpecific(Clip::Missed);
    Held::Missed();
}

void MealTimeCoockingItem::Forgotten()
{
    if (!object.Parent()) // caught while it fell: its place is no longer kept
        return Missed();
    offered.To({});
    GoHome(0.3f);
}

void MealTimeIceCreamController::SetFlavour(Color flavour) { scoop->color = flavour; }

void MealTimeIceCreamController::AddTopping(const Template<Common::Grains>& topping, Color color)
{
    constexpr int order = 25;
    constexpr float shortest = 0.65f; // a sauce that runs less far lets the drips below it show
    Common::Grains& laid = Create(topping, scoop->object);
    // The first topping keeps its full length; only later blobs are shortened at random, to
    // between 0.65 and 1.
    if (toppings > 0 && laid.IsBlob())
        laid.object.SetScale({1, RandomFloat(shortest, 1), 1});
    // Counts up before adding, so the first topping gets order 26, the second 27, each above the
    // one before.
    laid.Grow(color, order + ++toppings);
}

SCENE_TYPE(MealTimeCoockingItem)
SCENE_TYPE(MealTimeIceCreamController)
} // namespace Yumvale::MealTime
